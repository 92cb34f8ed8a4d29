// What the camp brings while its ruler is away, sweeps that bring it at once, and the heroes who watch over it.
import { sweepCost } from '#data/expedition/sweeps';
import { watchValue } from '#data/expedition/watch';
import type { ItemPair } from '#protocol/common';
import { WXShareType } from '#protocol/game/invitation';
import settings from '../../../../content/settings/limits/expedition.json' with { type: 'json' };
import type { Answers, Push } from '../../answers';
import { dayOf, weekOf } from '../../day';
import { heroOf, heroRow } from '../../heroes/rank';
import { now, type Player } from '../../players';
import { earn, pairsOf, pay } from '../../purse';
import { takeShare } from '../activities/sharing';
import { checkpoint, dropOf, isLastOfChapter, readPairs } from './checkpoints';

/**
 * Turns time into spoils: waiting time when the player collects, a fixed stretch when he sweeps.
 * Both ways go through yieldOf, which reads the checkpoint reached and, for rare finds, how well
 * the chosen heroes watch. FastTime marks when the waiting began and moves on with a collection,
 * while sweeps leave it alone and count in FastNum. Chapter awards are paid once, with
 * ChapterAward as the record of what was taken.
 */
const { Expedition: limits } = settings;
const COSTS = pairsOf(limits.FastCost);

const MINUTE = 60;
/** Seconds until another item is found, and another rare one. */
const FINDS = { common: 1800, rare: 7200 };

const RECOMMENDED = 6;
/** Changes with the week. */
function weekly(): number[] {
  const week = weekOf(dayOf(now()));
  // Steps of 4 within 24 never meet for six heroes, so none is named twice. Week 3 starts at 15
  // and gives 1016, 1020, 1024, 1004, 1008 and 1012. Four weeks in a row name 24 different heroes.
  return Array.from({ length: RECOMMENDED }, (_, i) => 1001 + ((week * 5 + i * 4) % 24));
}

/** How well the camp is watched over, from 0 to 1: of the rare finds that part is saved. */
function watchOf(player: Player): number {
  const { HeroArr = [], CId } = player.user.Expedition;
  const recommended = weekly();
  const total = HeroArr.reduce((sum, id) => {
    const hero = heroOf(player, id);
    const quality = heroRow(id)?.Quality ?? 0;
    const bonus = recommended.includes(id) ? limits.JianJunAdd : 0;
    // Empty places and heroes whom the player doesn't have add nothing.
    return hero ? sum + watchValue(limits.HeroJianJun[quality] ?? 0, hero, limits, bonus) : sum;
  }, 0);
  // A sum of 30 where the checkpoint asks for 120 gives 0.25; a sum above 120 still gives 1.
  return Math.min(1, total / (checkpoint(CId)?.JianJun ?? total));
}

/** So many of the finds, one after the other. */
function found(finds: readonly ItemPair[], count: number): ItemPair[] {
  return finds.flatMap(([item, amount], i): ItemPair[] => {
    // Earlier finds get the remainder: 4 among 3 finds gives 2, 1 and 1. With no finds this line
    // isn't reached, so nothing is divided by 0.
    const times = Math.floor((count + finds.length - 1 - i) / finds.length);
    return times > 0 ? [[item, amount * times]] : [];
  });
}

function yieldOf(player: Player, seconds: number): ItemPair[] {
  const row = checkpoint(player.user.Expedition.CId);
  const minutes = Math.floor(seconds / MINUTE);
  const paid = pairsOf(dropOf(row?.GToken), minutes);
  // Half a watch over 43200 seconds saves floor(0.5 * 43200 / 7200) = 3 rare finds.
  const rare = Math.floor((watchOf(player) * seconds) / FINDS.rare);
  return [
    ...paid.filter(([, amount]) => amount > 0),
    ...found(dropOf(row?.GItem), Math.floor(seconds / FINDS.common)),
    ...found(dropOf(row?.GRare), rare),
  ];
}

/** Sweeps after a share cost nothing, but there are no more of them, and only so many shares a day. */
function paySweep(player: Player, isShared: boolean, push: Push): boolean {
  const { FastNum, CId } = player.user.Expedition;
  // Checked before any share or payment is taken, so a refusal here costs neither.
  if (CId === 0 || FastNum >= limits.FastNum) return false;
  if (isShared) return takeShare(player, WXShareType._5, push);
  const cost = sweepCost(COSTS, FastNum);
  // A null cost means a free sweep, and pay isn't called.
  return cost === null || pay(player, [cost], push);
}

export const answers: Answers = {
  C2S_ExpeditionFastGet(player, _, push) {
    const { Expedition } = player.user;
    // FastTime is 0 until the first victory; without this case the wait would count from 1970.
    const waited = Expedition.FastTime > 0 ? now() - Expedition.FastTime : 0;
    if (waited <= limits.HangTime) return { Ret: 0, FastTime: Expedition.FastTime, Items: [], FastSec: 0 };
    const FastSec = Math.min(waited, limits.HangTimeMax);
    const Items = yieldOf(player, FastSec);
    // Set to now and not moved on by FastSec, so time beyond HangTimeMax is lost.
    Expedition.FastTime = now();
    earn(player, Items, push);
    return { Ret: 1, FastTime: Expedition.FastTime, Items, FastSec };
  },

  C2S_ExpeditionFast(player, { ShareId }, push) {
    const { Expedition } = player.user;
    if (!paySweep(player, ShareId === WXShareType._5, push))
      return { Ret: 0, ShareId, FastNum: Expedition.FastNum, Items: [], FastSec: 0 };
    // Raised after paySweep, which prices a sweep by the number already made.
    Expedition.FastNum++;
    const Items = yieldOf(player, limits.FastTime);
    earn(player, Items, push);
    return { Ret: 1, ShareId, FastNum: Expedition.FastNum, Items, FastSec: limits.FastTime };
  },

  C2S_ExpeditionChapterGet(player, { CId }, push) {
    const { Expedition } = player.user;
    Expedition.ChapterAward ??= {};
    const taken = Expedition.ChapterAward;
    // Refused if the row bears no chapter award, if the player hasn't come so far, or if he has
    // taken it already.
    if (!isLastOfChapter(CId) || CId > Expedition.CId || taken[CId]) return { Ret: 0, CId, Items: [] };
    taken[CId] = 1;
    const Items = readPairs(checkpoint(CId)?.ChapterAward);
    earn(player, Items, push);
    return { Ret: 1, CId, Items };
  },

  C2S_ExpeditionWeekHero: () => ({ Ret: 1, HeroList: weekly() }),

  C2S_ExpeditionSetHero(player, { HeroArr }) {
    // Zeros are empty places and may repeat: [0, 1001, 0] can pass, [1001, 1001, 0] can't.
    const chosen = HeroArr.filter((id) => id > 0);
    const isPossible =
      HeroArr.length === 3 &&
      new Set(chosen).size === chosen.length &&
      chosen.every((id) => heroOf(player, id) !== undefined);
    if (isPossible) player.user.Expedition.HeroArr = HeroArr;
    // A refusal answers with the heroes who were kept, not those asked for.
    return { Ret: isPossible ? 1 : 0, HeroArr: player.user.Expedition.HeroArr ?? [] };
  },
};
