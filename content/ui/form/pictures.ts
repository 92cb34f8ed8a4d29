// Pictures of the house style, pictures that code sets, and plain shapes.
import type { ChildDescription } from '#kit/description';
import { packagePictures } from '../../art';
import type { Picture } from '../../art/Picture';
import { FILL } from './box';
import { type Look, leaf, type Piece, piece } from './piece';
import { COLOR } from './style';

export interface PictureOptions extends Look {
  color?: number;
}

/** Frames and ticks only mark what lies beneath them: it still gets the taps. */
const MARKS: readonly string[] = ['CommonRes/selected', 'CommonRes/checkOn'];

/** A picture of a package: `picture('CommonRes/panel')`. Those whose middle stretches fill their row or column. */
export function picture(src: string): Piece<PictureOptions> {
  return piece({ kind: 'picture' }, ({ color, ...look }) => {
    const { w, h, grid } = pictureOf(src);
    const size = { width: w, height: h, stretches: grid !== undefined };
    if (MARKS.includes(src)) look.untouchable = true;
    return leaf('picture', look, { picture: { src, color } }, size);
  });
}

function pictureOf(src: string): Picture {
  const [name = '', key = ''] = src.split('/');
  const found = packagePictures[name]?.[key];
  if (!found) throw new Error(`There is no picture ${src}.`);
  return found;
}

export interface LoaderOptions extends Look {
  url?: string;
  /** How the picture fills its place; whole and centred if absent. */
  fill?: 'none' | 'scale' | 'width' | 'height' | 'cover';
  /** Scenes whose figures stand aside for texts turn round where texts change sides. */
  turns?: boolean;
}

/** A scene behind texts and buttons. */
export const SCENE = { fill: 'cover', turns: true } as const;

/** A picture that code sets. */
export const loader: Piece<LoaderOptions> = piece(
  { kind: 'loader' },
  ({ url, fill = 'scale', turns, ...look }) =>
    leaf(
      'loader',
      look,
      { loader: { url, fill, align: 'center', verticalAlign: 'middle', turns } },
      { width: 64, height: 64 },
    ),
);

/** An empty component, for animations and whatever else code puts there. */
export const place: Piece<Look> = piece({ kind: 'component' }, (options) =>
  leaf('component', options, {}, { width: 64, height: 64 }),
);

// ---- shapes ----------------------------------------------------------------------------------------------------

type Shape = Partial<NonNullable<ChildDescription['drawing']>>;
export type ShapeOptions = Look & Shape;

export const drawing: Piece<ShapeOptions> = piece({ kind: 'drawing' }, (options) => {
  const { shape = 'rect', fill, fillAlpha, line, lineColor, radius, ...look } = options;
  return leaf(
    'drawing',
    look,
    { drawing: { shape, fill, fillAlpha, line, lineColor, radius } },
    { stretches: true },
  );
});

/** Darkens what lies behind a window and takes the taps beside it; with `fillAlpha` 0 it only takes taps. */
export const mask: Piece<ShapeOptions> = piece({ kind: 'drawing' }, (options) =>
  drawing({ fill: COLOR.night, fillAlpha: 0.7, ...FILL, ...options }),
);

/** An invisible place to tap. */
export const area: Piece<ShapeOptions> = piece({ kind: 'drawing' }, (options) =>
  drawing({ fill: 0, fillAlpha: 0, ...FILL, ...options }),
);

/** The frame around a text input. */
export const field: Piece<PictureOptions> = piece({ kind: 'picture' }, (options) =>
  picture('CommonRes/input')({ h: 56, ...options }),
);
