// One attribute and how it's written.
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { attributeNameId, attributeUnit, Unit } from './attributes';

export class AttributeValue {
  constructor(
    readonly key: string,
    readonly value: number,
  ) {}

  getKeyName(): string {
    return LMgr.TN(attributeNameId(this.key));
  }

  /** `shown` stands in for the value, for example that of the next level. */
  getValueString(shown = -1): string {
    const value = shown >= 0 ? shown : this.value;
    switch (attributeUnit(this.key)) {
      case Unit.Count:
        return String(value);
      case Unit.Place:
        return CMath.getNumRoundString(value / 10_000, 2);
      default:
        return `${CMath.getNumRoundString(value / 100, 2)}%`;
    }
  }
}
