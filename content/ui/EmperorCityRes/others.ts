// Parts of EmperorCityRes that no window names.
import { button, pages } from '../form';

export const BtnFun = button('10ntf2a', { btnType: pages(4) });
