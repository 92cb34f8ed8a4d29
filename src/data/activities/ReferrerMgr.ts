// Inviting friends, being invited, and the rewards of both.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import { manager } from '../manager';
import { tell } from '../tell';
import { ReferrerData } from './ReferrerData';

/** What the player is told of his attempt, by `Ret`; the first says nothing. */
const ANSWERS: Readonly<Record<number, number>> = { 2: 54522, 3: 54524 };
const NOT_BOUND = 54508;

export const ReferrerMgr = manager(
  'ReferrerMgr',
  {
    S2C_ReferrerList(reply) {
      ReferrerData.it().setInvitationListData(reply);
      CGame.dispatchEvent(e.e50012, reply);
    },
    S2C_ReferrerBind({ Ret = 0, Referrer = 0 }) {
      const isBound = Ret === 1 || Ret === 2;
      if (isBound) App.P.setReferrer(Referrer);
      if (Ret !== 1) tell(ANSWERS[Ret] ?? NOT_BOUND);
      if (isBound) CGame.dispatchEvent(e.e50011);
    },
    S2C_ReferrerAward({ Ret, Flag, AwardId = 0, Flag1User = 0 }) {
      if (Ret !== 1) return;
      if (Flag === 1) App.P.setReferrerAwardPrevious({ AwardId, Flag1User });
      else App.P.setReferrerAwardNext({ AwardId, Flag1User });
      CGame.dispatchEvent(e.e50013);
    },
    S2C_ReferrerBindAward({ Ret, ReferrerAward = 0 }) {
      if (Ret !== 1) return;
      App.P.setReferrerAward(ReferrerAward);
      CGame.dispatchEvent(e.e50014);
    },
  },
  {
    C2SReferrerList: () => Net.sendMsg('C2S_ReferrerList', {}),
    C2SReferrerBind: (code: number) => Net.sendMsg('C2S_ReferrerBind', { Referrer: code }),
    C2SReferrerBindAward: () => Net.sendMsg('C2S_ReferrerBindAward', {}),
    /** `side`: 1 who invited, 2 who was invited; `friend`: whose progress earned it. */
    C2SReferrerAward: (id: number, side: 1 | 2, friend: number) =>
      Net.sendMsg('C2S_ReferrerAward', { AwardId: id, Flag: side, Flag1User: friend }),
  },
);
