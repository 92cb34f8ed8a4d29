// Wheels of fortune, and the boxes that the player's draws have opened.
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ActivityProgress, ItemPair } from '#protocol/index';
import { type RedPoint, redPoint } from '../redPoint';
import { storeOf } from '../stores';

interface Prize {
  id: number;
  gifts?: readonly ItemPair[];
}

/** An award for so many draws. */
interface DrawBox {
  times: number;
  gifts: readonly ItemPair[];
}

/** `sortIdReward`: each prize and its place, by its id. */
function wheelOf(cfg: Row<'ActivityDZP'>) {
  const sortReward = listCell<Prize>(cfg.Reward);
  return {
    cfg,
    oneCost: listCell<ItemPair>(cfg.One),
    tenCost: listCell<ItemPair>(cfg.Ten),
    sortReward,
    sortNumReward: listCell<DrawBox>(cfg.NumReward),
    sortIdReward: new Map(sortReward.map((prize, index) => [prize.id, { prize, index }])),
  };
}
type Wheel = ReturnType<typeof wheelOf>;

const wheels = fromTable('ActivityDZP', {} as Groups<Wheel>, ({ list }) =>
  grouped(list.map(wheelOf), ({ cfg }) => cfg.SwitchId),
);

/** Boxes that wait to be taken. */
function openBoxes({ cfg, sortNumReward }: Wheel, { Datas }: ActivityProgress): number {
  const drawn = Datas?.[cfg.Id];
  if (!drawn) return 0;
  return sortNumReward.filter(({ times }) => drawn.Value >= times && !drawn.Info?.[times]).length;
}

export class ActivityDZPData {
  static {
    register('ActivityDZPData', this);
  }

  /** By activity: of each kind of wheel, and of all. */
  readonly RPData: Record<string, Record<string, RedPoint>> = {};
  readonly MainRPData: Record<string, RedPoint> = {};

  /** The one that was paid for last: another may be shown when its prizes come, or none. */
  paid: Wheel | null = null;

  static it(): ActivityDZPData {
    return storeOf(ActivityDZPData);
  }

  getDZPAcData(switchId: string | number): readonly Wheel[] {
    return wheels()[switchId] ?? [];
  }

  /** What the wheel that was paid for has given. */
  prizesOf(ids: readonly number[]) {
    return ids.flatMap((id) => this.paid?.sortIdReward.get(id) ?? []);
  }

  countRPAc({ Id, ActivityId }: Row<'ActivitySwitch'>, progress: ActivityProgress): void {
    const boxes = this.getDZPAcData(Id).map((wheel) => [wheel.cfg.Type, openBoxes(wheel, progress)] as const);
    this.RPData[ActivityId] = {
      ...this.RPData[ActivityId],
      ...Object.fromEntries(boxes.map(([kind, open]) => [kind, redPoint(open)])),
    };
    this.MainRPData[ActivityId] = redPoint(boxes.reduce((sum, [, open]) => sum + open, 0));
  }
}
