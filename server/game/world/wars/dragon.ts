// A dragon visits a world every few hours: first its young come in waves, then the dragon itself. Each army that reaches
// them hurts them; what is left of them goes away at the end.
import { summed } from '#data/items/summed';
import type { ById, ItemPair, Time } from '#protocol/common';
import type { AttLog } from '#protocol/game/worldBoss';
import { ArmType } from '#protocol/records/battle';
import { MapObjType, type MonsterStatus } from '#protocol/records/world';
import { DRAGON_LOG, DragonStep } from '#protocol/supplement/numbers';
import { bossTables } from '../../../../content/rules/worldBoss';
import settings from '../../../../content/settings/limits/worldBoss.json' with { type: 'json' };
import { homes } from '../../../../content/world/places';
import { DRAGON_ROWS } from '../../../../content/world/tables';
import { reward } from '../../features/mail';
import { kept, now, type Player } from '../../players';
import { pairsOf } from '../../purse';
import type { Arrival } from '../arrivals';
import { strengthOf, thin } from '../clash';
import { turnHome } from '../marches';
import { reportHunt } from '../reports';
import { turnBack } from '../turnBack';
import type { World } from '../World';
import { WAR } from './sea';

const MINUTE = 60;
const EVERY = 120 * MINUTE;
const STAYS = 105 * MINUTE;
/** When each wave comes, how many, and how much each of them bears. */
const WAVES = [
  { at: 0, count: 4, health: 1500 },
  { at: 5 * MINUTE, count: 4, health: 5000 },
  { at: 10 * MINUTE, count: 4, health: 12_000 },
] as const;
const DRAGON = { at: 15 * MINUTE, health: 3_000_000 } as const;

/** Every how many cities there is one of them. */
const APART = 3;
/** Rows between a home and a beast. */
const BELOW = 5;
/** They hurt it more than others. */
export const BEST_TROOPS = ArmType.Long;
const TIMES = { [BEST_TROOPS]: 1.5 };
/** Share of an army that comes through. */
const LEFT = 0.85;

export interface Visit {
  start: Time;
  end: Time;
  step: number;
  /** The ranks have been rewarded. */
  isPaid: boolean;
  beasts: ById<MonsterStatus>;
  log: AttLog[];
}

/** What a player has done in the latest visit. */
export interface Deeds {
  visit: Time;
  damage: number;
  attacks: string[];
  /** Boxes that he has opened. */
  boxes: number[];
}

const steps = WAVES.length + 1;
const beginOf = (step: number): number => (step < steps ? (WAVES[step - 1]?.at ?? 0) : DRAGON.at);

/** What it announces just now. */
export function nextOf({ start, step }: Visit): { MonType: number; ComeTime: Time } {
  if (step >= steps) return { MonType: 0, ComeTime: 0 };
  return {
    MonType: step + 1 < steps ? DragonStep.Wave : DragonStep.Boss,
    ComeTime: start + beginOf(step + 1),
  };
}

export function deedsIn({ start }: Pick<Visit, 'start'>, player: Player): Deeds {
  const begin = (): Deeds => ({ visit: start, damage: 0, attacks: [], boxes: [] });
  const deeds = kept(player, 'dragon', begin);
  // Saves of long ago know no boxes.
  return deeds.visit === start && deeds.boxes ? deeds : Object.assign(deeds, begin());
}

/** Everybody who has hurt it, the bravest first. */
export const hunters = (world: World, visit: Visit): Player[] =>
  world.citizens
    .filter((player) => deedsIn(visit, player).damage > 0)
    .sort((a, b) => deedsIn(visit, b).damage - deedsIn(visit, a).damage);

/** Takes what is in the boxes that his damage opens, or in one of them. */
export function openBoxes(visit: Visit, player: Player, wanted?: number): ItemPair[] {
  const { damage, boxes } = deedsIn(visit, player);
  const due = bossTables.DragonComingScoreAward.filter(
    ({ Id, Value }) => Value <= damage && !boxes.includes(Id) && (wanted ?? Id) === Id,
  );
  boxes.push(...due.map(({ Id }) => Id));
  return due.flatMap(({ Reward }) => pairsOf(Reward));
}

/** Places are paid, and boxes that nobody has opened come after their owners. */
function payHunters(world: World, visit: Visit): void {
  if (visit.isPaid) return;
  visit.isPaid = true;
  for (const [place, player] of hunters(world, visit).entries()) {
    const rank = bossTables.DragonComingRankAward.find(({ MaxNum }) => place < MaxNum);
    if (rank) reward(player, 'dragon.mail', rank.Award, world.push(player));
    const left = openBoxes(visit, player);
    if (left.length > 0) reward(player, 'dragon.mail.boxes', summed(left), world.push(player));
  }
}

