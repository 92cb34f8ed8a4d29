// WorldCheckDarkFortressInfoPanel.
import { CMTitleLabel, ComHeroIcon, ComItemIcon, CommonWindow } from '../CommonRes';
import { component, list } from '../form';

export const WorldCheckDarkFortressInfoPanel = component('c9r5pf', {
  comPanel: CommonWindow,
  titleCell_1: CMTitleLabel,
  titleCell_2: CMTitleLabel,
  list: list(ComItemIcon),
  heroIconCell_0: ComHeroIcon,
  heroIconCell_1: ComHeroIcon,
});
