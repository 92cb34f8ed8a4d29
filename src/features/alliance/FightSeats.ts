// The armies of a side in a fight: a head for each, and places that others can take.
import { getPlayerHeadUrl } from '#data/items/names';
import type { Controller, List, TextView } from '#kit/index';
import type { MarchData } from '#protocol/index';
import type { UI_FightListPlayerIcon } from '#ui/bindings/UnionRes';
import type { ShowRows } from '#ui/framework/Owner';
import { UIBase } from '#ui/framework/UIBase';
import { UIComponent } from '#ui/framework/UIComponent';

/** Pages of a seat's `ActModel`. */
export const enum Seat {
  Taken = 0,
  Free = 1,
  Closed = 2,
  Call = 3,
}
/**
 * `march` is null for the one place that `placesOf` adds, and `seat` then says what kind of place
 * it is.
 */
export interface Place {
  march: MarchData | null;
  seat: Seat;
}

/**
 * Counts the added place as well, so a side never shows more than five.
 */
const MOST = 5;

/**
 * Cuts what is too much without a word. Of seven armies, five are shown if `free` is left out;
 * with it, four and the added place. No armies with `free` still give one place.
 */
export const placesOf = (marches: readonly MarchData[], free?: Seat): Place[] => {
  const taken = marches.map((march) => ({ march, seat: Seat.Taken }));
  return free === undefined
    ? taken.slice(0, MOST)
    : [...taken.slice(0, MOST - 1), { march: null, seat: free }];
};

interface SideView {
  /** Page 1 for a side without armies, of which there's only a word. */
  isEmpty: Controller;
  leader: TextView;
  nobody: TextView;
  seats: List<UI_FightListPlayerIcon>;
}

export class FightSeats extends UIBase {
  private readonly showPlaces: ShowRows<Place>;

  constructor(private readonly view: SideView) {
    super();
    this.showPlaces = this.rowsOf(view.seats, UnionFightListPlayerIcon);
  }

  show(text: string, places: readonly Place[]): void {
    const { isEmpty, leader, nobody } = this.view;
    // Goes by places, not armies: a side with nobody but a free seat isn't empty.
    isEmpty.isOn = places.length === 0;
    // Both texts are set, so it doesn't matter which of them the page shows.
    leader.text = nobody.text = text;
    this.showPlaces(places);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.giveBack();
  }
}

export class UnionFightListPlayerIcon extends UIComponent<UI_FightListPlayerIcon> {
  show({ march, seat }: Place): void {
    this.viewName = march ? 'taken' : 'free';
    this.view.ActModel.selectedIndex = seat;
    // Cells are used again for other places, so a seat without an army must drop the head it may
    // have shown.
    this.view.imgLoader.url = march ? getPlayerHeadUrl(march.UHead) : '';
  }
}
