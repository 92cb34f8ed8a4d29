// RedBlueGetAwardPanel.
import { component, mask, movie, place } from '../form';
import { RedBlueAwardIcon } from './shared';

export const RedBlueGetAwardPanel = component('a24ns9', {
  bgMask: mask,
  rightIcon: RedBlueAwardIcon,
  leftIcon: RedBlueAwardIcon,
  comEffect: place,
  movDone: movie,
});
