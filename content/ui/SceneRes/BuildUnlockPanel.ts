// BuildUnlockPanel.
import { ButtonBig, CommonWindow } from '../CommonRes';
import { component, loader, text } from '../form';

export const BuildUnlockPanel = component('pc7ic8', {
  comPanel: CommonWindow,
  imgLoader: loader,
  txtTitle: text,
  txtDesc: text,
  btnBattle: ButtonBig,
});
