// Experience flies from the button that brought it to the player's VIP sign.
import { Tween } from '#engine/index';
import type { Component } from '#kit/index';
import { UI_ComCostIcon } from '#ui/bindings/CommonRes';

/** ms until an icon begins its way, how far it is thrown before, and how it turns. */
const THROWS: readonly (readonly [lasts: number, x: number, y: number, turn: number])[] = [
  [240, -17, 40, 720],
  [320, -81, 0, -720],
  [440, -60, -47, 720],
  [520, 54, 98, -720],
  [600, 56, 0, 720],
  [680, 23, -87, -720],
];
const PAUSE = 100;
const WAY = 1000;
const MOST_TILTED = 45;

type Part = Pick<Component, 'localToGlobal' | 'width' | 'height'>;

interface Flight {
  from: Part;
  to: Part;
  icon: string;
}

/** `onArrival` hears of each icon which share of all has come. */
export function flyExperience(
  view: Component,
  { from, to, icon }: Flight,
  onArrival: (share: number) => void,
): void {
  const middleOf = (part: Part) => {
    const { x, y } = part.localToGlobal(part.width / 2, part.height / 2);
    return view.globalToLocal(x, y);
  };
  const [start, end] = [middleOf(from), middleOf(to)];
  for (const [i, [lasts, x, y, turn]] of THROWS.entries()) {
    const flying = UI_ComCostIcon.createInstance();
    if (!flying) continue;
    flying.Type.selectedIndex = 0;
    flying.imgLoader.url = icon;
    flying.touchable = false;
    flying.setPivot(0.5, 0.5);
    flying.setXY(start.x, start.y);
    flying.rotation = (Math.random() * 2 - 1) * MOST_TILTED;
    view.addChild(flying);
    Tween.get(flying)
      .wait(PAUSE)
      .to({ x: Math.floor(start.x + x), y: Math.floor(start.y + y) }, lasts)
      .to({ x: end.x, y: end.y, rotation: turn }, WAY)
      .call(() => {
        flying.dispose();
        onArrival((i + 1) / THROWS.length);
      });
  }
}
