// What the server says about the teams that fight on their own.
import { CGame } from '#core/hub/CGame';
import type { Handlers, ServerMessages } from '#core/net/MessageCenter';
import { e } from '#types/events';
import { AutoBattData } from './AutoBattData';

/** The main screen asks again what the teams can lead. */
const tellTeams = (): void => CGame.dispatchEvent(e.e11011);

export const autoBattles: Handlers<ServerMessages> = {
  S2C_AutoMonsterInfo({ Ret, Info }) {
    if (Ret !== 1) return;
    AutoBattData.it().updateBattleInfo(Info);
    tellTeams();
  },
  S2C_AutoMonsterSet({ Ret, AutoMonster }) {
    if (Ret !== 1) return;
    AutoBattData.it().updateInfo(AutoMonster);
    tellTeams();
  },
  S2C_AutoMonsterUp({ AutoMonster }) {
    AutoBattData.it().updateInfo(AutoMonster);
    tellTeams();
  },
  S2C_AutoMonsterComInfo({ Ret, Info }) {
    if (Ret !== 1) return;
    AutoBattData.it().updateMonsterBattleInfo(Info);
    tellTeams();
  },
  S2C_AutoMonsterComSet({ Ret, AutoMonsterCom }) {
    if (Ret !== 1) return;
    AutoBattData.it().updateMonsterInfo(AutoMonsterCom);
    tellTeams();
  },
  S2C_AutoMonsterComTar({ Ret, TarCId = 0 }) {
    if (Ret !== 1) return;
    AutoBattData.it().updateMonsterTargetID(TarCId);
    tellTeams();
  },
  S2C_AutoMonsterComUp({ AutoMonsterCom }) {
    AutoBattData.it().updateMonsterInfo(AutoMonsterCom);
    tellTeams();
  },
};
