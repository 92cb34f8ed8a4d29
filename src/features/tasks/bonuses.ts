// What a chapter of the story gives for good.
import { App } from '#core/hub/App';
import type { Row } from '#core/tables/Tables';
import { AttributeData } from '#data/attributes/AttributeData';

/**
 * Turns the attributes behind a chapter's AttrId into names and values ready for display, keeping
 * just those whose sort value is above zero.
 */
export interface Bonus {
  name: string;
  value: string;
}

export function bonusesOf({ AttrId }: Row<'TaskPlot'>): Bonus[] {
  const attributes = new AttributeData().formatFromConfigID(AttrId);
  return Object.values(App.U.getAttributeCompare(attributes))
    .filter(({ aSortValue }) => aSortValue > 0)
    .map(({ attrName, aSortAttrValue }) => ({ name: attrName, value: String(aSortAttrValue) }));
}
