// PowerRankCheckAwardWnd.
import { CommonWindow } from '../CommonRes';
import { component, list, mask } from '../form';
import { ZQJZCheckRankCell } from './shared';

export const PowerRankCheckAwardWnd = component('frhwnf', {
  bgMask: mask,
  comWindow: CommonWindow,
  list: list(ZQJZCheckRankCell),
});
