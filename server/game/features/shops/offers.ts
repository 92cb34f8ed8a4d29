// Gift packs that are offered for a while when something has happened, the gift of heroes, and what paying for them
// brings.
import { TriggerGiftType } from '#protocol/records/item';
import { Pub, RechType } from '#protocol/supplement/numbers';
import { restTables } from '../../../../content/rules/rest';
import settings from '../../../../content/settings/limits/heroes.json' with { type: 'json' };
import type { Push } from '../../answers';
import { dayOf } from '../../day';
import type { Done } from '../../deeds';
import { kept, now, type Player } from '../../players';
import { earn, pairsOf } from '../../purse';
import { Refusal, sell } from '../../sales';

const HOUR = 3600;
/**
 * 7200 seconds, for the packs from the `TriggerGift` table.
 */
const LASTS = 2 * HOUR;
/** The gift of heroes stays for two days. */
const LASTS_LONG = 48 * HOUR;
/** Level of the main hall: who has just begun isn't offered anything. */
const FROM_LEVEL = 5;

/**
 * A reply without `Win` doesn't count as a defeat.
 */
const isLost = (reply: unknown): boolean => (reply as { Win?: boolean }).Win === false;

/** What has happened, if it calls for an offer. */
function occasionOf({ name, request, reply }: Done): TriggerGiftType | 'heroes' | undefined {
  // Refused requests, and those without a reply, call for no offer.
  if ((reply as { Ret?: number } | undefined)?.Ret !== 1) return;
  switch (name) {
    case 'C2S_HeroGet':
      // A draw of the special kind leads to the gift of heroes, any other to a pack of the table.
      return (request as { Type: number }).Type === Pub.Special ? 'heroes' : TriggerGiftType.hero;
    case 'C2S_SkillGet':
      return TriggerGiftType.skill;
    case 'C2S_CollegeLevel':
      return TriggerGiftType.college;
    case 'C2S_ChapterBattleRet':
    case 'C2S_ExpeditionBattleRet':
      // A won battle gives undefined, and `follow` stops there.
      return isLost(reply) ? TriggerGiftType.zs : undefined;
  }
}

/** Each offer comes once a day. */
export function follow(player: Player, done: Done, push: Push): void {
  const { user } = player;
  const occasion = occasionOf(done);
  if (occasion === undefined || user.MainLv < FROM_LEVEL) return;
  // The day of the last offer by occasion, so a lost battle doesn't use up the offer for a hero
  // draw.
  const offered = kept<Record<string, number>>(player, 'offers', () => ({}));
  const today = dayOf(now());
  if (offered[occasion] === today) return;
  // Noted before it's known whether something can be offered. If the table has no pack for the
  // occasion, or the gift of heroes is still running, the day is used up all the same.
  offered[occasion] = today;
  if (occasion !== 'heroes') {
    const gift = restTables.TriggerGift.find(({ Type }) => Type === occasion);
    if (gift) offer(player, gift.Id, now() + LASTS, push);
  } else if (user.HeroGiftTime <= now()) {
    user.HeroGiftTime = now() + LASTS_LONG;
    push('S2C_NHeroGiftTime', { HeroGiftTime: user.HeroGiftTime });
  }
}

function offer({ user }: Player, CId: number, Time: number, push: Push, Flag: 0 | 1 = 0): void {
  // `Time` is when the offer ends. The list has one entry for each pack, so offering it again
  // replaces the old end.
  const Obj = { CId, Time };
  user.TriggerGift.List = { ...user.TriggerGift.List, [CId]: Obj };
  push('S2C_TriggerGift', { Obj, Flag });
}

/** All offers at once. */
export function enrich({ user }: Player): void {
  // Unlike `follow`, this asks for no level or occasion and pushes nothing.
  const Time = now() + LASTS;
  user.HeroGiftTime = now() + LASTS_LONG;
  user.TriggerGift.List = Object.fromEntries(
    restTables.TriggerGift.map(({ Id: CId }) => [CId, { CId, Time }]),
  );
}

/** `index`: which of its kind. */
export function bringOffer(player: Player, type: RechType, index: number, push: Push): void {
  const { user } = player;
  if (type === RechType.TriggerGift) {
    const gift = restTables.TriggerGift.find(({ Id }) => Id === index);
    earn(player, pairsOf(gift?.Rewards), push);
    // An end of 0 closes the offer, and `Flag` 1 tells the client that it was bought.
    offer(player, index, 0, push, 1);
  } else if (type === RechType.HeroGift) {
    earn(player, pairsOf(settings.Hero.GiftAward), push);
    // With 0 the gift counts as over, so `follow` may offer it again on another day.
    user.HeroGiftTime = 0;
    push('S2C_HeroGift', { Ret: 1, HeroGiftTime: 0 });
  } else if (type === RechType.HeroTJ) {
    // `refuses` below reads this mark; each `index` is bought once.
    user.HeroTJ.Tag = { ...user.HeroTJ.Tag, [index]: 1 };
    push('S2C_HeroTJBuy', { Ret: 1, Tag: user.HeroTJ.Tag });
  }
}

for (const type of [RechType.TriggerGift, RechType.HeroGift, RechType.HeroTJ])
  sell(type, {
    // Just `HeroTJ` can be refused here. The other two give false whether or not their offer is
    // still running.
    refuses: ({ player: { user }, index }) =>
      type === RechType.HeroTJ && user.HeroTJ.Tag?.[index] === 1 && Refusal.Bought,
    bring: ({ player, index, push }) => bringOffer(player, type, index, push),
  });
