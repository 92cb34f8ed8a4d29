// Rewards for watching videos and sharing: how far each is, and where the player gets on with it.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import type { Row } from '#core/tables/Tables';
import { WXShareType } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { FunOpenType } from '#types/features';
import { GiftShopPage } from '#types/shops';
import { goalOf } from '../activities/goalRows';
import { counted } from '../counted';
import { ExpeditionData } from '../expedition/ExpeditionData';
import { FunOpen } from '../progress/FunOpen';
import { type RedPoint, redPoint } from '../redPoint';
import { storeOf } from '../stores';
import { tell } from '../tell';
import { ShareFilter, WXShareData } from './WXShareData';

type Reward = ReturnType<typeof goalOf<Row<'LookAd'>>>;

/**
 * Matched against a row's `Type`: it decides both which counter measures the reward and where
 * `jumpUIAc` leads.
 */
const enum Progress {
  /** A gift. */
  None = 1,
  AnyVideo = 2,
  SharePage = 3,
  Recharge = 4,
}

const enum State {
  Running = 0,
  Claimable = 1,
  Claimed = 2,
}

interface RewardStates extends RedPoint {
  /**
   * Keyed by the row's `Id`, whereas `getAllLookAdData` groups the same rewards by `Type`.
   */
  itemData: Record<string, { getState: State; jinDu: number; itemData: Reward }>;
}

const NO_CHECKPOINT = 52581;

/**
 * `toSorted` sorts a copy, so the table's own list keeps its order. Sorting comes before the
 * grouping, which therefore receives the rewards by ascending `Order`.
 */
const rewards = fromTable('LookAd', {} as Groups<Reward>, ({ list }) => {
  const inOrder = list.toSorted((a, b) => a.Order - b.Order);
  return grouped(inOrder.map(goalOf), ({ cfg }) => cfg.Type);
});

function openPage(window: string, page: number): void {
  CGame.ui.hideAllPanel();
  CGame.ui.showPanelByName(window, [page]);
}

/**
 * The panels are hidden only after both checks have passed, so a player who is turned away keeps
 * the window he was in.
 */
function openSweeps(): void {
  if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1019, true)) return;
  if (ExpeditionData.it().getOverMaxExpediTionData().isAttack) {
    CGame.ui.hideAllPanel();
    CGame.ui.showPanel('ExpeditionSweepingWnd');
  } else tell(NO_CHECKPOINT);
}

/** Where videos can be watched; the first that has some left today is opened. */
const PLACES: readonly [kind: WXShareType, open: () => void][] = [
  [WXShareType._4, () => openPage('GiftShopWnd', GiftShopPage.PAGE_EMONEY)],
  [WXShareType._6, () => openPage('GiftShopWnd', GiftShopPage.PAGE_SHARE)],
  [WXShareType._7, () => openPage('ActivityMainWnd', ActivityTab.dayShare)],
  [WXShareType._5, openSweeps],
];

export class LookAdData {
  static {
    register('LookAdData', this);
  }

  static it(): LookAdData {
    return storeOf(LookAdData);
  }

  getAllLookAdData(): Groups<Reward> {
    return rewards();
  }

  /**
   * A gift counts as 1 without any video, so a row that asks for 1 can be claimed at once. Kinds
   * that aren't listed stay at 0, as does everything when `isCounted` is false.
   */
  getTypeBuyValue(kind: number, isCounted = true): number {
    if (!isCounted) return 0;
    const shares = WXShareData.it();
    if (kind === Progress.None) return 1;
    if (kind === Progress.AnyVideo) return shares.getWxUseAllShareNum(ShareFilter.Videos);
    if (kind === Progress.SharePage) return shares.getWxUseShareTypeNum(WXShareType._6);
    return kind === Progress.Recharge ? shares.getWxUseShareTypeNum(WXShareType._4) : 0;
  }

  private readonly states = counted(['player'], (): RewardStates => {
    const itemData: RewardStates['itemData'] = {};
    const hasVideos = ChannelMgr.it().isShareAd(WXShareType._6) && !ChannelMgr.it().hidePayAc();
    // Without videos the map is empty, not filled with running rewards, so a lookup by `Id` may
    // find nothing.
    if (!hasVideos) return { ...redPoint(0), itemData };
    const claimed = App.P.getLookAd() ?? {};
    for (const reward of Object.values(rewards()).flat()) {
      const { Id, Type, Ok } = reward.cfg;
      const jinDu = this.getTypeBuyValue(Type);
      const reached = jinDu >= Ok ? State.Claimable : State.Running;
      // Being claimed outranks the progress, and the key alone decides, whatever value is stored
      // under it. With an `Ok` of 3, two videos give Running and three give Claimable; once the
      // `Id` is among the claimed it is Claimed, even if the count is lower again.
      itemData[Id] = { getState: Id in claimed ? State.Claimed : reached, jinDu, itemData: reward };
    }
    const open = Object.values(itemData).filter(({ getState }) => getState === State.Claimable);
    return { ...redPoint(open.length), itemData };
  });

  get adRPData(): RewardStates {
    return this.states();
  }

  /**
   * A gift leads nowhere. For videos the search stops at the first place with some left, even if
   * `openSweeps` then refuses to open; with none left nothing happens.
   */
  jumpUIAc(kind: number): void {
    if (kind === Progress.SharePage) openPage('GiftShopWnd', GiftShopPage.PAGE_SHARE);
    else if (kind === Progress.Recharge) openPage('GiftShopWnd', GiftShopPage.PAGE_EMONEY);
    else if (kind === Progress.AnyVideo)
      PLACES.find(([video]) => WXShareData.it().getWxCanShareState(video))?.[1]();
  }
}
