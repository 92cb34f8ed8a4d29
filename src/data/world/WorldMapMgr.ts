// Asks for the places that matter in the whole world, and for the land of all alliances.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { e } from '#types/events';
import { manager } from '../manager';

export const WorldMapMgr = manager(
  'WorldMapMgr',
  {
    S2C_BigMapQuery({ Ret, List = [] }) {
      if (Ret === 1) CGame.dispatchEvent(e.e19001, List);
    },
    S2C_BMGangQuery({ List = [] }) {
      CGame.dispatchEvent(e.e19003, List);
    },
  },
  {
    sendQueryWorldMapInfo: () => Net.ask('C2S_BigMapQuery', {}),
    sendQueryWorldTownList: () => Net.ask('C2S_BMGangQuery', {}),
  },
);
