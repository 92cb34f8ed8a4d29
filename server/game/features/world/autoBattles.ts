// Teams that fight on their own: one march after the other goes out to the nearest monster, as its player ordered.
import { ArmState } from '#protocol/records/city';
import { FuncType, Item_Type } from '#protocol/records/item';
import type {
  AutoMonster,
  AutoMonsterComSet,
  AutoMonsterSet,
  MarchData,
  WorldMapData,
} from '#protocol/records/world';
import { MapObjType } from '#protocol/records/world';
import { FuncUnlock } from '#protocol/supplement/numbers';
import { FunOpenType } from '#types/features';
import { RALLY, worldTables } from '../../../../content/world/tables';
import { every } from '../../../clock';
import { WORLDS } from '../../../worlds';
import type { Answers, Push } from '../../answers';
import { unitsOf } from '../../city/board';
import { hospitalOf } from '../../city/healing';
import { now, type Player } from '../../players';
import { has, spend } from '../../regaining';
import { tables } from '../../tables';
import { isOut } from '../../world/armies';
import { depart, effortOf, ownMarches } from '../../world/departures';
import { kindOf, levelOf } from '../../world/land';
import { type World, worldBy } from '../../world/World';
import { distance } from '../../world/ways';
import { answers as bag } from '../bag';
import { answers as infirmary } from '../city/infirmary';
import type { Services } from '../index';
import { hasFeature } from '../progress';

/** Seconds after which a team comes to rest. */
const LASTS = 8 * 3600;
const LOOKS_EVERY = 3000;
/** The great monsters' levels are chosen in thirds. */
const THIRD = 4;
/** Rows of a kind of monster lie so far apart. */
const KIND = 100;

type Team = AutoMonster<AutoMonsterSet> | AutoMonster<AutoMonsterComSet>;
const NONE = { Open: 0, MarchId: '' } as const;

const groupOf = ({ user }: Player): AutoMonster<AutoMonsterSet> => (user.AutoMonster ??= { ...NONE });
const huntOf = ({ user }: Player): AutoMonster<AutoMonsterComSet> => (user.AutoMonsterCom ??= { ...NONE });

function order<Orders extends AutoMonsterSet | AutoMonsterComSet>(
  team: AutoMonster<Orders>,
  isOn: boolean,
  isAllowed: boolean,
  orders?: Orders,
): boolean {
  if (isOn && (!isAllowed || !orders || !team.Info)) return false;
  team.Open = isOn ? 1 : 0;
  if (orders && isOn) team.Set = { ...orders, Num: 0, Time: now() + LASTS };
  return true;
}

/** The march of each team, also once it has ended, and the orders that it had. */
const marches = new WeakMap<Team, { march: MarchData; orders: Team['Set'] }>();

/**
 * Who comes back whole and with nothing has found nobody: others were faster. Who has come back while the server rested has
 * fought.
 */
function lastBattle(team: Team): 'won' | 'lost' | null {
  const last = marches.get(team);
  if (!last) return 'won';
  const { Items = [], Info } = last.march;
  if (Items.length > 0) return 'won';
  return (Info?.Plan ?? []).some(({ Arm }) => (Arm.Hurt ?? 0) > 0) ? 'lost' : null;
}

function isOver({ Set: orders, Open, MarchId }: Team, wasBeaten: boolean): boolean {
  if (Open !== 1 || MarchId || !orders) return false;
  const hasFought = orders.MNum > 0 && (orders.Num ?? 0) >= orders.MNum;
  return hasFought || now() >= (orders.Time ?? 0) || (wasBeaten && orders.Fail !== 1);
}

/** Beds and medicine for those who came home wounded; they set out again when they are well. */
function healAll(player: Player, push: Push): void {
  const wounded = Object.entries(unitsOf(player)).filter(([, unit]) => unit.ArmState === ArmState.Hurt);
  for (const [Id] of wounded) infirmary.C2S_HospitalHurt?.(player, { Id }, push);
  if (hospitalOf(player).Wait.length > 0) infirmary.C2S_HospitalRepair?.(player, { Type: -1 }, push);
}

const STAMINA = tables.Item.filter(
  ({ Type, ItemType }) => Type === Item_Type.Function && ItemType === FuncType.Strength,
).map(({ Id }) => Id);

function refresh(player: Player, push: Push): void {
  const Id = Object.entries(player.user.Bags).find(([, { ProData }]) => STAMINA.includes(ProData[0]))?.[0];
  if (Id) bag.C2S_BagUseItem?.(player, { Id, Num: 1, Choice: 0 }, push);
}

