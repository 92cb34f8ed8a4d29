// What heroes who hold posts add to the player's attributes: those that count at the post, by the hero's own and his skills.
import type { HeroObj } from '#protocol/records/hero';
import { heroTables } from '../../../content/heroes/heroes';
import { postTables } from '../../../content/heroes/posts';
import { skillTables } from '../../../content/heroes/skills';
import settings from '../../../content/settings/limits/heroes.json' with { type: 'json' };
import type { Push } from '../answers';
import { type Attributes, addTo, giveBonus } from '../bonuses';
import type { Player } from '../players';
import { heroOf, heroRow, skillRow } from './rank';

const rows = new Map<number, object>(
  [...heroTables.Attribute, ...skillTables.Attribute].map((row) => [row.Id, row]),
);

function bonusOf(
  { Attr = [], Skills = [], Id }: HeroObj,
  post: (typeof postTables.Appoint)[number],
): Attributes {
  const own = [heroRow(Id)?.AppAttrId ?? 0, (Attr[post.HeroBaseAttr - 1] ?? 0) / post.AttrOdds] as const;
  const ofSkills = Skills.map((skill) => {
    const level = skill && skillRow(skill.Id, skill.Lv);
    const grows = (Attr[(level?.AttrType ?? 0) - 1] ?? 0) / settings.Hero.BaseAttrOdds;
    return [Number(level?.AppAttrId ?? 0), level?.CalcType === 1 ? 1 : grows] as const;
  });
  const sum: Attributes = {};
  for (const [row, factor] of [own, ...ofSkills]) {
    const values = (rows.get(row) ?? {}) as Attributes;
    for (const name of post.AttrNames) sum[name] = (sum[name] ?? 0) + (values[name] ?? 0) * factor;
  }
  return sum;
}

function sumOf(player: Player): Attributes {
  const sum: Attributes = {};
  for (const post of postTables.Appoint)
    for (const id of Object.values(player.user.Appoints[post.Id] ?? {})) {
      const hero = heroOf(player, id);
      if (hero) addTo(sum, bonusOf(hero, post));
    }
  return sum;
}

export const countPosts = (player: Player, push?: Push): void =>
  giveBonus(player, 'postBonus', sumOf(player), push);
