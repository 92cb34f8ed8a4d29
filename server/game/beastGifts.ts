// What divine beasts add to their ruler's attributes, and once more to the army that takes one along.
import { beastTables } from '../../content/heroes/beasts';
import { type Attributes, addTo } from './bonuses';
import { now, type Player } from './players';

const beasts = new Map(beastTables.GodBeast.map((row) => [row.Id, row]));
const skills = new Map(beastTables.GodBeastSkill.map((row) => [row.Id, row]));
const attributes = new Map<number, object>(beastTables.Attribute.map((row) => [row.Id, row]));

/** Of those who have hatched, by the skills that their level has unlocked; `chosen`: of no others. */
export function giftsOf({ user }: Player, chosen?: readonly number[]): Attributes {
  const gives: Attributes = {};
  for (const { CId, Lv, Time } of Object.values(user.GodBeast.List ?? {})) {
    if (Time > now() || chosen?.includes(CId) === false) continue;
    for (const id of beasts.get(CId)?.SkillArr ?? []) {
      const skill = skills.get(id);
      if (!skill || skill.Level > Lv) continue;
      addTo(gives, attributes.get(skill.AttrId) ?? {});
      addTo(gives, attributes.get(skill.LvAttrId) ?? {}, Lv);
    }
  }
  return gives;
}
