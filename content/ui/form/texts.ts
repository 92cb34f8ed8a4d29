// Texts: labels, texts with markup, and fields to type in.
import type { TextDescription } from '#kit/description';
import type { TextKey } from '#ui/bindings/texts';
import { type Look, leaf, type Piece, piece, take } from './piece';
import { TEXT } from './style';

/** A text of the player's language, by number or key, or a sign that reads the same in all. */
export type Words = `@${TextKey}` | `${number}` | `×${number}` | ':' | '⟳';

export interface TextOptions
  extends Look,
    Omit<TextDescription, 'align' | 'verticalAlign' | 'text' | 'prompt'> {
  text?: Words;
  prompt?: Words;
  style?: keyof typeof TEXT;
  /** More than one line: the text wraps. */
  lines?: number;
  at?: 'left' | 'center' | 'right';
  /** In the middle of its height; single lines always are. */
  middle?: true;
}

const TEXT_OPTIONS = [
  ...[
    'text',
    'font',
    'size',
    'color',
    'bold',
    'stroke',
    'strokeColor',
    'lineSpacing',
    'autoSize',
    'markup',
    'anyGround',
  ],
  ...['prompt', 'maxChars', 'restrict', 'password'],
] as Exclude<keyof TextDescription, 'align' | 'verticalAlign'>[];

/** Height of a line and width of a letter, as shares of the size; below the last line less is needed. */
const LINE = 1.35;
const LAST = 1.25;
const LETTER = 0.56;

function textPiece(kind: 'text' | 'richText' | 'input', extras: TextDescription = {}): Piece<TextOptions> {
  return piece({ kind }, ({ style = 'body', lines = 1, at, middle, ...options }) => {
    const [given, look] = take(options, TEXT_OPTIONS);
    const size = given.size ?? TEXT[style].size;
    const description: TextDescription = {
      lineSpacing: Math.round(size * (LINE - 1)),
      autoSize: kind === 'input' ? 'none' : 'shrink',
      ...(kind === 'input' && lines > 1 && { multiline: true }),
      ...TEXT[style],
      ...extras,
      ...given,
      ...(at && at !== 'left' && { align: at }),
      ...((middle || lines === 1) && { verticalAlign: 'middle' }),
    };
    const width = Math.ceil((given.text?.length ?? 8) * size * LETTER);
    const height = Math.ceil(((lines - 1) * LINE + LAST) * size);
    return leaf(kind, look, { text: description }, { width, height, stretches: true });
  });
}

/** A label: one line or `lines` that wrap; what is too long gets smaller. */
export const text = textPiece('text');
/** A text with colours and links that can be tapped. */
export const richText = textPiece('richText', { markup: true });
/** To type in; with several `lines` the player can begin new ones. */
export const input = textPiece('input');
