// Invitations to move the city to the alliance: an officer's, and the one free move of a new member.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { e } from '#types/events';
import { tell } from '../tell';

/**
 * Keeps the invitation to move the city and the state of the free move in App.P, and raises e57004
 * when the invitation changes or the free move succeeds.
 */
const SENT = 53542;
const REFUSED = 20556;

export const cityMoveNews: Handlers<ServerMessages> = {
  S2C_WMMoveCityReq: ({ Ret }) => tell(Ret === 1 ? SENT : REFUSED),
  S2C_WMMoveCityReqInfo({ Name = '', Head = '', Pos }) {
    // Without a place there is nowhere to move to, so an earlier invitation stays.
    if (!Pos) return;
    App.P.setGangMoveCity({ Name, Head, Pos });
    CGame.dispatchEvent(e.e57004);
  },
  S2C_WMMoveCityNo({ Ret }) {
    if (Ret !== 1) return;
    // Cleared only once the server confirms; a failed refusal keeps the invitation.
    App.P.setGangMoveCity(null);
    CGame.dispatchEvent(e.e57004);
  },

  S2C_GangMoveCityOne({ Ret }) {
    CGame.ui.hiddenDelayPanel();
    if (Ret !== 1) {
      tell(REFUSED);
      return;
    }
    App.P.setMoveCityOne(1);
    service('CommonTip')?.showLabelTip(LMgr.TC('cityMoves.done'));
    CGame.dispatchEvent(e.e57004);
  },
  S2C_GangMoveCityOneFlag({ Ret, MoveCityOneFlag = 1 }) {
    if (Ret === 1) App.P.setMoveCityOneFlag(MoveCityOneFlag);
  },
};
