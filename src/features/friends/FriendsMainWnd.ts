// Friends, those who want to be, and those who are blocked.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { FriendData } from '#data/friends/FriendData';
import { FriendsMgr } from '#data/friends/FriendsMgr';
import { MapMgr } from '#map/messages/MapMgr';
import type { FriendBaseInfo } from '#protocol/index';
import { e } from '#types/events';
import { UI_FriendsMainWnd } from '#ui/bindings/FriendsRes';
import { TabButton } from '#ui/common/controls/TabButton';
import type { ShowRows } from '#ui/framework/Owner';
import { UIWindow } from '#ui/framework/UIWindow';
import { FriendBlackCell } from './FriendBlackCell';
import { FriendsCell } from './FriendsCell';
import { mayTakePoints } from './points';

/**
 * Three pages share one window and draw from FriendData. Changing the page asks the server for
 * that page's list, and the events that follow make syncDisplay read the store again. The page
 * numbers are also the indexes of the tabs, the empty notices and the list getters, so all of
 * these must keep the same order.
 */
const enum Page {
  Friends = 0,
  Applications = 1,
  Blocked = 2,
}

const TABS = [54742, 30100, 54743] as const;
/** By page. */
const EMPTY = [30167, 54744, 54745] as const;
const TODAY = 21407;
/** Where friendship points are spent. */
const PUB_PAGE = 0;

export class FriendsMainWnd extends UIWindow<UI_FriendsMainWnd> {
  static {
    this.register(UI_FriendsMainWnd, { title: 20403, coversMap: true, is: ['closedInWar'] });
  }

  private tabs: TabButton[] = [];
  private showPeople!: ShowRows<FriendBaseInfo>;
  private showBlocked!: ShowRows<FriendBaseInfo>;

  override onInit(): void {
    const { tButton1, tButton2, tButton3, friendsList, listBlack } = this.view;
    this.tabs = [tButton1, tButton2, tButton3].map((button) => this.own(TabButton.on(button)));
    for (const [page, tab] of this.tabs.entries()) tab.setTabName(LMgr.TN(TABS[page]), false);
    this.captions({ btnSearch: 51114, btnLog: 54746, btnOneKey: 22082 });
    for (const list of [friendsList, listBlack]) list.setVirtual();
    this.showPeople = this.rowsOf(friendsList, FriendsCell, this.drawPerson);
    this.showBlocked = this.rowsOf(listBlack, FriendBlackCell);
    // The answer comes later; the call below draws what the store holds already.
    FriendsMgr.it().sendC2S_ShowFriendList();
    this.syncDisplay();
  }

  protected override regEvent(): void {
    const { PageIndex, btnSearch, btnLog, btnOneKey, btnFriendPoint } = this.view;
    // The event names the page it concerns, and a list that isn't open needn't be redrawn: it is
    // asked for when its page is chosen.
    this.listen(e.e27001, (page) => page === this.page && this.syncDisplay());
    // Unlike the events around it, this one asks the server again instead of redrawing from the
    // store.
    this.listen(e.e27002, this.askForPage);
    this.listen(e.e27003, this.syncDisplay);
    this.listen(e.e27004, this.syncDisplay);
    this.listen(e.e11000, this.syncPoints);
    PageIndex.onChange(this.askForPage, this);
    btnSearch.onClick(() => CGame.ui.showPanel('FriendSearchPanel'), this);
    btnLog.onClick(() => CGame.ui.showPanel('FriendLogPanel'), this);
    // The check comes first, and nothing is sent if it fails.
    btnOneKey.onClick(() => mayTakePoints() && MapMgr.it().sendFriendPointOneKey(), this);
    btnFriendPoint.onClick(() => CGame.ui.showPanel('HeroPubWnd', PUB_PAGE), this);
  }

  private get page(): Page {
    return this.view.PageIndex.selectedIndex;
  }

  private askForPage(): void {
    const manager = FriendsMgr.it();
    if (this.page === Page.Friends) manager.sendC2S_ShowFriendList();
    else if (this.page === Page.Applications) manager.sendC2S_FriendApplyList();
    else manager.C2SShowBlackList();
  }

  private syncDisplay(): void {
    const { page, view } = this;
    const store = FriendData.it();
    // A getter picked out of the array loses its object, so `call` hands the store back to it. An
    // index outside the three gives an empty list.
    const people =
      [store.getFriendList, store.getApplyList, store.getBlackFriendList][page]?.call(store) ?? [];
    // Blocked players have a list and a cell of their own; friends and applicants share the other.
    if (page === Page.Blocked) this.showBlocked(people);
    else this.showPeople(people);
    view.ShowNone.isOn = people.length === 0;
    view.noTipLabel.text = LMgr.TN(EMPTY[page]);
    // Done whichever page is open, so the applications tab follows the flag while another list is
    // on show.
    this.tabs[Page.Applications]?.setHideRed(store.applyFlag);
    this.syncPoints();
  }

  private drawPerson(cell: FriendsCell, person: FriendBaseInfo): void {
    // The page is read as the row is drawn, since the same list shows friends at one time and
    // applicants at another.
    cell.setData(person, this.page === Page.Applications);
  }

  private syncPoints(): void {
    const [taken, most] = [FriendData.it().getFriendDayPoint(), Global.it().getMaxFriendPoint()];
    // The count shown stops at the limit: 35 taken with a limit of 30 reads as 30 of 30.
    this.view.txtTodayPoint.text = LMgr.Targs(TODAY, Math.min(taken, most), most);
    this.view.btnFriendPoint.title = CMath.numToString(App.P.getAllFriendPoint());
    this.view.btnOneKey.ShowRedDot.isOn = FriendData.it().IsFriendPointRedFlag();
  }
}
