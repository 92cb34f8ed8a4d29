// Fits a dialog to what it shows: room above its foot is taken out, and the dialog stays in the middle.
import { type Component, Group, type KitObject } from '#kit/index';

export class DialogFit {
  private taken = 0;

  constructor(
    private readonly dialog: Component & { bgMask: KitObject; comPanel: KitObject },
    /** What stands below the room. */
    private readonly foot?: Group,
  ) {}

  /** In all: 0 gives the dialog its full height again. */
  takeOut(room: number): void {
    const more = room - this.taken;
    this.taken = room;
    const { children, bgMask, comPanel } = this.dialog;
    for (const part of children) if (part !== bgMask && !(part instanceof Group)) part.y += more / 2;
    comPanel.height -= more;
    if (this.foot) this.foot.y -= more;
  }
}
