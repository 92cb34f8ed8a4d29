// EmperorGiftRecordWnd.
import { CloseButton, CommonWindow, EmperorGiftRecordCell } from '../CommonRes';
import { component, list } from '../form';

export const EmperorGiftRecordWnd = component('wip090', {
  btnClose: CloseButton,
  comPanel: CommonWindow,
  lstRecord: list(EmperorGiftRecordCell),
});
