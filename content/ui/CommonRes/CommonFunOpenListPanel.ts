// CommonFunOpenListPanel.
import { component, list } from '../form';
import { CommonWindow } from './frames';
import { FunOpenListCell } from './rows';

export const CommonFunOpenListPanel = component('f84tdc', {
  comPanel: CommonWindow,
  lstFunOpen: list(FunOpenListCell),
});
