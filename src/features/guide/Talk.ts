// Who speaks, and what he says: the side of the screen, the figure, the name and the words.
import type { Controller, Loader, TextView } from '#kit/index';
import type { GuideTalkData } from '#types/guide';

interface TalkView {
  TalkArrow: Controller;
  imgLeftHero: Loader;
  imgRightHero: Loader;
  txtLeftName: TextView;
  txtRightName: TextView;
  txtInfo: TextView;
}

/**
 * The values double as page numbers of the controller TalkArrow.
 */
const enum Side {
  Nobody = 0,
  Left = 1,
  Right = 2,
}

export function showLine(view: TalkView, { arrow, faceUrl, name, info }: GuideTalkData): void {
  // 0 and 1 pass unchanged and anything above 1 counts as right, so an arrow of 3 gives 2.
  const side = arrow > Side.Left ? Side.Right : arrow;
  view.TalkArrow.selectedIndex = side;
  view.txtInfo.text = info;
  // Words without a speaker leave both figures and names as they were.
  if (side === Side.Nobody) return;
  const [figure, label] =
    side === Side.Left ? [view.imgLeftHero, view.txtLeftName] : [view.imgRightHero, view.txtRightName];
  // An empty address stays empty instead of becoming a bare "_png".
  figure.url = faceUrl && `${faceUrl}_png`;
  label.text = name;
}

export function dropFigures({
  imgLeftHero,
  imgRightHero,
}: Pick<TalkView, 'imgLeftHero' | 'imgRightHero'>): void {
  imgLeftHero.url = imgRightHero.url = '';
}
