// Parts that several windows of HeroRes use.
import { BgItem, ComHeroIcon, ComHeroSkillIcon } from '../CommonRes';
import { button, component, loader, movie, pages, place, text } from '../form';

export const HeroStarBar = component('b38e2x', {
  SubStar: pages(6),
  teXiaoIcon: place,
  star_1: movie,
  star_2: movie,
  star_3: movie,
  star_4: movie,
  star_5: movie,
});

export const HeroExpItem = button('uogl56', {
  ActModel: pages(2),
  bgQuality: BgItem,
  imgLoader: loader,
  txtExp: text,
  txtNum: text,
});

export const SubHeroLine = component('euomhi', {
  ViewModel: pages(2),
  HeroCount: pages(4),
  txtTitle: text,
  heroIcon1: ComHeroIcon,
  heroIcon2: ComHeroIcon,
  heroIcon3: ComHeroIcon,
  heroIcon4: ComHeroIcon,
});

export const HeroStarCom = component('ho4a22', { StarCount: pages(7) });

export const HeroSkillListCell = component('ru6p2r', {
  IsRecommend: pages(2),
  skillIcon: ComHeroSkillIcon,
  txtCount: text,
});
