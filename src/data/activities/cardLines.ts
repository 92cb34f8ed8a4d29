// Lines of three on the board of nine cards, and what their cards win.
import { csvMgr } from '#core/tables/csvMgr';
import { HeroLookData, type PrizeGroup } from '#data/heroes/HeroLookData';
import { type ActivityProgress, HERO_CARDS, type ItemPair } from '#protocol/index';
import { summedById } from '../items/summed';
import { progressOf } from './goals';

/** By the places of its cards. */
export const LINES = {
  '012': 'lineT',
  '345': 'lineCW',
  '678': 'lineB',
  '036': 'lineL',
  '147': 'lineCH',
  '258': 'lineR',
  '048': 'lineTL_BR',
  '246': 'lineTR_BL',
} as const;
export type LineKey = keyof typeof LINES;

export interface Board {
  /** 0 lies face down; else the kind of card. */
  readonly cards: readonly number[];
  readonly hidden: readonly number[];
  /** Rows of the table that have been won since the last reset. */
  readonly won: Readonly<Record<string, number>>;
  readonly resets: number;
}

/** How the progress keeps it. */
export function boardOf({ InNode, FlagMap }: ActivityProgress): Board {
  const cards = Array.from({ length: HERO_CARDS }, (_, i) => InNode?.InF?.[1]?.[i] ?? 0);
  const open = InNode?.InF?.[2] ?? [];
  const hidden = cards.flatMap((_, place) => (open.includes(place) ? [] : [place]));
  return { cards, hidden, won: FlagMap ?? {}, resets: InNode?.InV?.[1] ?? 0 };
}

export interface WonLine {
  key: LineKey;
  places: readonly number[];
  prize: number;
  awards: readonly Readonly<ItemPair>[];
}

type Prize = PrizeGroup['itemData'][number];

export const awardsOf = ({ awardData }: Prize): Readonly<ItemPair>[] =>
  awardData.map((award) => award.awardData);

const placesOf = (key: string): number[] => [...key].map(Number);

const mixOn = (cards: readonly number[], places: readonly number[]): string =>
  places
    .map((place) => cards[place] ?? 0)
    .sort()
    .join('');

const mixOf = ({ ANum, BNum, CNum }: Prize['cfg']): string =>
  ['1', '2', '3'].map((kind, i) => kind.repeat(Number([ANum, BNum, CNum][i]))).join('');

/** Of the lines that the server names, in the order in which they are shown. What wins nothing is left out. */
export function wonLines(
  lines: readonly (readonly number[])[],
  cards: readonly number[],
  tiers: readonly PrizeGroup[],
): WonLine[] {
  const prizes = tiers.toReversed().flatMap((tier) => tier?.itemData ?? []);
  return lines
    .flatMap((line) => {
      const places = line.toSorted((a, b) => a - b);
      const key = places.join('') as LineKey;
      const prize = prizes.find(({ cfg }) => mixOf(cfg) === mixOn(cards, places));
      if (!prize || !(key in LINES)) return [];
      return [{ key, places, prize: prize.cfg.Id, awards: awardsOf(prize) }];
    })
    .sort((a, b) => b.prize - a.prize);
}

/** A card has filled a line whose mix was paid before. */
export function repeatsWin(
  place: number,
  { cards, won }: Pick<Board, 'cards' | 'won'>,
  tiers: readonly PrizeGroup[],
): boolean {
  const paid = new Set(
    tiers.flatMap((tier) => tier?.itemData ?? []).flatMap(({ cfg }) => (cfg.Id in won ? [mixOf(cfg)] : [])),
  );
  return Object.keys(LINES)
    .map(placesOf)
    .some((places) => places.includes(place) && paid.has(mixOn(cards, places)));
}

/** Of several lines at once. */
export const prizeOf = (lines: readonly WonLine[]): ItemPair[] =>
  summedById(lines.flatMap(({ awards }) => awards));

/** What all lines win that the answer names. */
export function awardsOnBoard(switchId: string, lines: readonly (readonly number[])[]): ItemPair[] {
  const row = csvMgr.getCsvData('ActivitySwitch')?.[switchId];
  const progress = row && progressOf(row);
  const tiers = HeroLookData.it().getAcIdHeroLookCardData(switchId);
  return progress ? prizeOf(wonLines(lines, boardOf(progress).cards, tiers)) : [];
}
