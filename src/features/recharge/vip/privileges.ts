// What a VIP level allows, as lines of a list.
import { LMgr } from '#core/language/LMgr';

export interface Privilege {
  text: string;
  /** Page of `hideType`. */
  look: number;
}

const PLAIN = 3;

/** "type=1Taxes …": a line may begin with its look. */
export function privileges(key: string): Privilege[] {
  return LMgr.list(key).map((line) => {
    const [mark, look] = /type=(\d)/.exec(line) ?? [];
    return mark ? { text: line.replace(mark, ''), look: Number(look) } : { text: line, look: PLAIN };
  });
}
