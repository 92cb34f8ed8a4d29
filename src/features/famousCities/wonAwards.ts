// What is won by taking a famous city and by holding it, by the rules of the war.
import { Global } from '#core/config/Global';
import { LMgr } from '#core/language/LMgr';
import type { ItemPair } from '#protocol/index';
import { MingChenType } from '#types/cdef/world';
import type { TextKey } from '#ui/bindings/texts';
import { entry, type MCViewAwardData, MCViewType } from './awardEntries';

type Pairs = readonly Readonly<ItemPair>[];

export const TREASURE = { title: 20776, desc: 20777 } as const;

const award = (title: TextKey, desc: TextKey, awards: Pairs): MCViewAwardData =>
  entry(MCViewType.Award, title, { awards, desc: LMgr.TN(desc) });

/** For who storms it, for every member, and for the leader to hand out. */
export function forTaking(type: MingChenType): MCViewAwardData[] {
  const rules = Global.it();
  const lists: Partial<Record<MingChenType, readonly [Pairs, Pairs, Pairs]>> = {
    [MingChenType.TYPE_1]: [
      rules.getMCLowAttReward(),
      rules.getMCLowAttAllReward(),
      rules.getMCLowAttSplitReward(),
    ],
    [MingChenType.TYPE_2]: [
      rules.getMCHighAttReward(),
      rules.getMCHighAttAllReward(),
      rules.getMCHighAttSplitReward(),
    ],
  };
  const [own, all, shares] = lists[type] ?? [];
  if (!own || !all || !shares) return [];
  return [award(20761, 20766, own), award(20762, 20767, all), award(20763, 20768, shares)];
}

export const forHolding = (): MCViewAwardData[] => [
  award(20764, 20769, Global.it().getMCHoldAllReward()),
  award(20765, 20770, Global.it().getMCHoldSplitReward()),
];
