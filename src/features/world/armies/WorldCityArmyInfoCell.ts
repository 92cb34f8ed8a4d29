// An army of a garrison, or the title over a group of them.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { getPlayerHeadUrl } from '#data/items/names';
import type { WorldMarchData } from '#map/data/WorldMarchData';
import { recallMarch } from '#map/messages/recallMarch';
import { e } from '#types/events';
import type { UI_CityArmyInfoCell } from '#ui/bindings/SceneRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { ArmyGrid } from './ArmyGrid';
import { type Garrison, Rank } from './garrisons';

/**
 * Serves a list whose rows are either headings or armies, told apart by the page of `ActModel`.
 * `showArmy` keeps the march and its `Garrison`, which supplies the name, the rank and the right
 * to send the army home. `showTitle` clears the march, and with that the clock and both orders do
 * nothing. A row can change from one to the other, so each of the two sets page and height itself.
 */
const SOLDIERS = 20560;
const SEND_HOME = 23274;
const RECALL = 23275;
const HERE = 23279;
const LESS = 23290;
const MORE = 23291;
const GOVERNOR = 23277;
const LEADER = 23278;
const QUESTION = 20419;

/**
 * An open army with two lines of icons is 170 + 2 * 190 = 550 high.
 */
const HEIGHT = { title: 54, closed: 150, open: 170, line: 190 } as const;

/**
 * Page indexes of `ActModel`; the toggle button also reads the fold state back from there, as no
 * field keeps it.
 */
const enum Page {
  Closed = 0,
  Open = 1,
  Title = 2,
}

/** Where it is. */
const enum Where {
  Marching = 1,
  Here = 2,
}

/** What the player may order. */
const enum Order {
  None = 0,
  Recall = 1,
  SendHome = 2,
}

export class WorldCityArmyInfoCell extends UIComponent<UI_CityArmyInfoCell> {
  static {
    register('WorldCityArmyInfoCell', this);
  }

  private march: WorldMarchData | null = null;
  private garrison: Garrison | null = null;
  private head!: ComPlayerHeadIcon;
  private army!: ArmyGrid;

  override onInit(): void {
    const { playerIcon, lstArms } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(playerIcon));
    this.army = new ArmyGrid(lstArms);
    this.list(lstArms, CAwardIcon, this.army.draw);
    this.captions({ btnRepat: SEND_HOME, btnReturn: RECALL, txtTime: HERE });
  }

  protected override regEvent(): void {
    const { btnRepat, btnReturn, btnArmyInfo, ActModel } = this.view;
    btnArmyInfo.onClick(() => this.open(ActModel.selectedIndex === Page.Closed), this);
    // The march is read on click, so a reused row recalls the army it shows now.
    btnReturn.onClick(() => this.march && recallMarch(this.march.objID), this);
    btnRepat.onClick(this.sendHome, this);
    this.listen(e.e99999, this.showTime);
  }

  showTitle(title: string): void {
    // Without this the clock event would go on moving the bar for the army that the row showed
    // before.
    this.march = null;
    this.view.ActModel.selectedIndex = Page.Title;
    this.view.txtTitle.text = title;
    this.view.height = HEIGHT.title;
  }

  showArmy(march: WorldMarchData, garrison: Garrison): void {
    this.march = march;
    this.garrison = garrison;
    const { txtName, txtAmount, ShowActButton } = this.view;
    this.head.setIcon(getPlayerHeadUrl(march.battleInfo?.Base?.Head));
    this.army.show(march);
    txtName.text = garrison.nameOf(march);
    txtAmount.text = LMgr.Targs(SOLDIERS, this.army.soldiers);
    // Being the owner comes first: a player who may also send others home still gets `Recall` for
    // their own army.
    ShowActButton.selectedIndex = march.IsOwn
      ? Order.Recall
      : garrison.maySendHome()
        ? Order.SendHome
        : Order.None;
    this.showRank(garrison.rankOf(march));
    // Folds the row on each call, also when the same army is drawn again, and takes it off the
    // title page. It needs the grid filled above for the height.
    this.open(false);
    this.showTime();
  }

  private showRank(rank: Rank): void {
    this.view.Position.selectedIndex = rank;
    // Emptied for `Rank.None`, so that a reused row doesn't keep an old title; each rank other
    // than `Governor` reads as leader.
    this.view.txtTitle_3.text = rank === Rank.None ? '' : LMgr.TN(rank === Rank.Governor ? GOVERNOR : LEADER);
  }

  private open(isOpen: boolean): void {
    const { view, army } = this;
    const lines = HEIGHT.line * army.rows;
    view.ActModel.selectedIndex = isOpen ? Page.Open : Page.Closed;
    view.btnArmyInfo.title = LMgr.TN(isOpen ? LESS : MORE);
    view.lstArms.height = lines;
    view.height = isOpen ? HEIGHT.open + lines : HEIGHT.closed;
  }

  private showTime(): void {
    const { march, view } = this;
    if (!march) return;
    // A stopped march counts as arrived whatever its clock says. One of 120 seconds with 45 left
    // is `Marching` with the bar at 75; with 0 left it is `Here` and the bar is full.
    const left = march.IsStopModel ? 0 : Math.max(0, march.getLastSec());
    view.StateModel.selectedIndex = left > 0 ? Where.Marching : Where.Here;
    view.timeBar.max = march.totalSec;
    view.timeBar.value = march.totalSec - left;
    view.timeBar.titleStr.text = CGame.time.formatSec(left);
  }

  private sendHome(): void {
    // Both are held from here on, so the answer applies to the army that was asked about even if
    // the row has changed by then.
    const { march, garrison } = this;
    if (!march || !garrison) return;
    CommonTip.showTip({
      text: LMgr.TN(QUESTION),
      type: TipType.TIP_TYPE_2,
      onOk: () => garrison.sendHome(march.objID),
    });
  }
}
