// Offers to dismiss troops.
import { ButtonSmall, EMoneyButton } from '../CommonRes';
import { column, component, pages } from '../form';

/**
 * Centres the dismiss button in a column 220 wide; btnFast keeps its place as a member but starts
 * hidden.
 */
export const ArmyOption = component(
  'plc3hw',
  { SizeModel: pages(4), btnDelete: ButtonSmall, btnFast: EMoneyButton },
  ({ btnDelete, btnFast }) =>
    column({ w: 220, gap: 6 }, btnDelete({ align: 'center' }), btnFast({ hidden: true })),
);
