// Inviting friends, being invited, and the rewards of both.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import { manager } from '../manager';
import { showAwards, tell } from '../tell';
import { ReferrerData } from './ReferrerData';

/** What the player is told of his attempt, by `Ret`; the first says nothing. */
const ANSWERS: Readonly<Record<number, TextKey>> = { 2: 54522, 3: 54524 };
const NOT_BOUND = 54508;

/** The page of the activities shows what has changed. */
const refresh = (): void => CGame.dispatchEvent(e.e50004, ActivityTab.FriendInvation, true);

/** Codes are account ids that are multiples of this, in hexadecimal digits. */
const CODE = 10_000;

export const ReferrerMgr = manager(
  'ReferrerMgr',
  {
    S2C_ReferrerList(reply) {
      ReferrerData.it().setInvitationListData(reply);
      refresh();
      CGame.dispatchEvent(e.e50012, reply);
    },
    S2C_ReferrerBind({ Ret = 0, Referrer = 0 }) {
      const isBound = Ret === 1 || Ret === 2;
      if (isBound) App.P.setReferrer(Referrer);
      if (Ret !== 1) tell(ANSWERS[Ret] ?? NOT_BOUND);
      if (!isBound) return;
      refresh();
      CGame.dispatchEvent(e.e50011);
    },
    S2C_ReferrerAward({ Ret, Flag, AwardId = 0, Flag1User = 0 }) {
      if (Ret !== 1) return;
      if (Flag === 1) App.P.setReferrerAwardPrevious({ AwardId, Flag1User });
      else App.P.setReferrerAwardNext({ AwardId, Flag1User });
      refresh();
      CGame.dispatchEvent(e.e50013);
      const row = csvMgr.getDataById('Referrer', AwardId);
      showAwards(listCell<ItemPair>(Flag === 1 ? row?.Award1 : row?.Award2));
    },
    S2C_ReferrerBindAward({ Ret, ReferrerAward = 0 }) {
      if (Ret !== 1) return;
      App.P.setReferrerAward(ReferrerAward);
      showAwards(Global.it().getInvationBindingAward());
      refresh();
      CGame.dispatchEvent(e.e50014);
    },
  },
  {
    getInvationCode16: (account: number): string => (account * CODE).toString(16).toUpperCase(),
    /** The account, or what's left over: 0 for every code that the game has given out. */
    getSortAccId(code: string, remainder = false): number {
      const value = Number.parseInt(code, 16);
      return remainder ? value % CODE : Math.floor(value / CODE);
    },

    C2SReferrerList: () => Net.ask('C2S_ReferrerList', {}),
    C2SReferrerBind: (code: number) => Net.ask('C2S_ReferrerBind', { Referrer: code }),
    C2SReferrerBindAward: () => Net.ask('C2S_ReferrerBindAward', {}),
    /** `side`: 1 who invited, 2 who was invited; `friend`: whose progress earned it. */
    C2SReferrerAward: (id: number, side: 1 | 2, friend: number) =>
      Net.ask('C2S_ReferrerAward', { AwardId: id, Flag: side, Flag1User: friend }),
  },
);
