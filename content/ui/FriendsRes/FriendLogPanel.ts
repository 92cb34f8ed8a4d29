// FriendLogPanel and the parts that only it uses.
import { CommonWindow } from '../CommonRes';
import { component, list, mask, pages, text } from '../form';

export const FriendLogCell = component('xphpo', { IsDoubleLine: pages(2), txtInfo: text });

export const FriendLogPanel = component('xphpn', {
  bgMask: mask,
  comPanel: CommonWindow,
  desStr: text,
  lstLog: list(FriendLogCell),
});
