// Pictures that lie at fixed places of the world, over its ground: roads, shores, whatever a map has besides its tiles.
import { BaseSpriteLayer } from '#core/scenes/layers';
import { csvMgr } from '#core/tables/csvMgr';
import { fromTable } from '#core/tables/fromTable';
import { CORNER, MapPicture } from '../view/MapPicture';
import type { Ground } from './Ground';
import type { Sight } from './Sight';

interface Place {
  image: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Of those with the same picture only the first counts. */
const places = fromTable('MapImages', [] as Place[], ({ list }) =>
  list
    .map(({ Image, X, Y, ImageWidth, ImageHeight }) => ({
      image: Image,
      x: X,
      y: Y,
      width: ImageWidth,
      height: ImageHeight,
    }))
    .filter(({ image }, i, all) => all.findIndex((other) => other.image === image) === i),
);

export class WorldPictures extends BaseSpriteLayer implements Ground {
  readonly isBare = false;
  /**
   * Keyed by the row object, not by its image name: a picture is found again only while places()
   * hands out the same objects.
   */
  private readonly shown = new Map<Place, MapPicture>();

  constructor() {
    super('bgImageLayer');
    this.touchChildren = false;
  }

  look({ left, top, right, bottom }: Sight): void {
    // Most maps have none.
    if (!csvMgr.hasData('MapImages')) return;
    for (const place of places()) {
      const { x, y, width, height } = place;
      // A place that merely touches the edge is out of sight: with x 100 and width 50 it ends at
      // 150, so it isn't near when left is 150.
      const isNear = x + width > left && x < right && y + height > top && y < bottom;
      if (isNear) this.lay(place);
      else this.take(place);
    }
  }

  private lay(place: Place): void {
    // look() comes here again and again while the place stays in sight; without this a second
    // picture would cover the first, and take() could no longer reach the older one.
    if (this.shown.has(place)) return;
    const picture = new MapPicture(CORNER);
    picture.x = place.x;
    picture.y = place.y;
    picture.show(place.image);
    this.shown.set(place, picture);
    this.addChild(picture);
  }

  private take(place: Place): void {
    const picture = this.shown.get(place);
    if (!picture) return;
    this.shown.delete(place);
    picture.show('');
    // The picture isn't kept for later: when the place comes back into sight, lay() makes a new
    // one.
    picture.removeFromParent();
  }

  clear(): void {
    for (const place of [...this.shown.keys()]) this.take(place);
  }
}
