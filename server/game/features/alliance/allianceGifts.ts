// Gifts for all members: whoever achieves something brings one to everybody. Opened gifts raise the gift level, and bring
// keys; enough of those give each member a box.
import { randomUUID } from 'node:crypto';
import { summed } from '#data/items/summed';
import type { ById, Flag, ItemPair } from '#protocol/common';
import type { GGiftData } from '#protocol/records/alliance';
import { ItemId } from '#protocol/samples/items';
import { allianceTables, GiftKind } from '../../../../content/rules/alliance';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { isGivenAgain } from '../../battle/fights';
import type { Done } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { earn } from '../../purse';
import { alliancesOf } from '../../world/alliances/allianceBook';
import { bookOf } from '../../world/alliances/memberBook';
import { alliesOf } from '../../world/alliances/members';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';

/**
 * Turns deeds of single members into gifts for their whole alliance, and opened gifts into awards,
 * experience and keys. follow only notes a deed with the player; everySecond empties those notes
 * through giveToAll, which puts the gift into the alliance's hoard and sends its members their
 * lists. Opening marks the gift for that player alone, while grow raises the shared hoard and
 * turns keys into boxes in each member's book. C2S_GangGiftKey empties that book.
 */
const { GangGiftList, GangGiftBase } = allianceTables;
/**
 * In seconds, as it is added to now(): 72,000.
 */
const LASTS = 20 * 3600;
const EXPERIENCE = 10;

interface Hoard {
  gifts: GGiftData[];
  level: number;
  exp: number;
  keys: number;
}

const rowOf = (name: string): number =>
  GangGiftList.find(({ Name }) => Name === `alliance.gift.${name}`)?.Id ?? 0;

/** What brings all members a gift, by request. */
const DEEDS: Readonly<Record<string, (request: never) => string | false>> = {
  // A draw with Ten at 0 gives false, and follow then notes no gift.
  C2S_HeroGet: ({ Ten }: { Ten: number }) => Ten > 0 && 'heroes',
  C2S_GangSkillUp: () => 'science',
  C2S_HuntingEnd: () => 'hunt',
};

/**
 * The alliance's id is part of the key, so each alliance of a world has a hoard of its own.
 */
const hoardOf = (world: World, id: number): Hoard =>
  kept(world, `gifts${id}`, (): Hoard => ({ gifts: [], level: 1, exp: 0, keys: 0 }));

/**
 * Only hides gifts that have run out; giveToAll is what removes them from the hoard.
 */
const waitingIn = (world: World, id: number): GGiftData[] =>
  hoardOf(world, id).gifts.filter(({ OutTime }) => OutTime > now());

/** Until they run out: he may leave the alliance and come back. */
function openedBy(world: World, player: Player): ById<Flag> {
  const opened = kept(player, 'openedGifts', (): ById<Flag> => ({}));
  // Gathers the gifts of all alliances, not just his own. Otherwise the marks would be dropped
  // while he is away, and he could open the same gifts again on his return.
  const waiting = new Set(
    alliancesOf(world).flatMap(({ Id }) => waitingIn(world, Id).map(({ MapId }) => MapId)),
  );
  for (const id in opened) if (!waiting.has(id)) delete opened[id];
  return opened;
}

/** Achieved, but not yet given to the others. */
const owed = (player: Player) => kept(player, 'owedGifts', (): string[] => []);

function listFor(world: World, player: Player) {
  const { GangId } = player.user;
  const { level, exp, keys } = hoardOf(world, GangId);
  const waiting = waitingIn(world, GangId);
  // A gift whose row is neither common nor rare appears in neither list.
  const kind = ({ GGift }: GGiftData) => GangGiftList.find(({ Id }) => Id === GGift)?.Type;
  return {
    Ret: GangId > 0 ? 1 : 0,
    GiftsPT: waiting.filter((gift) => kind(gift) === GiftKind.Common),
    GiftsGJ: waiting.filter((gift) => kind(gift) === GiftKind.Rare),
    GiftMap: openedBy(world, player),
    GiftId: level,
    GiftExp: exp,
    GiftKey: keys,
  };
}

export function giveToAll(world: World, id: number, name: string): void {
  const hoard = hoardOf(world, id);
  hoard.gifts = waitingIn(world, id);
  hoard.gifts.push({ MapId: randomUUID(), GGift: rowOf(name), OutTime: now() + LASTS });
  // Each member gets a list built for him, since the marks of opened gifts differ from player to
  // player.
  for (const ally of alliesOf(world, id)) world.push(ally)('S2C_GangGiftList', listFor(world, ally));
}

