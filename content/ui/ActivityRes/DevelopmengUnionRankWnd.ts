// DevelopmengUnionRankWnd.
import { CommonWindow, DialogTabButton } from '../CommonRes';
import { component, list } from '../form';
import { ZQJZCheckRankCell } from './shared';

export const DevelopmengUnionRankWnd = component('nu0dbv', {
  comWindow: CommonWindow,
  tabList: list(DialogTabButton),
  list: list(ZQJZCheckRankCell),
});
