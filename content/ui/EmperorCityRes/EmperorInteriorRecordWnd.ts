// EmperorInteriorRecordWnd.
import { CommonTabWindow, EmperorGiftRecordCell, TabButton } from '../CommonRes';
import { component, list, pages } from '../form';

export const EmperorInteriorRecordWnd = component('cmwyze', {
  PageIndex: pages(2),
  btnPage1: TabButton,
  btnPage2: TabButton,
  comPanel: CommonTabWindow,
  list: list(EmperorGiftRecordCell),
});
