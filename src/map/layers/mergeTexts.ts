// Texts that rise over a unit after a merge: its new level, and what it has gained.
import { App } from '#core/hub/App';
import { ObjectPool } from '#core/runtime/ObjectPool';
import { type Container, type Rectangle, TextField, Tween } from '#engine/index';

const BADGE = { size: 44, color: 0xffd873 };
const GAIN = { size: 24, color: 0xa8f0a0 };
const OUTLINE = { stroke: 5, strokeColor: 0x2b1d14 };
const WIDTH = 260;
/** ms between two lines. */
const APART = 150;
/** Where lines begin, rise to and end, over the lowest point of the unit's ground; the level stands above them. */
const RISE = { from: 70, to: 150, end: 160, level: 216 };

function write(
  parent: Container,
  text: string,
  { size, color }: typeof BADGE,
  x: number,
  y: number,
): TextField {
  const field = ObjectPool.it().pop(TextField);
  Object.assign(field, { ...OUTLINE, size, color, bold: true, align: 'center', width: WIDTH, text });
  field.x = x - WIDTH / 2;
  field.y = y;
  field.alpha = 0;
  field.scaleX = field.scaleY = 1;
  parent.addChild(field);
  return field;
}

function giveBack(field: TextField): void {
  Tween.removeAll(field);
  field.removeFromParent();
  ObjectPool.it().push(field);
}

export function playLevelBadge(cell: Container, level: number, { x, y, width, height }: Rectangle): void {
  const text = App.isRTFModel ? `${level}v` : `v${level}`;
  const top = Math.min(y - 70, y + height - RISE.level);
  const field = write(cell, text, BADGE, x + width / 2, top + 50);
  Tween.get(field)
    .to({ alpha: 1, y: top }, 250)
    .wait(700)
    .to({ alpha: 0, y: top - 30 }, 250)
    .call(giveBack, undefined, [field]);
}

export function playGains(
  cell: Container,
  texts: readonly string[],
  { x, y, width, height }: Rectangle,
): void {
  const bottom = y + height;
  texts.forEach((text, i) => {
    const field = write(cell, text, GAIN, x + width / 2, bottom - RISE.from);
    Tween.get(field)
      .wait(APART * i)
      .to({ alpha: 1 }, 50)
      .to({ y: bottom - RISE.to }, 500)
      .to({ alpha: 0, y: bottom - RISE.end }, 100)
      .call(giveBack, undefined, [field]);
  });
}
