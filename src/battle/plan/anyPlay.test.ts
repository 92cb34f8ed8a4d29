// Players at random: they plan and change their minds, while soldiers come, merge and march, and the server answers late.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { FightData } from '#data/battle/FightData';
import { useTables } from '#data/testing';
import { stepFrame } from '#engine/index';
import { cityArmies } from '#map/data/cityArmies';
import { openCity } from '#map/data/testing';
import type { BattleArm, BattleInfo, SetTeamObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { Planning } from './Planning';
import type { TroopRow } from './Troops';

const TEAM = Kind.TYPE_26_BattleTeamEdit;
const LEVELS = [1, 2, 3, 4];
const ledBy = (heroes: readonly number[]): number => heroes.reduce((sum, hero) => sum + 30 * hero, 50);

/** The same numbers each time. */
function chance(seed: number): (below: number) => number {
  let last = seed;
  return (below) => {
    last = (last * 48_271) % 2_147_483_647;
    return last % below;
  };
}

beforeEach(() => {
  openCity([]);
  useTables({ Arms: LEVELS.map((Id) => ({ Id, Level: Id, Type: 0 })) });
  Net.registerMsg();
});

test('nobody is planned who isn’t there or can’t be led, and the best go first', () => {
  const any = chance(7);
  const lead = { heroes: [0, 0], beast: 0, power: 0, isAway: false };
  const home = [0, 90, 60, 40, 20];
  const out = [0, 0, 0, 0, 0];
  /** How many the heroes of each question lead. */
  const unanswered: number[] = [];
  let planning = new Planning(TEAM, 0, null, lead);

  function check({ Plan = [] }: BattleInfo): void {
    const isThere = ({ CId, Num }: BattleArm): boolean =>
      Num <= (home[CId] ?? 0) + (planning.isTeam ? (out[CId] ?? 0) : 0);
    expect(Plan.filter((arm) => !isThere(arm))).toEqual([]);
    expect(Plan.reduce((sum, { Num }) => sum + Num, 0)).toBeLessThanOrEqual(ledBy(lead.heroes));
  }
  vi.spyOn(Net, 'sendMsg').mockImplementation((name: string, message: object) => {
    const { CIds = [], Info, Obj } = message as { CIds?: number[]; Info?: BattleInfo; Obj?: SetTeamObj };
    if (name === 'C2S_PlanNum') unanswered.push(ledBy(CIds));
    if (Info) check(Info);
    if (!Obj) return;
    check(Obj.Info);
    App.P.getWarHall().updateTeamInfo(0, Obj);
  });

  const deeds = [
    function open() {
      planning = new Planning(any(2) ? TEAM : Kind.Type_3_City, 0, null, lead);
      planning.offer();
      planning.askCapacity();
    },
    function changeHero() {
      lead.heroes[any(2)] = any(4);
      planning.askCapacity();
    },
    function choose() {
      const row = planning.troops.rows[any(4)];
      if (row) planning.choose(row, any(100));
    },
    function fill() {
      planning.fill();
      const { rows, chosen } = planning.troops;
      const best = Math.max(
        0,
        ...rows.map(({ info, count }) => (count < info.armyCount ? info.armyLevel : 0)),
      );
      const isSecond = ({ info, count }: TroopRow) => info.armyLevel < best || count > info.armyCount;
      if (best > 0) expect(chosen.filter(isSecond)).toEqual([]);
    },
    function save() {
      if (!planning.isAwaited && !planning.fault) planning.send(-1, '', '');
    },
    function hear() {
      for (const Num of unanswered.splice(0, 1 + any(5))) {
        MessageCenter.it().dispatch('S2C_PlanNum', { Ret: 1, CIds: [], Num, Flag: 0, Sec: 0 });
        stepFrame();
        planning.learn(FightData.it().getPlanNum());
        planning.offer();
      }
    },
    function changeCity() {
      const [level, count] = [1 + any(4), any(40)];
      const [from, to] = [
        [home, out],
        [out, home],
        [home, []],
        [[], home],
      ][any(4)] as [number[], number[]];
      const moved = from.length > 0 ? Math.min(count, from[level] ?? 0) : count;
      from[level] = (from[level] ?? 0) - moved;
      to[level] = (to[level] ?? 0) + moved;
      cityArmies.updateSchoolYard(
        LEVELS.map((CId) => {
          const [Standby = 0, SetOut = 0] = [home[CId], out[CId]];
          return { CId, Standby, SetOut, Num: Standby + SetOut, Hurt: 0 };
        }),
      );
      if (planning.isOutdated) planning.offer();
    },
  ];
  for (let i = 0; i < 5000; i++) deeds[any(deeds.length)]?.();
});
