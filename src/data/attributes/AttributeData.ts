// A set of attributes, each 0 until something adds to it.
import { csvMgr } from '#core/tables/csvMgr';
import type { AttributeConf } from '#protocol/index';
import { AttributeValue } from './AttributeValue';
import { ATTRIBUTE_KEYS, type AttrKey, attributeUnit, isAttribute, Unit } from './attributes';

/** A row of the attribute table, with a column for each attribute; or the same as numbers. */
type Source = { readonly [Key in AttrKey]?: string | number };

export class AttributeData {
  private readonly values: { [Key in AttrKey]?: number } = {};

  constructor(values?: AttributeConf) {
    if (values) this.formatFromData(values);
  }

  /** Attributes that the source lacks keep their value. */
  formatFromData(source: Source): this {
    for (const key of ATTRIBUTE_KEYS) {
      const value = source[key];
      if (value !== undefined && value !== null) this.values[key] = Number(value);
    }
    return this;
  }

  formatFromConfigID(id: number): this {
    const row: Source | null = csvMgr.getDataById('Attribute', id);
    if (row) for (const key of ATTRIBUTE_KEYS) this.values[key] = Number(row[key] ?? 0);
    return this;
  }

  /** A row of the attribute table, or its id. */
  addAttr(source: Source | string | number | null, factor = 1): void {
    const row: Source | null = typeof source === 'object' ? source : csvMgr.getDataById('Attribute', source);
    if (!row) return;
    for (const key of ATTRIBUTE_KEYS) {
      const value = Number(row[key] ?? 0);
      if (value) this.values[key] = this.getAttr(key) + value * factor;
    }
  }

  addData(other: AttributeData): void {
    this.addAttr(other.values);
  }

  setData(key: string, value: number, factor = 1): void {
    if (isAttribute(key)) this.values[key] = value * factor;
  }

  getAttr(key: AttrKey): number {
    return this.values[key] ?? 0;
  }

  /** Not `raw`: a share of one, or whole places. */
  getData(key: string, raw = true): number {
    const value = isAttribute(key) ? this.getAttr(key) : 0;
    if (raw) return value;
    switch (attributeUnit(key)) {
      case Unit.Count:
        return value;
      case Unit.Place:
        return Math.trunc(value / 10_000);
      default:
        return value / 10_000;
    }
  }

  static txAttrName(key: string): Unit {
    return attributeUnit(key);
  }

  /** The first one above 0. */
  getFirstValue(): AttributeValue | null {
    const key = ATTRIBUTE_KEYS.find((name) => this.getAttr(name) > 0);
    return key ? new AttributeValue(key, this.getAttr(key)) : null;
  }
}
