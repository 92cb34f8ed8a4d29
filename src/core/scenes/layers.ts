// Named layers: plain ones for maps and battles, and components of the UI kit for windows.
import { Container } from '#engine/index';
import { Component } from '#kit/index';

export class BaseSpriteLayer extends Container {
  constructor(name: string) {
    super();
    this.name = name;
  }
}

/** The tutorial knows touched objects by the names above them: all three objects of a layer bear its name. */
export class BaseUILayer extends Component {
  constructor(name: string) {
    super();
    this.name = name;
    this.displayListContainer.name = name;
  }
}
