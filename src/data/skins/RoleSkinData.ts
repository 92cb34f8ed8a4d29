// Skins of the city and of what marches, and their red points: one can be bought with items, or none of a kind is worn.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { listCell } from '#core/tables/listCell';
import type { Row } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { counted } from '../counted';
import { getTotalAmount } from '../items/amounts';
import { type RedPoint, redPoint } from '../redPoint';
import { storeOf } from '../stores';

const priceOf = (row: Row<'CastleCost'>) => ({
  castleCostCfg: row,
  jiHuoCostData: listCell<ItemPair>(row.Ok),
});
export type SkinPrice = ReturnType<typeof priceOf>;

const NONE = redPoint(0);
const ONE = redPoint(1);

/** By kind and skin; without skins that the table lacks. */
const prices = fromTable('CastleCost', {} as Readonly<Record<string, Groups<SkinPrice>>>, ({ list }) => {
  const kindOf = ({ CastleId }: Row<'CastleCost'>): number | '' =>
    csvMgr.getDataById('Castle', CastleId)?.SkinType ?? '';
  const kinds = Object.entries(grouped(list, kindOf)).filter(([kind]) => kind);
  const bySkin = (rows: readonly Row<'CastleCost'>[]): Groups<SkinPrice> =>
    grouped(rows.map(priceOf), ({ castleCostCfg }) => castleCostCfg.CastleId);
  return Object.fromEntries(kinds.map(([kind, rows]) => [kind, bySkin(rows)]));
});

export class RoleSkinData {
  static {
    register('RoleSkinData', this);
  }

  static it(): RoleSkinData {
    return storeOf(RoleSkinData);
  }

  get sortCastleCostTypeData(): Readonly<Record<string, Groups<SkinPrice>>> {
    return prices();
  }

  /** Skins that the player lacks and can pay, by kind and skin. */
  private readonly withinReach = counted(['items', 'tokens', 'player'], () => {
    const owned = App.P.getCastleInfo();
    const kinds = Object.entries(prices()).map(([kind, skins]) => {
      const points = Object.entries(skins).map(([id, costs]) => [id, id in owned ? NONE : redPointOf(costs)]);
      return [kind, Object.fromEntries(points)] as [string, Record<string, RedPoint>];
    });
    return Object.fromEntries(kinds);
  });

  /** By kind: he has some and wears none. */
  private readonly unworn = counted(['player'], () => {
    const kinds: Record<string, boolean> = {};
    for (const { CId, State } of Object.values(App.P.getCastleInfo())) {
      const kind = csvMgr.getCsvData('Castle')?.[CId]?.SkinType;
      if (kind !== undefined) kinds[kind] = (kinds[kind] ?? true) && Number(State) !== 1;
    }
    return kinds;
  });

  get mainRoleSkinJiHuoRP(): boolean {
    return Object.keys(this.withinReach()).some((kind) => this.getRPJiHuoData(kind).redState);
  }

  get mainRoleSkinWearRP(): boolean {
    return Object.values(this.unworn()).includes(true);
  }

  getRPJiHuoData(kind: number | string): RedPoint {
    return Object.values(this.withinReach()[kind] ?? {}).some(({ redState }) => redState) ? ONE : NONE;
  }

  getRPJiHuoIdData(kind: number, skin: number): RedPoint {
    return this.withinReach()[kind]?.[skin]?.redState ? ONE : NONE;
  }

  /** Undefined while the player has no skin of that kind. */
  getRPWearData(kind: number): boolean | undefined {
    return this.unworn()[kind];
  }
}

/** One for each price that he can pay. */
const redPointOf = (prices: readonly SkinPrice[]): RedPoint =>
  redPoint(prices.filter(({ jiHuoCostData: [cost] }) => cost && getTotalAmount(cost[0]) >= cost[1]).length);
