// Where the card of an object stands: beside it, with a pointer at it, and on the screen.
import { CGame } from '#core/hub/CGame';
import type { Component, Controller, KitObject } from '#kit/index';

/** Between the object and its card. */
const GAP = 20;
const HALF_TILE = { x: 70, y: 50 } as const;
/** The main screen's own buttons and the chat, below. */
const MENU = 190;
/** The pointer's middle, from the card's edges. */
const TIP = { x: 17, y: 44 } as const;

/** Pages of the card: which of its edges points at the object. */
export const enum Side {
  Below = 0,
  Above = 1,
  Left = 2,
  Right = 3,
}

export interface Pointing extends Component {
  DisplayArrow: Controller;
  pointer: KitObject;
}

/** Beside the object where there's room: at an edge of the screen towards the middle, else above or below it. */
export function placeBeside(card: Pointing, { x, y }: { x: number; y: number }, tiles = 1): Side {
  const { width: w, height: h } = card;
  const side = sideFor(x, y, w, h);
  card.DisplayArrow.selectedIndex = side;
  // Large objects stay in sight as far as there's room.
  const more = Math.max(0, Math.sqrt(tiles) - 1);
  const [gapX, gapY] = [GAP + more * HALF_TILE.x, GAP + more * HALF_TILE.y];
  const across = { [Side.Left]: x + gapX, [Side.Right]: x - w - gapX }[side as number] ?? x - w / 2;
  const down = { [Side.Below]: y - h - gapY, [Side.Above]: y + gapY }[side as number] ?? y - h / 2;
  card.x = Math.max(0, Math.min(across, CGame.stageWidth - w));
  card.y = Math.max(0, Math.min(down - CGame.uiTopOffset, CGame.uiStageHeight - h));
  point(card, side, y - CGame.uiTopOffset - card.y);
  return side;
}

/** Pixels by which an object must go up so that its card, below it, leaves the main screen's buttons free. */
export function liftFor({ height }: Pointing, side: Side, y: number): number {
  const foot = y + GAP + height;
  return side === Side.Above ? Math.max(0, Math.min(foot - (CGame.stageHeight - MENU), y)) : 0;
}

function sideFor(x: number, y: number, w: number, h: number): Side {
  if (x <= 0.6 * w) return Side.Left;
  if (x >= CGame.stageWidth - 0.6 * w) return Side.Right;
  const goesBelow = y <= 1.5 * h && (y + GAP + h <= CGame.stageHeight || y < h + GAP);
  return goesBelow ? Side.Above : Side.Below;
}

/** `down`: where the object is, from the card's top. */
function point({ pointer, width, height }: Pointing, side: Side, down: number): void {
  const tips: Record<Side, readonly [x: number, y: number, turn: number]> = {
    [Side.Below]: [width / 2, height - TIP.y, 0],
    [Side.Above]: [width / 2, TIP.y, 180],
    [Side.Left]: [TIP.x, down, 90],
    [Side.Right]: [width - TIP.x, down, -90],
  };
  const [x, y, turn] = tips[side];
  pointer.x = x - pointer.width / 2;
  pointer.y = y - pointer.height / 2;
  pointer.rotation = turn;
}
