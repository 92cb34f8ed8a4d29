// HeroGetNewPanel.
import { ButtonBig, ButtonSmall, ComHeroSkillIcon } from '../CommonRes';
import { component, loader, mask, movie, pages, place, text } from '../form';

export const HeroGetNewPanel = component('ifyq14', {
  HeroType: pages(4),
  Quality: pages(7),
  ShowShare: pages(2),
  sprMask: mask,
  imgBgBottom: loader,
  imgBgTop: loader,
  imgShandow: loader,
  comEffBottom: place,
  imgHero: loader,
  comEffTop: place,
  btnShare: ButtonSmall,
  btnShare_2: ButtonSmall,
  btnOK: ButtonBig,
  txtName: text,
  skillIcon: ComHeroSkillIcon,
  txtSkillDesc: text,
  txtDesc: text,
  txtShare: text,
  movShow: movie,
});
