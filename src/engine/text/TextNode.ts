// What the drawing library draws of a text: the places of its pieces on the atlas.
import { Quad, QuadsNode } from '../display/QuadsNode';
import type { Place } from './AtlasPage';
import { releasePlace } from './TextAtlas';

class Piece extends Quad {
  place: Place | null = null;
}

export class TextNode extends QuadsNode<Piece> {
  /** Shows a place as the piece of that number, its texture's corner at the given pixel. */
  put(index: number, place: Place, x: number, y: number, density: number): void {
    const quad = this.quads[index] ?? this.add(new Piece());
    const former = quad.place;
    quad.place = place;
    quad.texture = place.texture;
    const { bounds } = quad;
    bounds.minX = (x + place.left) / density;
    bounds.minY = (y + place.top) / density;
    bounds.maxX = bounds.minX + place.texture.frame.width / density;
    bounds.maxY = bounds.minY + place.texture.frame.height / density;
    if (former) releasePlace(former);
  }

  /** Forgets all pieces from that number on. */
  end(count: number): void {
    for (const { place } of this.quads.splice(count)) if (place) releasePlace(place);
    this.settle();
  }
}
