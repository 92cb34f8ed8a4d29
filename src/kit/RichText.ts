// A text with colours, sizes and links in it.
import type { TextDescription } from './description';
import { TextView } from './TextView';

export class RichText extends TextView {
  constructor(text: TextDescription = {}) {
    super({ ...text, markup: true });
    this.field.links = true;
    this.beTouchable();
  }

  /** A tap on a link hands over its text and does nothing else. */
  onLink(fn: (text: string) => unknown, owner?: object): void {
    this.field.on('link', fn, owner);
  }
}