interface Hunt {
  /** How far a monster's level is from what was ordered; nothing for those that aren't meant. */
  off(object: WorldMapData): number | undefined;
  /** Sweep points for each battle. */
  points: number;
}

/** Sends the team out again once it's home; true when something has changed. */
function lead(world: World, player: Player, team: Team, { off, points }: Hunt, push: Push): boolean {
  const march = ownMarches(player).find(({ Id }) => Id === team.MarchId);
  if (march) {
    marches.set(team, { orders: team.Set, ...marches.get(team), march });
    return false;
  }
  const cameHome = team.MarchId !== '';
  team.MarchId = '';
  const { Set: orders, Info } = team;
  const battle = cameHome ? lastBattle(team) : null;
  if (battle && orders && orders === (marches.get(team)?.orders ?? orders))
    orders.Num = (orders.Num ?? 0) + 1;
  if (isOver(team, battle === 'lost')) {
    team.Open = 0;
    return true;
  }
  if (team.Open !== 1 || !orders || !Info) return cameHome;
  if (Info.Hero?.some(({ CId }) => isOut(player, CId))) return cameHome;
  if (orders.Hospital === 1) healAll(player, push);
  const home = player.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  const [target] = world.land
    .all()
    .flatMap((object) => {
      const levels = object.Type === MapObjType.Monster ? off(object) : undefined;
      return levels === undefined ? [] : { object, levels, far: distance(object.Pos, home) };
    })
    .sort((a, b) => a.levels - b.levels || a.far - b.far);
  if (!target || !has(player, 'Sweep', points)) return cameHome;
  if (orders.Strength === 1 && !has(player, 'Strength', effortOf(target.object))) refresh(player, push);
  const next = depart(world, player, target.object.Pos, Info, push);
  if (!next) return cameHome;
  if (points > 0) spend(player, 'Sweep', points, push);
  team.MarchId = next.Id;
  marches.set(team, { march: next, orders });
  return true;
}

function leadBoth(world: World, player: Player): void {
  const push = world.push(player);
  const [group, hunt] = [groupOf(player), huntOf(player)];
  const wanted = 1 + (group.Set?.TarLv ?? 0) * THIRD;
  const great: Hunt = {
    off: (object) => (kindOf(object) === RALLY ? Math.abs(levelOf(object) - wanted) : undefined),
    points: 0,
  };
  if (lead(world, player, group, great, push)) push('S2C_AutoMonsterUp', { AutoMonster: group });
  const quarry = hunt.Set?.TarCId ?? 0;
  const sameKind: Hunt = {
    off: ({ CId }) =>
      Math.floor(CId / KIND) === Math.floor(quarry / KIND) ? Math.abs(CId - quarry) : undefined,
    points: worldTables.WorldMapMonster.find(({ Id }) => Id === quarry)?.Sweep ?? 0,
  };
  if (lead(world, player, hunt, sameKind, push)) push('S2C_AutoMonsterComUp', { AutoMonsterCom: hunt });
}

const isAtWork = ({ user: { AutoMonster, AutoMonsterCom } }: Player): boolean =>
  [AutoMonster, AutoMonsterCom].some((team) => team?.Open === 1 || team?.MarchId);

export function answers(services: Services): Answers {
  // Also for players who are away, and after a restart of the server.
  every(LOOKS_EVERY, () => {
    for (const { Id } of WORLDS)
      for (const player of services.players.standingIn(Id).filter(isAtWork))
        leadBoth(worldBy(services, Id), player);
  });

  return {
    C2S_AutoMonsterInfo(player, { Info }) {
      groupOf(player).Info = Info;
      return { Ret: 1, Info };
    },
    C2S_AutoMonsterSet(player, { Open, Set: orders }) {
      const team = groupOf(player);
      const hasCard = player.user.FuncUnlock[FuncUnlock.AutoMonster] === 1;
      return { Ret: order(team, Open === 1, hasCard, orders) ? 1 : 0, AutoMonster: team };
    },

    C2S_AutoMonsterComInfo(player, { Info }) {
      huntOf(player).Info = Info;
      return { Ret: 1, Info };
    },
    C2S_AutoMonsterComSet(player, { Open, Set: orders }) {
      const team = huntOf(player);
      const isOpen = hasFeature(player, FunOpenType.TYPE_1045);
      return { Ret: order(team, Open === 1, isOpen, orders) ? 1 : 0, AutoMonsterCom: team };
    },
    C2S_AutoMonsterComTar(player, { TarCId }) {
      const team = huntOf(player);
      if (team.Set) team.Set.TarCId = TarCId;
      return { Ret: 1, TarCId };
    },
  };
}
