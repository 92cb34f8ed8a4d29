// What a member can look up, change or leave, by his post: a short list over the hub.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { ONLY_OFFICERS } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { MCData } from '#data/famousCities/MCData';
import { getItemName } from '#data/items/names';
import { tell } from '#data/tell';
import { GangPosition } from '#protocol/index';
import { MemberListFor } from '#types/cdef/social';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { type UI_UnionSetBtn, UI_UnionSetListWnd } from '#ui/bindings/UnionRes';
import { CommonTip, TipType } from '#ui/common/CommonTip';
import { ComRedDot } from '#ui/common/controls/ComRedDot';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { isOfSystem } from './hubFunctions';

const CITIES_ARE_FOUGHT_FOR = 20817;
/**
 * Text first, title second, as `ask` takes them apart. The title of LEAVE also names its row in
 * SETTINGS.
 */
const LEAVE = [50166, 50167] as const;
const DISBAND = [50164, 50165] as const;
const REPLACE = [50168, 50165] as const;
const LEADER_IS_HERE = 50169;
const REPLACING_COSTS = 50170;
const NOT_ENOUGH = 50171;

export const enum SetPage {
  Settings = 0,
  Members = 1,
}

/**
 * Two gates with different effects: when `isFor` says no, the row is left out of the list;
 * `onlyOfPlayers` keeps the row but grays it and stops its click in an alliance of the system.
 */
interface Setting {
  /** Also of its picture. */
  kind: number;
  name: TextKey;
  page: SetPage;
  /** Everybody, unless it says whose. */
  isFor?: () => boolean;
  /** Alliances that the game itself leads don't have it. */
  onlyOfPlayers?: true;
  /**
   * A count for the red badge; without it the row counts as 0 and the badge stays hidden.
   */
  news?: () => number;
  open: () => void;
}

/**
 * These are functions, not stored values, so that each redraw and each confirmed dialog reads the
 * post as it is then.
 */
const isLeader = (): boolean => App.F.IsUnionMaster();
const isNoLeader = (): boolean => !isLeader();
const isOfficer = (): boolean => App.F.IsUnionManageUser();
const applicants = (): number => Object.keys(App.F.getUnionApplyListData()).length;

function listMembers(purpose: MemberListFor): void {
  CGame.ui.showPanel('UnionMemberListWnd', purpose, App.P.getGangId());
}

/**
 * Without the alliance's base data there is nothing to show, and the click does nothing.
 */
function showOwn(): void {
  const base = App.F.getGangDataBase();
  if (base)
    CGame.ui.showPanel('CheckUnionBaseInfoWnd', { GangDataBase: base, Power: App.F.getCurFamilyAllPower() });
}

/**
 * Puts a question before an action: `onOk` is handed to the dialog and isn't run here, so whatever
 * it checks is checked on confirmation.
 */
const ask = ([text, title]: readonly [text: TextKey, title: TextKey], onOk: () => void): void =>
  void CommonTip.showTip({ text: LMgr.TN(text), title: LMgr.TN(title), type: TipType.TIP_TYPE_2, onOk });

/**
 * Once the end has passed, the difference could fall below zero; it is held at 0, so the message
 * doesn't show a negative time.
 */
const battleLasts = (): string =>
  CGame.time.formatSec(Math.max(0, CGame.time.getLastSec(MCData.it().activityTime)), true);

/** Nobody leaves while the famous cities are fought for. */
function unlessAtWar(may: boolean, act: () => void): void {
  // This runs from the confirmed dialog, when the player may already be out of the alliance; then
  // it ends without a word. After that the post is tested before the battle, so someone without
  // the right hears about the right, not about the war.
  if (!App.F.getMyFamilyMemberInfo()) return;
  if (!may) tell(ONLY_OFFICERS);
  else if (MCData.it().IsBattleState()) tell(CITIES_ARE_FOUGHT_FOR, battleLasts());
  else act();
}

/**
 * Second step of taking over: the general question has been confirmed, now the leader's absence is
 * tested and then the price is asked. A leader away for exactly the configured time can already be
 * replaced, because only a shorter absence is refused.
 */
function replaceLeader(): void {
  if (App.F.getFamilyMengZhuOffTime() < Global.it().getGangRecallTimes()) {
    tell(LEADER_IS_HERE);
    return;
  }
  const cost = Global.it().getGangRecallCst();
  // The first pair of the cost is what the dialog names and the balance is tested against, while
  // the request gets the list as configured. An empty list falls back to item 0 and amount 0.
  const [[item, amount] = [0, 0]] = cost;
  const question = LMgr.Targs(REPLACING_COSTS, getItemName(item), amount);
  CommonTip.showItemTip(question, item, amount, undefined, () => {
    // The balance is read on confirmation, not when the dialog opens, since it may change in
    // between.
    if (App.U.getTotalAmount(item) >= amount) UnionMgr.it().C2SGangWilderness(cost);
    else tell(NOT_ENOUGH);
  });
}

/**
 * The order here is the order on screen, because `refresh` only filters. `kind` picks the picture
 * and the button's page and needn't follow that order.
 */
