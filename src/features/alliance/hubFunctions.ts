// What members do together, as the hub lists it: the window behind each function, and what waits there.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { DateUtils } from '#core/time/DateUtils';
import { ExpeditionMgr } from '#data/expedition/ExpeditionMgr';
import { MCData } from '#data/famousCities/MCData';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import type { WindowName } from '#ui/framework/UIWindow';

const NO_AUCTION = 53725;

export interface HubFunction {
  /** Also of its picture, and of the auction's clock. */
  type: number;
  name: TextKey;
  window: WindowName;
  args?: readonly unknown[];
  /** Alliances that the game itself leads don't have it. */
  onlyOfPlayers?: true;
  /** How much waits; 0 shows no red point. */
  news(): number;
  /** Tells why it can't be opened just now. */
  isOpen?(): boolean;
}

export const isOfSystem = (): boolean => App.P.getIsSystemFamily();

const unlessOfSystem = (calls: boolean): number => Number(calls && !isOfSystem());

function gifts(): number {
  const guide = App.F.getGuidePTGiftNum();
  return guide > 0 ? guide : App.F.getUnionPTGiftNum() + App.F.getUnionXYGiftNum();
}

function wishes(): number {
  if (App.P.getHeroData().getHerosByType().length === 0) return 0;
  const canWish = (App.P.getUserData()?.WishNum ?? 0) < Global.it().getGangWishNum();
  return Number(canWish || App.F.wishPoolRP.redState);
}

function hunts(): number {
  const left = Global.it().getHuntingMaxTime() - App.P.getUnionHuntingTimes();
  return unlessOfSystem(FunOpen.it().IsFunOpen(FunOpenType.TYPE_1062) && left > 0);
}

function isAuctionDay(): boolean {
  const now = CGame.time.serverTime;
  const { start, end } = App.F.auction;
  const isOpen = now > start && (now < end || DateUtils.it().isSameDay(end, now));
  if (!isOpen) tell(NO_AUCTION);
  return isOpen;
}

export const hubFunctions: readonly HubFunction[] = [
  {
    type: 2,
    name: 50148,
    window: 'UnionScienceWnd',
    onlyOfPlayers: true,
    news: () => unlessOfSystem(App.F.IsCanFreeUpgradeSkill()),
  },
  {
    type: 5,
    name: 50151,
    window: 'UnionBuildWnd',
    args: [0],
    onlyOfPlayers: true,
    news: () => Math.max(unlessOfSystem(App.F.BaoLeiRP), Number(App.F.IsShowVaultResourceRedFlag())),
  },
  { type: 1, name: 50147, window: 'UnionShopWnd', news: () => 0 },
  {
    type: 8,
    name: 20746,
    window: 'UnionMCAwardWnd',
    onlyOfPlayers: true,
    news: () => Number(MCData.it().IsHasCityAward() || MCData.it().IsShowMCTaskRedHotFlag()),
  },
  { type: 4, name: 50150, window: 'UnionHelpWnd', news: () => Number(App.F.checkHelpRp()) },
  { type: 6, name: 50152, window: 'UnionGiftWnd', news: gifts },
  { type: 9, name: 53003, window: 'UnionWishWnd', news: wishes },
  {
    type: 10,
    name: 21005,
    window: 'HuntingMainWnd',
    onlyOfPlayers: true,
    news: hunts,
    isOpen: () => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1062, true),
  },
  {
    type: 11,
    name: 52577,
    window: 'UnionHeroRentListWnd',
    news: () => Number(ExpeditionMgr.it().myHasRentHeroState),
  },
  {
    type: 12,
    name: 53724,
    window: 'AuctionUnionWnd',
    isOpen: isAuctionDay,
    news: () => Number(App.F.auction.hasNewLostBid),
  },
];

export function openFunction({ window, args, onlyOfPlayers, isOpen }: HubFunction): void {
  if (onlyOfPlayers && isOfSystem()) return;
  if (isOpen?.() ?? true) CGame.ui.showPanelByName(window, args);
}