/** Each opened gift counts for the alliance. */
function grow(world: World, id: number, opened: number): void {
  const hoard = hoardOf(world, id);
  hoard.exp += opened * EXPERIENCE;
  hoard.keys += opened;
  // A function and not a value, because the level changes inside the loop below.
  const row = () => GangGiftBase.find(({ Id }) => Id === hoard.level);
  // One call may climb several levels: if levels 1 and 2 ask for 100 and 200, then 320 leads to
  // level 3 with 20 left over. A missing row or an UpExp of 0 ends the climb.
  for (let next = row(); next && next.UpExp > 0 && hoard.exp >= next.UpExp; next = row()) {
    hoard.exp -= next.UpExp;
    hoard.level++;
  }
  const needed = row()?.NeedKey ?? 0;
  const boxes = Math.floor(hoard.keys / needed);
  hoard.keys -= boxes * needed;
  // The boxes are not divided: two boxes mean two for each member.
  for (const ally of alliesOf(world, id)) {
    const book = bookOf(ally);
    book.MemberGiftBox += boxes;
    world.push(ally)('S2C_NGangGiftKey', { GiftKey: hoard.keys, MemberGiftBox: book.MemberGiftBox });
  }
}

const awardOf = (gift: number) => GangGiftList.find(({ Id }) => Id === gift)?.Award ?? [];

function open(world: World, player: Player, Type: number, MapId: string, push: Push) {
  const { user } = player;
  const { GiftsPT, GiftsGJ, GiftMap } = listFor(world, player);
  const isCommon = Type === GiftKind.Common;
  // Only common gifts count against the day's number; rare ones have no limit.
  const left = isCommon ? settings.Family.DayGetGiftNum - user.GiftNum : Number.POSITIVE_INFINITY;
  // An empty MapId asks for all that are unopened. If the day allows 30 and 28 are used, two of
  // five are opened. The lower bound of 0 matters because a negative end would make slice count
  // from the back.
  const gifts = (isCommon ? GiftsPT : GiftsGJ)
    .filter((gift) => !(gift.MapId in GiftMap) && (MapId === '' || gift.MapId === MapId))
    .slice(0, Math.max(0, left));
  if (user.GangId <= 0 || gifts.length === 0) return { Ret: 0, MapIds: [], GiftNum: user.GiftNum, Award: [] };
  const Award = summed(gifts.flatMap(({ GGift }) => awardOf(GGift)));
  // GiftMap is the player's kept map and not a copy, so writing here is what stops a second
  // opening.
  for (const gift of gifts) GiftMap[gift.MapId] = 1;
  if (isCommon) user.GiftNum += gifts.length;
  earn(player, Award, push);
  grow(world, user.GangId, gifts.length);
  return { Ret: 1, MapIds: gifts.map((gift) => gift.MapId), GiftNum: user.GiftNum, Award };
}

export function follow(player: Player, { name, request, reply }: Done): void {
  const gift = DEEDS[name]?.(request as never);
  // Only a reply with Ret 1 counts, so a refused request brings nobody a gift.
  const isDone = (reply as { Ret?: number } | undefined)?.Ret === 1 && !isGivenAgain(reply);
  if (gift && isDone && player.user.GangId > 0) owed(player).push(gift);
}

export function everySecond(world: World): void {
  // splice empties the notes as it reads them, so each gift is given once. It goes to the alliance
  // the player is in at this moment.
  for (const player of world.citizens)
    for (const gift of owed(player).splice(0)) giveToAll(world, player.user.GangId, gift);
}

export function answers(services: Services): Answers {
  return {
    C2S_GangGiftList: (player) => listFor(homeWorldOf(services, player), player),
    C2S_GangGiftOpen: (player, { Type, MapId }, push) =>
      open(homeWorldOf(services, player), player, Type, MapId, push),

    C2S_GangGiftSelf(player, { Ids }, push) {
      const { user } = player;
      const isOpen = (id: number): boolean =>
        GangGiftList.some(({ Id, Type }) => Id === id && Type === GiftKind.Guide) &&
        !user.GiftSelf.includes(id);
      // The Set is needed because isOpen only knows gifts taken by earlier requests: an id sent
      // twice would pass twice and be paid twice.
      const ids = [...new Set(Ids)].filter(isOpen);
      if (user.GangId <= 0 || ids.length === 0) return { Ret: 0, GiftSelf: user.GiftSelf, Award: [] };
      user.GiftSelf.push(...ids);
      const Award = summed(ids.flatMap(awardOf));
      earn(player, Award, push);
      return { Ret: 1, GiftSelf: user.GiftSelf, Award };
    },

    /** Opens all boxes that wait for the player: the higher the gift level, the more they hold. */
    C2S_GangGiftKey(player, _, push) {
      const world = homeWorldOf(services, player);
      const { level, keys: GiftKey } = hoardOf(world, player.user.GangId);
      const book = bookOf(player);
      const boxes = book.MemberGiftBox;
      if (player.user.GangId <= 0 || boxes === 0) return { Ret: 0, GiftKey, MemberGiftBox: boxes, Award: [] };
      book.MemberGiftBox = 0;
      // At level 3, two boxes hold 60 Jade and two of SpeedUp1H. The keys stay as they are, since
      // grow has already taken those that made the boxes.
      const Award: ItemPair[] = [
        [ItemId.Jade, 10 * level * boxes],
        [ItemId.SpeedUp1H, boxes],
      ];
      earn(player, Award, push);
      return { Ret: 1, GiftKey, MemberGiftBox: 0, Award };
    },
  };
}
