// Cards that bring something each day: what their button does at the moment.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { RechType, type Time } from '#protocol/index';

export const enum CardState {
  ForSale = 0,
  /** Today's gift waits. */
  Claimable = 1,
  /** It was taken today. */
  Claimed = 2,
  /** It runs, and nothing is due: its price is shown and does nothing. */
  Idle = 3,
}

/** End of a card, and what of today's gift. */
const CARDS: { readonly [Type in RechType]?: () => readonly [end: Time, gift: number] } = {
  [RechType.Week]: () => [App.P.getWeekTime(), App.P.getWeekDayAward()],
  [RechType.Month]: () => [App.P.getMonthTime(), App.P.getMonthDayAward()],
  [RechType.Life]: () => [App.P.getLifeCardTime(), App.P.getLifeCardDayAward()],
};

const DAY = 86_400;

export const daysUntil = (end: Time): number => Math.floor(Math.max(0, CGame.time.getLastSec(end)) / DAY);

export function cardOf(type: RechType): { state: CardState; daysLeft: number } {
  const [end = 0, gift = 0] = CARDS[type]?.() ?? [];
  const running = gift === 1 ? CardState.Claimable : gift === 2 ? CardState.Claimed : CardState.Idle;
  return { state: end > 0 ? running : CardState.ForSale, daysLeft: daysUntil(end) };
}
