// A line or page of text that the player types. While it has the focus, the browser's own input lies over it: phone
// keyboards, pasting and the typing aids of Chinese and Japanese come with it.
import { Container } from '../display/Container';
import type { DisplayObject } from '../display/DisplayObject';
import type { TouchEvent } from '../display/TouchEvent';
import { styleOver } from '../stage/layout';
import { hasRenderer, renderer } from '../stage/renderer';
import { stage } from '../stage/Stage';
import { AFTools } from './AFTools';
import { type Lift, NO_LIFT, stayAboveKeyboard } from './aboveKeyboard';
import { faceOf } from './Face';
import { limitTyping, type TypingLimits } from './limitTyping';
import { TextField } from './TextField';
import { cssColor } from './TextLook';

const DOT = '•';
const SIDES = { left: 'start', center: 'center', right: 'end' } as const;
/** The browser's line is this much higher than its letters, so that none is cut. */
const LINE_HEIGHT = 1.5;

export class TextInput extends Container implements TypingLimits {
  /** Shows the text, or the prompt. Its looks are the input's. */
  readonly field = new TextField();
  maxChars = 0;
  restrict = '';
  private content = '';
  private looks = { prompt: '', promptColor: 0x8a7658, color: 0xffffff, password: false, multiline: false };
  private box: HTMLInputElement | HTMLTextAreaElement | null = null;
  private lift: Lift = NO_LIFT;
  private isTouchedAway = false;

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

  /** Shown only while empty and not focused. */
  get prompt(): string {
    return this.looks.prompt;
  }
  set prompt(prompt: string) {
    this.change({ prompt });
  }

  get promptColor(): number {
    return this.looks.promptColor;
  }
  set promptColor(promptColor: number) {
    this.change({ promptColor });
  }

  get color(): number {
    return this.looks.color;
  }
  set color(color: number) {
    this.change({ color });
  }

  /** Shows dots. */
  get password(): boolean {
    return this.looks.password;
  }
  set password(password: boolean) {
    this.change({ password });
  }

  /** Several lines, else one that is cut where its room ends. */
  get multiline(): boolean {
    return this.looks.multiline;
  }
  set multiline(multiline: boolean) {
    this.change({ multiline });
  }

  get focused(): boolean {
    return this.box !== null;
  }

  private change(looks: Partial<TextInput['looks']>): void {
    Object.assign(this.looks, looks);
    this.show();
  }

  protected override onSized(): void {
    this.field.width = this.width;
    this.field.height = this.height;
    this.show();
  }

  private show(): void {
    const { field, content } = this;
    const { prompt, promptColor, color, password, multiline } = this.looks;
    field.visible = !this.box;
    field.color = content ? color : promptColor;
    field.wordWrap = multiline;
    field.text = content ? (password ? DOT.repeat(content.length) : content) : prompt;
    if (!multiline && field.numLines > 1)
      field.text = field.lines[0]?.runs.map((run) => run.text).join('') ?? '';
  }

  focus(): void {
    if (this.box || !this.stage || !hasRenderer()) return;
    const box = this.makeBox();
    this.box = box;
    this.lay();
    renderer().canvas.parentElement?.append(box);
    box.focus({ preventScroll: true });
    this.lift = stayAboveKeyboard(box);
    this.show();
    this.on('enterFrame', this.lay, this);
    stage.on('touchBegin', this.onTouch, this);
    this.emit('focusIn');
  }

  blur(): void {
    const { box } = this;
    if (!box) return;
    // What is still being composed counts too.
    this.onTyped();
    this.box = null;
    box.remove();
    this.off('enterFrame', this.lay, this);
    stage.off('touchBegin', this.onTouch, this);
    // Under a finger the page mustn't move: what it taps would slip away.
    const { lower } = this.lift;
    this.lift = NO_LIFT;
    if (this.isTouchedAway) window.addEventListener('pointerup', lower, { once: true });
    else lower();
    this.isTouchedAway = false;
    this.show();
    this.emit('focusOut');
  }

  private onTouch({ target }: TouchEvent): void {
    if (target === this) return;
    this.isTouchedAway = true;
    this.blur();
  }

  private makeBox(): HTMLInputElement | HTMLTextAreaElement {
    const box = document.createElement(this.multiline ? 'textarea' : 'input');
    if (this.password && box instanceof HTMLInputElement) box.type = 'password';
    if (this.restrict === '0-9') box.inputMode = 'numeric';
    box.autocomplete = 'off';
    box.spellcheck = false;
    box.value = this.content;
    box.addEventListener('input', (event) => this.onTyped((event as InputEvent).isComposing));
    box.addEventListener('compositionend', () => this.onTyped());
    box.addEventListener('blur', () => this.blur());
    box.addEventListener('keydown', (event) => {
      const { key, isComposing, shiftKey } = event as KeyboardEvent;
      if (key === 'Enter' && !isComposing && !this.multiline) this.blur();
      const next = key === 'Tab' && fieldBeside(this, shiftKey ? -1 : 1);
      if (!next) return;
      event.preventDefault();
      next.focus();
    });
    return box;
  }

  /** What is being composed is left alone until it's done. */
  private onTyped(isComposing = false): void {
    const { box } = this;
    if (!box) return;
    const { text, caret } = limitTyping(box.value, box.selectionStart ?? box.value.length, this);
    const isCut = !isComposing && text !== box.value;
    if (isCut) {
      box.value = text;
      box.setSelectionRange(caret, caret);
    }
    if (text !== this.content) {
      this.content = text;
      this.emit('change');
    }
    if (isCut) this.emit('cut');
  }

  /** Lays the browser's input exactly over ours, wherever it moves. */
  private lay(): void {
    const { box, field, width, height, multiline } = this;
    if (!box) return;
    const corner = this.localToGlobal(0, 0);
    const far = this.localToGlobal(width, height);
    const zoom = Math.abs(far.x - corner.x) / (width || 1);
    const line = multiline ? field.size + field.lineSpacing : field.size * LINE_HEIGHT;
    const room = height - field.size;
    const below = field.verticalAlign === 'top' ? 0 : field.verticalAlign === 'middle' ? room / 2 : room;
    const top = (multiline ? 0 : below) - (line - field.size) / 2;
    const style: Partial<CSSStyleDeclaration> = {
      position: 'absolute',
      boxSizing: 'border-box',
      left: '0',
      top: '0',
      transformOrigin: '0 0',
      transform: `${styleOver(stage.layout)} translate(${Math.min(corner.x, far.x)}px, ${corner.y + top * zoom}px) scale(${zoom})`,
      width: `${width}px`,
      height: `${multiline ? height - top : line}px`,
      margin: '0',
      padding: '0',
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: cssColor(this.color),
      font: faceOf({ text: '' }, field).css,
      lineHeight: `${line}px`,
      textAlign: SIDES[field.align],
      direction: AFTools.textRTL ? 'rtl' : 'ltr',
    };
    if (box.style.transform === style.transform && box.isConnected) return;
    Object.assign(box.style, style);
    this.lift.follow();
  }
}

/** Those that can be touched, in the order in which they are drawn. */
function fieldsIn(object: DisplayObject): TextInput[] {
  if (!(object instanceof TextInput))
    return object instanceof Container ? object.children.flatMap(fieldsIn) : [];
  const { x, y } = object.localToGlobal(object.width / 2, object.height / 2);
  return stage.hitTest(x, y) === object ? [object] : [];
}

/** Where Tab leads. */
function fieldBeside(input: TextInput, step: number): TextInput | undefined {
  const fields = fieldsIn(stage);
  return fields[fields.indexOf(input) + step];
}
