// LifeCardCell and the parts that only it uses.
import { ButtonBig, ComAnimotionAndImgCell } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const LifeCardAwardCell = component('hgsd1i', { loadBg: loader, loadIcon: loader, desStr: text });

export const LifeCardCell = component('g97y13', {
  loadIcon: loader,
  loadBg: loader,
  loadTitle: loader,
  loadTitle_2: loader,
  loadBg_2: loader,
  loadDes: loader,
  comAnimotionAndImgCell: ComAnimotionAndImgCell,
  buyBtn: ButtonBig,
  list: list(LifeCardAwardCell),
});
