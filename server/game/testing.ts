// A player of the game server without a line: asks features and notes what they push.
import type { GameReplies, GameRequests } from '#protocol/catalogue';
import { ArmState } from '#protocol/records/city';
import type { UserData } from '#protocol/records/player';
import { MapObjType } from '#protocol/records/world';
import { sampleUser } from '#protocol/samples/user';
import type { Deed } from '../../content/rules/tasks';
import { asItComes } from '../asItComes';
import type { Push, ReplyTo, Send } from './answers';
import { addUnit } from './city/board';
import { type Done, withoutRequest } from './deeds';
import { answersOf, type Feature, type Services, tendWorlds } from './features/index';
import { type Memory, now, type Player, whereIs } from './players';

/** As the client reads it, for which a missing field of the message itself is 0 or empty. */
const heard = <Message>(name: string, message: Message): Message =>
  typeof message === 'object' && message !== null
    ? { ...structuredClone(message), ...asItComes(name, message) }
    : message;

/** His city holds nothing but so many soldiers of a row of table Arms, ready to march. */
export function giveTroops(player: Player, CId: number, count: number): void {
  player.user.MainCity.List = {};
  for (let i = 0; i < count; i++)
    addUnit(player, { Type: MapObjType.Arm, CId, Pos: { X: i, Y: 0 }, ArmState: ArmState.Standby });
}

export function playWith(features: readonly Feature[], changes: Partial<UserData> = {}, world = 1) {
  const player: Player = { world, user: sampleUser(changes, now()), features: {}, lastSeen: now() };
  for (const { begin } of features) begin?.(player);
  const pushed: [name: keyof GameReplies, message: object][] = [];
  const note: Send = (name, message) => void pushed.push([name, heard(name, message)]);
  const push: Push = Object.assign(note, { after: note, all: note });
  const named = new Map(features.map((feature, i) => [`${i}`, feature]));
  const others: Player[] = [];
  const worlds: Record<number, Memory> = {};
  const players = {
    isNameTaken: () => false,
    all: () => [player, ...others],
    inWorld: (id: number) => [player, ...others].filter((one) => one.world === id),
    standingIn: (id: number) => [player, ...others].filter((one) => whereIs(one) === id),
    save: () => {},
    opened: now(),
    memoryOf: (id: number): Memory => (worlds[id] ??= {}),
  };
  const follow = (one: Player, done: Done): void => {
    for (const feature of features) feature.follow?.(one, done, push, services);
  };
  const services = {
    players,
    pushTo: () => push,
    isOnline: () => true,
    did: (one: Player, deed: Deed, count: number) => follow(one, withoutRequest(deed, count)),
  } as unknown as Services;
  const answers = answersOf(named, services);
  tendWorlds(named, services);

  /** What a ruler does, as the server would hear it. */
  const as = (one: Player) => ({
    ask<Name extends keyof GameRequests>(name: Name, request: GameRequests[Name]) {
      const reply = answers[name]?.(one, request, push);
      follow(one, { name, request, reply });
      return heard(name.replace('C2S', 'S2C'), reply) as ReplyTo<Name>;
    },
    /** Something that another feature answers. */
    did: (name: keyof GameRequests, request: object, reply: object): void =>
      follow(one, { name, request, reply }),
  });

  return {
    player,
    user: player.user,
    /** Who else is in the world; what they ask is answered with these. */
    others,
    services,
    push,
    pushed,
    /** What was pushed by this name, the oldest first. */
    news: <Name extends keyof GameReplies>(name: Name) =>
      pushed.flatMap(([pushedName, message]) => (pushedName === name ? [message as GameReplies[Name]] : [])),
    as,
    ...as(player),
    askAs: <Name extends keyof GameRequests>(other: Player, name: Name, request: GameRequests[Name]) =>
      as(other).ask(name, request),
    /** Another ruler of the same world. */
    welcome(changes: Partial<UserData>): Player {
      const other: Player = { world, user: sampleUser(changes, now()), features: {}, lastSeen: now() };
      for (const { begin } of features) begin?.(other);
      others.push(other);
      return other;
    },
  };
}
