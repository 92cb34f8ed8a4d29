// The oracle as the player sees it: the card to find, the prize he has chosen, what he has turned, and boxes for rounds.
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { AwardStatu, type ItemPair } from '#protocol/index';
import { progressOf } from './goals';

/** `turned` are places; `cards` those that lie there. */
export function oracleOf(activity: Row<'ActivitySwitch'>) {
  const { InNode = {}, FlagMap } = progressOf(activity) ?? {};
  const [rounds = 0, prize = 0] = InNode.InV ?? [];
  const [[target = 0] = [], cards = [], turned = []] = InNode.InF ?? [];
  return { rounds, prize, target, cards, turned, taken: FlagMap ?? {} };
}

export const cardOf = (SwitchId: string, Card: number) =>
  csvMgr.getDataArr('ActivityStarOpenAward', { SwitchId, Card })[0];

export interface Prize {
  readonly id: number;
  readonly award: readonly ItemPair[];
}

export const prizesOf = (SwitchId: string): Prize[] =>
  csvMgr
    .getDataArr('ActivityStarChoiceAward', { SwitchId })
    .map(({ Id, Award }) => ({ id: Id, award: listCell<ItemPair>(Award) }));

/** What a card brings: the chosen prize, if it's the one to find. */
export function awardOf(activity: Row<'ActivitySwitch'>, card: number, target: number): readonly ItemPair[] {
  if (card !== target) return listCell<ItemPair>(cardOf(activity.Id, card)?.Award ?? '');
  return prizesOf(activity.Id).find(({ id }) => id === oracleOf(activity).prize)?.award ?? [];
}

export interface RoundBox {
  readonly rounds: number;
  readonly icon: string;
  readonly award: readonly ItemPair[];
  readonly state: AwardStatu;
}

export function boxesOf(activity: Row<'ActivitySwitch'>): RoundBox[] {
  const { rounds, taken } = oracleOf(activity);
  return csvMgr.getDataArr('ActivityStarLunAward', { SwitchId: activity.Id }).map(({ Lun, Icon, Award }) => {
    const reached = rounds >= Lun ? AwardStatu.Claimable : AwardStatu.Running;
    const state = taken[Lun] ? AwardStatu.Claimed : reached;
    return { rounds: Lun, icon: Icon, award: listCell<ItemPair>(Award), state };
  });
}
