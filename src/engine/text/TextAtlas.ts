// Keeps drawn texts side by side on a few large pages, so that a whole screen of text is one draw call. Equal texts
// share a place; a place that nobody uses any more stays until its ground is needed.
import { AtlasPage, type Place, type Wanted } from './AtlasPage';

const MAX_IDLE = 40;

const pages: AtlasPage[] = [];
const places = new Map<string, Place>();

function forget(place: Place): void {
  places.delete(place.key);
  place.texture.destroy();
}

/** The place of a text: found by its key, or made and drawn. The caller gives it back with `releasePlace`. */
export function takePlace(wanted: Wanted, draw: (place: Place) => void): Place {
  let place = places.get(wanted.key);
  if (!place) {
    place = findPlace(wanted);
    places.set(wanted.key, place);
    draw(place);
  }
  place.users++;
  place.row.users++;
  place.page.users++;
  return place;
}

function findPlace(wanted: Wanted): Place {
  for (const reuse of [false, true]) {
    // The last one has most room.
    for (let i = pages.length - 1; i >= 0; i--) {
      const place = (pages[i] as AtlasPage).find(wanted, reuse);
      if (place) return place;
    }
  }
  const page = new AtlasPage(forget);
  pages.push(page);
  return page.find(wanted, false) as Place;
}

export function releasePlace(place: Place): void {
  place.users--;
  place.row.users--;
  place.page.users--;
}

/** Gives pages back that nobody has used for the last few calls; making one anew takes milliseconds. */
export function dropIdlePages(): void {
  for (const page of [...pages]) {
    page.idle = page.users > 0 ? 0 : page.idle + 1;
    if (page.idle <= MAX_IDLE) continue;
    pages.splice(pages.indexOf(page), 1);
    page.dispose();
  }
}

export function uploadTexts(): void {
  for (const page of pages) page.upload();
}

/** For tests: what the atlas holds now. */
export const atlasUse = (): { pages: number; used: number } => ({
  pages: pages.length,
  used: [...places.values()].filter((place) => place.users > 0).length,
});
