// A button: it gives way under the finger, and can stay pressed as a check or radio button. Layouts show the pressed
// state by the pages of "selected": 0 off, 1 on.
import { type TouchEvent, Tween } from '#engine/index';
import { Controller } from './Controller';
import type { ComponentDescription } from './description';
import { dragStarted } from './drag';
import type { ClickEvent } from './KitObject';
import { Label } from './Label';

/** ms */
const PRESS = 60;
const PRESSED = 0.94;

export class Button extends Label {
  readonly isButton = true;
  /** Clicks make no sound. */
  silent = false;
  private mode: 'plain' | 'check' | 'radio' = 'plain';
  private pressedScale = PRESSED;
  private pressedBy = -1;
  private readonly chosen = new Controller('selected', ['off', 'on']);

  constructor() {
    super();
    this.opaque = true;
    this.on('touchBegin', this.press, this);
    this.on('touchEnd', this.release, this);
    this.on('releaseOutside', this.release, this);
  }

  override getController(name: string): Controller | null {
    return super.getController(name) ?? (name === 'selected' ? this.chosen : null);
  }

  protected override onBuilt({ button }: ComponentDescription): void {
    this.mode = button?.mode ?? 'plain';
    this.pressedScale = button?.downScale ?? PRESSED;
    this.silent = button?.silent ?? false;
  }

  private press({ touchId }: TouchEvent): void {
    this.pressedBy = touchId;
    dragStarted.add(this.onDrag, this);
    this.scaleTo(this.pressedScale);
  }

  private release(): void {
    if (this.pressedBy < 0) return;
    this.pressedBy = -1;
    dragStarted.remove(this.onDrag, this);
    this.scaleTo(1);
  }

  /** The finger scrolls instead. */
  private onDrag(touchId: number): void {
    if (touchId === this.pressedBy) this.release();
  }

  /** Around the middle, without moving the button itself. */
  private scaleTo(scale: number): void {
    const body = this.displayListContainer;
    body.anchorX = body.x = this.width / 2;
    body.anchorY = body.y = this.height / 2;
    Tween.get(body, { override: true }).to({ scaleX: scale, scaleY: scale }, PRESS);
  }

  get selected(): boolean {
    return this.chosen.selectedIndex === 1;
  }

  set selected(selected: boolean) {
    if (selected === this.selected) return;
    this.chosen.selectedIndex = selected ? 1 : 0;
    this.raise('selected');
  }

  /** Told when the button is switched on or off, by a tap or by code. */
  onSelected(fn: () => unknown, owner?: object): void {
    this.on('selected', fn, owner);
  }

  /** Switches a page on, and shows whether it's the current one; a check button of two pages switches it off again. */
  tieToPage(controller: Controller, page: number): void {
    if (this.mode === 'plain' || controller.pageCount > 2) this.mode = 'radio';
    const other = page === 0 ? 1 : 0;
    controller.follow((current) => {
      this.selected = current === page;
    });
    this.onSelected(() => {
      if (this.selected) controller.selectedIndex = page;
      else if (controller.selectedIndex === page && this.mode === 'check') controller.selectedIndex = other;
    });
  }

  /** The state and the page change before the click is told. */
  override takeClick(event: ClickEvent): void {
    if (this.mode === 'check') this.selected = !this.selected;
    else if (this.mode === 'radio') this.selected = true;
    super.takeClick(event);
  }

  override dispose(): void {
    dragStarted.remove(this.onDrag, this);
    this.chosen.dispose();
    super.dispose();
  }
}
