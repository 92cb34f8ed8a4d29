// Keeps drawn pieces of text side by side on a few large pages, so that a whole screen of text is one draw call.
import { AtlasPage, type Place, type Wanted } from './AtlasPage';

/** Calls of `dropIdlePages`. */
const MAX_IDLE = 40;

const pages: AtlasPage[] = [];

/** Ground to draw on. Whoever nobody uses loses it when there's no other left. */
export function findPlace(wanted: Wanted): Place {
  for (const reuse of [false, true]) {
    // The last one has most room.
    for (let i = pages.length - 1; i >= 0; i--) {
      const place = (pages[i] as AtlasPage).find(wanted, reuse);
      if (place) return place;
    }
  }
  const page = new AtlasPage();
  pages.push(page);
  return page.find(wanted, false) as Place;
}

export const usePlace = (place: Place): void => count(place, 1);
export const releasePlace = (place: Place): void => count(place, -1);

function count(place: Place, users: number): void {
  place.users += users;
  place.row.users += users;
  place.page.users += users;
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
export const atlasUse = (): { pages: number; pieces: number } => ({
  pages: pages.length,
  pieces: pages.reduce((sum, page) => sum + page.countUsed(), 0),
});
