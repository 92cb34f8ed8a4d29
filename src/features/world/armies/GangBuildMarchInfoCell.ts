// An army that stands in an alliance's building. It opens to show its troops; who sent it can call it home, and so can
// the alliance's officers.
import { App } from '#core/hub/App';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { MapMgr } from '#map/messages/MapMgr';
import type { UI_GangBuildMarchInfoCell } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { ArmyGrid } from './ArmyGrid';

/**
 * Fills one row from a march and the building's speed, and sizes it by whether it is folded.
 * `setData` feeds the march to an `ArmyGrid`, and `open` then takes the height from that grid's
 * rows, so the grid has to be filled first. Which order buttons appear is decided when the data is
 * set; the two orders check the player's right again on click and ask before they send anything.
 */
const TROOPS = 23267;
const SEND_HOME = 23268;
const RECALL = 23269;
const ADD = 23270;
const STANDING = 23271;
const ALL = 23272;
const WOUNDED = 23273;
const ASK_SEND_HOME = 21187;
const ASK_RECALL = 21188;
/** What they do, by whether the building gains, loses or keeps its points. */
const DOES = { gains: 21184, loses: 21185, keeps: 21186 } as const;

/**
 * An open row is 200 high plus 176 for each line of icons: two lines give 200 + 2 * 176 = 552.
 */
const HEIGHT = { closed: 150, open: 200, line: 176 } as const;

/**
 * The values serve as page indexes of `ActModel`, so they must keep to the order of its pages.
 */
const enum Whose {
  Others = 0,
  Members = 1,
  Own = 2,
}

export class GangBuildMarchInfoCell extends UIComponent<UI_GangBuildMarchInfoCell> {
  static {
    register('GangBuildMarchInfoCell', this);
  }

  private march: WorldMarchData | null = null;
  private head!: ComPlayerHeadIcon;
  private army!: ArmyGrid;

  override onInit(): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.playerIcon));
    this.army = new ArmyGrid(view.lstArms);
    this.list(view.lstArms, CAwardIcon, this.army.draw);
    this.captions({
      txtInfoTitle: TROOPS,
      txtHuntTitle: WOUNDED,
      btnReturn: SEND_HOME,
      btnSelfReturn: RECALL,
      btnAdd: ADD,
    });
  }

  protected override regEvent(): void {
    const { bgCom, btnShow, btnHidden, btnReturn, btnSelfReturn, StateType } = this.view;
    btnShow.onClick(() => this.open(true), this);
    btnHidden.onClick(() => this.open(false), this);
    bgCom.onClick(() => this.open(!StateType.isOn), this);
    btnReturn.onClick(this.sendHome, this);
    btnSelfReturn.onClick(this.recall, this);
  }

  /** `speed`: points that the building gains a second. */
  setData(march: WorldMarchData, speed: number): void {
    const { view, army } = this;
    // Compared before `march` is overwritten: a row that gets another army starts folded, while
    // new data of the same army leaves it as the player had it.
    if (march.objID !== this.march?.objID) view.StateType.isOn = false;
    this.march = march;
    army.show(march);
    // Counted apart from `army.soldiers`, which adds up `Alive` only: 100 alive and 20 hurt show
    // as 100 and 20.
    const wounded = march.getArms().reduce((sum, { Hurt }) => sum + Hurt, 0);
    view.ArmyInfo.isOn = wounded > 0;
    view.txtCountTitle.text = LMgr.TN(wounded > 0 ? STANDING : ALL);
    view.txtCount.text = String(army.soldiers);
    view.txtHunt.text = String(wounded);
    view.txtName.text = march.gangCode ? LMgr.Targs(TAGGED, march.gangCode, march.userName) : march.userName;
    this.head.setIcon(getPlayerHeadUrl(march.userHead));
    this.head.setPlayerLv(march.userLevel);
    view.ActModel.selectedIndex = this.whose(march);
    view.txtStatue.text = LMgr.TN(speed > 0 ? DOES.gains : speed < 0 ? DOES.loses : DOES.keeps);
    // Keeps the fold state but works the height out anew, as the new data may fill another number
    // of lines.
    this.open(view.StateType.isOn);
  }

  private whose({ IsOwn, gangID }: WorldMarchData): Whose {
    if (IsOwn) return Whose.Own;
    // Two ids of 0 would be equal, so the id must be above 0 before it counts as the same
    // alliance.
    const isMember = gangID > 0 && gangID === App.P.getGangId();
    return isMember && App.F.IsUnionManageUser() ? Whose.Members : Whose.Others;
  }

  private open(isOpen: boolean): void {
    this.view.StateType.isOn = isOpen;
    this.view.height = isOpen ? HEIGHT.open + HEIGHT.line * this.army.rows : HEIGHT.closed;
  }

  private sendHome(): void {
    const { march } = this;
    // The player's office may have changed since the row was drawn, so it is asked for again.
    if (!march || !App.F.IsUnionManageUser()) return;
    CommonTip.showTip({
      text: LMgr.Targs(ASK_SEND_HOME, playerText(march.userName)),
      type: TipType.TIP_TYPE_2,
      // Uses the march held when the question was asked, so a row refilled in the meantime doesn't
      // redirect the order.
      onOk: () => UnionMgr.it().sendGangBuildMarchReturn(march.objID),
    });
  }

  private recall(): void {
    const { march } = this;
    if (!march?.IsOwn) return;
    CommonTip.showTip({
      text: LMgr.TN(ASK_RECALL),
      type: TipType.TIP_TYPE_2,
      onOk: () => MapMgr.it().sendWorldMatchReturn(march.objID, 0),
    });
  }
}
