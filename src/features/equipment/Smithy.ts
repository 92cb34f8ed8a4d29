// The picture of the smithy on a page, and the fire that burns in it while the page is there.
import { Armature } from '#core/movie/Armature';
import type { Component, Loader } from '#kit/index';

const FIRE = 'tiejiangpu';

interface Page {
  bgLoader: Loader;
  comSpace?: Component;
}

export class Smithy {
  private readonly fire: Armature | null;

  constructor(
    private readonly page: Page,
    picture = 'equip_bg_png',
  ) {
    page.bgLoader.url = picture;
    const { comSpace } = page;
    this.fire = comSpace ? Armature.create(comSpace.displayListContainer, FIRE, FIRE, 0, 0, 0) : null;
  }

  onDestroy(): void {
    this.fire?.destroy();
    this.page.bgLoader.url = '';
  }
}
