// Parts that several windows of GodBeastRes use.
import { bar, button, component, loader, pages, text } from '../form';

export const ExpProgressBar = bar('hwuu13', { ColorModel: pages(2), titleStr: text });

export const AttribLine = component('kvwpms', { Model: pages(3), IsUnlocked: pages(2), txtDesc: text });

export const GodBeastSkillIcon = button('kd9qt', {
  Model: pages(3),
  Statue: pages(3),
  bgLoader: loader,
  iconLoader: loader,
  txtName: text,
  txtUnlockLev: text,
  txtTime: text,
  desStr: text,
});
