// A text or button that names a tile of the world map and leads there.
import { App } from '#core/hub/App';
import { NOT_IN_WAR } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { tell } from '#data/tell';
import { type Button, TextView } from '#kit/index';
import type { Point } from '#protocol/index';
import type { TextKey } from '#ui/bindings/texts';
import { goToTile } from '#ui/utils/links';

const AT = 20565;

export function jump({ X, Y }: Point): void {
  if (App.CS?.InCSMap) tell(NOT_IN_WAR);
  else goToTile(X, Y);
}

/** Gives the function that shows a tile; without one nothing stands there. */
export function tileLink(field: TextView | Button, owner: object, words: TextKey = AT) {
  let tile: Point | null = null;
  field.onClick(() => tile && jump(tile), owner);
  return (point?: Point | null): void => {
    tile = point ?? null;
    const text = point ? LMgr.Targs(words, point.X, point.Y) : '';
    if (field instanceof TextView) field.text = text;
    else field.title = text;
  };
}
