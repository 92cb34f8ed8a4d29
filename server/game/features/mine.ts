// The mine: a few games a day bring stones, which members of an alliance exchange in their chat.
import { summed } from '#data/items/summed';
import type { ItemPair, Time } from '#protocol/common';
import { MINE_ROCKS } from '#protocol/supplement/numbers';
import { POTS, STONES } from '../../../content/rules/mine';
import settings from '../../../content/settings/limits/games.json' with { type: 'json' };
import type { Answers } from '../answers';
import type { Done } from '../deeds';
import { kept, now, type Player } from '../players';
import { earn, owned, pairsOf, pay } from '../purse';
import { beginsAgain, noteReturn, type Startable } from '../startAgain';
import { offersStone } from '../world/alliances/demands';
import { alliesOf } from '../world/alliances/members';
import { homeWorldOf } from '../world/World';
import { offerIn } from './chat';
import type { Services } from './index';

/**
 * The most plays that MiningNum may reach.
 */
const { GameCount } = settings.Mining;
/** Nobody comes down faster, and each rock takes a guess. */
const [WAY_DOWN, A_GUESS] = [8, 1] as const;

/** `Ret` of an exchange. */
const enum Exchange {
  /**
   * The one who answers hasn't got the wanted stone.
   */
  Lacking = 0,
  Done = 1,
  /**
   * The poster no longer has the stone he offered.
   */
  Spent = 2,
  Taken = 3,
  /**
   * There is no such offer for this player: it isn't found, is his own, or names something other
   * than stones.
   */
  Closed = 4,
}
/** The third argument of the line in the chat. */
const TAKEN = '1';

/**
 * A new start clears last, and an end clears run unless it repeats the last one.
 */
const games = (player: Player) =>
  kept(player, 'mine', () => ({
    run: null as ({ plays: number; began: Time } & Startable) | null,
    /** What the last game brought: its end may be told again when the answer was lost. */
    last: null as { Stone: number; GoldPos: number; Award: ItemPair[] } | null,
  }));

/**
 * The run is null before the first game and after its end, so noteReturn must be able to take
 * that.
 */
export const follow = (player: Player, done: Done): void => noteReturn(games(player).run, done);

/** Each broken rock had a stone in it. */
export function findsOf(pot: number, rocks: number, plays: number): ItemPair[] {
  // The rocks go through the kinds of stones in turn: with two kinds, three rocks would give the
  // first kind twice and the second once.
  const inRocks = Array.from({ length: rocks }, (_, i): ItemPair => [STONES[i % STONES.length] ?? 0, 1]);
  // Pots count from 1, so pot 1 is POTS[0]. Equal items are summed first, then multiplied by the
  // plays.
  return pairsOf(summed([...(POTS[pot - 1] ?? []), ...inRocks]), plays);
}

export const answers = (services: Services): Answers => ({
  C2S_MiningStart(player, { PlayNum }) {
    const { user } = player;
    const { run } = games(player);
    // Starting the same number of plays again may resume the run. It costs no further plays, but
    // the time counts from now.
    if (run?.plays === PlayNum && beginsAgain(run)) {
      run.began = now();
      return { Ret: 1, MiningNum: user.MiningNum };
    }
    // Whole positive numbers only: a negative one would lower MiningNum and give plays back.
    // Asking for more than is left is refused altogether, not cut down.
    const isAllowed = Number.isInteger(PlayNum) && PlayNum > 0 && user.MiningNum + PlayNum <= GameCount;
    if (isAllowed) {
      user.MiningNum += PlayNum;
      // Without clearing last, a new game that ends with the same rocks and pot would be taken for
      // the old one told again, and bring nothing.
      Object.assign(games(player), { run: { plays: PlayNum, began: now() }, last: null });
    }
    return { Ret: isAllowed ? 1 : 0, MiningNum: user.MiningNum };
  },

  C2S_MiningEnd(player, { Stone, GoldPos }, push) {
    const memory = games(player);
    const { run, last } = memory;
    // This must come before the look at the run, which is gone by the time an end is repeated. The
    // award is told but not earned again.
    if (last?.Stone === Stone && last.GoldPos === GoldPos) return { Ret: 1, Award: last.Award };
    const refused = { Ret: 0, Award: [] };
    // The run is over whatever comes of it, so after a refused end no other numbers can be tried.
    // The plays stay counted.
    memory.run = null;
    if (!run) return refused;
    // Pot 0 ends the game without a prize, even if rocks were broken.
    if (GoldPos === 0) return { Ret: 1, Award: [] };
    // The time must fit the rocks: four of them need at least 8 + 4 = 12 seconds since the start.
    const isPossible =
      POTS[GoldPos - 1] !== undefined &&
      Number.isInteger(Stone) &&
      Stone >= 0 &&
      Stone <= MINE_ROCKS &&
      now() - run.began >= WAY_DOWN + Stone * A_GUESS;
    if (!isPossible) return refused;
    const Award = findsOf(GoldPos, Stone, run.plays);
    earn(player, Award, push);
    memory.last = { Stone, GoldPos, Award };
    return { Ret: 1, Award };
  },

  /** What is exchanged stands in the offer, whatever the request says. */
  C2S_MiningEx(player, { ExStr }, push) {
    const world = homeWorldOf(services, player);
    const offer = offerIn(world, player, ExStr);
    const poster = world.citizen(offer?.UserId);
    const answer = (Ret: Exchange) => ({ Ret, ExStr });
    // The arguments are texts. Without an offer both numbers become 0, and the next check answers.
    const [offered = 0, wanted = 0] = (offer?.SysMsgArgs ?? []).map(Number);
    // Both must be known stones, so that a line in the chat can't put any other item up for
    // exchange.
    if (!offer || !poster || poster === player || !STONES.includes(offered) || !STONES.includes(wanted))
      return answer(Exchange.Closed);
    if (!offersStone(offer))
      return answer(offer.SysMsgArgs?.[2] === TAKEN ? Exchange.Taken : Exchange.Closed);
    // Checked before anything is paid, so that the payment below, whose result isn't looked at,
    // has its stone.
    if (owned(player, wanted) < 1) return answer(Exchange.Lacking);
    const pushToPoster = services.pushTo(poster);
    // The poster pays first, because his payment may still fail, and then nothing has changed
    // hands yet.
    if (!pay(poster, [[offered, 1]], pushToPoster)) return answer(Exchange.Spent);
    pay(player, [[wanted, 1]], push);
    earn(player, [[offered, 1]], push);
    earn(poster, [[wanted, 1]], pushToPoster);
    // Changes the offer in place, so the next one who tries is answered Taken.
    offer.SysMsgArgs?.splice(2, 1, TAKEN);
    for (const ally of alliesOf(world, player.user.GangId))
      world.push(ally)('S2C_NChatInfoOut', { ChatIds: [], Others: [ExStr] });
    return answer(Exchange.Done);
  },

  // Nothing works by itself there yet.
  C2S_Mining: ({ user }) => ({ Ret: 1, MiningTime: user.MiningTime }),
  C2S_MiningGet(player, _, push) {
    earn(player, player.user.MiningArr, push);
    player.user.MiningArr = [];
    return { Ret: 1 };
  },
});
