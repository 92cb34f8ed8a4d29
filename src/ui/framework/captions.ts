// Writes texts that stay as they are onto the parts of a view: `captions(view, { btnSearch: 51114, txtTitle: 20500 })`.
import { LMgr } from '#core/language/LMgr';
import type { TextKey } from '#ui/bindings/texts';

/** Buttons and labels have a title, fields a prompt, texts their text. */
type Captioned = { title: string | number } | { text: string | number };

/** Numbers or keys of texts, by member. */
export type Captions<View> = {
  readonly [Name in keyof View as View[Name] extends Captioned ? Name : never]?: TextKey | 0;
};

export function captions<View extends object>(view: View, texts: Captions<View>): void {
  for (const [name, text] of Object.entries<TextKey | 0 | undefined>(texts)) {
    const part = view[name as keyof View] as object;
    const where = ['prompt', 'title', 'text'].find((property) => property in part);
    if (where) Reflect.set(part, where, LMgr.TN(text));
  }
}
