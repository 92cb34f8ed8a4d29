// Members wish for a fragment of one of their heroes, and whoever grants it is thanked by the alliance.
import { randomUUID } from 'node:crypto';
import type { ItemPair } from '#protocol/common';
import type { Wish } from '#protocol/records/alliance';
import { MailFlag } from '#protocol/records/mail';
import { ItemId } from '#protocol/samples/items';
import { heroTables } from '../../../../content/heroes/heroes';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { dayOf } from '../../day';
import { heroOf } from '../../heroes/rank';
import { kept, now, type Player } from '../../players';
import { earn, pay } from '../../purse';
import { noteGift } from '../../world/alliances/contributions';
import { alliesOf, type Member, membersOf } from '../../world/alliances/members';
import { homeWorldOf, type World } from '../../world/World';
import type { Services } from '../index';
import { write } from '../mail';
import { stir } from './zeal';

/**
 * Keeps a list of wishes for each alliance, good for one day, and answers the requests to list,
 * make and grant them. Whatever touches the list fetches it through wishesOf, which starts it anew
 * on another day and drops wishes of those who left. Players and rulers whom nobody plays share
 * the same two steps: add puts a wish in, grant takes it out, and both tell the allies. Granting
 * also rewards a wisher who is a player and adds to the alliance's zeal.
 */
const { WishNum, WeekWishNum, GodNum, GodCost } = settings.Family;
const THANKS: ItemPair = [ItemId.Contribution, 300];
const GONE = 2;
const MOST = 30;
/** Rulers who have a wish when the day begins. */
const AT_DAWN = 4;

/**
 * A hero without a fragment falls out here, so an item of 0 can never match an entry.
 */
const fragments = heroTables.Hero.map(({ Id, Fragment }) => ({ Id, Fragment: Number(Fragment) })).filter(
  ({ Fragment }) => Fragment > 0,
);

/** Those of today, of who is still a member. */
function wishesOf(world: World, id: number): Wish[] {
  const day = dayOf(now());
  // Serves twice: for an alliance's first list and for the list of each new day.
  const begin = () => ({ day, wishes: ofRulers(world, id).slice(0, AT_DAWN).map(wishOf) });
  const held = kept(world, `wishes${id}`, begin);
  if (held.day !== day) Object.assign(held, begin());
  const members = new Set(membersOf(world, id).map(({ Id }) => Id));
  // The filter keeps the same wish objects, which lets grant find one by identity afterwards.
  if (held.wishes.some(({ UId }) => !members.has(UId)))
    held.wishes = held.wishes.filter(({ UId }) => members.has(UId));
  return held.wishes;
}

function tell(world: World, id: number, wish: Wish, Do: number): void {
  for (const ally of alliesOf(world, id)) world.push(ally)('S2C_NGWish', { Wish: wish, Do });
}

function add(world: World, id: number, wish: Wish): void {
  const wishes = wishesOf(world, id);
  wishes.push(wish);
  // With 31 wishes the count is 1 and the oldest goes; with 30 or fewer it is zero or negative and
  // splice removes nothing.
  for (const old of wishes.splice(0, wishes.length - MOST)) tell(world, id, old, GONE);
  tell(world, id, wish, 1);
}

function grant(world: World, id: number, wish: Wish, granter: string): void {
  const wishes = wishesOf(world, id);
  // The wish must be an object taken from wishesOf, since indexOf compares identity and not the
  // Id.
  wishes.splice(wishes.indexOf(wish), 1);
  // Only players are found here. A ruler's wish just vanishes from the list, without fragment or
  // mail.
  const wisher = alliesOf(world, id).find(({ user }) => user.UserID === wish.UId);
  if (wisher) {
    const push = world.push(wisher);
    earn(wisher, wish.Need, push);
    write(wisher, 'mail.wish', `mail.wish.text|#${granter}`, MailFlag.Gang, push);
  }
  tell(world, id, wish, GONE);
  stir(world, id);
}

const ofRulers = (world: World, id: number) => {
  const players = alliesOf(world, id).map(({ user }) => user.UserID);
  return membersOf(world, id).filter(({ Id }) => !players.includes(Id));
};

/**
 * The remainder ties a ruler to one fragment: with 10 fragments, UId 23 wishes for the one at
 * index 3 every time.
 */
const wishOf = ({ Id: UId, Name, Head, Level: Lv }: Member): Wish => ({
  Id: randomUUID(),
  UId,
  Name,
  Head,
  Lv,
  Need: [[fragments[UId % fragments.length]?.Fragment ?? 0, 1]],
});

/** Rulers whom nobody plays wish, too, one after the other. */
export function wishAsRuler(world: World, id: number): void {
  const wishes = wishesOf(world, id);
  // Takes the first ruler without an open wish, so repeated calls walk through the members and do
  // nothing once all have one.
  const ruler = ofRulers(world, id).find((one) => !wishes.some(({ UId }) => UId === one.Id));
  if (ruler) add(world, id, wishOf(ruler));
}

/** One of them grants a player's wish. */
export function grantAsRuler(world: World, id: number): void {
  const players = alliesOf(world, id).map(({ user }) => user.UserID);
  const wish = wishesOf(world, id).find(({ UId }) => players.includes(UId));
  const [granter] = ofRulers(world, id);
  if (wish && granter) grant(world, id, wish, granter.Name);
}

const NO_WISH: Wish = { Id: '', UId: 0, Name: '', Head: '', Lv: 0, Need: [] };

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => homeWorldOf(services, player);

  return {
    C2S_GLWish: (player) => ({
      Ret: player.user.GangId > 0 ? 1 : 0,
      List: wishesOf(worldFor(player), player.user.GangId),
    }),

    C2S_GWish(player, { Need }) {
      const { user } = player;
      // An empty Need becomes item 0, which no fragment has, and is refused below.
      const [[item = 0, amount = 0] = []] = Need;
      const hero = fragments.find(({ Id, Fragment }) => Fragment === item && heroOf(player, Id));
      const most = user.WeekTime > now() ? WeekWishNum : WishNum;
      if (user.GangId <= 0 || !hero || amount !== 1 || Need.length !== 1 || user.WishNum >= most)
        return { Ret: 0, Wish: NO_WISH };
      // Counted only after every check has passed, so a refused wish costs nothing.
      user.WishNum++;
      const { UserID: UId, Name, Head, IdentityLv: Lv } = user;
      const wish = { Id: randomUUID(), UId, Name, Head, Lv, Need: [[item, 1]] as ItemPair[] };
      add(worldFor(player), user.GangId, wish);
      return { Ret: 1, Wish: wish };
    },

    C2S_GGod(player, { Id }, push) {
      const { user } = player;
      const world = worldFor(player);
      const wish = wishesOf(world, user.GangId).find((one) => one.Id === Id);
      // Built before GodNum is raised, so a refusal reports the unchanged count.
      const refused = { Ret: 0, Id, GodNum: user.GodNum, Award: [] };
      if (!wish || user.GangId <= 0 || wish.UId === user.UserID) return refused;
      const [[item = 0, amount = 0] = []] = GodCost;
      // The first GodNum grants are free. pay stands last because it takes the price, and it is
      // reached only when the free ones are used up.
      if (user.GodNum >= GodNum && !pay(player, [[item, amount]], push)) return refused;
      user.GodNum++;
      earn(player, [THANKS], push);
      noteGift(player, THANKS[1]);
      grant(world, user.GangId, wish, user.Name);
      return { Ret: 1, Id, GodNum: user.GodNum, Award: [THANKS] };
    },
  };
}
