// Items for the war between servers. No code shows them.
import { ComItemIcon } from '../CommonRes';
import { component, field, list, mask, movie, text } from '../form';

export const HUDCSBagGroup = component('qikp1rr', {
  comPanel: field,
  lstItems: list(ComItemIcon),
  desStr: text,
});

export const HUDCSBagPanel = component('qikp1rq', {
  bgMask: mask,
  comInfo: HUDCSBagGroup,
  movShow: movie,
  movHidden: movie,
});
