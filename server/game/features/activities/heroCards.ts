// Nine cards: the server draws them as they are turned over, and pays for each mix of cards in a line once a board.
import type { ItemPair } from '#protocol/common';
import type { BigPrize } from '#protocol/game/activity';
import type { ActivityProgress } from '#protocol/records/activity';
import { ItemId } from '#protocol/samples/items';
import { HERO_CARDS } from '#protocol/supplement/numbers';
import { activities, CHANCES, PRIZES } from '../../../../content/activities/cards';
import settings from '../../../../content/settings/limits/activities.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { drawn } from '../../chance';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';
import type { Services } from '../index';
import { defineKind, findActivity, progressOf, showProgress } from './calendar';
import { claimGoal, countGoals, freshGoals, takeGoals } from './goals';

/**
 * Keeps a board for each player in the progress of the activity: `InF[1]` holds the kind of card
 * at each place, `InF[2]` the places that lie open, and `InV[1]` the paid resets. Opening places
 * pays first, draws a card for each, and then looks for prizes in the lines that the new cards
 * complete. `FlagMap` remembers the prizes won on the present board; a reset deals a new board and
 * empties it. Big prizes also go to a list that the whole world shares.
 */
const { HeroLook } = settings;
/**
 * Places are numbered row by row from 0, so 4 is the middle: rows first, then columns, then
 * diagonals. Opened lines are tested and paid in this order.
 */
const LINES = [
  ...[
    [0, 1, 2],
    [3, 4, 5],
    [6, 7, 8],
  ],
  ...[
    [0, 3, 6],
    [1, 4, 7],
    [2, 5, 8],
  ],
  ...[
    [0, 4, 8],
    [2, 4, 6],
  ],
];
/** The world hears of prizes up to this tier. */
const FAMOUS = 2;
const LOG = 20;
const PAID = 1;

/**
 * The order is the one that `boardOf` reads: kinds at 1, open places at 2.
 */
const freshBoard = (): number[][] => [[], Array<number>(HERO_CARDS).fill(0), []];

/** Of the progress: the kinds of the cards, 0 face down, and the places of those that lie open. */
const boardOf = ({ InNode }: ActivityProgress) => ({
  cards: InNode?.InF?.[1] ?? [],
  open: InNode?.InF?.[2] ?? [],
});

defineKind(activities[0]?.family ?? 0, {
  start(activity, player) {
    const progress = { Id: String(activity.id), Datas: freshGoals(activity), FlagMap: {} };
    countGoals({ player, activity, progress }, { count: 0 });
    // The second number of `InV` counts the paid resets.
    return { ...progress, InNode: { InF: freshBoard(), InV: [0, 0] } };
  },
  hear: countGoals,
  takeRest: takeGoals,
  enrich({ player, progress }) {
    // Both lists have to agree: places 0, 1, 2, 4 and 8 hold a kind, and they are the ones listed
    // as open.
    progress.InNode = { InF: [[], [1, 2, 3, 0, 2, 0, 0, 0, 3], [0, 1, 2, 4, 8]], InV: [0, 2] };
    for (const [i, entry] of Object.values(progress.Datas ?? {}).entries())
      Object.assign(entry, { AwardStatu: [1, 0, 0, 2, 2, 2][i % 6], Value: 987_654 });
    const long = 'The governor of the northern islands';
    // `C2S_ActivityHeroLineShowList` adds these to the real wins, for this player alone.
    kept(player, 'sampleWins', () =>
      PRIZES.slice(0, 3).map(({ id }, i) => ({
        AwardID: id,
        SendTime: now() - i,
        SendName: i ? 'Bo' : long,
      })),
    );
  },
});

/** From 1. */
const drawCard = (): number => 1 + (drawn([...CHANCES.keys()], (i) => CHANCES[i] ?? 0) ?? 0);

/** What three cards win. */
const prizeOf = (cards: readonly number[], line: readonly number[]) =>
  PRIZES.find(({ counts }) =>
    counts.every((count, kind) => line.filter((place) => cards[place] === kind + 1).length === count),
  );

/**
 * The client names the activity, so its family is compared as well: the id of another kind gives
 * nothing, and its progress isn't read as a board.
 */
const find = (player: Player, switchId: string) => {
  const activity = findActivity(player, switchId, true);
  const progress = activity && progressOf(player, activity);
  const isCards = activity?.family === activities[0]?.family;
  return activity && progress && isCards ? { activity, progress } : undefined;
};

