// DivinationCheckAwardWnd.
import { CommonWindow, ComRankCell_3 } from '../CommonRes';
import { component, list } from '../form';

export const DivinationCheckAwardWnd = component('pomz9h', {
  comPanel: CommonWindow,
  lstAwards: list(ComRankCell_3),
});
