// Buttons that float at a unit of the city while it's held or placed.
import { type Container, Point, type Rectangle } from '#engine/index';
import type { Component } from '#kit/index';
import { UIComponent } from '#ui/framework/UIComponent';
import type { MapCamera } from '../view/MapCamera';

const GAP = 14;
/** Pixels of the stage where shortcuts lie, and below what one can build; the lower bar is no higher. */
const EDGE = 146;
const BELOW = 360;

/** What the buttons float at. */
interface Placed {
  readonly rect: Rectangle | null;
  readonly centerX: number;
  readonly y: number;
  /** The top of what is seen of it. */
  readonly ridge: number;
}

export abstract class MapOption<
  View extends Component,
  Cell extends Placed = Placed,
> extends UIComponent<View> {
  protected cell: Cell | null = null;
  private camera: MapCamera | null = null;

  putInto(layer: Container, camera: MapCamera, name: string): void {
    this.viewName = name;
    this.isVisible = false;
    this.camera = camera;
    if (this.displayObject) layer.addChild(this.displayObject);
  }

  showAt(cell: Cell | null): void {
    this.cell = cell;
    this.isVisible = cell !== null;
    this.follow();
  }

  /**
   * Once a frame: under the unit's ground, wherever it's carried, but beside the main screen's icons; above the unit where
   * there's no room below.
   */
  follow(): void {
    const { cell, camera, view } = this;
    if (!cell || !camera || !this.isVisible) return;
    const { rect } = cell;
    const { displayObject } = view;
    const width = view.width * displayObject.scaleX;
    const height = view.height * displayObject.scaleY;
    const left = camera.toMapX(EDGE);
    const right = camera.toMapX(camera.stageWidth - EDGE) - width;
    displayObject.x = Math.max(left, Math.min(right, cell.centerX - width / 2));
    const under = cell.y + (rect ? rect.y + rect.height : 0) + GAP;
    const lowest = camera.toMapY(camera.stageHeight - BELOW) - height;
    displayObject.y = under <= lowest ? under : Math.min(lowest, cell.ridge - GAP - height);
  }

  /** The middle of a button on the stage, for the tutorial. */
  protected placeOf(button: Component): Point | null {
    if (!button.displayObject.stage || !this.isVisible) return null;
    return button.displayObject.localToGlobal(button.width / 2, button.height / 2, new Point());
  }
}
