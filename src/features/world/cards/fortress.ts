// How long a dark fortress has been held, and what its stages give.
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import { dropAwardAndDrop } from '#data/items/awards';
import type { GameReplies, ItemPair, Received } from '#protocol/index';
import type { ComProgressbar } from '#ui/common/controls/ComProgressbar';

/** `Time`: seconds for which it has been held; `Num`: stages still to come. */
export type FortressState = Received<GameReplies['S2C_DarkFortressShowInfo']>;

export const enum Hold {
  Untouched = 0,
  /** Somebody has held it, and left. */
  Left = 1,
  Held = 2,
}

export function holdOf({ Time = 0, MarchId = '' }: FortressState): Hold {
  if (Time === 0 && MarchId === '') return Hold.Untouched;
  return MarchId === '' ? Hold.Left : Hold.Held;
}

export interface Stage {
  /** Of all. */
  count: number;
  /** Seconds that it takes, and when it ends if nobody leaves. */
  length: number;
  left: number;
  sure: readonly Readonly<ItemPair>[];
  possible: readonly Readonly<ItemPair>[];
}

const dropOf = (id: number) => csvMgr.getDataById('dropItem', id);

export function stageOf(row: Row<'WorldMapDarkFortress'>, { Time = 0, Num = 0 }: FortressState): Stage {
  const stages = listCell<readonly number[]>(row.Reward);
  const index = stages.length - Num;
  const [end = 0, sure = 0, possible = 0] = stages[index] ?? [];
  const chance = dropOf(possible);
  return {
    count: stages.length,
    length: end - (stages[index - 1]?.[0] ?? 0),
    left: end - Time,
    sure: listCell<ItemPair>(dropOf(sure)?.Reward).filter(([, amount]) => amount > 0),
    possible: chance ? dropAwardAndDrop(chance.DropList, listCell<ItemPair>(chance.Reward)) : [],
  };
}

/** The bar of a stage: it runs while an army holds the fortress, and stands grey once it has left. */
export class StageBar {
  private length = 0;
  private left = 0;
  private since = 0;
  private runs = false;

  constructor(private readonly bar: ComProgressbar) {}

  show({ length, left }: Stage, hold: Hold): void {
    this.length = length;
    this.left = left;
    this.since = CGame.time.serverTime;
    this.runs = hold === Hold.Held;
    this.bar.max = length;
    this.bar.setGray(hold === Hold.Left);
    this.count();
  }

  /** Whether the stage has just ended. */
  count(): boolean {
    const passed = this.runs ? CGame.time.serverTime - this.since : 0;
    const left = Math.max(0, this.left - passed);
    this.bar.value = this.length - left;
    this.bar.label = CGame.time.formatSec(left);
    if (!this.runs || left > 0) return false;
    this.runs = false;
    return true;
  }
}
