// The tabs of the welfare window: cards, the fund and gift codes, and the offers that run.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { ActivityData } from '#data/activities/ActivityData';
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import { MakeWeekData } from '#data/recharge/MakeWeekData';
import { WelfareMgr } from '#data/recharge/WelfareMgr';
import { ActivityGroup, ActivityPage, ActivityTab } from '#types/activities';
import type { TextKey } from '#ui/bindings/texts';

/** Pages of `uiType`. */
export const enum WelfarePage {
  None = 0,
  Offers = 1,
  Bowl = 2,
  Cards = 3,
  Code = 4,
  Life = 5,
  Choice = 6,
}

export interface WelfareTab {
  title: string;
  page: WelfarePage;
  /** Null for activities. */
  type: ActivityTab | null;
  activity: Entry | null;
  hasNews(): boolean;
  /** The player hasn't opened it yet. */
  isNew(): boolean;
}

const limits = () => App.P.getlimitRechargeData();

interface FixedTab {
  type: ActivityTab;
  title: TextKey;
  page: WelfarePage;
  hasNews?: () => boolean;
  isOver?: () => boolean;
  /** It's there where nothing can be paid, too. */
  isFree?: true;
}

const FIXED: readonly FixedTab[] = [
  {
    type: ActivityTab.growthGund,
    title: 30130,
    page: WelfarePage.Offers,
    hasNews: () => limits().checkGrowRp(),
    isOver: () => limits().growfundGetOver,
  },
  {
    type: ActivityTab.weekCard,
    title: 21108,
    page: WelfarePage.Cards,
    hasNews: () => WelfareMgr.it().WeekCardGetRP || WelfareMgr.it().MonthCardGetRP,
  },
  {
    type: ActivityTab.MakeWeek,
    title: 56101,
    page: WelfarePage.Choice,
    hasNews: () => MakeWeekData.it().getRPState(),
  },
  {
    type: ActivityTab.LifeCard,
    title: 21450,
    page: WelfarePage.Life,
    hasNews: () => WelfareMgr.it().LifeCardGetRP,
  },
  { type: ActivityTab.ActivityKey, title: 21015, page: WelfarePage.Code, isFree: true },
];

const PAGES: Readonly<Record<number, WelfarePage>> = {
  [ActivityPage.Offer1]: WelfarePage.Offers,
  [ActivityPage.Offer2]: WelfarePage.Offers,
  [ActivityPage.Offer3]: WelfarePage.Offers,
  [ActivityPage.Offer4]: WelfarePage.Offers,
  [ActivityPage.TreasureBowl]: WelfarePage.Bowl,
};

const never = (): boolean => false;

function fixedTabs(): WelfareTab[] {
  const isHidden = ChannelMgr.it().hidesPayment();
  return FIXED.filter(({ isFree, isOver }) => isFree || !(isHidden || isOver?.())).map(
    ({ type, title, page, hasNews = never }) => ({
      type,
      page,
      hasNews,
      title: LMgr.TN(title),
      activity: null,
      isNew: never,
    }),
  );
}

function activityTabs(): WelfareTab[] {
  const entries = ActivityData.it().getMainBtnTypeAcData(ActivityGroup.Welfare) ?? [];
  const tabOf = ({ cfg }: Entry): string => `${cfg.UIMaxType}/${cfg.ActivityId}`;
  const first = new Map(entries.toReversed().map((entry) => [tabOf(entry), entry]));
  return entries
    .filter((entry) => first.get(tabOf(entry)) === entry && isShown(entry.cfg.UIMaxType))
    .sort((a, b) => a.cfg.SortType - b.cfg.SortType)
    .map((entry) => {
      const { UIMaxTitle, UIMaxType, UIMinType, ActivityId } = entry.cfg;
      const place = [ActivityGroup.Welfare, UIMaxType, ActivityId] as const;
      return {
        /** Its next round may begin while the window is open. */
        get activity() {
          return ActivityData.it().getCurTypeAcData(...place, UIMinType) ?? entry;
        },
        type: null,
        title: LMgr.TC(UIMaxTitle),
        page: PAGES[UIMaxType] ?? WelfarePage.None,
        hasNews: () => limits().getDailyBuJiTypeRPData(...place).redState,
        isNew: () => ActivityData.it().getCurNewActivityValue(...place) === 1,
      };
    });
}

/** Some offers are for those who have paid before. */
const isShown = (page: number): boolean =>
  !ActivityMgr.it().hidePayActivity(page) && (page !== ActivityPage.Offer2 || App.P.getSumBaseMoney() > 0);

/** Those with news first; among them the fixed ones. */
export function welfareTabs(): WelfareTab[] {
  const groups = [fixedTabs(), activityTabs()];
  const isFirst = (tab: WelfareTab): boolean => tab.hasNews() || tab.isNew();
  return [
    ...groups.flatMap((tabs) => tabs.filter(isFirst)),
    ...groups.flatMap((tabs) => tabs.filter((tab) => !isFirst(tab))),
  ];
}
