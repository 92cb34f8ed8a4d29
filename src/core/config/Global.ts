// The game's limits, costs and timers, one accessor each: `Global.it().getTaxFreeNum()`.
import type { ItemPair } from '#protocol/index';
import { CollegeType } from '#types/CollegeType';
import { App } from '../hub/App';
import { LMgr } from '../language/LMgr';
import { limits } from './limits';
import { read, texts, useSettings } from './settings';

type Row = readonly string[];

/** Towns of the world map: id and text id of the name. */
const resourceTowns = texts('WorldMap.WorldResTownInfo');
const buffTowns = texts('WorldMap.WorldBuffTownInfo');

const townIn = (towns: readonly Row[], id: number): Row | undefined =>
  towns.find((town) => town.length >= 2 && Number(town[0]) === id);

const nameIn = (towns: readonly Row[], id: number): string => {
  const name = townIn(towns, id)?.[1];
  return name ? LMgr.byNumber(name) : '';
};

/** What a resource town gives. */
interface Supply {
  SupplyId: number;
  SupplyAttrId: number;
  SupplyItems: ItemPair[];
  SupplyVauitItems: ItemPair[];
}
const supplies = read<readonly Supply[]>('Family.Supplys', []);
const supplyOf = (id: number): Supply | undefined =>
  supplies().find(({ SupplyId }) => Number(SupplyId) === id);

/** VIP level or research row, id of a jump, and text ids of description and tip. */
type QueueOffer = readonly [from: number, jumpId: number, description: string, tip: string];
const vipQueues = read<readonly QueueOffer[]>('AddQueue.VipQueue', []);
const researchQueues = read<readonly QueueOffer[]>('AddQueue.CollegeQueue', []);

const NO_OFFER = { desStr: '', tipStr: '', jumpId: 0, type: -1 };

/** The next way to another building queue: by VIP level first, then by research. */
function nextQueueOffer(): QueueOffer | undefined {
  const byVip = vipQueues().find(([level]) => level > App.P.getVip());
  if (byVip) return byVip;
  const reached = App.C.getData(CollegeType.TYPE_13)?.CId ?? 0;
  return researchQueues().find(([id]) => Number(id) > reached);
}

const global = {
  ...limits,

  setData: useSettings,

  setAddQueueData(): void {
    const offer = nextQueueOffer();
    if (!offer) {
      Global.addQueueData = NO_OFFER;
      return;
    }
    const [, jumpId, description, tip] = offer;
    Global.addQueueData = { desStr: LMgr.byNumber(description), tipStr: LMgr.byNumber(tip), jumpId, type: 0 };
  },

  checkIsWorldResTown: (id: number): boolean => townIn(resourceTowns(), id) !== undefined,
  checkIsWorldBuffTown: (id: number): boolean => townIn(buffTowns(), id) !== undefined,
  getWorldResTownName: (id: number): string => nameIn(resourceTowns(), id),
  getWorldBuffTownName: (id: number): string => nameIn(buffTowns(), id),
  /** Each hour for the alliance's vault. */
  getWorldResTownVauitProduct: (id: number): readonly ItemPair[] => supplyOf(id)?.SupplyVauitItems ?? [],
  /** Each minute for every member. */
  getWorldResTownMemberProduct: (id: number): readonly ItemPair[] => supplyOf(id)?.SupplyItems ?? [],
  getWorldResTownMemberAttribId: (id: number): number => supplyOf(id)?.SupplyAttrId ?? 0,
};

export const Global = {
  /** What the free queue slot offers; type -1 is nothing. */
  addQueueData: NO_OFFER,

  it: () => global,
};
