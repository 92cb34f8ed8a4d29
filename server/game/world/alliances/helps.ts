// Calls for help: who heals or gathers asks his allies, and each of them makes it a little faster, once.
import { randomUUID } from 'node:crypto';
import type { ById, Time } from '#protocol/common';
import { GHelp, type GHelpData } from '#protocol/records/alliance';
import type { CollegeObj } from '#protocol/records/city';
import { ArrowType, CollectAddType, MarchType } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { healingLeft, hospitalOf, releaseHealed, watchHealing } from '../../city/healing';
import { watchResearch } from '../../city/research';
import { kept, now, type Player } from '../../players';
import { announce } from '../marches';
import type { March, World } from '../World';
import { alliesOf, type Member, membersOf } from './members';

/** Seconds that one help takes off healing and research, and hundredths of a percent that it adds to gathering. */
const MINUTE = 60;
const GATHERING = 500;
const WHOLE = 10_000;
/** Rulers who help by themselves, and the seconds from one to the next. */
const KIND = 5;
const PAUSE = 8;
/** Seconds for which a ruler's own work goes on. */
const LASTS = 600;

interface Call {
  help: GHelpData;
  /** When the next ruler helps. */
  next: Time;
  /** Of a ruler whom nobody plays: his alliance, and when he is done. */
  alliance?: number;
  until?: Time;
}

const callsIn = (world: World): ById<Call> => kept(world, 'helps', () => ({}));

const callerOf = (world: World, { help }: Call): Player | undefined => world.citizen(help.UId);

/** The army that gathers; an alliance's mine counts, too. */
function gatherer(world: World, id: string): March | undefined {
  const march = world.marches.get(id);
  const { Type, Arrow, Collect } = march?.record ?? {};
  const gathers = Type === MarchType.Collection || Type === MarchType.GangIron;
  return gathers && Arrow === ArrowType.Stop && Collect ? march : undefined;
}

/** The research that ends first. */
const researchOf = ({ user }: Player): CollegeObj | undefined =>
  Object.values(user.College.List ?? {})
    .filter(({ Time }) => Time > now())
    .sort((a, b) => a.Time - b.Time)[0];

/** What allies can make faster. */
interface Matter {
  isUnderWay(world: World, player: Player, id: string): boolean;
  hurry(world: World, player: Player, id: string): void;
}

const MATTERS: Partial<Record<GHelp, Matter>> = {
  [GHelp.Hospital]: {
    isUnderWay: (_, player) => healingLeft(player) > 0,
    hurry: hurryHealing,
  },
  [GHelp.ArmEnhance]: {
    isUnderWay: (_, player) => researchOf(player) !== undefined,
    hurry(world, player) {
      const line = researchOf(player);
      if (!line) return;
      line.Time -= MINUTE;
      const push = world.push(player);
      push('S2C_College', { CollegeObj: line });
      watchResearch(player, push);
    },
  },
  [GHelp.Collection]: {
    isUnderWay: (world, player, id) => gatherer(world, id)?.player === player,
    hurry: (world, _, id) => hurryGathering(world, gatherer(world, id)),
  },
};

/** What is under way becomes a little faster, whoever helps. */
export function hurry(world: World, player: Player, kind: GHelp): void {
  const matter = MATTERS[kind];
  if (matter?.isUnderWay(world, player, '')) matter.hurry(world, player, '');
}

const allianceOf = (world: World, call: Call): number =>
  call.alliance ?? callerOf(world, call)?.user.GangId ?? 0;

function isUnderWay(world: World, call: Call): boolean {
  if (call.until) return now() < call.until;
  const caller = callerOf(world, call);
  const { Type, HId } = call.help;
  return caller !== undefined && (MATTERS[Type]?.isUnderWay(world, caller, HId) ?? false);
}

const callsOf = (world: World, alliance: number): Call[] =>
  Object.values(callsIn(world)).filter((call) => allianceOf(world, call) === alliance);

export function helpsFor(world: World, { user }: Player): ById<GHelpData> {
  const own = user.GangId > 0 ? callsOf(world, user.GangId) : [];
  return Object.fromEntries(own.map(({ help }) => [help.HId, help]));
}

