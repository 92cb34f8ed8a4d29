// HeroPubViewPanel and the parts that only it uses.
import { CMTitleLabel, ComHeroIcon, CommonWindow } from '../CommonRes';
import { component, list, pages } from '../form';

export const HeroPubViewAwardCell = component('qly8on', {
  Type: pages(3),
  titleCell: CMTitleLabel,
  lstHeros: list(ComHeroIcon),
});

export const HeroPubViewAwardList = component('un6pps', {
  comHeros: HeroPubViewAwardCell,
  comFragment: HeroPubViewAwardCell,
  comItem: HeroPubViewAwardCell,
});

export const HeroPubViewPanel = component('hcld1h', {
  comPanel: CommonWindow,
  ViewAward: HeroPubViewAwardList,
});