/** Below a home, where no icons lie over the map, and with some open land around: so that it's seen well. */
function settle(world: World, visit: Visit, row: number, health: number, number: number): MonsterStatus[] {
  const home = homes[(number * APART) % homes.length] ?? { x: 0, y: 0 };
  const place = world.roomNear({ X: home.x, Y: home.y + BELOW }, row === DRAGON_ROWS.old ? 16 : 9);
  if (!place) return [];
  const Pos = { X: place.X, Y: place.Y - 2 };
  const Id = `dragon_${visit.start}_${number}`;
  const beast = { Id, BossId: row, CurHp: health, MaxHp: health, Pos };
  visit.beasts[Id] = beast;
  world.land.put({ Id, Type: MapObjType.DragonComing, CId: row, Pos, Time: visit.end });
  // Who looks there asks what it is.
  world.tell('S2C_WMEvent', { Pos });
  return [beast];
}

function comeIn(world: World, visit: Visit): void {
  const wave = WAVES[visit.step - 1];
  const first = WAVES.slice(0, visit.step - 1).reduce((sum, { count }) => sum + count, 1);
  const come = wave
    ? Array.from({ length: wave.count }, (_, i) =>
        settle(world, visit, DRAGON_ROWS.young, wave.health, first + i),
      ).flat()
    : settle(world, visit, DRAGON_ROWS.old, DRAGON.health, 0);
  tell(world, visit, come);
}

function tell(world: World, visit: Visit, MonsterStatus: MonsterStatus[], AttLogs: AttLog[] = []): void {
  visit.log = [...visit.log, ...AttLogs].slice(-DRAGON_LOG);
  world.tell('S2C_NDragonComingChange', { MonsterStatus, ...nextOf(visit), AttLogs });
}

function leave(world: World, { beasts }: Visit): void {
  for (const id of Object.keys(beasts)) {
    const object = world.land.objects.get(id);
    if (object) world.remove(object);
  }
}

/** When the latest visit began. */
export const latestBegin = (): Time => now() - (now() % EVERY);

/** The latest visit, as far as it has come. None happens at sea. */
export function visitOf(world: World): Visit | undefined {
  if (world.id === WAR) return undefined;
  const start = latestBegin();
  const begin = (): Visit => ({ start, end: start + STAYS, step: 0, beasts: {}, log: [], isPaid: false });
  const visit = kept(world, 'dragon', begin);
  if (visit.start !== start) {
    leave(world, visit);
    payHunters(world, visit);
    Object.assign(visit, begin());
  }
  if (visit.end <= now()) {
    leave(world, visit);
    payHunters(world, visit);
  } else
    while (visit.step < steps && start + beginOf(visit.step + 1) <= now()) {
      visit.step++;
      comeIn(world, visit);
    }
  return visit;
}

/** Of the young, and of the dragon itself. */
const treasureOf = ({ BossId }: MonsterStatus): ItemPair[] =>
  pairsOf(bossTables.DragonComingLuckyAward[BossId === DRAGON_ROWS.old ? 1 : 0]?.Reward);

/** Everyone is paid for his courage, who slays one also gets its treasure. */
export const hurt: Arrival = (world, march, target) => {
  const visit = visitOf(world);
  const beast = visit?.beasts[target.Id];
  const { record, player } = march;
  if (!visit || !beast || beast.CurHp <= 0 || !player) {
    turnBack(world, march, 'gone');
    return;
  }
  const army = record.Info ?? {};
  const damage = Math.min(beast.CurHp, Math.max(1, Math.round(strengthOf(army, TIMES))));
  thin(army, LEFT);
  beast.CurHp -= damage;
  const isSlain = beast.CurHp <= 0;
  const deeds = deedsIn(visit, player);
  deeds.damage += damage;
  world.tell('S2C_WMAttackAnim', { Ret: isSlain ? 1 : 0, Id: [record.Id], Obj: target });
  if (isSlain) world.remove(target);
  const { UName: UserName } = record;
  const line = { UserName, GangName: player.user.GangName, BossId: beast.BossId, Pos: target.Pos };
  tell(world, visit, [beast], [{ ...line, Att: isSlain ? 2 : 0, Hit: damage }]);
  const pay = pairsOf(settings.DragonComing.AttBaseAward);
  const spoils = isSlain ? [...pay, ...treasureOf(beast)] : pay;
  reportHunt(
    world,
    march,
    target,
    { SelfAtt: damage, AllAtt: beast.MaxHp - beast.CurHp, MonsterStatus: beast },
    spoils,
  );
  turnHome(world, march, spoils);
};