function tell(world: World, alliance: number, Help: GHelpData): void {
  for (const ally of alliesOf(world, alliance)) world.push(ally)('S2C_NGangHelpInfo', { Help });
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
    HId,
    UId,
    Name,
    Head,
    Type,
    Status: 0,
    Arr: [],
    Secs: isGathering ? GATHERING / 100 : MINUTE,
  };
  const call: Call = { help, next: now() + PAUSE };
  const known = callsIn(world);
  const isTwice = Object.values(known).some(
    ({ help: other }) => other.UId === UId && (isGathering ? other.HId === HId : other.Type === Type),
  );
  if (GangId <= 0 || isTwice || !isUnderWay(world, call)) return undefined;
  known[HId] = call;
  tell(world, GangId, help);
  return help;
}

function hurryGathering(world: World, march: March | undefined): void {
  const { Collect } = march?.record ?? {};
  if (!march || !Collect) return;
  const { record } = march;
  const { Speed = 0, Time = now(), Num = 0, Help = 0 } = Collect;
  const faster = Speed * ((WHOLE + GATHERING * (Help + 1)) / (WHOLE + GATHERING * Help));
  const left = (record.ETime - now()) * Speed;
  Object.assign(Collect, {
    Num: Num + (now() - Time) * Speed,
    Time: now(),
    Speed: faster,
    Help: Help + 1,
    Adds: { ...Collect.Adds, [CollectAddType.Help]: GATHERING * (Help + 1) },
  });
  record.ETime = now() + Math.max(1, Math.ceil(left / faster));
  announce(world, march);
}

function hurryHealing(world: World, player: Player): void {
  const push = world.push(player);
  hospitalOf(player).STime -= MINUTE;
  releaseHealed(player, push);
  push('S2C_Hospital', { Hospital: player.user.Hospital });
  watchHealing(player, push);
}

function support(world: World, call: Call, { Id: helper, Name }: Pick<Member, 'Id' | 'Name'>): boolean {
  const { help } = call;
  const caller = callerOf(world, call);
  const most = settings.Family.HelpMax[help.Type] ?? 0;
  const helpers = help.Arr ?? [];
  const alliance = allianceOf(world, call);
  const may = helper !== help.UId && !helpers.includes(helper) && helpers.length < most;
  if (alliance <= 0 || !may || !isUnderWay(world, call)) return false;
  help.Arr = [...helpers, helper];
  if (caller) {
    MATTERS[help.Type]?.hurry(world, caller, help.HId);
    world.push(caller)('S2C_NGangHelpWhoHelp', { HId: help.HId, Type: help.Type, Name });
  }
  tell(world, alliance, help);
  return true;
}

/** `id` "" helps everybody; tells how many were helped. */
export function helpAllies(world: World, { user }: Player, id: string): number {
  const open = user.GangId > 0 ? callsOf(world, user.GangId) : [];
  const meant = open.filter(({ help }) => id === '' || help.HId === id);
  return meant.filter((call) => support(world, call, { Id: user.UserID, Name: user.Name })).length;
}

/** Once a second: other rulers help, too, and what is done is forgotten. */
export function tendHelps(world: World): void {
  const known = callsIn(world);
  for (const call of Object.values(known)) {
    const { help } = call;
    const GangId = allianceOf(world, call);
    if (!isUnderWay(world, call)) {
      delete known[help.HId];
      // Who has called asks by himself.
      for (const ally of alliesOf(world, GangId).filter(({ user }) => user.UserID !== help.UId))
        world.push(ally)('S2C_GangHelpList', { Ret: 1, HelpMap: helpsFor(world, ally) });
      continue;
    }
    const helpers = help.Arr ?? [];
    if (now() < call.next || helpers.length >= KIND) continue;
    call.next = now() + PAUSE;
    const players = alliesOf(world, GangId).map(({ user }) => user.UserID);
    const ruler = membersOf(world, GangId).find(({ Id }) => !players.includes(Id) && !helpers.includes(Id));
    if (ruler) support(world, call, ruler);
  }
}

/** A ruler whom nobody plays heals or studies, and asks for help with it. */
export function callAsRuler(world: World, alliance: number): void {
  const calls = callsOf(world, alliance);
  const players = alliesOf(world, alliance).map(({ user }) => user.UserID);
  const ruler = membersOf(world, alliance).find(
    ({ Id }) => !players.includes(Id) && !calls.some(({ help }) => help.UId === Id),
  );
  if (!ruler) return;
  const HId = randomUUID();
  const Type = ruler.Id % 2 ? GHelp.Hospital : GHelp.ArmEnhance;
  const { Id: UId, Name, Head } = ruler;
  const help: GHelpData = { HId, UId, Name, Head, Type, Status: 0, Arr: [], Secs: MINUTE };
  callsIn(world)[HId] = { help, next: now() + PAUSE, alliance, until: now() + LASTS };
  tell(world, alliance, help);
}
