// Players at random: they plan and change their minds, while soldiers come, merge and march, others fill the places, and the
// server answers late.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import '#features/world/armies/marchKinds';
import { App } from '#core/hub/App';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { AutoBattData } from '#data/battle/AutoBattData';
import { EmperorData } from '#data/emperor/EmperorData';
import { useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { stepFrame } from '#engine/index';
import { CMapData } from '#map/data/CMapData';
import { cityArmies } from '#map/data/cityArmies';
import { openCity } from '#map/data/testing';
import type { BattleArm, BattleInfo, CaptureObj, GangMuster, SetTeamObj } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { Odds } from './estimate';
import { Planning } from './Planning';

const LEVELS = [1, 2, 3, 4];
/** Each carries as much. */
const WEIGHT = 5;
const MOST_IN_PLACE = 150;
const ledBy = (heroes: readonly number[]): number => heroes.reduce((sum, hero) => sum + 30 * hero, 50);

const rally = { Obj: { Id: 'r', Num: 0, MNum: MOST_IN_PLACE, LPos: { X: 3, Y: 4 } } } as GangMuster;
const field = { objId: 'field', xTile: 5, yTile: 6, cfgID: 1, userID: 0, cityCastle: 300 };
const prisoner = { Id: 'p', Obj: { UId: 9 } } as CaptureObj;

const PLANS: readonly (readonly [kind: Kind, target: unknown])[] = [
  [Kind.Type_3_City, null],
  [Kind.TYPE_26_BattleTeamEdit, 0],
  [Kind.Type_4_Help, { xTile: 5, yTile: 6 }],
  [Kind.Type_12_JoinArmyGroup, rally],
  [Kind.Type_6_WorldReource, field],
  [Kind.TYPE_39_CaptureChange, prisoner],
  [Kind.TYPE_37_AutoBattleMonsterSet, null],
];

/** The same numbers each time. */
function chance(seed: number): (below: number) => number {
  let last = seed;
  return (below) => {
    last = (last * 48_271) % 2_147_483_647;
    return last % below;
  };
}

useWindows();

beforeEach(() => {
  openCity([]);
  useTables({
    Arms: LEVELS.map((Id) => ({ Id, Level: Id, Type: 0, Weight: WEIGHT })),
    WorldMapResource: [{ Id: 1, Type: 1 }],
  });
  Net.registerMsg();
  vi.spyOn(EmperorData.it(), 'isFightState').mockReturnValue(true);
  vi.spyOn(CMapData.it(), 'IsCanBattle').mockReturnValue(true);
});

test('nobody is planned who isn’t there, can’t be led or has no room, and the first in the list go first', () => {
  const any = chance(7);
  const lead = { heroes: [0, 0], beast: 0, power: 0, isAway: false };
  const home = [0, 90, 60, 40, 20];
  const out = [0, 0, 0, 0, 0];
  let guards: readonly number[] = [];
  /** The heroes of each question. */
  const unanswered: number[][] = [];
  const sent = new Set<Kind>();
  let planning = new Planning(Kind.Type_3_City, null, null, lead);
  /** How many others are in the place for which it's planned. */
  let others = 0;

  function check({ Plan = [] }: BattleInfo): void {
    const { kind } = planning;
    sent.add(kind);
    const isForLater = kind === Kind.TYPE_26_BattleTeamEdit || planning.rules.alone;
    const more = isForLater ? out : kind === Kind.TYPE_39_CaptureChange ? guards : [];
    const isThere = ({ CId, Num }: BattleArm): boolean => Num <= (home[CId] ?? 0) + (more[CId] ?? 0);
    expect(Plan.filter((arm) => !isThere(arm))).toEqual([]);
    const isShared = kind === Kind.Type_4_Help || kind === Kind.Type_12_JoinArmyGroup;
    const room = isShared ? MOST_IN_PLACE - others : Number.POSITIVE_INFINITY;
    expect(Plan.reduce((sum, { Num }) => sum + Num, 0)).toBeLessThanOrEqual(
      Math.min(ledBy(lead.heroes), room),
    );
  }
  vi.spyOn(Net, 'sendMsg').mockImplementation((name: string, message: object) => {
    const { CIds = [], Info, Obj } = message as { CIds?: number[]; Info?: BattleInfo; Obj?: SetTeamObj };
    if (name === 'C2S_PlanNum') unanswered.push(CIds);
    if (Info) check(Info);
    if (name === 'C2S_AutoMonsterComInfo') AutoBattData.it().updateMonsterBattleInfo(Info);
    if (!Obj) return;
    check(Obj.Info);
    App.P.getWarHall().updateTeamInfo(0, Obj);
  });

  const deeds = [
    function open() {
      const [kind, target] = PLANS[any(PLANS.length)] ?? [Kind.Type_3_City, null];
      planning = new Planning(kind, target, null, lead);
      planning.askCapacity();
      if (kind === Kind.Type_4_Help) planning.room = MOST_IN_PLACE - others;
    },
    function changeHero() {
      const slot = any(2);
      lead.heroes[slot] = any(2) * (2 + slot);
      planning.askCapacity();
    },
    function choose() {
      planning.look();
      const [place, count] = [any(4), any(100)];
      const row = planning.troops.rows[place];
      if (!row) return;
      planning.choose(row, count);
      expect(planning.troops.rows[place]?.count).toBeGreaterThanOrEqual(Math.min(row.count, count));
    },
    function fill() {
      planning.fill();
      const { rows, chosen, used } = planning.troops;
      const last = rows.findIndex(({ info, count }) => count < info.armyCount);
      if (last >= 0) {
        expect(rows.slice(last + 1).filter(({ count }) => count > 0)).toEqual([]);
        expect(chosen.filter(({ info, count }) => count > info.armyCount)).toEqual([]);
      }
      if (planning.rules.field) expect(used).toBeLessThanOrEqual(Math.ceil(field.cityCastle / WEIGHT));
    },
    function send() {
      if (planning.rules.alone && planning.odds !== Odds.Ready) return;
      if (!planning.isAwaited && !planning.fault) planning.send(-1, '', '');
    },
    function hear() {
      for (const CIds of unanswered.splice(0, 1 + any(5))) {
        // Some answers are lost.
        if (any(9) === 0) continue;
        MessageCenter.it().dispatch('S2C_PlanNum', { Ret: 1, CIds, Num: ledBy(CIds), Flag: 0, Sec: 0 });
        stepFrame();
        planning.hear();
      }
    },
    function changePlace() {
      others = any(MOST_IN_PLACE + 1);
      App.F.syncMusterList([{ ...rally, Obj: { ...rally.Obj, Num: others } } as GangMuster]);
      if (planning.kind === Kind.Type_4_Help) planning.room = MOST_IN_PLACE - others;
      guards = [0, ...LEVELS.map(() => any(30))];
      const Plan = LEVELS.map((CId) => ({ Arm: { CId, Num: 99, Alive: guards[CId] ?? 0 } }));
      CMapData.it().setCaptive('prison', { ...prisoner, Info: { Plan } });
      planning.look();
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
      const { used } = planning.troops;
      AutoBattData.it().updateMonsterAutoBattleMarch(to === out ? 'hunt' : '');
      cityArmies.updateSchoolYard(
        LEVELS.map((CId) => {
          const [Standby = 0, SetOut = 0] = [home[CId], out[CId]];
          return { CId, Standby, SetOut, Num: Standby + SetOut, Hurt: 0 };
        }),
      );
      planning.look();
      if (planning.rules.alone && to === out) expect(planning.troops.used).toBe(used);
    },
  ];
  for (let i = 0; i < 5000; i++) deeds[any(deeds.length)]?.();
  expect([...sent].sort()).toEqual(PLANS.map(([kind]) => kind).sort());
});
