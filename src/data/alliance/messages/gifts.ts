// Gifts for members.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import type { ById, GameReplies, GGiftData, ItemPair, Received } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { tell } from '../../tell';
import { membership } from './membership';

/**
 * List replies give the counts, and the two handlers that hand out gifts end in takeGifts, which
 * asks for the list again. Key replies only touch keys and boxes and leave the list alone.
 */
export const gifts = {
  handlers: {
    S2C_GangGiftList(reply) {
      if (reply.Ret !== 1) return;
      // Guide gifts aren't part of the reply: they come from App.F, less the ids already taken. So
      // S2C_GangGiftSelf has to store its ids before takeGifts asks for the list.
      const taken = App.P.getGiftSelf();
      const guide = App.F.getGuidePTGiftData().filter(({ curCfg }) => !taken.includes(curCfg.Id));
      const common = waiting(reply.GiftsPT, reply.GiftMap);
      const rare = waiting(reply.GiftsGJ, reply.GiftMap);
      App.F.setGifts({ common: common.length, rare: rare.length, guide: guide.length });
      if (guide.length === 0) CGame.dispatchEvent(e.e68001);
      CGame.dispatchEvent(e.e33033, reply, common, rare, guide);
      membership.requests.upUnionMainUIRedAc();
    },
    S2C_GangGiftKey({ Ret, Award = [], ...keys }) {
      if (Ret !== 1) {
        tell(FAILED);
        return;
      }
      // What is left of the reply after Ret and Award has the shape of the S2C_NGangGiftKey
      // notice, so both share takeKeys.
      takeKeys(keys);
      CGame.dispatchEvent(e.e33038, Award);
    },
    S2C_NGangGiftKey: takeKeys,
    S2C_GangGiftOpen({ Ret, GiftNum = 0, Award = [] }) {
      if (Ret === 1) App.P.setGangGiftNum(GiftNum);
      takeGifts(Ret, Award);
    },
    S2C_GangGiftSelf({ Ret, GiftSelf = [], Award = [] }) {
      if (Ret === 1) App.P.setGiftSelf(GiftSelf);
      takeGifts(Ret, Award);
    },
  },
  requests: {
    C2SGangGiftList: () => Net.ask('C2S_GangGiftList', {}),
    C2SGangGiftKey(): void {
      Net.askAlone('C2S_GangGiftKey', {});
    },
    /** 1 common, 2 rare; without an id all common ones. */
    C2SGangGiftOpen(Type: 1 | 2, MapId = ''): void {
      Net.askAlone('C2S_GangGiftOpen', { Type, MapId });
    },
    C2SGangGiftSelf(Ids: number[]): void {
      Net.askAlone('C2S_GangGiftSelf', { Ids });
    },
  },
} satisfies Topic;

/**
 * A field that is missing counts as 0 and overwrites what was known.
 */
function takeKeys({ GiftKey = 0, MemberGiftBox = 0 }: Received<GameReplies['S2C_NGangGiftKey']>): void {
  App.F.setGiftBoxes(MemberGiftBox);
  CGame.dispatchEvent(e.e33039, GiftKey);
}

function takeGifts(result: number | undefined, awards: ItemPair[]): void {
  if (result === 1) CGame.dispatchEvent(e.e33038, awards);
  else tell(FAILED);
  // Asked after a refusal too, since the list on show may be out of date.
  Net.ask('C2S_GangGiftList', {});
}

/**
 * The key alone decides, not its value: with gifts a and b and a map of { a: 0 }, only b is left.
 * A missing list gives an empty one.
 */
const waiting = (gifts: readonly GGiftData[] = [], taken: ById<number> = {}): GGiftData[] =>
  gifts.filter(({ MapId }) => !(MapId in taken));
