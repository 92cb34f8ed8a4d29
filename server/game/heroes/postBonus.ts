// What heroes who hold posts add to the player's attributes: those that count at the post, by the hero's own and his skills.
import type { HeroObj } from '#protocol/records/hero';
import { heroTables } from '../../../content/heroes/heroes';
import { postTables } from '../../../content/heroes/posts';
import type { Push } from '../answers';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import type { Player } from '../players';
import { addSkill, skillsOf } from './gains';
import { heroOf, heroRow } from './rank';

const rows = new Map<number, object>(heroTables.Attribute.map((row) => [row.Id, row]));

function bonusOf(hero: HeroObj, post: (typeof postTables.Appoint)[number]): Attributes {
  const { Attr = [], Id } = hero;
  const all: Attributes = {};
  // `HeroBaseAttr` counts from 1, so 2 reads `Attr[1]`. `Attr` is taken as stored, so `measure`
  // has to run first after a change of level or stars.
  addTo(all, rows.get(heroRow(Id)?.AppAttrId ?? 0) ?? {}, (Attr[post.HeroBaseAttr - 1] ?? 0) / post.AttrOdds);
  for (const skill of skillsOf(hero)) addSkill(all, skill, Attr, 'AppAttrId');
  // Only now are the hero's own row and his skills cut down to what counts at this post; a name
  // that neither gives stays as 0.
  return Object.fromEntries(post.AttrNames.map((name) => [name, all[name] ?? 0]));
}

function sumOf(player: Player): Attributes {
  const sum: Attributes = {};
  for (const post of postTables.Appoint)
    for (const id of Object.values(player.user.Appoints[post.Id] ?? {})) {
      // An id without a hero in the player's list adds nothing.
      const hero = heroOf(player, id);
      if (hero) addTo(sum, bonusOf(hero, post));
    }
  return sum;
}

/**
 * Sums all posts afresh on each call, so it keeps no running total.
 */
export const countPosts = (player: Player, push?: Push): void =>
  giveBonus(player, 'postBonus', sumOf(player), push);
