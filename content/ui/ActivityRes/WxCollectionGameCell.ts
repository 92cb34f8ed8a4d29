// WxCollectionGameCell and the parts that only it uses.
import { ComAwardIcon } from '../CommonRes';
import { component, list, loader, text } from '../form';

export const CollectionIconCell = component('bggug2', {
  loadIcon: loader,
  stepStr: text,
  titleStr: text,
  desStr: text,
});

export const WxCollectionGameCell = component('y7eson', {
  loadBg: loader,
  awardList: list(ComAwardIcon),
  collectionIconCell_0: CollectionIconCell,
  collectionIconCell_1: CollectionIconCell,
  collectionIconCell_2: CollectionIconCell,
  collectionIconCell_3: CollectionIconCell,
  collectionIconCell_4: CollectionIconCell,
  desStr: text,
});
