// Messages about heroes: what keeps the store up to date, and the draws.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { registerManager } from '#core/net/managers';
import { Net } from '#core/net/Net';
import { beforeRecord } from '#core/start/beforeRecord';
import { GiftOffers } from '#data/shops/GiftOffers';
import type {
  Flag,
  GameReplies,
  HeroTJ_FunType,
  HeroTJ_TagType,
  HeroTJObj,
  ItemPair,
  Received,
} from '#protocol/index';
import { e } from '#types/events';
import { showAwards } from '../tell';

/** Those whose card hasn't been shown yet. */
const newHeroes = new Set<number>();
// Empties the set in place, because `getAddHeroData` hands out this very object.
beforeRecord(() => newHeroes.clear());

/** The server sends a changed hero before the reply that tells why. */
const handlers: Handlers<ServerMessages> = {
  S2C_Hero: ({ HeroObj }) => App.P.getHeroData().updateHeroInfo(HeroObj),

  // A reply without `HeroGet` is stored as all zeros, so the store gets a full object. The store
  // is updated before the events, so that listeners read the new numbers.
  S2C_HeroGetObj({ HeroGet = { LowNum: 0, LowTime: 0, LowMax: 0, HighMax: 0 } }) {
    App.P.getHeroData().updateHeroGet(HeroGet);
    tellCatalogue();
    CGame.dispatchEvent(e.e31005);
  },
  S2C_SkillGetObj({ SkillGet = { LowNum: 0, LowTime: 0, LowMax: 0 } }) {
    App.P.getHeroData().updateSkillGet(SkillGet);
    CGame.dispatchEvent(e.e31005);
  },

  // A refused draw tells nobody here. The overlay goes away all the same, because `uncover`
  // listens to this reply separately and doesn't look at `Ret`.
  S2C_HeroGet({ Ret, Type = 0, Rewards = [] }) {
    if (Ret === 1) CGame.dispatchEvent(e.e31002, Type, Rewards);
  },
  S2C_SkillGet({ Ret, Rewards = [] }) {
    if (Ret === 1) CGame.dispatchEvent(e.e31008, Rewards);
  },
  S2C_SkillGetShow: ({ List = [] }) => CGame.dispatchEvent(e.e31017, List),
  S2C_HeroLook({ Ret, Type = 0, CId = 0 }) {
    if (Ret !== 1) return;
    App.P.getHeroData().updateHeroSearch(Type, CId);
    CGame.dispatchEvent(e.e31001, Type, CId);
  },

  /** Type 1 is a hero that the player didn't have. */
  S2C_HeroAdd({ Type, CId = 0 }) {
    // Only new heroes join the set, and a repeated id stays a single entry. The event goes out in
    // both cases and carries the difference as its second argument.
    if (Type === 1) newHeroes.add(CId);
    CGame.dispatchEvent(e.e31003, CId, Type === 1);
  },
  S2C_HeroMerge({ Ret, CId = 0 }) {
    if (Ret === 1) CGame.dispatchEvent(e.e31004, CId);
  },
  S2C_HeroLevel({ Ret, CId = 0 }) {
    if (Ret !== 1) return;
    CGame.dispatchEvent(e.e31011, CId);
    CGame.dispatchEvent(e.e31012);
  },
  S2C_HeroStar({ Ret, CId = 0, OStar = 0, NStar = 0 }) {
    if (Ret !== 1) return;
    // Both star counts come from the reply: the changed hero arrives earlier, so the store no
    // longer holds the old count at this point.
    CGame.ui.showPanel('HeroUpgradeStarResultPanel', CId, OStar, NStar);
    CGame.dispatchEvent(e.e31011, CId);
  },
  S2C_SkillSplit({ Ret, Rewards }) {
    if (Ret !== 1) return;
    showAwards(Rewards);
    CGame.dispatchEvent(e.e23006, 0);
  },
  S2C_HeroMateMerge({ Ret, CId = 0 }) {
    if (Ret !== 1) return;
    CGame.dispatchEvent(e.e31011, CId);
    CGame.dispatchEvent(e.e31015);
  },

  S2C_SkillLevel(reply) {
    if (takeSkill(reply)) CGame.dispatchEvent(e.e31013);
  },
  S2C_SkillLearn(reply) {
    if (takeSkill(reply)) CGame.dispatchEvent(e.e31014);
  },
  S2C_SkillDel(reply) {
    // The defaults match those in `takeSkill`, so the event names the same hero and slot that were
    // just updated.
    if (takeSkill(reply)) CGame.dispatchEvent(e.e31016, reply.CId ?? 0, reply.Idx ?? 0);
  },

  S2C_NHeroGiftTime({ HeroGiftTime = 0 }) {
    App.P.getHeroData().heroGiftTime = HeroGiftTime;
    // Set before the event, so that a listener finds both the new time and the flag. The reply to
    // taking the gift, below, changes the time but leaves this flag as it is.
    App.P.getHeroData().isShowHeroGiftTip = true;
    CGame.dispatchEvent(e.e31018);
  },
  S2C_HeroGift({ Ret, HeroGiftTime = 0 }) {
    if (Ret !== 1) return;
    App.P.getHeroData().heroGiftTime = HeroGiftTime;
    CGame.dispatchEvent(e.e31018);
    showAwards(Global.it().getHeroGiftAwards());
    CGame.ui.hidePanelByName('HeroGiftActivityPanel');
  },

  S2C_TriggerGift: (offer) => GiftOffers.it().take(offer),

  S2C_HeroTJGetOne({ Ret, Obj, Items }) {
    // A single goal is wrapped in a list, so that it takes the same path as the reply for many.
    if (Ret === 1 && Obj) takeGoals([Obj], Items);
  },
  S2C_HeroTJGetAll({ Ret, List = [], Items }) {
    if (Ret === 1) takeGoals(List, Items);
  },
  S2C_HeroTJBuy({ Ret, Tag }) {
    // Without a `Tag` the stored one stays, and no event is sent.
    if (Ret !== 1 || !Tag) return;
    App.P.setHeroTJTag(Tag);
    tellCatalogue();
  },
};

