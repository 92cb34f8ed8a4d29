// A button: it gives way under the finger, and can stay pressed as a check or radio button. Layouts show the pressed
// state by the pages of "selected": 0 off, 1 on.
import { CallList, Tween } from '#engine/index';
import { Controller } from './Controller';
import type { ComponentDescription } from './description';
import type { ClickEvent } from './KitObject';
import { Label } from './Label';

/** ms */
const PRESS = 60;
const PRESSED = 0.94;

export class Button extends Label {
  readonly isButton = true;
  private mode: 'plain' | 'check' | 'radio' = 'plain';
  private pressedScale = PRESSED;
  private readonly chosen = new Controller('selected', ['off', 'on']);
  private readonly changes = new CallList();

  constructor() {
    super();
    this.opaque = true;
  }

  override getController(name: string): Controller | null {
    return super.getController(name) ?? (name === 'selected' ? this.chosen : null);
  }

  override onBuilt(description: ComponentDescription): void {
    super.onBuilt(description);
    this.mode = description.button?.mode ?? 'plain';
    this.pressedScale = description.button?.downScale ?? PRESSED;
    this.on('touchBegin', this.press, this);
    this.on('touchEnd', this.release, this);
    this.on('releaseOutside', this.release, this);
  }

  private press(): void {
    this.scaleListTo(this.pressedScale);
  }

  private release(): void {
    this.scaleListTo(1);
  }

  /** Around the middle, without moving the button itself. */
  private scaleListTo(scale: number): void {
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
    this.changes.run();
  }

  /** Told when the button is switched on or off, by a tap or by code. */
  onSelected(fn: () => unknown, owner?: object): void {
    this.changes.add(fn, owner);
  }

  /** Switches a page on; the button shows whether it is the current one. */
  tieToPage(controller: Controller, page: number): void {
    if (this.mode === 'plain') this.mode = 'radio';
    controller.follow((current) => {
      this.selected = current === page;
    });
    this.onSelected(() => {
      if (this.selected) controller.selectedIndex = page;
    });
  }

  /** The state and the page change before the click is told. */
  override click(event: ClickEvent): void {
    if (this.mode === 'check') this.selected = !this.selected;
    else if (this.mode === 'radio') this.selected = true;
    super.click(event);
  }

  override dispose(): void {
    Tween.removeAll(this.displayListContainer);
    super.dispose();
  }
}
