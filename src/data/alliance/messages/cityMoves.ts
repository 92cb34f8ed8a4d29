// Invitations to move the city to the alliance: an officer's, and the one free move of a new member.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import type { TextKey } from '#ui/bindings/texts';
import type { Topic } from '../../manager';
import { tell } from '../../tell';

const SENT = 53542;

/** A city moves with all its armies. */
export const tellMoveRefused = (otherwise: TextKey): void =>
  tell(App.M?.getSelfMarchList().size ? 'cityMoves.armiesOut' : otherwise);

export const cityMoves = {
  handlers: {
    S2C_WMMoveCityReq: ({ Ret }) => tell(Ret === 1 ? SENT : FAILED),
    S2C_WMMoveCityReqInfo({ Name = '', Head = '', Pos }) {
      if (!Pos) return;
      App.P.setGangMoveCity({ Name, Head, Pos });
      CGame.dispatchEvent(e.e57004);
    },
    S2C_WMMoveCityNo({ Ret }) {
      if (Ret !== 1) return;
      App.P.setGangMoveCity(null);
      CGame.dispatchEvent(e.e57004);
    },

    S2C_GangMoveCityOne({ Ret }) {
      CGame.ui.hiddenDelayPanel();
      if (Ret !== 1) {
        tellMoveRefused(FAILED);
        return;
      }
      App.P.setMoveCityOne(1);
      tell('cityMoves.done');
      CGame.dispatchEvent(e.e57004);
    },
    S2C_GangMoveCityOneFlag({ Ret, MoveCityOneFlag = 1 }) {
      if (Ret === 1) App.P.setMoveCityOneFlag(MoveCityOneFlag);
    },
  },
  requests: {
    C2SWMMoveCity(itemId: number, x: number, y: number): void {
      Net.askAlone('C2S_WMMoveCity', { CId: itemId, Pos: { X: x, Y: y } });
    },
    /** An officer wants a member's city there. */
    C2SWMMoveCityReq(memberId: number, X: number, Y: number): void {
      Net.ask('C2S_WMMoveCityReq', { UId: memberId, Pos: { X, Y } });
    },
    /** His invitation is answered. */
    C2SWMMoveCityNo(): void {
      Net.ask('C2S_WMMoveCityNo', {});
    },
    /** The one free move next to the alliance. */
    C2SGangMoveCityOne(): void {
      CGame.ui.showDelayPanel();
      Net.ask('C2S_GangMoveCityOne', {});
    },
    /** The player knows of it. */
    C2SGangMoveCityOneFlag(Flag: 1): void {
      Net.ask('C2S_GangMoveCityOneFlag', { Flag });
    },
  },
} satisfies Topic;
