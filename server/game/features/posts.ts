// Heroes take posts in the city's buildings.
import type { HeroObj } from '#protocol/records/hero';
import { postTables } from '../../../content/heroes/posts';
import type { Answers, Push } from '../answers';
import { unitsOf } from '../city/board';
import { building } from '../city/rows';
import type { Done } from '../deeds';
import { countPosts } from '../heroes/postBonus';
import { heroOf } from '../heroes/rank';
import type { Player } from '../players';

const { Appoint } = postTables;

/** Empty places are known as such. */
export function begin({ user }: Player): void {
  // Each post maps its slots to the Id of the hero there, with 0 for nobody. Hero.Appoint says the
  // same from the hero's side, so both must change together, as in place.
  user.Appoints = Object.fromEntries(
    Appoint.map(({ Id, Level }) => [Id, Object.fromEntries(Level.map((_, slot) => [slot, 0]))]),
  );
  for (const hero of user.Hero.List ?? []) hero.Appoint = 0;
}

function highest(player: Player, type: number): number {
  // Looks at each unit of the city and counts those of other types as 0; without a building of the
  // type the result is 0 too.
  const levels = Object.values(unitsOf(player)).map(({ CId }) => building(CId));
  return Math.max(0, ...levels.map((row) => (row?.Type === type ? row.Level : 0)));
}

/**
 * The Id of a post is also the type of its building, and Level holds what each slot needs. With
 * levels 1, 5 and 10 and a building of level 7, slots 0 and 1 are open.
 */
const isOpen = (player: Player, post: (typeof Appoint)[number], slot: number): boolean =>
  slot in post.Level && highest(player, post.Id) >= (post.Level[slot] ?? Number.POSITIVE_INFINITY);

/** Who holds another post leaves it. */
function place(player: Player, post: number, slot: number, hero: HeroObj | undefined): HeroObj | undefined {
  const posts = player.user.Appoints;
  const old = heroOf(player, posts[post]?.[slot] ?? 0);
  // The old holder is released before the new one is set. If a hero is put where he already
  // stands, his Appoint is cleared here and set again below.
  if (old) old.Appoint = 0;
  for (const slots of Object.values(posts))
    for (const [other, holder] of Object.entries(slots)) if (hero && holder === hero.Id) slots[other] = 0;
  // Comes after the loop, which would otherwise empty the new slot as well.
  posts[post] = { ...posts[post], [slot]: hero?.Id ?? 0 };
  if (hero) hero.Appoint = post;
  return old;
}

/** After these heroes may add something else. */
const CHANGES = ['Appoint', 'AppointFast', 'HeroLevel', 'HeroStar', 'SkillLevel', 'SkillLearn', 'SkillDel'];

export function follow(player: Player, { name }: Done, push: Push): void {
  // The prefix is cut off before comparing: C2S_HeroStar becomes HeroStar.
  if (CHANGES.includes(name.slice('C2S_'.length))) countPosts(player, push);
}

export const answers: Answers = {
  C2S_Appoint(player, { Id, Slot, NewHero }) {
    const post = Appoint.find((row) => row.Id === Id);
    const hero = heroOf(player, NewHero);
    const refused = { Ret: 0, Appoints: player.user.Appoints };
    // NewHero 0 empties the slot, but a number that belongs to none of his heroes is refused.
    if (!post || !isOpen(player, post, Slot) || (NewHero !== 0 && !hero)) return refused;
    const OldHero = place(player, Id, Slot, hero);
    return { Ret: 1, Appoints: player.user.Appoints, OldHero, NewHero: hero };
  },

  /** Each hero goes where what he's good at counts, the best first. */
  C2S_AppointFast(player) {
    const { user } = player;
    const heroes = user.Hero.List ?? [];
    // Collected before anybody is moved. These are the heroes themselves, not copies, so their
    // Appoint already shows the new post when the answer is made.
    const OldArr = heroes.filter((hero) => hero.Appoint > 0);
    const places = Appoint.flatMap((post) =>
      post.Level.flatMap((_, slot) => (isOpen(player, post, slot) ? [{ post, slot }] : [])),
    );
    // Emptying all open places first makes their heroes free to choose from. Whoever holds a slot
    // that isn't open keeps it and is passed over below.
    for (const { post, slot } of places) place(player, post.Id, slot, undefined);
    // Pairs each open place with each hero. HeroBaseAttr counts from 1, and a missing attribute is
    // worth 0.
    const choices = places.flatMap(({ post, slot }) =>
      heroes.map((hero) => ({ post, slot, hero, good: hero.Attr?.[post.HeroBaseAttr - 1] ?? 0 })),
    );
    // The best single pair goes first, which needn't give the best sum. If X has 90 for one post
    // and 85 for another, and Y has 80 and 10, X takes the first and Y the second: 100 together,
    // though the other way round gives 165. Equal values keep the order of posts, slots and
    // heroes.
    for (const { post, slot, hero } of choices.sort((a, b) => b.good - a.good))
      if (hero.Appoint === 0 && !user.Appoints[post.Id]?.[slot]) place(player, post.Id, slot, hero);
    const NewArr = heroes.filter((hero) => hero.Appoint > 0);
    return { Ret: 1, Appoints: user.Appoints, OldArr, NewArr };
  },
};
