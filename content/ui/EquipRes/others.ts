// Parts of EquipRes that no window names.
import { button, component, pages, text } from '../form';

export const EquipBoxStarBig = component('giru3m', { Quality: pages(7) });

export const BtnTalentPoint = button('oiil11', { txtName: text });
