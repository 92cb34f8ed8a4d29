// With the game's own tables, an advanced player's record makes every store, and each answers all that can be asked
// without arguments.
import { beforeEach, expect, test, vi } from 'vitest';
import './index';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { classOf } from '#core/registry';
import { advancedUser } from '#protocol/samples/advanced';
import { readTables } from '../../content/build/tables';
import { takeLogin } from './player/newRecord';
import { forgetTables, useTables } from './testing';
import { useWindows } from './testingWindows';
import '#ui/utils/UIUtils';

// Logs an advanced player in on the real tables and calls whatever looks like a question on his
// stores, collecting errors instead of stopping at the first. `questionsOf` finds the members by
// name, `interview` tries them, and the first test joins the failures of the player, the stores he
// hands out and those in `STORES`. Windows, tables, the muted network and the clock must be in
// place before the login, as stores may read them from then on.
useWindows();

/** Live as long as the page. */
const STORES = `
  ChatData FamilyData FriendData FunOpen FunUnlock GiftOffers HeroCfgData HeroLookData HeroTJData MailData NewShopData
  OnlineSecsAwardData QZBLData ReferrerData RoleSkinData SuperShopData TaskPlotData TriggerGiftData UnionTaskData
  ZQWZData AppointData EquipData ActivityData ActivityForbesData AutoBattData DragonComingData EmperorData
  ExpeditionData FightData FirstRechargeData GrandLoginData LookAdData MakeWeekData MilestoneData MiniGameData`
  .trim()
  .split(/\s+/);

/**
 * Counts calls, not getters, and goes up before the call, so that a question that throws is
 * counted too.
 */
let asked = 0;

const QUESTION = /^(get|is|has|check|exChange|main|tab)/i;

/** Members by name, from the object up. */
function questionsOf(store: object): string[] {
  const names = new Set<string>();
  // Methods and getters of a class sit on its prototypes, so the whole chain is walked, and the
  // set keeps an overridden name once. `Object.prototype` is left out.
  for (let part = store; part && part !== Object.prototype; part = Object.getPrototypeOf(part))
    for (const name of Object.getOwnPropertyNames(part)) if (QUESTION.test(name)) names.add(name);
  return [...names];
}

/** What fails, by name. */
function interview(name: string, store: object): string[] {
  const members = store as Record<string, unknown>;
  return questionsOf(store).flatMap((question) => {
    try {
      // Reading the member already runs a getter, so this has to be inside the `try`.
      const member = members[question];
      // `length` stops at the first parameter with a default value, so a method such as `f(onMap =
      // false)` is asked as well.
      if (typeof member === 'function' && member.length === 0) {
        asked++;
        member.call(store);
      }
      return [];
    } catch (error) {
      // The error becomes a text such as `Player.getX: TypeError: ...`, so one failed run shows
      // all broken questions together.
      return [`${name}.${question}: ${error}`];
    }
  });
}

beforeEach(() => {
  forgetTables();
  useTables(readTables() as never);
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  CGame.time.syncServerTime(1_700_000_000, 1_700_000_000 - 200 * 86_400);
  takeLogin(advancedUser());
  App.P.initBaseData();
});

test('every store answers', () => {
  const { P } = App;
  const own = questionsOf(P).flatMap((name) => {
    // Only getters whose names end in one of these words are called to reach a store. A result
    // that isn't an object is passed over.
    const store =
      /^get\w+(Data|Attrib|WarHall|Buff)$/.test(name) &&
      (P as unknown as Record<string, () => unknown>)[name]?.();
    return store && typeof store === 'object' ? interview(name, store) : [];
  });
  const others = STORES.flatMap((name) => {
    const Store = classOf(name) as unknown as { it(): object } | null;
    return Store ? interview(name, Store.it()) : [];
  });
  expect([...interview('Player', P), ...own, ...others]).toEqual([]);
  // An empty list of failures would also come from asking nothing, for example if the name pattern
  // no longer matched. This lower bound rules that out.
  expect(asked).toBeGreaterThan(200);
});

test('he has something to do everywhere', () => {
  const { P, UTask } = App;
  expect([
    P.getTaskMData().hasCompleteMainTask(),
    P.getTaskDData().hasCompleteDayTask(),
    UTask.IsHasTaskRedFlag(),
  ]).toEqual([true, true, true]);
  expect(P.getPlayerSkillData().getRunSkills()).toHaveLength(1);
  expect(P.getTaskMData().getMTaskCfgArr()).toHaveLength(15);
});
