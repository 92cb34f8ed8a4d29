// Rewards of the day for videos that the player watches.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { DateUtils } from '#core/time/DateUtils';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import { type Goal, inClaimOrder } from '#data/activities/goals';
import { LookAdData } from '#data/sharing/LookAdData';
import { type AwardStatu, WXShareType } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import { UI_AdExpertCell } from '#ui/bindings/ActivityRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { fixedPage, viewOf } from '../hubPages';
import { GoalList } from '../parts/GoalList';

/**
 * Shows the day's video rewards as a list of goals. `upData` turns the entries held by
 * `LookAdData` into goals with `goalOf`, puts them in claiming order and hands them to `GoalList`.
 * Both events call it again, so the cell keeps no copy of the entries. A tap on a goal either
 * claims it by its id or leads to the video by its type.
 */
const TITLE = 54527;
const WHAT = 54526;
const GOAL = 54525;
const NO_END = 53805;

export class AdExpertCell extends UIComponent<UI_AdExpertCell> {
  static {
    register('AdExpertCell', this);
  }

  private goals!: GoalList;

  override onInit(): void {
    const { awardList, titleCell, loadBg, loadTitle } = this.view;
    titleCell.title = LMgr.TN(WHAT);
    loadBg.url = 'wxGameBg_4_png';
    loadTitle.url = 'wxGameIcon_4_png';
    this.goals = this.own(
      GoalList.on(awardList, ({ id }) => ActivityMgr.it().C2SLookAd(id), {
        // Value and count are already part of the title, so `progress` adds no text.
        title: ({ title, value, count }) => LMgr.Targs(GOAL, title, value, count),
        progress: () => '',
        // `jumpUIAc` is given the type of the entry, which a goal doesn't carry, so `kindOf` looks
        // it up by id.
        lead: ({ id }) => LookAdData.it().jumpUIAc(kindOf(id)),
      }),
    );
  }

  protected override regEvent(): void {
    this.listen(e.e50016, this.upData);
    this.listen(e.e50003, this.upData);
  }

  upData(): void {
    const today = DateUtils.it().getChannelTime(CGame.time.serverTime);
    this.view.timeDes.text = `${today} – ${LMgr.TN(NO_END)}`;
    this.goals.show(inClaimOrder(Object.values(LookAdData.it().adRPData.itemData).map(goalOf)));
  }

  /** It hears of everything by itself. */
  upDataUI(): void {}
}

/**
 * The goal's id serves as the key of the entry. If there is none, the type is 0.
 */
const kindOf = (id: number): number => LookAdData.it().adRPData.itemData[id]?.itemData.cfg.Type ?? 0;

/**
 * `jinDu` is how far the player is and `cfg.Ok` how far he must get: 2 and 5 become value 2 of
 * count 5. The state is cast without a check, so the numbers of `getState` must agree with those
 * of `AwardStatu`.
 */
function goalOf({ getState, jinDu, itemData }: ReturnType<typeof rows>[string]): Goal {
  const { cfg, awardData, sortTxt } = itemData;
  return {
    id: cfg.Id,
    switchId: '',
    title: sortTxt,
    reward: awardData,
    jump: 0,
    value: jinDu,
    count: cfg.Ok,
    state: getState as number as AwardStatu,
  };
}

const rows = () => LookAdData.it().adRPData.itemData;

fixedPage(ActivityTab.LookAd, {
  title: TITLE,
  // Both conditions must hold: the channel has this kind of share, and payment isn't hidden.
  isOpen: () => ChannelMgr.it().isShareAd(WXShareType._6) && !ChannelMgr.it().hidesPayment(),
  make: () => AdExpertCell.on(viewOf(UI_AdExpertCell)),
});
