// Explains the war between servers without a word.
import { component, FILL, loader, mask, SCREEN, stack } from '../form';

export const CSScuffleHelpPanel = component(
  'jxebj',
  { bgMask: mask, imgLoader: loader },
  ({ bgMask, imgLoader }) => stack(SCREEN, bgMask(FILL), imgLoader({ w: 620, h: 732, untouchable: true })),
);
