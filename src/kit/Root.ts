// The component on the stage that holds all windows.
import type { Container } from '#engine/index';
import { Component } from './Component';
import { buttonClicks } from './clicks';
import type { KitObject } from './KitObject';

export class Root extends Component {
  constructor() {
    super();
    this.name = 'uiRoot';
  }

  /** Puts the root on top of an engine container. */
  attach(container: Container): void {
    container.addChild(this.displayObject);
  }

  onButtonClick(fn: (button: KitObject) => void): void {
    buttonClicks.push(fn);
  }
}

export const root = new Root();
