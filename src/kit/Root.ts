// The component on the stage that holds all windows.
import type { Container } from '#engine/index';
import { Component } from './Component';
import { reports } from './clicks';
import type { KitObject } from './KitObject';

export class Root extends Component {
  /** Packages that come and go, clicks that should be heard, and buttons clicked anywhere, also outside the root. */
  readonly reports = reports;
  private readonly layers = new Set<KitObject>();

  constructor() {
    super();
    this.name = 'uiRoot';
  }

  /** Puts the root on top of an engine container. */
  attach(container: Container): void {
    container.addChild(this.displayObject);
  }

  /** Above the other layers, and below whatever is added directly. */
  addLayer(layer: Component): void {
    layer.removeFromParent();
    this.addChildAt(layer, this.children.findLastIndex((child) => this.layers.has(child)) + 1);
    this.layers.add(layer);
  }

  override removeChild(child: KitObject): void {
    super.removeChild(child);
    this.layers.delete(child);
  }
}

export const root = new Root();
