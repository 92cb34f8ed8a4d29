// What the pots at the mine's end hold. The mine's list of chances is made from them.
import type { ItemPair } from '../../src/protocol/common';
import { byLanguage, type Texts } from '../build/texts';
import settings from '../settings/limits/games.json' with { type: 'json' };

/** From the most common one to the rarest. */
export const STONES = settings.Mining.ExchangeItems;
const [BLUESTONE = 0, BLACK_IRON = 0, JADEITE = 0, AMETHYST = 0, MOON_PEARL = 0] = STONES;

/** By kind of pot: the better, the rarer its stones. Each kind stands at one of the four ways' ends. */
export const POTS: readonly (readonly ItemPair[])[] = [
  [[BLUESTONE, 3]],
  [
    [BLUESTONE, 2],
    [BLACK_IRON, 2],
  ],
  [
    [BLACK_IRON, 2],
    [JADEITE, 2],
  ],
  [
    [JADEITE, 2],
    [AMETHYST, 1],
    [MOON_PEARL, 1],
  ],
];

/** A row of texts: for each language a list of [stone, its share of what all pots hold]. */
export function mineTexts(texts: Texts): string[][] {
  const finds = POTS.flat();
  const count = (pairs: readonly ItemPair[]) => pairs.reduce((sum, [, amount]) => sum + amount, 0);
  const chances = STONES.flatMap((stone) => {
    const share = count(finds.filter(([found]) => found === stone)) / count(finds);
    return share > 0
      ? [texts(`item.${stone}`).map((name) => [name, `${Math.round(100 * share)}%`] as const)]
      : [];
  });
  return [['mine.chances', ...byLanguage(chances)]];
}
