// Gifts for the levels of the palace.
import { ComAwardGetCell, RuleButton } from '../CommonRes';
import { component, list, listPanel, loader, sheetPage } from '../form';
import { poster } from './poster';

/**
 * Pairs a poster, which takes the picture, the sign and the rules button, with one panel that
 * holds the list of awards.
 */
export const CityUpgradeCell = component(
  'bo4vi0',
  { loadBg: loader, loadIcon: loader, awardList: list(ComAwardGetCell), ruleBtn: RuleButton },
  (m) => sheetPage(poster({ picture: m.loadBg, sign: m.loadIcon, rules: m.ruleBtn }), listPanel(m.awardList)),
);
