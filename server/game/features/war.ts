// The war between servers: which there are, joining and leaving, ranks, and the two items that only work there.
import type { GameRequests } from '#protocol/catalogue';
import { Item_Type } from '#protocol/records/item';
import type { RankData } from '#protocol/records/player';
import { FunOpenType } from '#types/features';
import { every } from '../../clock';
import type { Answers, Push } from '../answers';
import type { Done } from '../deeds';
import { now, type Player } from '../players';
import { earn, pay } from '../purse';
import { tables } from '../tables';
import { changeCity } from '../world/changeCity';
import { WAR } from '../world/wars/sea';
import { isCalled, leaveWar, War } from '../world/wars/war';
import type { Services } from './index';

const SECOND = 1000;
/** Seconds that a scroll holds a city. */
const HELD = 600;

const itemsOf = (type: Item_Type): number[] =>
  tables.Item.filter(({ Type }) => Type === type).map(({ Id }) => Id);

/** Of each item of the war, for who comes the first time. */
const PROVISIONS = 5;

function provide(player: Player, push: Push): void {
  if (player.features.warProvisions) return;
  player.features.warProvisions = true;
  const items = [...itemsOf(Item_Type.FixedReel), ...itemsOf(Item_Type.FindUser)];
  earn(
    player,
    items.map((item) => [item, PROVISIONS]),
    push,
  );
}

const begun = new WeakMap<Services, War>();

function warOf(services: Services): War {
  const war = begun.get(services) ?? new War(services);
  begun.set(services, war);
  return war;
}

/** The world has just opened to him. */
export function follow(_: Player, { name, request }: Done, push: Push, services: Services): void {
  const opened = name === 'C2S_OpenFlag' ? (request as GameRequests['C2S_OpenFlag']).Ids : [];
  if (opened.map(Number).includes(FunOpenType.TYPE_1006))
    push('S2C_CWUpdate', { List: [warOf(services).record] });
}

export function answers(services: Services): Answers {
  const war = (): War => warOf(services);
  every(SECOND, () => begun.get(services)?.advance());

  return {
    /** Who comes back to the war may have fought meanwhile. */
    C2S_CWList(player, _, push) {
      if (player.abroad === WAR) {
        push.after('S2C_CW1Update', war().roundOf(player));
        push.after('S2C_CW1Map', war().chart);
      }
      return { Ret: 1, List: isCalled(player) ? [war().record] : [] };
    },

    C2S_CrossWarJoin(player, _, push) {
      if (!war().join(player)) return { Ret: 0, User: player.user };
      provide(player, push);
      push('S2C_CrossWarUser', { CrossWarUser: player.user.CrossWarUser });
      push.after('S2C_CW1Update', war().roundOf(player));
      push.after('S2C_CW1Map', war().chart);
      return { Ret: 1, User: player.user };
    },
    C2S_CrossWarExit(player, _, push) {
      if (!leaveWar(services, player)) return { Ret: 0, User: player.user };
      push('S2C_CrossWarUser', { CrossWarUser: player.user.CrossWarUser });
      return { Ret: 1, User: player.user };
    },

    C2S_CW1Query: (player) => ({ Ret: 1, ...war().totalOf(player), Rank: war().rankOf(player) }),
    C2S_CW1Rank: (_, { CId, Round }) => ({ Ret: 1, CId, Round, List: war().ranks(Round) }),
    C2S_CW1Again: () => ({ Ret: 1 }),

    C2S_WMFixedReel(player, { Id, CId }, push) {
      const city = player.abroad === undefined ? undefined : war().sea.cityById(Id);
      const isScroll = itemsOf(Item_Type.FixedReel).includes(CId);
      const isOthers = city !== undefined && city.UId !== player.user.UserID;
      if (!isOthers || !isScroll || !pay(player, [[CId, 1]], push)) return { Ret: 0 };
      changeCity(war().sea, city, { Fixed: now() + HELD });
      return { Ret: 1 };
    },
    /** Whoever is ahead in the ranks; the first finds who follows him. */
    C2S_WMFindUser(player, { CId }, push) {
      const places = war().places();
      const isRival = ({ U }: RankData): boolean =>
        U !== player.user.UserID && places.some(({ UId }) => UId === U);
      const ranks = war().ranks();
      const rival = ranks.slice(0, war().rankOf(player) - 1).findLast(isRival) ?? ranks.find(isRival);
      const found = places.find(({ UId }) => UId === rival?.U);
      const none = { Ret: 0, Pos: { X: 0, Y: 0 } };
      if (player.abroad === undefined || !found || !itemsOf(Item_Type.FindUser).includes(CId)) return none;
      return pay(player, [[CId, 1]], push) ? { Ret: 1, Pos: found.Pos } : none;
    },
  };
}
