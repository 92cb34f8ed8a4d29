// Heroes: made of fragments, raised with experience and stars, and taught skills.
import { experienceInItems } from '#data/heroes/experience';
import { summed } from '#data/items/summed';
import type { ItemPair } from '#protocol/common';
import type { HeroObj, SkillObj } from '#protocol/records/hero';
import { skillTables } from '../../../../content/heroes/skills';
import settings from '../../../../content/settings/limits/heroes.json' with { type: 'json' };
import type { Answers } from '../../answers';
import {
  addHero,
  canRise,
  canSkillRise,
  heroOf,
  heroRow,
  measureHeroes,
  NO_SKILL,
  raiseHero,
  raiseSkill,
  skillRow,
  spending,
  tellHero,
} from '../../heroes/rank';
import type { Player } from '../../players';
import { earn, owned, pairsOf, pay } from '../../purse';
import { bindPages } from './recruiting';

const { HeroLevel, SkillLevel, SkillLock, HeroFragment, SkillDelExpOdds } = settings.Hero;
/** Books from this quality on are only split when the player says so. */
const RARE = 5;

/**
 * Numbers are measured again from the heroes as they were stored.
 */
export const begin = (player: Player): void => measureHeroes(player);

/** The first heroes of long ago all had the same skill. If one has learned his own since, both change places. */
function regainOwnSkill({ Id, Skills = [] }: HeroObj): void {
  const own = heroRow(Id)?.SkillId[0];
  const [first] = Skills;
  // A hero whose own skill is in front is left alone, so this can run each day.
  if (!own || !first || first.Id === own) return;
  const learned = Skills.findIndex((skill) => skill?.Id === own);
  // If his own skill was never learned, the search gives -1 and no entry, and the shared skill
  // takes the new id with its level and experience. If it was, it moves to the front and the next
  // line puts the shared one in its place.
  Skills[0] = Skills[learned] ?? { ...first, Id: own };
  if (learned > 0) Skills[learned] = first;
}

/**
 * Skills are put right first, so that the measuring sees the final ones.
 */
export function newDay(player: Player): void {
  for (const hero of player.user.Hero.List ?? []) regainOwnSkill(hero);
  measureHeroes(player);
}

/** A slot that books can fill: the first is the hero's own. */
const isSlot = (hero: HeroObj, slot: number): boolean =>
  Number.isInteger(slot) && slot > 0 && slot < (heroRow(hero.Id)?.SkillId.length ?? 0);

/** Some pages of the book, and a part of the experience. */
function givenBack({ Id, Lv, Exp }: SkillObj): ItemPair[] {
  // What the finished levels cost, plus the experience of the one begun: at level 3 the rows of
  // levels 1 and 2 are added to `Exp`. At level 1 the list is empty and `Exp` alone counts.
  const levels = Array.from({ length: Lv - 1 }, (_, i) => skillRow(Id, i + 1)?.Exp ?? 0);
  const experience = levels.reduce((sum, level) => sum + level, Exp);
  const pages = pairsOf(skillRow(Id, Lv)?.Del);
  return [...pages, ...experienceInItems(experience * SkillDelExpOdds, pairsOf(SkillLevel))];
}

