// How far a hero is from his next level.
import { HIGHEST } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { heroLevelRow } from '#data/heroes/levelRows';
import type { ProgressBar, TextView } from '#kit/index';

/**
 * Both views are changed in place by the functions below and stay owned by the window that passes
 * them.
 */
interface Views {
  barExp: ProgressBar;
  txtExp: TextView;
}

/**
 * The bar stops at its end while the text keeps the true value: 700 of 500 fills the bar and reads
 * 700/500.
 */
export function showBar({ barExp, txtExp }: Views, value: number, most: number): void {
  barExp.max = most;
  barExp.value = Math.min(value, most);
  txtExp.text = `${value}/${most}`;
}

export function showFullBar({ barExp, txtExp }: Views): void {
  barExp.max = barExp.value = 1;
  txtExp.text = LMgr.TN(HIGHEST);
}

/**
 * Below the highest level, a missing row leaves both views as they were.
 */
export function showExperience(views: Views, hero: HeroInfoData): void {
  const row = heroLevelRow(hero.quality, hero.level);
  if (hero.IsMaxLevel()) showFullBar(views);
  else if (row) showBar(views, hero.exp, row.Exp);
}
