// Another player's city, to look around in: nothing moves there but the view. Some buildings can be helped.
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { e } from '#types/events';
import { CityView } from '../city/CityView';
import { boardLocks } from '../data/boardLocks';
import { LookMapData } from '../data/LookMapData';
import { tutorial } from '../data/tutorial';
import { GMapSubCityDuplicate } from '../layers/GMapSubCityDuplicate';
import { type Grip, MapFingers } from '../view/MapFingers';

/** Fingers only move the view, while the tutorial lets them. */
const look: Grip = {
  // True while the tutorial forbids dragging. The other calls do nothing, so a tap or a carry
  // changes nothing here.
  press: () => !tutorial.allowsDrag,
  carry: () => undefined,
  release: () => undefined,
  panBegins: () => undefined,
  tap: () => undefined,
};

export class LookMapMain extends CityView {
  static {
    register('LookMapMain', this);
  }

  readonly fingers = new MapFingers(this.camera, look);
  private readonly nextArea = new GMapSubCityDuplicate();
  protected readonly hasBirds = true;

  constructor() {
    super('lookMapLayer', { smallest: 1, normal: 1.2, largest: 1.8 }, true);
    // The order of the list is the order of drawing: the ground goes in first and lies lowest, the
    // menus go in last and lie over everything else.
    for (const layer of [this.ground, this.board, this.over, this.sky, this.menus]) this.map.addChild(layer);
  }

  protected override regEvent(): void {
    this.takeTouches();
    CGame.event.on(e.e20071, this.menus.refresh, this.menus);
    CGame.event.on(e.e99999, boardLocks.syncMapActLockedList, this);
    // Without a next position the layer for the next area stays out of the board.
    const battle = LookMapData.it().getNextUnlockPos();
    if (battle) {
      this.board.addChild(this.nextArea);
      this.nextArea.show(...battle, true);
    }
  }

  override onDestroy(): void {
    // The listeners were added under two owners, the menus and this map, so both have to be
    // cleared. Clearing only one would leave the other's listeners behind.
    CGame.event.clear(this.menus);
    CGame.event.clear(this);
    this.nextArea.clear();
    super.onDestroy();
  }
}
