// FightVictory and the parts that only it uses.
import { ButtonSmall, CloseButton, ComAwardIcon } from '../CommonRes';
import { component, group, list, mask, movie, pages, place, text } from '../form';

export const FightVictoryAwardLine = component('cpxbw6r', {
  Count: pages(2),
  cell_1: ComAwardIcon,
  cell_2: ComAwardIcon,
  cell_3: ComAwardIcon,
});

export const FightVictory = component('qze32a', {
  TypeControl: pages(2),
  IsNewFlag: pages(2),
  sprMask: mask,
  effLoader: place,
  BtnBack: ButtonSmall,
  BtnAttack: ButtonSmall,
  BtnClose: CloseButton,
  lstAwards: list(FightVictoryAwardLine),
  grpReward: group,
  txtAttack: text,
  txtInfo: text,
  movNextChapter: movie,
  movEnd: movie,
});
