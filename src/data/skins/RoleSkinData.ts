// Skins of the city and of what marches, and their red points: one can be bought with items, or none of a kind is worn.
import { App } from '#core/hub/App';
import { register } from '#core/registry';
import { type Groups, grouped } from '#core/runtime/grouped';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { getTotalAmount } from '../items/amounts';
import { everything, type Touched } from '../items/touched';
import { type RowRecord, rowRecord } from '../records/rowRecords';
import type { RedPoint } from '../records/storeRecords';
import { storeOf } from '../stores';

declare module '#core/tables/Tables' {
  interface Tables {
    Castle: CastleRow;
    /** Each row buys the skin; `Ok` is a list whose first pair is the price. */
    CastleCost: CastleCostRow;
  }
}

export interface CastleRow {
  Id: string;
  /** 1: of the city. */
  SkinType: string;
  Name: string;
  Res: string;
  /** What it gives while it's worn, and what it gives for good. */
  WearAttrId: string;
  HasAttrId: string;
}

interface CastleCostRow {
  Id: string;
  CastleId: string;
  Ok: string;
}

export type SkinPrice = RowRecord<'RoleSkinData', CastleCostRow>;

const NONE: RedPoint = { redState: false, redNum: 0 };
const ONE: RedPoint = { redState: true, redNum: 1 };

/** By kind and skin; without skins that the table lacks. */
const prices = fromTable('CastleCost', {} as Readonly<Record<string, Groups<SkinPrice>>>, ({ list }) => {
  const kindOf = ({ CastleId }: CastleCostRow): string =>
    csvMgr.getDataById('Castle', CastleId)?.SkinType ?? '';
  const kinds = Object.entries(grouped(list, kindOf)).filter(([kind]) => kind);
  const bySkin = (rows: readonly CastleCostRow[]): Groups<SkinPrice> =>
    grouped(
      rows.map((row) => rowRecord('RoleSkinData', row)),
      ({ castleCostCfg }) => castleCostCfg.CastleId,
    );
  return Object.fromEntries(kinds.map(([kind, rows]) => [kind, bySkin(rows)]));
});

export class RoleSkinData {
  static {
    register('RoleSkinData', this);
  }

  /** By kind and skin: how many of its prices the player can pay. */
  roleSkinRPData: Record<string, Record<string, RedPoint>> = {};
  /** By kind: he has some and wears none. */
  roleSkinWearRPData: Record<string, boolean> = {};
  mainRoleSkinJiHuoRP = false;
  mainRoleSkinWearRP = false;

  static it(): RoleSkinData {
    return storeOf(RoleSkinData);
  }

  get sortCastleCostTypeData(): Readonly<Record<string, Groups<SkinPrice>>> {
    return prices();
  }

  countRoleSkinJiHuoRP(touched: Touched = everything): void {
    const owned = App.P.getCastleInfo();
    let isAny = false;
    for (const [kind, skins] of Object.entries(prices())) {
      const counted = this.roleSkinRPData[kind] ?? {};
      this.roleSkinRPData[kind] = counted;
      for (const [id, costs] of Object.entries(skins)) {
        const isTouched = !counted[id] || costs.some(({ jiHuoCostData: [cost] }) => cost && touched(cost[0]));
        if (isTouched) counted[id] = id in owned ? NONE : redPointOf(costs);
        isAny ||= counted[id]?.redState === true;
      }
    }
    this.mainRoleSkinJiHuoRP = isAny;
  }

  countRoleSkinWearRP(): void {
    const lacking: Record<string, boolean> = {};
    for (const { CId, State } of Object.values(App.P.getCastleInfo())) {
      const kind = csvMgr.getCsvData('Castle')?.[CId]?.SkinType;
      if (kind) lacking[kind] = (lacking[kind] ?? true) && Number(State) !== 1;
    }
    this.roleSkinWearRPData = lacking;
    this.mainRoleSkinWearRP = Object.values(lacking).includes(true);
  }

  getRPJiHuoData(kind: number): RedPoint {
    return Object.values(this.roleSkinRPData[kind] ?? {}).some(({ redState }) => redState) ? ONE : NONE;
  }

  getRPJiHuoIdData(kind: number, skin: number): RedPoint {
    return this.roleSkinRPData[kind]?.[skin]?.redState ? ONE : NONE;
  }

  /** Undefined while the player has no skin of that kind. */
  getRPWearData(kind: number): boolean | undefined {
    return this.roleSkinWearRPData[kind];
  }
}

function redPointOf(prices: readonly SkinPrice[]): RedPoint {
  const redNum = prices.filter(
    ({ jiHuoCostData: [cost] }) => cost && getTotalAmount(cost[0]) >= cost[1],
  ).length;
  return { redState: redNum > 0, redNum };
}
