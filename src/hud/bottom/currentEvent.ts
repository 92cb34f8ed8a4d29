// The event that runs in the world now: one icon counts down to its end and leads there.

import { App } from '#core/hub/App';
import { EmperorData } from '#data/emperor/EmperorData';
import { MCData } from '#data/famousCities/MCData';
import { isOpen } from '#data/progress/FunOpen';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { wars } from '#map/data/wars';
import type { Time } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { FunOpenType } from '#types/features';
import type { WindowName } from '#ui/framework/UIWindow';

/**
 * Everything that depends on live data is a function, so it is read when somebody asks and not
 * once when the module loads. Whoever holds an entry can ask `ends` again and gets the present
 * value.
 */
interface WorldEvent {
  /** Page of the icon. */
  kind: number;
  window: WindowName;
  args: () => readonly unknown[];
  runs: () => boolean;
  ends: () => Time;
}

/** The first that runs is shown. */
const EVENTS: readonly WorldEvent[] = [
  {
    kind: 2,
    window: 'ActivityMainWnd',
    args: () => [ActivityTab.mingCheng],
    runs: () => MCData.it().IsBattleState(),
    ends: () => MCData.it().activityTime,
  },
  {
    kind: 1,
    window: 'WorldBossListPanel',
    args: () => [],
    runs: () => DragonComingData.it().IsRuning(),
    ends: () => DragonComingData.it().endTime,
  },
  {
    kind: 3,
    window: 'ActivityMainWnd',
    args: () => [ActivityTab.yiJiShiNian],
    // Both must agree: the ruins' activity has to be running and it has to be open for the
    // alliance.
    runs: () => App.P.getRuinsData().IsActivityRun() && App.P.getRuinsData().IsGangActivityOpen(),
    ends: () => App.P.getRuinsData().getActivityEndTime(),
  },
  {
    kind: 4,
    window: 'ActivityMainWnd',
    args: () => [ActivityTab.emperor],
    // An announced throne war can already carry an end time, so only `isOpen` decides.
    runs: () => EmperorData.it().emperorOpenActivity.isOpen,
    ends: () => EmperorData.it().emperorOpenActivity.endTime,
  },
];

/** Between servers; it needs no feature, and stands back behind the others. */
const warBetweenServers: WorldEvent = {
  kind: 5,
  window: 'ActivityMainWnd',
  // `CId` is read at the moment of the call: 3 in the current activity gives 3 as the last
  // argument. With no activity it becomes NaN, so ask for the arguments only while `runs()` is
  // true.
  args: () => [ActivityTab.CS_Scuffle, null, false, Number(wars.getCurrentCSActivity()?.Base?.CId)],
  runs: () => wars.getCurrentCSActivity() !== null,
  ends: () => wars.roundEnd(wars.getCurrentCSActivity()),
};

/**
 * The order of the table is the priority: when kinds 2 and 4 run together, 2 is returned. While
 * the feature is closed the table isn't asked at all, but the war between servers still can be.
 * Undefined means that there is nothing to count down.
 */
export const currentEvent = (): WorldEvent | undefined =>
  (isOpen(FunOpenType.TYPE_1006) ? EVENTS.find(({ runs }) => runs()) : undefined) ??
  (warBetweenServers.runs() ? warBetweenServers : undefined);
