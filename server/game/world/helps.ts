// Calls for help: who heals or gathers asks his allies, and each of them makes it a little faster, once.
import { randomUUID } from 'node:crypto';
import type { ById } from '#protocol/common';
import { GHelp, type GHelpData } from '#protocol/records/alliance';
import { ArrowType, CollectAddType, MarchType } from '#protocol/records/world';
import settings from '../../../content/settings/Global.json' with { type: 'json' };
import { healingLeft, hospitalOf, releaseHealed, watchHealing } from '../city/healing';
import { now, type Player } from '../players';
import { announce } from './marches';
import { alliesOf, membersOf } from './members';
import type { March, World } from './World';

/** Seconds that one help takes off healing, and hundredths of a percent that it adds to gathering. */
const HEALING = 60;
const GATHERING = 500;
const WHOLE = 10_000;
/** Rulers who help by themselves, and the seconds from one to the next. */
const KIND = 5;
const PAUSE = 8;

interface Call {
  help: GHelpData;
  player: Player;
  /** When the next ruler helps. */
  next: number;
}

const calls = new WeakMap<World, Map<string, Call>>();

function callsIn(world: World): Map<string, Call> {
  const known = calls.get(world) ?? new Map<string, Call>();
  calls.set(world, known);
  return known;
}

/** The army that gathers; an alliance's mine counts, too. */
function gatherer(world: World, id: string): March | undefined {
  const march = world.marches.get(id);
  const { Type, Arrow, Collect } = march?.record ?? {};
  const gathers = Type === MarchType.Collection || Type === MarchType.GangIron;
  return gathers && Arrow === ArrowType.Stop && Collect ? march : undefined;
}

const isUnderWay = (world: World, { help, player }: Call): boolean =>
  help.Type === GHelp.Hospital ? healingLeft(player) > 0 : gatherer(world, help.HId) !== undefined;

export function helpsFor(world: World, { user }: Player): ById<GHelpData> {
  const own = [...callsIn(world).values()].filter(({ player }) => player.user.GangId === user.GangId);
  return user.GangId > 0 ? Object.fromEntries(own.map(({ help }) => [help.HId, help])) : {};
}

function tell(world: World, { help, player }: Call): void {
  for (const ally of alliesOf(world, player.user.GangId))
    world.push(ally)('S2C_NGangHelpInfo', { Help: help });
}

/** Nothing when there's nothing to help with, or he has asked already. */
export function callForHelp(
  world: World,
  player: Player,
  Type: GHelp,
  marchId?: string,
): GHelpData | undefined {
  const { UserID: UId, Name, Head, GangId } = player.user;
  const isGathering = Type === GHelp.Collection;
  const HId = isGathering ? (marchId ?? '') : randomUUID();
  const help: GHelpData = {
    ...{ HId, UId, Name, Head, Type, Status: 0, Arr: [] },
    Secs: isGathering ? GATHERING / 100 : HEALING,
  };
  const call: Call = { help, player, next: now() + PAUSE };
  const known = callsIn(world);
  const isTwice = [...known.values()].some(
    (one) => one.player === player && (isGathering ? one.help.HId === HId : one.help.Type === Type),
  );
  const isOwn = !isGathering || gatherer(world, HId)?.player === player;
  if (GangId <= 0 || Type === GHelp.ArmEnhance || isTwice || !isOwn || !isUnderWay(world, call))
    return undefined;
  known.set(HId, call);
  tell(world, call);
  return help;
}

function hurryGathering(world: World, march: March): void {
  const { record } = march;
  const { Collect } = record;
  if (!Collect) return;
  const { Speed = 0, Time = now(), Num = 0, Help = 0 } = Collect;
  const faster = Speed * ((WHOLE + GATHERING * (Help + 1)) / (WHOLE + GATHERING * Help));
  const left = (record.ETime - now()) * Speed;
  Object.assign(Collect, {
    ...{ Num: Num + (now() - Time) * Speed, Time: now(), Speed: faster, Help: Help + 1 },
    Adds: { ...Collect.Adds, [CollectAddType.Help]: GATHERING * (Help + 1) },
  });
  record.ETime = now() + Math.max(1, Math.ceil(left / faster));
  announce(world, march);
}

function hurryHealing(world: World, player: Player): void {
  const push = world.push(player);
  hospitalOf(player).STime -= HEALING;
  releaseHealed(player, push);
  push('S2C_Hospital', { Hospital: player.user.Hospital });
  watchHealing(player, push);
}

function support(world: World, call: Call, helper: number): boolean {
  const { help, player } = call;
  const most = settings.Family.HelpMax[help.Type] ?? 0;
  const helpers = help.Arr ?? [];
  const may = helper !== help.UId && !helpers.includes(helper) && helpers.length < most;
  if (!may || !isUnderWay(world, call)) return false;
  help.Arr = [...helpers, helper];
  const march = gatherer(world, help.HId);
  if (march) hurryGathering(world, march);
  else hurryHealing(world, player);
  tell(world, call);
  return true;
}

/** `id` "" helps everybody; tells whether anybody was helped. */
export function helpAllies(world: World, { user }: Player, id: string): boolean {
  const open = [...callsIn(world).values()].filter(
    ({ help, player }) => player.user.GangId === user.GangId && (id === '' || help.HId === id),
  );
  return open.map((call) => support(world, call, user.UserID)).includes(true);
}

/** Once a second: other rulers help, too, and what is done is forgotten. */
export function tendHelps(world: World): void {
  const known = callsIn(world);
  for (const call of [...known.values()]) {
    const { help, player } = call;
    const { GangId } = player.user;
    if (!isUnderWay(world, call)) {
      known.delete(help.HId);
      for (const ally of alliesOf(world, GangId))
        world.push(ally)('S2C_GangHelpList', { Ret: 1, HelpMap: helpsFor(world, ally) });
      continue;
    }
    const helpers = help.Arr ?? [];
    if (now() < call.next || helpers.length >= KIND) continue;
    call.next = now() + PAUSE;
    const players = alliesOf(world, GangId).map(({ user }) => user.UserID);
    const ruler = membersOf(world, GangId).find(({ Id }) => !players.includes(Id) && !helpers.includes(Id));
    if (ruler) support(world, call, ruler.Id);
  }
}
