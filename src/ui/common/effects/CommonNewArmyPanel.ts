// Presents troops that the player has for the first time: they step into the light, and their attributes count up from
// those of the level below.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { SURE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { csvMgr } from '#core/tables/csvMgr';
import { FightData } from '#data/battle/FightData';
import { getCostCfgID } from '#data/items/amounts';
import { WXShareData } from '#data/sharing/WXShareData';
import { cancelDelay, delay } from '#engine/index';
import { TokenType, WXShareType } from '#protocol/index';
import { e } from '#types/events';
import { type UI_ComArmyAttribCell, UI_CommonNewArmyDialog } from '#ui/bindings/CommonRes';
import type { TextKey } from '#ui/bindings/texts';
import { UIWindow } from '#ui/framework/UIWindow';

const SHARE = 23007;
const LIGHT = 'hechengshibing';
/** Its actions: on the ground, and in front of the troops. */
const [GROUND, GLOW, SPARKS] = ['1', '2', '3'];
const FOREVER = 0;

/** ms until an attribute grows first, and from then on. */
const FIRST_STEP = 250;
const NEXT_STEP = 180;
const STEPS = 5;

const ATTRIBUTES = [
  ['Hp', 'txtHp', 20118],
  ['Att', 'txtAtk', 20119],
  ['Def', 'txtDef', 20120],
  ['Speed', 'txtSpeed', 20121],
] as const;

interface Growth {
  line: UI_ComArmyAttribCell;
  text: TextKey;
  from: number;
  by: number;
}

export class CommonNewArmyPanel extends UIWindow<UI_CommonNewArmyDialog> {
  static {
    this.register(UI_CommonNewArmyDialog, {
      name: 'CommonNewArmyPanel',
      closedBy: ['btnOK'],
      is: ['celebration', 'presentation'],
    });
  }

  private growths: readonly Growth[] = [];
  private lights: readonly Armature[] = [];
  private counting = 0;

  /** Row of table Arms. */
  override onInit(armyId: number): void {
    const { imgTitleText, comInfo, armyTip } = this.view;
    imgTitleText.url = 'newArmy_titleText_png';
    comInfo.imgAttribBg.url = 'newArmy_attribBg_png';
    armyTip.imgTip.url = 'newArmy_armyTip_png';
    this.captions({ shareBtn: SHARE, btnOK: SURE });
    this.listen(e.e21002, this.syncVisible);
    this.listen(e.e50003, this.syncShare);
    this.present(armyId);
  }

  protected override regEvent(): void {
    this.view.shareBtn.onClick(this.share, this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncVisible();
    this.syncShare();
    this.shine();
  }

  /** Waits for the end of a battle. */
  private syncVisible(): void {
    this.visible = !FightData.it().isDuplicateModel;
  }

  // ---- the troops --------------------------------------------------------------------------------------------------

  private present(armyId: number): void {
    const { view } = this;
    const row = csvMgr.getDataById('Arms', armyId);
    if (!row) return;
    const below = csvMgr.getDataBy('Arms', { Type: row.Type, Level: row.Level - 1 });
    view.txtArmyName.text = LMgr.TC(row.Name);
    view.armyTip.txtTip.text = LMgr.TC(row.Desc);
    view.imgArmyIcon.url = `newArmy_${row.MapResId}_png`;
    if (!below) return;
    view.imgArmyLeft.url = view.imgArmyRight.url = `newArmy_${below.MapResId}_png`;
    const before = csvMgr.getDataById('ArmAttr', below.ArmAttrId);
    const after = csvMgr.getDataById('ArmAttr', row.ArmAttrId);
    if (!before || !after) return;
    this.growths = ATTRIBUTES.map(([column, line, text]) => {
      const from = before[column];
      return { line: view.comInfo[line], text, from, by: Math.max(0, after[column] - from) };
    });
    this.showStep(0);
  }

  /** Whether anything is still growing. */
  private showStep(step: number): boolean {
    let grows = false;
    for (const { line, text, from, by } of this.growths) {
      const added = Math.min(by, Math.ceil(by / STEPS) * step);
      line.txtValue.text = LMgr.Targs(text, from + added);
      if (added === 0) continue;
      line.ShowAdd.isOn = true;
      line.txtAdd.text = `(+${added})`;
      grows ||= added < by;
    }
    return grows || step === 0;
  }

  private grow(step: number): void {
    if (this.showStep(step)) this.counting = delay(NEXT_STEP, () => this.grow(step + 1));
  }

  // ---- the light ---------------------------------------------------------------------------------------------------

  private shine(): void {
    const { effTop, effButton, movLight, ShowMovie } = this.view;
    const light = (place: typeof effTop, action = GROUND): Armature =>
      Armature.create(place.displayListContainer, LIGHT, action ?? '', 0, 0, 1);
    const ground = light(effButton);
    ground.setCompleteCallBack(() => ground.setAction(GLOW ?? '', FOREVER), this);
    this.lights = [ground, light(effTop, SPARKS)];
    ShowMovie.isOn = true;
    movLight.setHook('movAttrib', () => {
      this.counting = delay(FIRST_STEP, () => this.grow(1));
    });
    movLight.play(this.showButtons, this);
  }

  private showButtons(): void {
    this.view.btnOK.visible = this.view.shareBtn.visible = true;
  }

  // ---- sharing -----------------------------------------------------------------------------------------------------

  private syncShare(): void {
    const { IsCanShare, shareBtn } = this.view;
    IsCanShare.isOn = ChannelMgr.it().isWxGameAc() && WXShareData.it().getWxCanShareState(WXShareType._2);
    const rewards = WXShareData.it().getWXShareData(WXShareType._2)?.sortReward ?? [];
    const cash = rewards.findLast(([item]) => item === getCostCfgID(TokenType.Cash));
    shareBtn.title = LMgr.TN(SHARE) + (cash ? ` +${cash[1]}` : '');
  }

  private share(): void {
    if (WXShareData.it().getWxShareTimeState(WXShareType._2).canShare)
      ChannelMgr.it().share({ shareType: WXShareType._2 });
  }

  protected override onDestroyChildren(): void {
    cancelDelay(this.counting);
    for (const light of this.lights) light.destroy();
  }
}
