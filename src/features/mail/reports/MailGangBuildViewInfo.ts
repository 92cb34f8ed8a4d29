// What scouts have seen of an alliance's fortress or tower.

import { CGame } from '#core/hub/CGame';
import { PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { csvMgr } from '#core/tables/csvMgr';
import { getPlayerHeadUrl } from '#data/items/names';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { type GangBuildInfo, MapObjType, type PVPMailReportInfo } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import type { UI_GangBuildMarchInfoCell, UI_MailGangBuildViewCom } from '#ui/bindings/MailRes';
import { CAwardIcon } from '#ui/common/icons/CAwardIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { showWhole } from '#ui/utils/wholeList';
import type { ReportHero } from './heroes';
import { shownName } from './sides';
import { showTroops, splitTroops, type TroopPart } from './splitTroops';
import { tileLink } from './tileLink';

/**
 * Shows what scouts saw at an alliance building: its place, the time, its condition and the
 * garrison as a list of armies that open and close. MailGangBuildViewInfo.setData fills the
 * garrison first and then the building, and stops where the report has nothing further. A cell
 * sets its own height in `fit`; after a click it also sends e20068, on which the view measures the
 * whole list again. The event is the only tie between the two, so a cell that changes its height
 * without sending it would leave the list at its old size.
 */
const CLOSED = 150;
const BELOW = 14;

/**
 * Heroes and troops share one list. `showMember` tells them apart by the key `Id`, so TroopPart
 * must not get a field of that name.
 */
type Member = ReportHero | TroopPart;

/** One army of the garrison; it opens to tell who is in it. */
class MailGangBuildMarchInfoCell extends UIComponent<UI_GangBuildMarchInfoCell> {
  private head!: ComPlayerHeadIcon;
  private showMembers!: ShowRows<Member>;

  override onInit(): void {
    const { playerIcon, lstArms } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(playerIcon));
    this.showMembers = this.rowsOf(lstArms, CAwardIcon, showMember, { name: true, amount: true });
    this.captions({ txtTitle: 23450, txtCountTitle: 23451 });
  }

  protected override regEvent(): void {
    // Makes the handler for either button. The order counts: the state decides the height in
    // `fit`, and the event may go out only when that height is set, because the outer list is
    // measured in answer to it.
    const open = (isOpen: boolean) => () => {
      this.view.StateType.isOn = isOpen;
      this.fit();
      CGame.dispatchEvent(e.e20068);
    };
    this.view.btnShow.onClick(open(true), this);
    this.view.btnHidden.onClick(open(false), this);
  }

  setData({ Base, Hero = [], Arms }: PVPMailReportInfo): void {
    const { view } = this;
    const troops = splitTroops(Arms);
    view.txtName.text = shownName(Base);
    this.head.setIcon(getPlayerHeadUrl(Base.Head));
    this.head.setPlayerLv(Base.Lv);
    // Heroes come first, then the troops. Entries whose Id is 0 or less name no hero and are left
    // out.
    this.showMembers([...Hero.filter(({ Id }) => Id > 0), ...troops]);
    // Counts only parts in state 0, although the list shows the others as well: 100 in state 0 and
    // 30 in another state read as 100.
    view.txtCount.text = troops.reduce((sum, { amount, state }) => sum + (state === 0 ? amount : 0), 0);
    this.fit();
  }

  private fit(): void {
    const { StateType, lstArms } = this.view;
    showWhole(lstArms, true);
    // Open, the height follows the list: at y 160 with a height of 200 it's 160 + 200 + 14 = 374.
    // Closed, it's the fixed 150, however many members there are.
    this.view.height = StateType.isOn ? lstArms.y + lstArms.height + BELOW : CLOSED;
  }

  get objHeight(): number {
    return this.view.height;
  }
}

function showMember(icon: CAwardIcon, member: Member): void {
  if ('Id' in member) icon.setHeroInfo(member.Id, false, member.Lv, member.Star);
  else showTroops(icon, member);
}

/** Between nothing and whole, as it is now. */
export function durabilityOf({ HpCur, Do, DoTime }: GangBuildInfo, whole: number, now: number): number {
  // `Do` is the change per unit of time and may be negative; the time between DoTime and now
  // counts without its sign. With HpCur 500 and 100 units between them, a `Do` of 2 gives 700, cut
  // to 600 if that is the whole, and a `Do` of -10 gives -500, raised to 0.
  return Math.min(whole, Math.max(0, HpCur + Math.abs(DoTime - now) * Do));
}

export class MailGangBuildViewInfo extends UIComponent<UI_MailGangBuildViewCom> {
  private showMarches!: ShowRows<PVPMailReportInfo>;
  private showTile!: ReturnType<typeof tileLink>;
  private showBuildTile!: ReturnType<typeof tileLink>;

  override onInit(): void {
    const { lstMarch, defPos, btnBuildPos } = this.view;
    this.showMarches = this.rowsOf(lstMarch, MailGangBuildMarchInfoCell);
    this.showTile = tileLink(defPos, this);
    this.showBuildTile = tileLink(btnBuildPos, this, PLACE);
    this.captions({ txtInfo_1: 23390, txtInfo_2: 23424, txtInfo_3: 23425, txtPosTitle: 23385 });
  }

  protected override regEvent(): void {
    this.listen(e.e20068, () => showWhole(this.view.lstMarch));
  }

  /**
   * Each early return leaves the fields after it as they were. Without Gang there are still place,
   * time and garrison; without a row or BuildInfo the condition is missing.
   */
  setData({ viewData: look, sendTime }: MailInfoData): void {
    if (!look) return;
    const { view } = this;
    this.showTile(look.Pos);
    view.txtTime.text = CGame.time.formatDataString(sendTime);
    this.showMarches(look.DefInfo ?? []);
    showWhole(view.lstMarch);
    if (!look.Gang) return;
    // Only GangLand reads Land; whatever else was scouted reads Pagoda.
    const building = look.Type === MapObjType.GangLand ? look.Gang.Land : look.Gang.Pagoda;
    const row = csvMgr.getDataById('GangBuild', building?.CId ?? 0);
    this.showBuildTile(look.Pos);
    if (!row) return;
    view.txtBuildName.text = LMgr.TC(row.Name);
    const state = building?.BuildInfo;
    if (!state) return;
    const whole = row.BuildValue;
    // Reckoned for the server time at which the mail is shown, not for sendTime, so the same mail
    // may give another value when it's opened later.
    const durability = durabilityOf(state, whole, CGame.time.serverTime);
    view.txtBuildHP.text = `${durability}/${whole}`;
    view.txtBuildArms.text = `${state.Arms}/${state.MaxArms}`;
    view.imgLoader.url = ConstUI.getWorldResourceResPath(state.BGood ? row.FResId : row.BResId);
  }
}
