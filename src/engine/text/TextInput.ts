// A line or page of text that the player types. While it has the focus, the browser's own input lies over it: phone
// keyboards, pasting and the typing aids of Chinese and Japanese come with it.
import { Container } from '../display/Container';
import { Point } from '../display/Point';
import { styleOver } from '../stage/layout';
import { renderer } from '../stage/renderer';
import { stage } from '../stage/Stage';
import { AFTools } from './AFTools';
import { TextField } from './TextField';
import { DEFAULT_FONT } from './TextLook';

const DOT = '•';

const css = (color: number): string => `#${color.toString(16).padStart(6, '0')}`;

export class TextInput extends Container {
  /** Shows the text, and the prompt while there is none. Its looks are the input's. */
  readonly field = new TextField();
  /** Shown only while empty and not focused. */
  private hint = '';
  promptColor = 0x9a8f7c;
  password = false;
  /** In 16-bit units; 0 for any length. */
  maxChars = 0;
  /** Allowed characters, such as "0-9"; empty for all. */
  restrict = '';
  multiline = false;
  private content = '';
  private textColor = 0xffffff;
  private box: HTMLInputElement | HTMLTextAreaElement | null = null;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.addChild(this.field);
    this.on('touchTap', this.focus, this);
    this.on('removedFromStage', this.blur, this);
  }

  get text(): string {
    return this.content;
  }

  /** Code may write any text, beyond both limits; that raises no change. */
  set text(text: string) {
    this.content = text;
    if (this.box && this.box.value !== text) this.box.value = text;
    this.show();
  }

  get prompt(): string {
    return this.hint;
  }

  set prompt(prompt: string) {
    this.hint = prompt;
    this.show();
  }

  get color(): number {
    return this.textColor;
  }

  set color(color: number) {
    this.textColor = color;
    this.show();
  }

  get focused(): boolean {
    return this.box !== null;
  }

  private show(): void {
    const { field, content } = this;
    field.visible = !this.box;
    field.color = content ? this.textColor : this.promptColor;
    field.text = content ? (this.password ? DOT.repeat(content.length) : content) : this.hint;
  }

  protected override onSized(): void {
    this.field.width = this.width;
    this.field.height = this.height;
  }

  focus(): void {
    if (this.box) return;
    const box = document.createElement(this.multiline ? 'textarea' : 'input');
    if (this.password && box instanceof HTMLInputElement) box.type = 'password';
    box.value = this.content;
    this.box = box;
    this.dress(box);
    box.addEventListener('input', (event) => {
      // Limits wait until a character that is being composed is done.
      if (!(event as InputEvent).isComposing) this.onTyping();
    });
    box.addEventListener('compositionend', () => this.onTyping());
    box.addEventListener('blur', () => this.blur());
    box.addEventListener('keydown', (event) => {
      if ((event as KeyboardEvent).key === 'Enter' && !this.multiline) this.blur();
    });
    renderer().canvas.parentElement?.append(box);
    box.focus({ preventScroll: true });
    this.show();
    this.emit('focusIn');
  }

  blur(): void {
    const { box } = this;
    if (!box) return;
    this.box = null;
    box.remove();
    this.show();
    this.emit('focusOut');
  }

  /** Lays the browser's input exactly over ours. */
  private dress(box: HTMLElement): void {
    const corner = this.localToGlobal(0, 0);
    const far = this.localToGlobal(this.width, this.height, new Point());
    const zoom = Math.abs(far.x - corner.x) / (this.width || 1);
    const { field } = this;
    Object.assign(box.style, {
      position: 'absolute',
      boxSizing: 'border-box',
      left: '0',
      top: '0',
      transformOrigin: '0 0',
      transform: `${styleOver(stage.layout)} translate(${Math.min(corner.x, far.x)}px, ${corner.y}px) scale(${zoom})`,
      width: `${this.width}px`,
      height: `${this.height}px`,
      padding: '0',
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: css(this.textColor),
      font: `${field.bold ? 'bold ' : ''}${field.size}px ${field.font || DEFAULT_FONT}`,
      textAlign: field.align,
      direction: AFTools.textRTL ? 'rtl' : 'ltr',
    });
  }

  private onTyping(): void {
    const { box } = this;
    if (!box) return;
    const allowed = this.limit(box.value);
    if (allowed !== box.value) box.value = allowed;
    if (allowed === this.content) return;
    this.content = allowed;
    this.emit('change');
  }

  private limit(text: string): string {
    const kept = this.restrict ? text.replace(new RegExp(`[^${this.restrict}]`, 'g'), '') : text;
    return this.maxChars > 0 ? kept.slice(0, this.maxChars) : kept;
  }
}
