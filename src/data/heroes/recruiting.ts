// A draw in a pub: free, paid, or bought first. What it needs is bought on the way when the player agrees; the reply of
// that purchase calls again and says so.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { ItemPair } from '#protocol/index';
import { MergeEventType } from '#types/cdef/items';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import type { TextKey } from '#ui/bindings/texts';
import { getTotalAmount } from '../items/amounts';
import { accept, offerOf } from '../items/offers';
import { GlobalData } from '../player/GlobalData';
import { FunOpen } from '../progress/FunOpen';
import { tell } from '../tell';
import { HeroMgr } from './HeroMgr';

/** "You have no friendship left. Find friends?" */
const FIND_FRIENDS = 21419;

interface Pub {
  /** No more draws today; not so many any more. */
  full: TextKey;
  tooMany: TextKey;
  /**
   * The flag in `GlobalData` that says whether to ask before buying; null where the item can't be
   * bought.
   */
  ask: 'IsAskBuyHeroPubItem' | 'IsAskBuySkillPubItem' | null;
  used: () => number;
  cap: () => number;
}

/**
 * Costs, caps and counts are functions because this table is built when the module loads, while
 * settings and the player's record come later and change.
 */
interface Draw {
  pub: Pub;
  /**
   * An empty list means that no cost is set; `recruit` then does nothing.
   */
  cost: () => ItemPair | [];
  send: () => void;
  isFree?: () => boolean;
}

const drawn = () => App.P.getHeroData().getHeroGetData();
const skillsDrawn = () => App.P.getHeroData().getSkillGetData();

/**
 * Needs a record, a free draw left, and a waiting time that is over: the second in which it ends
 * doesn't count yet.
 */
const isFree = (draws: { LowNum: number; LowTime: number } | null, free: number): boolean =>
  draws !== null && draws.LowNum < free && CGame.time.getLastSec(draws.LowTime, false) < 0;

/**
 * The normal and the special pub share the flag, so ticking the box in one silences the question
 * in both.
 */
const HEROES = { full: 20548, tooMany: 20550, ask: 'IsAskBuyHeroPubItem' } as const;
const normal: Pub = {
  ...HEROES,
  used: () => drawn()?.LowMax ?? 0,
  cap: () => Global.it().getHeroPubNormalDayMaxCount(),
};
const special: Pub = {
  ...HEROES,
  used: () => drawn()?.HighMax ?? 0,
  cap: () => Global.it().getHeroPubSpecialDayMaxCount(),
};
const skills: Pub = {
  full: 20549,
  tooMany: 20551,
  ask: 'IsAskBuySkillPubItem',
  used: () => skillsDrawn()?.LowMax ?? 0,
  cap: () => Global.it().getHeroSkillMaxCount(),
};
/** Friendship can't be bought, and nothing but it limits the draws. */
const friends: Pub = { ...HEROES, ask: null, used: () => 0, cap: () => Number.POSITIVE_INFINITY };

/**
 * The first argument of `sendHeroGet` is the pub, the last one is 1 for ten draws. Draws without
 * `isFree` always cost something.
 */
