// The oracle: chance decides which card is turned. Players are told of no card that still lies face down.
import { placesOf } from '#data/activities/oraclePlaces';
import type { ItemPair } from '#protocol/common';
import type { ActivityProgress, ActivitySwitchType } from '#protocol/records/activity';
import { RechType } from '#protocol/supplement/numbers';
import { activities, tables } from '../../../../content/activities/divination';
import { ORACLE } from '../../../../content/activities/form';
import settings from '../../../../content/settings/limits/activities.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { anyOf } from '../../chance';
import type { Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';
import { Refusal, sell } from '../../sales';
import type { Services } from '../index';
import { findActivity, type Kind, progressOf, tellProgress } from './calendar';
import { defineContest, type PrizesFor, rankingOf } from './ranking';

const { Cost, LimitLun } = settings.Divination;

const cards = tables.ActivityStarOpenAward.map(({ Card }) => Card);

/** The card to find, those that are turned by their places, and these places. */
const deal = (): number[][] => [[anyOf(cards) ?? 0], cards.map(() => 0), []];

/** What a player has reached, to be changed. */
function stateOf(progress: ActivityProgress) {
  progress.InNode ??= {};
  const { InV = [0, 0], InF = deal() } = progress.InNode;
  Object.assign(progress.InNode, { InV, InF });
  const [[target = 0] = [], turned = [], places = []] = InF;
  return {
    node: progress.InNode,
    values: InV,
    rounds: InV[0] ?? 0,
    prize: InV[1] ?? 0,
    target,
    turned,
    places,
  };
}

function find(player: Player, id: string, isOpen: boolean) {
  const activity = findActivity(player, id, isOpen);
  const progress = activity && progressOf(player, activity);
  return activity?.family === ORACLE && progress ? { activity, progress, ...stateOf(progress) } : undefined;
}

const prizeOf = (id: number) => tables.ActivityStarChoiceAward.find(({ Id }) => Id === id);

sell(RechType.Star, {
  refuses: ({ player }) => !activities.some(({ id }) => findActivity(player, id, true)) && Refusal.Over,
  bring({ player, index, push }) {
    const pack = tables.ActivityStarRechargeAward.find(({ ActivityIndex }) => ActivityIndex === index);
    earn(player, pairsOf(pack?.Award), push);
  },
});

/** What is in the box for so many rounds, once. */
function takeBox(progress: ActivityProgress, rounds: number): ItemPair[] | undefined {
  const box = tables.ActivityStarLunAward.find(({ Lun }) => Lun === rounds);
  if (!box || stateOf(progress).rounds < rounds || progress.FlagMap?.[rounds]) return undefined;
  progress.FlagMap = { ...progress.FlagMap, [rounds]: 1 };
  return pairsOf(box.Award);
}

const oracle: Kind = {
  start: () => ({ InNode: { InV: [0, 0], InF: deal() }, FlagMap: {} }),
  takeRest: (_, progress) => tables.ActivityStarLunAward.flatMap(({ Lun }) => takeBox(progress, Lun) ?? []),
  enrich({ progress }) {
    const [first, second] = tables.ActivityStarChoiceAward;
    const known = cards.map((card, place) => (place % 3 === 1 ? card : 0));
    const places = known.flatMap((card, place) => (card > 0 ? [place] : []));
    progress.InNode = { InV: [12, (second ?? first)?.Id ?? 0], InF: [[5], known, places] };
    progress.FlagMap = { 2: 1 };
  },
};

const prizesFor: PrizesFor = (_, { Arrs: [ranked = []] }, { UserID }) => {
  const place = placesOf(ranked, LimitLun).findIndex((entry) => entry?.U === UserID) + 1;
  const band = tables.ActivityStarRankAward.find(({ MinNum, MaxNum }) => MinNum <= place && place <= MaxNum);
  return pairsOf(band?.Award);
};

export function answers(services: Services): Answers {
  defineContest(services, ORACLE as ActivitySwitchType, oracle, prizesFor, 'activity.mail.oracle');

  return {
    C2S_ActivityStarChoice(player, { SwitchId, Choice }, push) {
      const found = find(player, SwitchId, true);
      if (!found || !prizeOf(Choice)) return { Ret: 0 };
      found.values[1] = Choice;
      tellProgress(player, found.activity, push);
      return { Ret: 1 };
    },

    C2S_ActivityStarOpen(player, { SwitchId, Open }, push) {
      const refused = { Ret: 0, SwitchId, Open, Card: 0, LCard: 0 };
      const found = find(player, SwitchId, true);
      const prize = found && prizeOf(found.prize);
      if (!found || !prize || found.turned[Open] !== 0) return refused;
      const { target, turned, places, node, values, rounds, activity } = found;
      const card = anyOf(tables.ActivityStarOpenAward.filter(({ Card }) => !turned.includes(Card)));
      if (!card || !pay(player, pairsOf(Cost), push)) return refused;
      const isFound = card.Card === target;
      earn(player, pairsOf(isFound ? prize.Award : card.Award), push);
      if (isFound) {
        values[0] = rounds + 1;
        node.InF = deal();
      } else {
        turned[Open] = card.Card;
        places.push(Open);
      }
      tellProgress(player, activity, push);
      return { Ret: 1, SwitchId, Open, Card: card.Card, LCard: target };
    },

    C2S_ActivityStarLun(player, { SwitchId, Lun }, push) {
      const found = find(player, SwitchId, false);
      const reward = found && takeBox(found.progress, Lun);
      if (!reward) return { Ret: 0, SwitchId, Lun };
      earn(player, reward, push);
      tellProgress(player, found.activity, push);
      return { Ret: 1, SwitchId, Lun };
    },

    C2S_ActivityStarRank(player, { SwitchId }) {
      const found = find(player, SwitchId, false);
      return found
        ? { Ret: 1, Arr: rankingOf(services, player, found.activity).Arrs[0] ?? [] }
        : { Ret: 0, Arr: [] };
    },
  };
}
