// A march that comes: whose it is, from where to where, when, and with whom.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { callForHelp } from '#data/chat/callForHelp';
import { CMapData } from '#map/data/CMapData';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MarchType } from '#protocol/index';
import { e } from '#types/events';
import { UI_AtkInfoPanel } from '#ui/bindings/HudRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import {
  aimText,
  goTo,
  isMyCity,
  placeText,
  senderOf,
  showWay,
  Threat,
  type Tile,
  threatOf,
  timeLeft,
} from './describeThreat';
import { FSAttackInfoCell } from './FSAttackInfoCell';

/**
 * Shows one warning in full, whether it stands for a single march or for several under the same
 * id, and offers to ignore it or to call for help. onInit only keeps the id and builds the parts;
 * refresh fetches the marches once the window is shown and again on e10023, and closes the window
 * when none are left. Head, places and time follow the first march, while ignoring covers all of
 * them. The event e99999 renews just the time.
 */
const IGNORE = 50121;
const ASK = 54614;
const ARRIVAL = 54821;
const FROM = 20891;
const FROM_RUINS = 20892;
const ARRIVES = 20832;
const SETS_OUT = 20833;

/**
 * Pages of the view's Model: one sender fills `userInfo`, several fill the rows of `lstUsers`.
 */
const enum Senders {
  One = 0,
  Several = 1,
}

export class FSAttackInfoPanel extends UIWindow<UI_AtkInfoPanel> {
  static {
    this.register(UI_AtkInfoPanel, { name: 'FSAttackInfoPanel', title: 20838, closedBy: ['bgMask'] });
  }

  private marchId = '';
  private marches: readonly WorldMarchData[] = [];
  private showMarches!: ShowRows<WorldMarchData>;
  private head!: ComPlayerHeadIcon;
  private sender!: FSAttackInfoCell;

  override onInit(marchId: string): void {
    const { view } = this;
    this.marchId = marchId;
    this.head = this.own(ComPlayerHeadIcon.on(view.playerIcon));
    this.sender = this.own(FSAttackInfoCell.on(view.userInfo));
    this.showMarches = this.rowsOf(view.lstUsers, FSAttackInfoCell);
    this.captions({ btnCancel: IGNORE, btnHelp: ASK, titleCell: ARRIVAL });
  }

  protected override regEvent(): void {
    const { btnPos, btnCurPos, btnCancel, btnHelp } = this.view;
    // The march is looked up at the moment of the tap, so the button follows the latest refresh;
    // without a march it does nothing.
    btnPos.onClick(() => this.first && goTo([this.first.xStart, this.first.yStart]), this);
    btnCurPos.onClick(() => this.first && goTo(this.target), this);
    btnCancel.onClick(this.ignore, this);
    btnHelp.onClick(this.askForHelp, this);
    this.listen(e.e10023, this.refresh);
    this.listen(e.e99999, this.showTime);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private get first(): WorldMarchData | undefined {
    // Undefined until refresh has run, and when the id has no marches any more, so whoever uses it
    // has to check.
    return this.marches[0];
  }

  private get target(): Tile {
    const { first } = this;
    if (!first) return [0, 0];
    // A march that isn't the rally itself, is in IsStopModel and has a gathering tile aims at that
    // tile. With gathering tile 40, 55 and end 90, 12 the target is 40, 55; if one condition
    // fails, it is 90, 12.
    const gathers = first.type !== MarchType.Muster && first.IsStopModel && first.xMusterTile > 0;
    return gathers ? [first.xMusterTile, first.yMusterTile] : [first.xEnd, first.yEnd];
  }

  private refresh(): void {
    this.marches = CMapData.it().getFSMarchInfo(this.marchId);
    // Taken apart only after `marches` is replaced: `first` and `target` are getters that read it,
    // and earlier they would give the old march.
    const { first, view, target } = this;
    if (!first) {
      this.hiddenSelf();
      return;
    }
    const { name, level, head } = senderOf(first);
    // The exact value decides about the alarm. The page set further down is coarser: OwnProbe (4)
    // and Probe (5) become Attack (0), the values 0 to 3 stay as they are.
    const threat = threatOf(first);
    // All three must hold: an Attack in the exact sense, the own city as its target, and an
    // alliance that could help. A march of the ruins doesn't count, since threatOf gives it a
    // value of its own.
    const isAlarm = threat === Threat.Attack && isMyCity(target) && App.P.getGangId() > 0;
    view.Model.selectedIndex = this.marches.length > 1 ? Senders.Several : Senders.One;
    if (this.marches.length > 1) this.showMarches(this.marches);
    else this.sender.setData(first);
    // Armies of the ruins attack, too.
    view.Type.selectedIndex = threat > Threat.Scout ? Threat.Attack : threat;
    // One march with isShowTip is enough to keep the button.
    view.btnCancel.visible = this.marches.some(({ isShowTip }) => isShowTip);
    view.ActModel.selectedIndex = isAlarm ? 0 : 1;
    view.txtName.text = name;
    view.txtLevel.text = level;
    this.head.setIcon(App.U.getPlayerHeadUrl(head));
    view.txtPosTitle.text = LMgr.TN(first.type === MarchType.RuinsProbe ? FROM_RUINS : FROM);
    view.btnPos.title = placeText([first.xStart, first.yStart]);
    view.txtCurPostitle.text = aimText(first, target);
    view.btnCurPos.title = placeText(target);
    this.showTime();
  }

  private showTime(): void {
    const { first, view } = this;
    if (!first) return;
    showWay(view.barTime, first);
    // For a rally the time left is that until it sets out, for the others that until they arrive.
    view.txtTime.text = LMgr.Targs(threatOf(first) === Threat.Rally ? SETS_OUT : ARRIVES, timeLeft(first));
  }

  private ignore(): void {
    // The ids are collected before the window closes, and they include the marches behind the
    // first one.
    CMapData.it().setFSMarchCancel(this.marches.map(({ objID }) => objID));
    this.hiddenSelf();
  }

  private askForHelp(): void {
    const { first, target } = this;
    if (first) callForHelp('attacked', target, first.gangCode, first.userName);
  }
}