export function answers({ players }: Services): Answers {
  const winsOf = ({ world }: Player) =>
    kept({ features: players.memoryOf(world) }, 'cardWins', (): BigPrize[] => []);

  return {
    C2S_ActivityHeroLineOpen(player, { SwitchId, Open }, push) {
      const found = find(player, SwitchId);
      const refused = { Ret: 0, Open: [], Card: [], Info: [] };
      if (!found) return refused;
      const { activity, progress } = found;
      const { cards, open } = boardOf(progress);
      // A place named twice would be paid for and drawn twice, so the whole request is refused.
      const isFit = Open.length > 0 && new Set(Open).size === Open.length;
      // A place outside the board gives undefined, which isn't 0 either, so this also keeps out
      // wrong numbers.
      const areHidden = Open.every((place) => cards[place] === 0);
      const cost = pairsOf(HeroLook.Cost, Open.length);
      // Paying stands last, so a request that fails another test costs nothing.
      if (!isFit || !areHidden || !pay(player, cost, push)) return refused;

      const Card = Open.map(drawCard);
      // `cards` is the array inside the progress, not a copy: writing here changes the board
      // itself.
      for (const [i, place] of Open.entries()) cards[place] = Card[i] ?? 1;
      open.push(...Open);
      progress.FlagMap ??= {};
      const won = progress.FlagMap;
      // The filter also pays. Each win is noted before the next line is tested, so two lines with
      // the same mix pay once, and the second isn't listed.
      const Info = LINES.filter((line) => {
        // With 0 and 1 open from before, opening 2 completes the row 0, 1, 2; a row completed
        // earlier has no place in `Open` and is passed over.
        const isNew = line.every((place) => cards[place]) && line.some((place) => Open.includes(place));
        // Order within the line doesn't matter: kinds 2, 1, 2 fit a prize whose counts begin 1, 2
        // and are 0 for the other kinds.
        const prize = isNew ? prizeOf(cards, line) : undefined;
        if (!prize || won[prize.id]) return false;
        won[prize.id] = 1;
        earn(player, prize.reward, push);
        if (prize.tier < FAMOUS) {
          const Show = { AwardID: prize.id, SendTime: now(), SendName: player.user.Name };
          winsOf(player).unshift(Show);
          // The newest win stands in front, so the cut drops the oldest.
          winsOf(player).splice(LOG);
          push.all('S2C_NActivityHeroLineShow', { Show });
        }
        return true;
      });
      showProgress(player, activity, push);
      return { Ret: 1, Open, Card, Info };
    },

    /** Free once all cards lie open. */
    C2S_ActivityHeroLineReset(player, { SwitchId, Flag }, push) {
      const found = find(player, SwitchId);
      if (!found) return { Ret: 0 };
      const { activity, progress } = found;
      const used = progress.InNode?.InV?.[1] ?? 0;
      // The limit is tested before paying, so a reset beyond it takes no money.
      const mayReset =
        Flag === PAID
          ? used < HeroLook.ResetCashNum && pay(player, pairsOf(HeroLook.ResetCost), push)
          : boardOf(progress).open.length === HERO_CARDS;
      if (!mayReset) return { Ret: 0 };
      // The count of paid resets moves on to the new board, and a free reset leaves it as it was.
      progress.InNode = { InF: freshBoard(), InV: [0, used + (Flag === PAID ? 1 : 0)] };
      // Without this, prizes won on the old board couldn't be won again.
      progress.FlagMap = {};
      showProgress(player, activity, push);
      return { Ret: 1 };
    },

    C2S_ActivityHeroLineAward(player, claim, push) {
      const Reward = claimGoal(player, claim, push, push);
      return { Ret: Reward ? 1 : 0, Reward: Reward ?? [] };
    },

    /** The price is the server's, whatever the client names. */
    C2S_ActivityHeroLineBuy(player, { SwitchId, Reward: [wanted] }, push) {
      const count = wanted?.[1] ?? 0;
      const cost = pairsOf(HeroLook.CostBuy, count);
      const isFit = wanted?.[0] === ItemId.ScoutToken && Number.isInteger(count) && count > 0;
      if (!isFit || !find(player, SwitchId) || !pay(player, cost, push)) return { Ret: 0, Reward: [] };
      const Reward: ItemPair[] = [[ItemId.ScoutToken, count]];
      earn(player, Reward, push);
      return { Ret: 1, Reward };
    },

    C2S_ActivityHeroLineShowList: (player) => ({
      Ret: 1,
      ShowList: [...winsOf(player), ...kept(player, 'sampleWins', (): BigPrize[] => [])],
    }),
  };
}
