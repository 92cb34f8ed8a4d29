// The head of a battle report: who has fought whom, and the way to take the beaten ruler captive.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LV, PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CArrow } from '#core/movie/CArrow';
import { csvMgr } from '#core/tables/csvMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { targetOf } from '#data/mail/targets';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { type CapturePlayer, MapObjType, type PVPBase } from '#protocol/index';
import { e } from '#types/events';
import type { UI_GroupModelFlag, UI_MailFightPlayerInfo } from '#ui/bindings/MailRes';
import type { TextKey } from '#ui/bindings/texts';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { Beast } from './Beast';
import { type Side, shownName, sidesOf } from './sides';
import { tileLink } from './tileLink';

/**
 * Fills the head of a battle report with the two opponents and, where it applies, a countdown on
 * the button that takes the beaten one captive. `setData` gets left and right from `sidesOf`,
 * shows the first army of each and lets the right side be a ruler, a city or a beast. It also
 * stores the mail and `end`: `showTime` turns `end` into the countdown on each e99999, and
 * `capture` reads the mail when the button is clicked. The two therefore depend on what the latest
 * `setData` has left behind.
 */
const TOGETHER = 23449;
const ARMIES = 20710;

/** Pages of `BattleModel`. */
const enum Opponent {
  Ruler = 0,
  Beast = 1,
  City = 2,
}

/** Pages of `ActModel`. */
const enum Group {
  Alone = 0,
  Attack = 1,
  Defence = 2,
}

/** Why somebody can't be taken captive, the first that holds. */
const OBSTACLES: readonly [text: TextKey, isSo: (userId: number) => boolean][] = [
  [21376, (id) => CMapData.it().selfCaptureMaster?.Obj.UId === id],
  [21374, (id) => CMapData.it().IsHasCaptureByUserID(id)],
  [21373, () => CMapData.it().getCaptureFreeSpace() <= 0],
  [21375, (id) => CMapData.it().IsCaptureComplteUser(id)],
  ['captive.tooLate', (id) => CMapData.it().isMissed(id)],
];

type ShowTile = ReturnType<typeof tileLink>;

export class MailFightPlayerInfo extends UIComponent<UI_MailFightPlayerInfo> {
  private leftHead!: ComPlayerHeadIcon;
  private rightHead!: ComPlayerHeadIcon;
  private showLeftTile!: ShowTile;
  private showRightTile!: ShowTile;
  private beast!: Beast;
  /**
   * Kept for `capture`, which runs on a click long after `setData` has returned.
   */
  private mail: MailInfoData | null = null;
  /** Until then the beaten ruler can be taken captive. */
  private end = 0;

  override onInit(): void {
    const { leftIcon, rightIcon, leftPos, rightPos, comSpace, leftGroup, rightGroup } = this.view;
    this.leftHead = this.own(ComPlayerHeadIcon.on(leftIcon));
    this.rightHead = this.own(ComPlayerHeadIcon.on(rightIcon));
    this.showLeftTile = tileLink(leftPos, this, PLACE);
    this.showRightTile = tileLink(rightPos, this, PLACE);
    this.beast = this.own(new Beast(comSpace));
    for (const group of [leftGroup, rightGroup]) group.txtInfo.text = LMgr.TN(TOGETHER);
  }

  protected override regEvent(): void {
    this.view.btnCapture.onClick(this.capture, this);
    // The event may come before any mail is set: `end` is still 0 then, and `showTime` just keeps
    // the button switched off.
    this.listen(e.e99999, this.showTime);
  }

  setData(mail: MailInfoData): void {
    const { view } = this;
    const { reportData: report } = mail;
    this.mail = mail;
    // Cleared before the early return, so that a mail without a report can't go on with the
    // countdown of the one before.
    this.end = 0;
    if (!report) return;
    const { left, right, leftAttacks } = sidesOf(mail);
    view.AtkModel.isOn = leftAttacks;
    // The flags run opposite to the AtkModel of the whole view: if the left side attacks, the left
    // flag is off and the right one on.
    view.leftFlag.AtkModel.isOn = !leftAttacks;
    view.rightFlag.AtkModel.isOn = leftAttacks;
    showGroup(view.leftGroup, left, leftAttacks);
    showGroup(view.rightGroup, right, !leftAttacks);
    this.showLeft(left.first?.Base);
    // A target may have no army in the report; then its own entry, Tar, tells who or what it was.
    const opponent = right.first?.Base ?? report.Tar;
    this.showRight(opponent);
    if (isNowhere(opponent) && mail.isSelfMail()) CGame.dispatchEvent(e.e13006);
    // Who has only marched along can't take him.
    const hasLed = leftAttacks && left.first?.Base.UId === App.P.getUserId();
    // An offer without a Time leaves 0, which `showTime` treats like no offer at all.
    if (report.Capture && hasLed) this.end = report.Capture.Time ?? 0;
    // Called directly as well, so the button is right at once and not only after the next event.
    this.showTime();
  }

