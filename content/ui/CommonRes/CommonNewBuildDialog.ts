// CommonNewBuildDialog.
import { component, loader, mask, text } from '../form';

export const CommonNewBuildDialog = component('osv7lv', {
  bgLoader1: loader,
  bgLoader2: loader,
  bgLoader3: loader,
  bgMask: mask,
  desStr: text,
  imgBuild: loader,
  txtDesc: text,
  txtName: text,
  txtTitle: text,
});