export class HeroMgr {
  static {
    registerManager('HeroMgr', this);
  }

  /**
   * Static members are set up from top to bottom, so the class is registered before this instance
   * exists. `it()` can return it only after the class body has been evaluated.
   */
  private static readonly instance = new HeroMgr();

  static it(): HeroMgr {
    return HeroMgr.instance;
  }

  registerMsg(): void {
    // These replies get two listeners: `uncover`, which removes the overlay whatever the result,
    // and the handler from the table above. `WAITED_FOR` is a constant further down, so this
    // method must not run before the whole module has been evaluated.
    for (const reply of WAITED_FOR) CGame.msg.on(reply, uncover, this);
    CGame.msg.onAll(handlers);
  }

  /** Pub 1 is the normal one, 2 the special one, 4 is paid with friendship. */
  sendHeroGet(pub: number, ten: Flag): void {
    ask('C2S_HeroGet', { Type: pub, Ten: ten });
  }

  sendSkillGet(ten: Flag): void {
    ask('C2S_SkillGet', { Ten: ten });
  }

  /** Whom a pub should look for; 0 is nobody. */
  sendHeroLook(pub: number, heroId: number): void {
    ask('C2S_HeroLook', { Type: pub, CId: heroId });
  }

  /**
   * This is the live set and not a copy: what a caller deletes is gone for everyone, and heroes
   * added later appear in it.
   */
  getAddHeroData(): Set<number> {
    return newHeroes;
  }

  /** Makes a hero of his fragments. */
  sendHeroMerge(heroId: number): void {
    ask('C2S_HeroMerge', { CId: heroId });
  }

  // ---- raising -------------------------------------------------------------------------------------------------------

  /** `counts`: how many of each item, in the order of the settings. A finger that rests on an item sends many. */
  sendHeroUpgradeLevel(heroId: number, counts: number[]): void {
    Net.askEach('C2S_HeroLevel', { CId: heroId, Nums: counts });
  }

  /** By many levels at once, which is paid once: nothing is sent while the last answer is on its way. */
  raiseHero(heroId: number, counts: number[]): void {
    Net.askAlone('C2S_HeroLevel', { CId: heroId, Nums: counts });
  }

  /**
   * Sends the same message as `sendHeroSkillUpgrade`, but under the rule of `raiseHero`. No
   * overlay is shown, since the reply isn't one of those in `WAITED_FOR`.
   */
  raiseSkill(heroId: number, slot: number, counts: number[]): void {
    Net.askAlone('C2S_SkillLevel', { CId: heroId, Idx: slot, Nums: counts });
  }

  sendHeroUpgradeStar(heroId: number): void {
    ask('C2S_HeroStar', { CId: heroId });
  }

