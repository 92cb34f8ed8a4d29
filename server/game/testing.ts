// A player of the game server without a line: asks features and notes what they push.
import type { GameReplies, GameRequests } from '#protocol/catalogue';
import type { UserData } from '#protocol/records/player';
import { sampleUser } from '#protocol/samples/user';
import type { Push, Send } from './answers';
import { answersOf, type Feature, type Services } from './features/index';
import { type Memory, now, type Player, whereIs } from './players';

export function playWith(features: readonly Feature[], changes: Partial<UserData> = {}, world = 1) {
  const player: Player = { world, user: sampleUser(changes, now()), features: {}, lastSeen: now() };
  for (const { begin } of features) begin?.(player);
  const pushed: [name: keyof GameReplies, message: object][] = [];
  const note: Send = (name, message) => void pushed.push([name, message]);
  const push: Push = Object.assign(note, { after: note, all: note });
  const named = new Map(features.map((feature, i) => [`${i}`, feature]));
  const others: Player[] = [];
  const worlds: Record<number, Memory> = {};
  const players = {
    isNameTaken: () => false,
    inWorld: () => [player, ...others],
    standingIn: (id: number) => [player, ...others].filter((one) => whereIs(one) === id),
    save: () => {},
    opened: now(),
    memoryOf: (id: number): Memory => (worlds[id] ??= {}),
  };
  const services = { players, pushTo: () => push, isOnline: () => true } as unknown as Services;
  const answers = answersOf(named, services);

  return {
    player,
    user: player.user,
    /** Who else is in the world; what they ask is answered with these. */
    others,
    services,
    push,
    pushed,
    ask<Name extends keyof GameRequests>(name: Name, request: GameRequests[Name]) {
      const reply = answers[name]?.(player, request, push);
      for (const { follow } of features) follow?.(player, { name, request, reply }, push, services);
      return reply as Record<string, unknown>;
    },
    askAs: <Name extends keyof GameRequests>(other: Player, name: Name, request: GameRequests[Name]) =>
      answers[name]?.(other, request, push) as unknown as Record<string, unknown>,
    /** Something that another feature answers. */
    did(name: keyof GameRequests, request: object, reply: object): void {
      for (const { follow } of features) follow?.(player, { name, request, reply }, push, services);
    },
  };
}
