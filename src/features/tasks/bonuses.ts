// What a chapter of the story gives for good.
import { App } from '#core/hub/App';
import { AttributeData } from '#data/attributes/AttributeData';
import type { TaskPlotRow } from '#data/tasks/tables';

export interface Bonus {
  name: string;
  value: string;
}

export function bonusesOf({ AttrId }: TaskPlotRow): Bonus[] {
  const attributes = new AttributeData().formatFromConfigID(Number(AttrId));
  return Object.values(App.U.getAttributeCompare(attributes))
    .filter(({ aSortValue }) => aSortValue > 0)
    .map(({ attrName, aSortAttrValue }) => ({ name: attrName, value: String(aSortAttrValue) }));
}
