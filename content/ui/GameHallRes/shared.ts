// Parts that several windows of GameHallRes use.
import { component, mask, pages, text } from '../form';

export const RankBg = component('cpkv25', {
  RankIndex: pages(5),
  ShowIcon: pages(2),
  IconIndex: pages(6),
  title: text,
});

export const GameTimeSelectInfo = component('oh8532', { bgMask: mask, txtInfo: text });

export const GameTimeSelectCell = component('oh8533', { IsSelected: pages(2), bgMask: mask, txtInfo: text });
