// EmperorBattleRecordWnd and the parts that only it uses.
import { CloseButton, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import { component, list, mask, text } from '../form';

export const EmperorBattleRecordCell = component('nthja', { userIcon: ComPlayerHeadIcon, txtDesc: text });

export const EmperorBattleRecordWnd = component('nthj7', {
  bgMask: mask,
  comPanel: CommonWindow,
  closeBtn: CloseButton,
  lstRecord: list(EmperorBattleRecordCell),
});