  /**
   * Without a base the name is emptied, and the head and the tile link still get their call, so
   * this side is written anew for each report.
   */
  private showLeft(base: PVPBase | undefined): void {
    this.leftHead.setIcon(getPlayerHeadUrl(base?.Head));
    this.view.leftName.text = base ? shownName(base) : '';
    this.showLeftTile(base?.Pos);
  }

  /**
   * A missing base counts as type 0 with id 0, which `opponentOf` takes for a ruler; the name is
   * then empty.
   */
  private showRight(base: PVPBase | undefined): void {
    const { view } = this;
    const { Type = 0 as MapObjType, CId = 0, Head } = base ?? {};
    const target = targetOf(Type, CId);
    this.showRightTile(base?.Pos);
    view.BattleModel.selectedIndex = opponentOf(Type, CId);
    view.BuildSize.selectedIndex = view.BattleModel.selectedIndex === Opponent.City ? 2 : 0;
    view.rightName.text = target ? target.name : base ? shownName(base) : '';
    // An id above 0 stands for something from the tables, so its picture is used, or none if the
    // target has none; the Head of the base counts only without such an id.
    this.rightHead.setIcon(CId > 0 ? (target?.picture ?? '') : getPlayerHeadUrl(Head));
    if (view.BattleModel.selectedIndex === Opponent.City)
      view.imgBuild.url = `city_${csvMgr.getDataById('FamousCity', CId)?.MapResId}_png`;
    if (view.BattleModel.selectedIndex !== Opponent.Beast) return;
    // Appends to the name that was assigned above, so it has to stay after that line. Since each
    // call assigns the name afresh, the level doesn't pile up when the view is refilled.
    view.rightName.text += ` ${LMgr.Targs(LV, csvMgr.getDataById('WorldMapMonster', CId)?.Level ?? 1)}`;
    this.beast.show(CId, CArrow.BOTTOM_RIGHT);
  }

  // ---- the beaten ruler ----------------------------------------------------------------------------------------------

  private showTime(): void {
    // With an `end` of 0 the clock isn't asked at all; that value means that nobody can be taken
    // captive.
    const left = this.end > 0 ? CGame.time.getLastSec(this.end) : 0;
    this.view.ShowOccupy.isOn = left > 0;
    if (left > 0) this.view.btnCapture.title = CGame.time.formatSec(left);
  }

  private capture(): void {
    const offer: CapturePlayer | undefined = this.mail?.reportData?.Capture;
    if (!offer) return;
    // The search stops at the first test that holds, so the order of OBSTACLES decides which
    // reason is told when several apply. If none does, the empty array leaves `obstacle` undefined
    // and the panel opens.
    const [obstacle] = OBSTACLES.find(([, isSo]) => isSo(offer.UId)) ?? [];
    if (obstacle) tell(obstacle);
    else CGame.ui.showPanel('CaptureOccupyInfoPanel', offer, this.mail?.mailId);
  }
}

/**
 * The id is tested before the type: even FamousCity with id 0 counts as a ruler. With an id, types
 * other than the city, Monster and DragonComing end as a ruler too.
 */
function opponentOf(type: MapObjType, id: number): Opponent {
  if (id <= 0) return Opponent.Ruler;
  if (type === MapObjType.FamousCity) return Opponent.City;
  const isBeast = type === MapObjType.Monster || type === MapObjType.DragonComing;
  return isBeast ? Opponent.Beast : Opponent.Ruler;
}

/** A player whose city stood nowhere. */
const isNowhere = (base: PVPBase | undefined): boolean =>
  base !== undefined && !(Number(base.CId) > 0) && !(base.Pos?.X || base.Pos?.Y);

function showGroup(view: UI_GroupModelFlag, { count }: Side, attacks: boolean): void {
  // One army or none is Alone on either side; three that attack show Attack, three that defend
  // show Defence. The count itself is written in each case.
  view.ActModel.selectedIndex = count > 1 ? (attacks ? Group.Attack : Group.Defence) : Group.Alone;
  view.txtCount.text = LMgr.Targs(ARMIES, count);
}