const SETTINGS: readonly Setting[] = [
  { kind: 0, name: 'alliance.set0', page: SetPage.Settings, open: showOwn },
  {
    kind: 1,
    name: 'alliance.set1',
    page: SetPage.Settings,
    isFor: isNoLeader,
    onlyOfPlayers: true,
    open: () => ask(REPLACE, replaceLeader),
  },
  {
    kind: 7,
    name: 20590,
    page: SetPage.Settings,
    isFor: isLeader,
    onlyOfPlayers: true,
    open: () => CGame.ui.showPanel('ChangeUnionInfoWnd'),
  },
  {
    kind: 4,
    name: 'alliance.set4',
    page: SetPage.Settings,
    isFor: isLeader,
    onlyOfPlayers: true,
    open: () => listMembers(MemberListFor.HandingOver),
  },
  {
    kind: 2,
    name: 'alliance.set2',
    page: SetPage.Settings,
    open: () => CGame.ui.showPanel('UnionPermissionsWnd'),
  },
  {
    kind: 3,
    name: LEAVE[1],
    page: SetPage.Settings,
    isFor: isNoLeader,
    // `isNoLeader()` stands inside the callback, so the post is read again on confirmation: a
    // member made leader while the dialog was open is refused.
    open: () => ask(LEAVE, () => unlessAtWar(isNoLeader(), () => UnionMgr.it().C2SGangExit())),
  },
  {
    kind: 5,
    name: 'alliance.set5',
    page: SetPage.Settings,
    isFor: isLeader,
    onlyOfPlayers: true,
    // Disbanding goes through the same battle test as leaving, but with the opposite post.
    open: () => ask(DISBAND, () => unlessAtWar(isLeader(), () => UnionMgr.it().C2SGangSeverance())),
  },
  {
    kind: 9,
    name: 50120,
    page: SetPage.Settings,
    isFor: isOfficer,
    news: applicants,
    open: () => CGame.ui.showPanel('ApplyMemberListUnionWnd'),
  },
  {
    kind: 10,
    name: 'alliance.set10',
    page: SetPage.Settings,
    isFor: isOfficer,
    onlyOfPlayers: true,
    open: () => CGame.ui.showPanel('UnionMailWnd'),
  },
  { kind: 12, name: 50158, page: SetPage.Members, open: () => listMembers(MemberListFor.Managing) },
  {
    kind: 11,
    name: 'alliance.set11',
    page: SetPage.Members,
    open: () => isOfSystem() || CGame.ui.showPanel('UnionRankWnd'),
  },
];

/** Pages of `posType`. */
const PLACES = { [SetPage.Settings]: 2, [SetPage.Members]: 3 } as const;

/**
 * Draws the SETTINGS of one page that fit the player's post. The page is fixed on opening; the
 * events listened to only filter the same table again, so a new post adds or removes rows while
 * the window is open. Each row carries its own action, which UnionSetBtn runs on a click.
 */
export class UnionSetListWnd extends UIWindow<UI_UnionSetListWnd> {
  static {
    this.register(UI_UnionSetListWnd, { closedBy: ['sprMask'], is: ['membersOnly'] });
  }

  private page = SetPage.Settings;
  private showSettings!: ShowRows<Setting>;

  /**
   * Opened without an argument, it shows the settings. `page` has to be set before `refresh`,
   * which filters by it.
   */
  override onInit(page: SetPage = SetPage.Settings): void {
    this.page = page;
    this.view.posType.selectedIndex = PLACES[page];
    this.showSettings = this.rowsOf(this.view.list, UnionSetBtn);
    this.refresh();
  }

  protected override regEvent(): void {
    this.listen(e.e33031, this.refresh);
    this.listen(e.e33016, this.refresh);
  }

  private refresh(): void {
    // A job below `People` counts as no membership; the list then comes out empty, whatever
    // `isFor` would say.
    const isMember = App.F.getMyUnionJob() >= GangPosition.People;
    this.showSettings(
      SETTINGS.filter(({ page, isFor }) => isMember && page === this.page && (isFor?.() ?? true)),
    );
  }
}

class UnionSetBtn extends UIComponent<UI_UnionSetBtn> {
  private badge!: ComRedDot;
  private setting: Setting | null = null;

  override onInit(): void {
    this.badge = this.own(ComRedDot.on(this.view.redDot));
    // Bound once, and it looks up `setting` at the click, so a button that is given another
    // setting runs the new one's action.
    this.view.onClick(() => this.isOpen && this.setting?.open(), this);
  }

  private get isOpen(): boolean {
    // With no setting yet this is true, but the click still does nothing, as there is no `open` to
    // call.
    return !(this.setting?.onlyOfPlayers && isOfSystem());
  }

  show(setting: Setting): void {
    const { view } = this;
    const news = setting.news?.() ?? 0;
    // Has to come before `grayed` is set below, because `isOpen` reads this field.
    this.setting = setting;
    this.viewName = `setting_${setting.kind}`;
    view.btnType.selectedIndex = setting.kind;
    view.title = LMgr.TN(setting.name);
    view.loadImg.url = `ui://UnionRes/setting${setting.kind}`;
    view.grayed = !this.isOpen;
    this.badge.setNumStr(news);
    this.badge.isVisible = news > 0;
  }
}
