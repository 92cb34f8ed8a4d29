// DeleteOption and the parts that only it uses.
import { ButtonSmall } from '../CommonRes';
import { component, movie, pages } from '../form';

export const DeleteMovie = component('vk1gwn', { movShow: movie });

export const DeleteOption = component('bah2qf', {
  Statue: pages(3),
  btnDelete: ButtonSmall,
  btnMuster: ButtonSmall,
  movProgress: DeleteMovie,
});
