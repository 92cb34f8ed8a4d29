// Asks for rankings. Late answers tell of which ranking they are, so that nobody takes them for another.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { getLocalName } from '#data/items/names';
import { Rank_Type } from '#protocol/index';
import { e } from '#types/events';
import { manager } from '../manager';

export const RankMgr = manager(
  'RankMgr',
  {
    S2C_Rank(ranks) {
      const { Type = Rank_Type._0, List = [] } = ranks;
      if (Type === Rank_Type._2) CGame.dispatchEvent(e.e59001, { ...ranks, List });
      else CGame.dispatchEvent(e.e59002, List, Type);
    },
  },
  {
    sendC2S_Rank(Type: Rank_Type, Oper = 0): void {
      Net.ask('C2S_Rank', { Type, Oper });
    },
    getLocalName: (name: string): string => getLocalName(name),
  },
);
