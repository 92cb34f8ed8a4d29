// A component with a title and an icon.
import { Component } from './Component';
import { Loader } from './Loader';
import { TextView } from './TextView';

/**
 * Looks up the children named 'title' and 'icon' anew on each access and passes text and url
 * through to them. If a child is absent or of another class, reading gives an empty string and
 * setting does nothing.
 */
export class Label extends Component {
  get titleField(): TextView | null {
    const field = this.getChild('title');
    return field instanceof TextView ? field : null;
  }

  get title(): string {
    return this.titleField?.text ?? '';
  }

  set title(title: string | number) {
    const field = this.titleField;
    if (field) field.text = title;
  }

  private get iconPart(): Loader | null {
    const part = this.getChild('icon');
    return part instanceof Loader ? part : null;
  }

  get icon(): string {
    return this.iconPart?.url ?? '';
  }

  set icon(url: string) {
    const part = this.iconPart;
    if (part) part.url = url;
  }
}
