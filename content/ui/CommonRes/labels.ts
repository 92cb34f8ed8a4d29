// Small shared signs: titles, costs, red dots, arrows, texts.
import { component, label, loader, movie, pages, text } from '../form';

export const TitleLabel_2 = label('r43h14yp5', { Type: pages(4), desStr: text });

export const BgItem = component('qdb4rh', { Quality: pages(7) });

export const CMTitleLabel = label('xslgnv', { bgType: pages(3), loadIcon: loader });

export const ComArrowSmall = component('ojmi3q', { Color: pages(4), IsVisible: pages(2) });

export const ComAttribIcon = component('uc4kbe', { Type: pages(4) });

export const ComCostIcon = component('kpdn7o', { Type: pages(4), imgLoader: loader });

export const ComRankBg = component('rwvu8f', {
  IconIndex: pages(6),
  ShowIcon: pages(2),
  rankindex: pages(5),
});

export const ComRedDot = component('tt6ndz', { RedDotType: pages(3), numStr: text });

export const ComServerTitle = label('c4naji', { Color: pages(4) });

export const ComStarIcon = component('s70sah', { playStar: movie });

export const GameTimeStep = component('f49xdd', { MovieStart: movie });

export const ComText = component('r2rld8', { desStr: text });

export const ComDesCell = component('nn833i', { comText: ComText });

export const ComOneTimeCell = component('vrcf0d', { timeStr: text });

export const ComTimeCell = component('h16umb', {
  oneTimeCell_0: ComOneTimeCell,
  oneTimeCell_1: ComOneTimeCell,
  oneTimeCell_2: ComOneTimeCell,
  oneTimeCell_3: ComOneTimeCell,
  oneTimeCell_4: ComOneTimeCell,
  oneTimeCell_5: ComOneTimeCell,
});

export const BgMask = component('ss1q28');

export const CMTitleLabel_2 = label('e3jkwf');

export const ComArmySpace = component('jqlfe5');

export const ComLastTime = component('hyqcpb');

export const ComSexIcon = component('n2lceq', { SexControl: pages(3) });

export const ComTitleBg = component('tp4275');
