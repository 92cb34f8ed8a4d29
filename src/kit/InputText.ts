// A field that the player types into.
import { TextInput } from '#engine/index';
import type { TextDescription } from './description';
import { TextView } from './TextView';

export class InputText extends TextView {
  declare readonly displayObject: TextInput;

  constructor(text: TextDescription = {}) {
    const input = new TextInput();
    super({ ...text, autoSize: 'none' }, input.field, input);
    input.color = text.color ?? 0xffffff;
    input.prompt = text.prompt ?? '';
    input.maxChars = text.maxChars ?? 0;
    input.restrict = text.restrict ?? '';
    input.password = text.password ?? false;
    input.multiline = text.multiline ?? false;
    this.beTouchable();
  }

  override get text(): string {
    return this.displayObject.text;
  }

  /** Code may write beyond the limits; that raises no change. */
  override set text(text: string | number) {
    this.displayObject.text = String(text ?? '');
  }

  override get color(): number {
    return this.displayObject.color;
  }

  override set color(color: number) {
    this.displayObject.color = color;
  }

  /** Shown while the field is empty and not being typed into. */
  get prompt(): string {
    return this.displayObject.prompt;
  }
  set prompt(prompt: string) {
    this.displayObject.prompt = prompt;
  }
  get maxChars(): number {
    return this.displayObject.maxChars;
  }
  set maxChars(count: number) {
    this.displayObject.maxChars = count;
  }
  /** Characters that can be typed, such as "A-Z a-z 0-9". */
  get restrict(): string {
    return this.displayObject.restrict;
  }
  set restrict(characters: string) {
    this.displayObject.restrict = characters;
  }
  get password(): boolean {
    return this.displayObject.password;
  }
  set password(password: boolean) {
    this.displayObject.password = password;
  }

  /** The player has typed. */
  onChange(fn: () => unknown, owner?: object): void {
    this.displayObject.on('change', fn, owner);
  }
  /** He has typed more than fits. */
  onCut(fn: () => unknown, owner?: object): void {
    this.displayObject.on('cut', fn, owner);
  }
  onFocusIn(fn: () => unknown, owner?: object): void {
    this.displayObject.on('focusIn', fn, owner);
  }
  onFocusOut(fn: () => unknown, owner?: object): void {
    this.displayObject.on('focusOut', fn, owner);
  }
}
