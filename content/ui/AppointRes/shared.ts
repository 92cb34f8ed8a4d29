// Parts that several windows of AppointRes use.
import { ButtonBig, ComHeroIcon, RoundButton } from '../CommonRes';
import { area, button, pages, text } from '../form';

export const AppointHeroIcon = button('hbdzc', {
  iconType: pages(3),
  testType: pages(2),
  hasCanCelBtn: pages(2),
  addIcon: RoundButton,
  noClickIcon: area,
  heroIcon: ComHeroIcon,
  cancelBtn: ButtonBig,
  txtInfo: text,
});