  /** Common fragments become his own. */
  sendFragmentExchange(heroId: number, amount: number): void {
    ask('C2S_HeroMateMerge', { CId: heroId, Num: amount });
  }

  /**
   * For repeated taps or a resting finger, as with `sendHeroUpgradeLevel`; a raise by many levels
   * belongs in `raiseSkill`.
   */
  sendHeroSkillUpgrade(heroId: number, slot: number, counts: number[]): void {
    Net.askEach('C2S_SkillLevel', { CId: heroId, Idx: slot, Nums: counts });
  }

  sendHeroSkillLearn(heroId: number, slot: number, bookId: number): void {
    ask('C2S_SkillLearn', { CId: heroId, Idx: slot, ItemId: bookId });
  }

  sendHeroSkillDel(heroId: number, slot: number): void {
    ask('C2S_SkillDel', { CId: heroId, Idx: slot });
  }

  /** All books of a kind; 0 is every kind. */
  sendHeroSkillSqlitOneKey(kind: number, withRare: boolean): void {
    ask('C2S_SkillSplit', { Type: kind, All: withRare ? 1 : 0 });
  }

  // ---- the catalogue -------------------------------------------------------------------------------------------------

  C2SHeroTJGetOne(goalId: number, advanced: Flag): void {
    ask('C2S_HeroTJGetOne', { CId: goalId, Type: advanced });
  }

  C2SHeroTJGetAll(page: HeroTJ_TagType, counts: HeroTJ_FunType): void {
    ask('C2S_HeroTJGetAll', { Tag: page, Fun: counts });
  }

  C2SHeroTJBuy(page: HeroTJ_TagType): void {
    ask('C2S_HeroTJBuy', { Tag: page });
  }

  /**
   * Goes straight to `Net` without the overlay, because no reply in `WAITED_FOR` belongs to it and
   * nothing would take the overlay down.
   */
  C2SHeroTJQuery(): void {
    Net.sendMsg('C2S_HeroTJQuery', {});
  }
}

/** Nothing else can be tapped until the answer to these has come. */
const WAITED_FOR = [
  ...(['S2C_HeroGet', 'S2C_SkillGet', 'S2C_HeroLook', 'S2C_HeroMerge', 'S2C_HeroStar'] as const),
  ...(['S2C_HeroMateMerge', 'S2C_SkillLearn', 'S2C_SkillDel', 'S2C_SkillSplit'] as const),
  ...(['S2C_HeroTJGetOne', 'S2C_HeroTJGetAll', 'S2C_HeroTJBuy'] as const),
];
/**
 * Turns 'S2C_HeroGet' into 'C2S_HeroGet'. `ask` therefore accepts only requests whose reply
 * removes the overlay; to send a new one through it, add its reply to `WAITED_FOR` first.
 */
type Asked<Reply> = Reply extends `S2C_${infer Name}` ? `C2S_${Name}` : never;

function ask<Name extends Asked<(typeof WAITED_FOR)[number]>>(
  name: Name,
  request: Parameters<typeof Net.askAlone<Name>>[1],
): void {
  // Shown before the request is sent. `ask` doesn't hide it again; that is left to `uncover` when
  // the reply arrives.
  CGame.ui.showDelayPanel();
  Net.askAlone(name, request);
}

function uncover(): void {
  CGame.ui.hiddenDelayPanel();
}

/**
 * Shared by the replies for raising, learning and removing a skill. It updates the store first,
 * then tells that the hero has changed, and returns true so that the caller adds its own event.
 * With any `Ret` but 1 it changes nothing and returns false.
 */
function takeSkill({ Ret, CId = 0, Idx = 0, SkillObj }: Received<GameReplies['S2C_SkillLevel']>): boolean {
  if (Ret !== 1) return false;
  App.P.getHeroData().updateHeroSkill(CId, Idx, SkillObj);
  CGame.dispatchEvent(e.e31011, CId);
  return true;
}

/**
 * The goals are stored before the catalogue's events go out, so that red points are worked out
 * from the new state. A reply without items passes an empty list to `showAwards`.
 */
function takeGoals(goals: readonly HeroTJObj[], awards: readonly ItemPair[] = []): void {
  App.P.setHeroTJObj(goals);
  tellCatalogue();
  showAwards(awards);
}

/**
 * Sent after each change here that can affect the catalogue's counts or goals; the events carry no
 * data, so listeners read the store themselves.
 */
function tellCatalogue(): void {
  for (const id of [e.e61000, e.e61001, e.e31019] as const) CGame.dispatchEvent(id);
}
