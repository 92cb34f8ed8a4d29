// What a button is for decides its colour, so that "Claim" and "OK" look alike in all windows.
import { type AnyPiece, named } from './pages';
import type { Member } from './piece';

/** Pages of `ButtonColor`: 0 vermilion, 1 gold, 2 blue, 3 jade. */
const COLOUR = {
  /** What the window is there for: march, learn, search. */
  main: 0,
  /** What can't be taken back: attack, delete, send home. */
  danger: 0,
  claim: 1,
  /** Costs cash. */
  pay: 1,
  /** Beside or instead of the main action: cancel, look, share, go there. */
  other: 2,
  /** Agrees to what was asked or told: OK, save, use. */
  yes: 3,
} as const;

export type Purpose = keyof typeof COLOUR;

/** Most members say by their names what they are for. */
const NAMES: [RegExp, Purpose][] = [
  [/^(?:btn)?(?:cancel|no|back|share)(?:btn)?(?:_\d)?$/i, 'other'],
  [/^(?:btn)?(?:ok|yes|sure|confirm|close|save|use)(?:btn)?$/i, 'yes'],
  [/^(?:btn)?(?:get|getAll|receive|claim|award)(?:btn)?$/i, 'claim'],
  [/^(?:btn)?(?:fast|buy)(?:btn)?$/i, 'pay'],
];

const takesColour = (member: Member): boolean =>
  'of' in member && member.of?.kind === 'button' && 'ButtonColor' in member.of.members;

export const purposeOf = (name: string): Purpose | undefined =>
  NAMES.find(([pattern]) => pattern.test(name))?.[1];

export function colourFor(purpose: Purpose, member: Member): { ButtonColor: number } {
  if (!takesColour(member)) throw new Error(`A button without ButtonColor can't be for "${purpose}".`);
  return { ButtonColor: COLOUR[purpose] };
}

/** The member as its layout places it: a button whose name tells its purpose has that purpose's colour. */
export function member<P extends AnyPiece>(piece: P, name: string): P {
  const purpose = takesColour(piece.member) && purposeOf(name);
  if (!purpose) return named(piece, name);
  const place = piece as unknown as (options?: object) => unknown;
  const coloured = Object.assign((options?: object) => place({ purpose, ...options }), {
    member: piece.member,
  });
  return named(coloured as unknown as P, name);
}
