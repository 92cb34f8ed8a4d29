// CommonGetRewardPanel.
import { component, list, movie, pages, place, text } from '../form';
import { ButtonBig } from './buttons';
import { CommonGetRewardLine } from './rows';

export const CommonGetRewardPanel = component('xeucbk', {
  AwardLine: pages(2),
  btnRevice: ButtonBig,
  loadArmature: place,
  lstAwards: list(CommonGetRewardLine),
  txtTitle: text,
  playTeXiao: movie,
});
