// What the server says about the teams that fight on their own.
import { CGame } from '#core/hub/CGame';
import { FAILED } from '#core/language/commonTexts';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { e } from '#types/events';
import { tell } from '../tell';
import { AutoBattData } from './AutoBattData';

const tellGroup = (): void => CGame.dispatchEvent(e.e10027);
const tellHunt = (): void => CGame.dispatchEvent(e.e10031);

/** What its heroes can lead is asked anew. */
function tellNewGroup(): void {
  AutoBattData.it().CheckQueryAutoGroupMarch();
  tellGroup();
}

function tellNewHunt(): void {
  AutoBattData.it().CheckQueryAutoMonsterMarch();
  tellHunt();
}

export const autoBattles: Handlers<ServerMessages> = {
  S2C_AutoMonsterInfo({ Ret, Info }) {
    if (Ret !== 1) return tell(FAILED);
    AutoBattData.it().updateBattleInfo(Info);
    tellNewGroup();
  },
  S2C_AutoMonsterSet({ Ret, AutoMonster }) {
    if (Ret !== 1) return tell(FAILED);
    AutoBattData.it().updateInfo(AutoMonster);
    tellGroup();
  },
  S2C_AutoMonsterUp({ AutoMonster }) {
    AutoBattData.it().updateInfo(AutoMonster);
    tellGroup();
  },
  S2C_AutoMonsterComInfo({ Ret, Info }) {
    if (Ret !== 1) return tell(FAILED);
    AutoBattData.it().updateMonsterBattleInfo(Info);
    tellNewHunt();
  },
  S2C_AutoMonsterComSet({ Ret, AutoMonsterCom }) {
    if (Ret !== 1) return tell(FAILED);
    AutoBattData.it().updateMonsterInfo(AutoMonsterCom);
    tellHunt();
  },
  S2C_AutoMonsterComTar({ Ret, TarCId = 0 }) {
    if (Ret !== 1) return tell(FAILED);
    AutoBattData.it().updateMonsterTargetID(TarCId);
    tellHunt();
  },
  S2C_AutoMonsterComUp({ AutoMonsterCom }) {
    AutoBattData.it().updateMonsterInfo(AutoMonsterCom);
    tellHunt();
  },
};
