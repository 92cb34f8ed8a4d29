// PlayerUpgradeLevPanel.
import { ComPlayerHeadIcon } from '../CommonRes';
import { component, mask, movie, place, text } from '../form';

export const PlayerUpgradeLevPanel = component('oyx95z', {
  sprMask: mask,
  effLoader: place,
  playerIcon: ComPlayerHeadIcon,
  txtPrevLev: text,
  txtNewLev: text,
  txtPoint: text,
  txtDescTip: text,
  playAc: movie,
});
