// The puzzle of two colours: each draw takes one of the prizes that are left on its side.
import { RechType } from '#protocol/supplement/numbers';
import { activities, PRIZES } from '../../../../content/activities/redBlue';
import { TICKET_PACKS } from '../../../../content/rules/recharge';
import settings from '../../../../content/settings/limits/activities.json' with { type: 'json' };
import type { Answers } from '../../answers';
import { anyOf } from '../../chance';
import type { Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';
import { Refusal, sell } from '../../sales';
import { defineKind, findActivity, progressOf, tellProgress } from './calendar';

/**
 * Lets a player draw prizes from a board on which each slot can be won once per side, and sells
 * the packs that go with it. The board is laid out when the activity starts; draws and sales both
 * reach it through find and change the same progress. A draw marks its slot, moves on the blue
 * count or sets the free flag, and then hands out the prize. A sale moves only the pack number, so
 * each writer of InV has to carry the other's value along.
 */
const { BlueCost, RedCost } = settings.RedBlue;
const BLUE = 1;

const [own] = activities;

/** Slots are [row, won for jade, won for a ticket]; then come draws on the blue side, and the pack that is sold next. */
defineKind(own?.family ?? 0, {
  start: () => ({ FlagMap: {}, InNode: { InF: PRIZES.map(({ id }) => [id, 0, 0]), InV: [0, 1] } }),
  enrich({ progress }) {
    // Slots 0, 3, 6 and so on are won on the blue side and the odd ones on the other, so slot 3 is
    // won on both.
    progress.InNode = { InF: PRIZES.map(({ id }, i) => [id, i % 3 ? 0 : 1, i % 2]), InV: [7, 2] };
    progress.FlagMap = { free: 1 };
  },
});

const find = (player: Player, switchId: string | number = own?.id ?? 0) => {
  // An id of another family's activity gives undefined too, since its progress may be laid out
  // differently.
  const activity = findActivity(player, switchId, true);
  const progress = activity && progressOf(player, activity);
  return activity?.family === own?.family && activity && progress ? { activity, progress } : undefined;
};

export const answers: Answers = {
  C2S_RedBlueBuy(player, { SwitchId, Type }, push) {
    const refused = { Ret: 0, SwitchId, Type, Idx: -1, Reward: [] };
    const found = find(player, SwitchId);
    if (!found) return refused;
    const { activity, progress } = found;
    const { InF: slots = [], InV: [draws = 0, pack = 1] = [] } = progress.InNode ?? {};
    const side = Type === BLUE ? 1 : 2;
    // Holds places in slots, not slots: if only 1 and 4 still have a 0 on this side, left is [1,
    // 4], and the number drawn serves directly as Idx.
    const left = slots.flatMap((slot, place) => (slot[side] === 0 ? [place] : []));
    const isFree = Type !== BLUE && !progress.FlagMap?.free;
    // The price follows the number of blue draws made before; past the end of BlueCost its last
    // entry stays in force.
    const cost = Type === BLUE ? (BlueCost[draws] ?? BlueCost.at(-1) ?? []) : RedCost;
    // pay stands last so that it runs only when a prize is left and the draw is not free.
    if (left.length === 0 || (!isFree && !pay(player, pairsOf([cost]), push))) return refused;

    const Idx = anyOf(left) ?? 0;
    const slot = slots[Idx] ?? [];
    slot[side] = 1;
    // The other side needs no new InNode, because slot is the very array that the progress holds.
    if (Type === BLUE) progress.InNode = { InF: slots, InV: [draws + 1, pack] };
    else progress.FlagMap = { free: 1 };
    const Reward = pairsOf([PRIZES.find(({ id }) => id === slot[0])?.gift ?? []]);
    earn(player, Reward, push);
    tellProgress(player, activity, push);
    return { Ret: 1, SwitchId, Type, Idx, Reward };
  },
};

/** One pack after the other; the last one stays. */
sell(RechType.RedBlue, {
  refuses({ player, index }) {
    const found = find(player);
    if (!found) return Refusal.Over;
    // Gives false, which is no refusal, when index is the pack whose turn it is.
    return Math.min(found.progress.InNode?.InV?.[1] ?? 1, TICKET_PACKS) !== index && Refusal.Unknown;
  },
  bring({ player, push }) {
    const found = find(player);
    const { InF, InV: [draws = 0, pack = 1] = [] } = found?.progress.InNode ?? {};
    if (!found) return;
    // With TICKET_PACKS at 3, pack 2 leads to 3, and 3 stays 3.
    found.progress.InNode = { InF, InV: [draws, Math.min(pack + 1, TICKET_PACKS)] };
    tellProgress(player, found.activity, push);
  },
});