const DRAWS: { readonly [Kind in MergeEventType]?: Draw } = {
  [MergeEventType.HERO_NORMAL_ONCE]: {
    pub: normal,
    cost: () => Global.it().getHeroPubNormalSingle(),
    send: () => HeroMgr.it().sendHeroGet(1, 0),
    isFree: () => isFree(drawn(), Global.it().getHeroPubNormalFreeCount()),
  },
  [MergeEventType.HERO_NORMAL_TEN]: {
    pub: normal,
    cost: () => Global.it().getHeroPubNormalTen(),
    send: () => HeroMgr.it().sendHeroGet(1, 1),
  },
  [MergeEventType.HERO_SPECIAL_ONCE]: {
    pub: special,
    cost: () => Global.it().getHeroPubSpecialSingle(),
    send: () => HeroMgr.it().sendHeroGet(2, 0),
  },
  [MergeEventType.HERO_SPECIAL_TEN]: {
    pub: special,
    cost: () => Global.it().getHeroPubSpecialTen(),
    send: () => HeroMgr.it().sendHeroGet(2, 1),
  },
  [MergeEventType.HERO_SKILL_ONCE]: {
    pub: skills,
    cost: () => Global.it().getHeroSkillPubSingle(),
    send: () => HeroMgr.it().sendSkillGet(0),
    isFree: () => isFree(skillsDrawn(), Global.it().getHeroSkillFreeCount()),
  },
  [MergeEventType.HERO_SKILL_TEN]: {
    pub: skills,
    cost: () => Global.it().getHeroSkillPubTen(),
    send: () => HeroMgr.it().sendSkillGet(1),
  },
  [MergeEventType.HERO_FRIENDL_ONCE]: {
    pub: friends,
    cost: () => Global.it().getFriendPubOnceItems(),
    send: () => HeroMgr.it().sendHeroGet(4, 0),
  },
  [MergeEventType.HERO_FRIENDL_TEN]: {
    pub: friends,
    cost: () => Global.it().getFriendPubTenItems(),
    send: () => HeroMgr.it().sendHeroGet(4, 1),
  },
};

/**
 * The order of the checks matters. A free draw comes first and passes by the daily cap and the
 * cost. Then the cap is checked before the bag, so that nobody buys items for a draw that the day
 * no longer allows: with 995 of 999 used, ten draws are refused even to who could pay.
 * `justBought` stands before `buy` and keeps a late or short delivery from starting another
 * purchase.
 */
export function recruit(kind: MergeEventType, justBought: boolean): void {
  const draw = DRAWS[kind];
  if (!draw) return;
  if (draw.isFree?.()) {
    begin(draw);
    return;
  }
  const { pub } = draw;
  const left = pub.cap() - pub.used();
  const [item, amount] = draw.cost();
  if (left <= 0) tell(pub.full);
  else if (item === undefined || amount === undefined) return;
  else if (amount > left) tell(pub.tooMany);
  else if (getTotalAmount(item) >= amount) begin(draw);
  else if (pub === friends) findFriends(item);
  else if (justBought) App.U.showItemNotEnoughTip(item);
  else buy(kind, pub, item, amount);
}

function begin(draw: Draw): void {
  CGame.dispatchEvent(e.e31009);
  draw.send();
}

/**
 * Searching for friends is offered only once that feature is open; before that the player just
 * hears what is missing.
 */
function findFriends(item: number): void {
  if (!FunOpen.it().IsFunOpen(FunOpenType.TYPE_1041)) App.U.showItemNotEnoughTip(item);
  else service('CommonTip')?.ask(LMgr.TN(FIND_FRIENDS), () => CGame.ui.showPanel('FriendSearchPanel'));
}

/**
 * `amount` is what the draw needs in all, while the offer covers what is lacking: with two scrolls
 * of ten it is for eight, at 100 each a price of 800.
 */
function buy(kind: MergeEventType, { ask }: Pub, item: number, amount: number): void {
  const offer = offerOf(item, amount);
  if (!offer || !ask) {
    App.U.showItemNotEnoughTip(item);
    return;
  }
  // Who can't pay needn't be asked: he hears what is missing, and where it comes from.
  if (getTotalAmount(offer.currency) < offer.price) {
    App.U.showItemNotEnoughTip(ChannelMgr.it().hidesPayment() ? item : offer.currency);
    return;
  }
  // `kind` travels with the purchase, so that its reply can resume the same draw.
  const pay = (): void => {
    if (!accept(offer, kind)) App.U.showItemNotEnoughTip(offer.currency);
  };
  if (!GlobalData[ask]) {
    pay();
    return;
  }
  // The ticked box means "don't ask again", hence the negation; the flag is kept even if the
  // payment then fails.
  const onYes = (ticked: boolean): void => {
    GlobalData[ask] = !ticked;
    pay();
  };
  service('CommonTip')?.ask(offer.question, onYes, true);
}