export const answers: Answers = {
  C2S_HeroMerge(player, { CId }, push) {
    const row = heroRow(CId);
    const refused = { Ret: 0, CId };
    if (!row || heroOf(player, CId)) return refused;
    if (!pay(player, [[row.Fragment, row.Merge ?? 0]], push)) return refused;
    addHero(player, CId, push);
    return { Ret: 1, CId };
  },

  C2S_HeroLevel(player, { CId, Nums }, push) {
    const hero = heroOf(player, CId);
    const spent = spending(HeroLevel, Nums);
    // `pay` stands last in the chain because it takes the items: wrong amounts, or a hero who
    // can't rise, end the check before anything is spent.
    if (!hero || !spent || !canRise(hero) || !pay(player, spent.cost, push)) return { Ret: 0, CId };
    raiseHero(hero, spent.experience);
    tellHero(hero, push);
    return { Ret: 1, CId };
  },

  C2S_HeroStar(player, { CId }, push) {
    const hero = heroOf(player, CId);
    const row = heroRow(CId);
    // The present star is the index of the next one's price: a hero without stars reads the first
    // entry. Past the last entry there is no price, and the request is refused.
    const cost = row?.StarCost[hero?.Star ?? 0];
    const OStar = hero?.Star ?? 0;
    if (!hero || !row || cost === undefined || !pay(player, [[row.Fragment, cost]], push))
      return { Ret: 0, CId, OStar, NStar: OStar };
    hero.Star++;
    tellHero(hero, push);
    return { Ret: 1, CId, OStar, NStar: hero.Star };
  },

  C2S_HeroMateMerge(player, { CId, Num }, push) {
    const row = heroRow(CId);
    // Which common fragment fits depends on the hero's quality. They are exchanged one for one.
    const common = HeroFragment[row?.Quality ?? 0] ?? 0;
    const isAmount = Number.isInteger(Num) && Num > 0;
    if (!row || !heroOf(player, CId) || !isAmount || !pay(player, [[common, Num]], push))
      return { Ret: 0, CId };
    earn(player, [[row.Fragment, Num]], push);
    return { Ret: 1, CId };
  },

  // ---- skills --------------------------------------------------------------------------------------------------------

  C2S_SkillLevel(player, { CId, Idx, Nums }, push) {
    const hero = heroOf(player, CId);
    const skill = hero?.Skills?.[Idx];
    const spent = spending(SkillLevel, Nums);
    // An empty slot has id 0, so it's refused here like a missing one.
    if (!hero || !skill?.Id || !spent || !canSkillRise(hero, skill) || !pay(player, spent.cost, push))
      return { Ret: 0, CId, Idx, SkillObj: skill ?? NO_SKILL };
    raiseSkill(hero, skill, spent.experience);
    tellHero(hero, push);
    return { Ret: 1, CId, Idx, SkillObj: skill };
  },

  C2S_SkillLearn(player, { CId, Idx, ItemId }, push) {
    const hero = heroOf(player, CId);
    const refused = { Ret: 0, CId, Idx, SkillObj: hero?.Skills?.[Idx] ?? NO_SKILL };
    // Each slot opens at a level of its own. Slot 0 doesn't pass `isSlot`, so a book can't replace
    // the hero's own skill.
    if (!hero || !isSlot(hero, Idx) || hero.Lv < (SkillLock[Idx] ?? 0)) return refused;
    hero.Skills ??= [];
    const isKnown = hero.Skills.some((skill) => skill?.Id === ItemId);
    // The slot must be empty, the hero mustn't have this skill in another one, and the item must
    // have a row at level 1, which keeps out items that are no books.
    if (hero.Skills[Idx]?.Id || isKnown || !skillRow(ItemId, 1)) return refused;
    if (!pay(player, [[ItemId, 1]], push)) return refused;
    const SkillObj = { Id: ItemId, Lv: 1, Exp: 0 };
    hero.Skills[Idx] = SkillObj;
    tellHero(hero, push);
    return { Ret: 1, CId, Idx, SkillObj };
  },

  C2S_SkillDel(player, { CId, Idx }, push) {
    const hero = heroOf(player, CId);
    const skill = hero?.Skills?.[Idx];
    if (!hero?.Skills || !isSlot(hero, Idx) || !skill?.Id)
      return { Ret: 0, CId, Idx, SkillObj: skill ?? NO_SKILL };
    // The pages are counted from the skill's level while it's still in the slot. They are earned
    // before `bindPages`, so that the new ones count towards a whole book.
    earn(player, givenBack(skill), push);
    bindPages(player, skill.Id, push);
    // A copy, because raising a skill changes its object and `NO_SKILL` is shared by all empty
    // slots.
    hero.Skills[Idx] = { ...NO_SKILL };
    tellHero(hero, push);
    return { Ret: 1, CId, Idx, SkillObj: NO_SKILL };
  },

  C2S_SkillSplit(player, { Type, All }, push) {
    const books = skillTables.Item.filter(
      (item) => item.Type === 10 && (Type === 0 || item.ItemType === Type) && (All || item.Quality < RARE),
    );
    // All copies of a book are paid at once, and its gain is multiplied by their number: with 3
    // copies, three times the recipe. Books he doesn't have are passed over.
    const gains = books.flatMap(({ Id }) => {
      const count = owned(player, Id);
      if (count === 0 || !pay(player, [[Id, count]], push)) return [];
      return pairsOf(skillTables.MergeItem.find((recipe) => recipe.Id === Id)?.Item, count);
    });
    // Books of different kinds can give the same items, so these are added up and earned together.
    const Rewards = summed(gains);
    if (Rewards.length > 0) earn(player, Rewards, push);
    return { Ret: Rewards.length > 0 ? 1 : 0, Rewards };
  },
};
