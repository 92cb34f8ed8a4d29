// Parts that several windows of ChatRes use.
import { ComServerTitle } from '../CommonRes';
import { component, loader, pages, text } from '../form';

export const RightChatNameCell = component('nba71j', {
  SexControl: pages(2),
  ShowServer: pages(2),
  serverTitleCell: ComServerTitle,
  sexSelf: loader,
  txtOwn: text,
  txtOwnEx: text,
  loadIcon: loader,
});

export const LeftChatNameCell = component('vbw41i', {
  SexControl: pages(2),
  ShowServer: pages(2),
  serverTitleCell: ComServerTitle,
  sexOther: loader,
  loadIcon: loader,
  txtOthers: text,
  txtOthersEx: text,
});
