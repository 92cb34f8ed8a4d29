// Table rows with the lists of their cells already read, as stores and windows hand them on.
import { LMgr } from '#core/language/LMgr';
import { listCell } from '#core/tables/listCell';
import type { ItemPair } from '#protocol/index';

interface Shape {
  /** Member that holds the row itself. */
  row: string;
  /** Column of each list. */
  lists: Readonly<Record<string, string>>;
}

const SHAPES = {
  ActivityCZGScoreAwardData: { row: 'cfg', lists: { sortReward: 'Reward' } },
  ActivityPowerScoreAwardData: { row: 'cfg', lists: { sortReward: 'Reward' } },
  ZQWZScoreAwardData: { row: 'cfg', lists: { sortReward: 'Reward' } },
  HeroLookCardCfgData: { row: 'cfg', lists: { awardData: 'Reward' } },
  ForbesData: { row: 'cfg', lists: { sortCAward: 'CAward', sortGAward: 'GAward' } },
  MakeWeekData: { row: 'cfg', lists: { reward_0: 'Award1', reward_1: 'Award2', reward_2: 'Award3' } },
  ActivityVipData: { row: 'activityVipCfg', lists: { sortCost: 'Cost', sortReward: 'Reward' } },
  RoleSkinData: { row: 'castleCostCfg', lists: { jiHuoCostData: 'Ok' } },
} as const satisfies Record<string, Shape>;

type Shapes = typeof SHAPES;
type Columns<Name extends keyof Shapes> = Shapes[Name]['lists'][keyof Shapes[Name]['lists']] & string;

/** `RowRecord<'ActivityVipData', Tables['ActivityVip']>` */
export type RowRecord<Name extends keyof Shapes, Row> = Readonly<
  Record<Shapes[Name]['row'], Row> & Record<keyof Shapes[Name]['lists'], readonly ItemPair[]>
>;

export function rowRecord<Name extends keyof Shapes, Row extends Record<Columns<Name>, string>>(
  name: Name,
  row: Row,
): RowRecord<Name, Row> {
  const { row: member, lists }: Shape = SHAPES[name];
  const cells = row as Readonly<Record<string, string>>;
  const read = Object.entries(lists).map(([list, column]) => [list, listCell(cells[column])]);
  return { [member]: row, ...Object.fromEntries(read) } as RowRecord<Name, Row>;
}

// ---- rows that bring more than their lists -------------------------------------------------------------------------

/** A task's award, with the points that it brings as one more item. */
export const activityForbesData = <Row extends { Reward: string; ItemId: number; AddExp: number }>(
  cfg: Row,
) => ({
  cfg,
  sortReward: [...listCell<ItemPair>(cfg.Reward), [cfg.ItemId, cfg.AddExp] as ItemPair],
});

/** A prize of a wheel of fortune. */
export interface Prize {
  id: number;
  gifts?: readonly ItemPair[];
}

/** An award for so many draws. */
interface DrawBox {
  times: number;
  gifts: readonly ItemPair[];
}

/** `sortIdReward`: each prize and its place, by its id. */
export function activityDZPData<
  Row extends { One: string; Ten: string; Reward: string; NumReward: string },
  Entry extends Prize = Prize,
>(cfg: Row) {
  const sortReward = listCell<Entry>(cfg.Reward);
  return {
    cfg,
    oneCost: listCell<ItemPair>(cfg.One),
    tenCost: listCell<ItemPair>(cfg.Ten),
    sortReward,
    sortNumReward: listCell<DrawBox>(cfg.NumReward),
    sortIdReward: new Map(sortReward.map((prize, index) => [prize.id, { prize, index }])),
  };
}

interface Goal {
  /** Text key; what must be reached stands in it. */
  Txt: string;
  Ok: number;
}

const goalText = ({ Txt, Ok }: Goal): string => LMgr.TargsStr(LMgr.TC(Txt), Ok);

/** Of tables LookAd and QZBL. */
export const goalData = <Row extends Goal & { Award: string }>(cfg: Row) => ({
  cfg,
  awardData: listCell<ItemPair>(cfg.Award),
  sortTxt: goalText(cfg),
});

/** An invitation rewards both sides. */
export const referrerData = <Row extends Goal & { Award1: string; Award2: string }>(cfg: Row) => ({
  cfg,
  awardData: listCell<ItemPair>(cfg.Award1),
  awardData_2: listCell<ItemPair>(cfg.Award2),
  sortTxt: goalText(cfg),
});

/** `addTime`: seconds online at which the row before gave its award. */
export const onlineSecsAwardData = <Row extends { Reward: string; Value: number }>(
  cfg: Row,
  before?: Row,
) => ({
  cfg,
  awardData: listCell<ItemPair>(cfg.Reward),
  addTime: before?.Value ?? 0,
});
