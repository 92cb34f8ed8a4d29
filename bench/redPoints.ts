// What the main screen asks all the time: is there something for the player to do? A full bag, many heroes and as many
// activities as a server ever runs; then the same after pushes that change one thing.
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { ActivityData } from '#data/activities/ActivityData';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { FriendData } from '#data/friends/FriendData';
import { HeroTJData } from '#data/heroes/HeroTJData';
import { MilestoneData } from '#data/milestones/MilestoneData';
import { takeLogin } from '#data/player/newRecord';
import { AppointData } from '#data/posts/AppointData';
import { SuperShopData } from '#data/shops/SuperShopData';
import { RoleSkinData } from '#data/skins/RoleSkinData';
import { useTables } from '#data/testing';
import { type ActivityProgressList, HeroState, TokenType } from '#protocol/index';
import { advancedUser } from '#protocol/samples/advanced';
import { sampleBag, sampleItem } from '#protocol/samples/user';
import { ActivityGroup } from '#types/activities';
import { madeTables } from '../content/sets';
import { average, median, ROUNDS } from './measure';
import type { BenchRow } from './row';

const [ITEMS, HEROES, ACTIVITIES] = [2000, 60, 150];
const FIRST = 100_000;
const [PACKS, GOALS] = [32, 33];
const familyOf = (id: number): number => (id % 10 === 0 ? PACKS : GOALS);

function progress(family: number): ActivityProgressList {
  const ids = activityIds.filter((id) => familyOf(id) === family);
  const goal = (DataID: number) => ({ DataID, Value: 1, AwardStatu: 0 });
  const Datas = Object.fromEntries(Array.from({ length: 20 }, (_, i) => [i, goal(i)]));
  return { List: Object.fromEntries(ids.map((id) => [id, { Id: String(id), Datas, FlagMap: {} }])) };
}

const activityIds = Array.from({ length: ACTIVITIES }, (_, i) => i + 1);

function fill(): void {
  const items = Array.from({ length: ITEMS }, (_, i) => FIRST + i);
  const heroes = Array.from({ length: HEROES }, (_, i) => 1001 + i);
  const made = madeTables();
  const some = {
    Type: 1,
    Quality: 1,
    SkillId: [190003, 0, 0, 0],
    StarCost: [999],
    Fragment: FIRST,
    Merge: 999,
  };
  useTables({
    ...made,
    Item: [
      ...(made.Item ?? []),
      ...items.map((Id) => ({ Id, Type: Id % 20, ItemType: Id % 3, Quality: Id % 6 })),
    ] as never,
    Hero: [...(made.Hero ?? []), ...heroes.slice(24).map((Id) => ({ Id, ...some }))] as never,
    ActivitySwitch: activityIds.map((Id) => ({
      Id,
      IsMain: Id % 3 === 0 ? ActivityGroup.Welfare : ActivityGroup.Hub,
      UIMaxType: Id % 2 === 0 ? 8 : 5,
      ActivityId: Id,
      UIMinType: 0,
      UIThreeType: 0,
      ActivityType: familyOf(Id),
    })),
    growfundAward: [10, 20, 30].map((Id) => ({ Id })),
    ActivityVip: activityIds.map((Id) => ({ Id, SwitchId: Id, Value: 5, Vip: 1, Cost: [[FIRST + 1, 1e9]] })),
  });
  const start = advancedUser();
  const own = start.Hero.List?.[0];
  const List = heroes.map((Id) => ({ ...own, Id, State: HeroState.Standby })) as typeof start.Hero.List;
  takeLogin({
    ...start,
    Bags: sampleBag(Object.fromEntries(items.map((id) => [id, 5]))),
    Hero: { ...start.Hero, List },
    ActivityCommMap: { [PACKS]: progress(PACKS), [GOALS]: progress(GOALS) },
  });
  const times = { ActivityType: 1, OpenTime: 0, CloseTime: 9e9, RewardTime: 9e9 };
  ActivityData.it().setAllActivityData(activityIds.map((id) => ({ Id: String(id), ...times })));
  ActivityData.it().countActivityCommMap();
}

/** Buttons of the main screen and signs over the buildings. */
const QUESTIONS: readonly (() => unknown)[] = [
  () => App.B.hasNewItems(),
  () => App.P.getHeroData().getHeroRedHotFlag(),
  () => App.P.getHeroData().getHeroPubFreeFlag(),
  () => AppointData.it().getRPData(),
  () => HeroTJData.it().heroTJMainRP,
  () => App.P.getGodBeastData().IsHasUnlocked(),
  () => App.C.IsHasCollectUpgrade(),
  () => App.C.IsHasArmyCollctUpgrade(),
  () => App.C.IsHasArmyPartExchange(),
  () => App.P.getMailData().getMailRedFlag(),
  () => FriendData.it().IsFriendRedFlag(),
  () => App.F.checkHelpRp(),
  () => App.F.IsShowVaultResourceRedFlag(),
  () => App.UTask.IsHasTaskRedFlag(),
  () => App.P.getTaskMData().hasCompleteMainTask(),
  () => App.P.getTaskDData().hasCompleteDayTask(),
  () => App.P.getShopData().IsShowTimeLimitRedHotFlag(),
  () => SuperShopData.it().IsShowRedHot(),
  () => RoleSkinData.it().mainRoleSkinJiHuoRP,
  () => App.P.getPlayerSkillData().IsShowRedHotFlag(),
  () => App.P.getMiningData().IsShowMakeRedHotFlag(),
  () => ExpeditionData.it().IsHasRedFlag(),
  () => MilestoneData.it().getMilestoneRP(),
  () => [0, 1, 2, 4, 5].map((group) => ActivityData.it().getMainBtnTypeRPData(group)),
];

const askAll = (): void => {
  for (const ask of QUESTIONS) ask();
};

const middle = (run: () => void, times = 200): number =>
  median(Array.from({ length: ROUNDS }, () => average(run, times)));

async function run(): Promise<BenchRow[]> {
  fill();
  askAll();
  let amount = 0;
  return [
    { label: 'all red points of the main screen', ours: middle(askAll, 2000), limit: 0.5 },
    {
      label: '… after a push of one item',
      ours: middle(() => {
        App.B.itemUpdate({ 78: sampleItem(FIRST + 77, ++amount % 100) });
        askAll();
      }),
      limit: 0.5,
    },
    {
      label: '… after a push of gold',
      ours: middle(() => {
        App.P.getTokenData().setToken(TokenType.Gold, ++amount);
        askAll();
      }),
      limit: 0.5,
    },
    {
      label: '… after progress in one activity',
      ours: middle(() => {
        ActivityData.it().countActivityTypeCommMap(ActivityGroup.Hub, 8, 2);
        askAll();
      }),
      limit: 0.5,
    },
  ];
}

export default { run };
