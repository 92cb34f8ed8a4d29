// Where the player looks at the world, and when his city is out of sight the way back to it.
import { CGame } from '#core/hub/CGame';
import { AT_PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { Component } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import { MapMgr } from '#map/messages/MapMgr';
import { type Box, wayToFreePlace } from '#map/world/freePlace';
import { e } from '#types/events';
import type { UI_PosInfo, UI_WorldReturnArrow } from '#ui/bindings/HudRes';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Shows the coordinates that the map looks at, and an arrow with the distance back to the player's
 * city. HudWorldPlace writes its text once at the start and again on e10015. HudWayHome starts
 * hidden and waits for e10016, which brings distance, angle and a spot; it then moves that spot
 * clear of the boxes that `edges` returns. A tap on the arrow resets the search position and asks
 * for the map around the own city.
 */
const HOME = 20816;
/** Above it the player's head and his numbers stand. */
const HEAD = 286;

export class HudWorldPlace extends UIComponent<UI_PosInfo> {
  override onInit(): void {
    const { x, y } = CMapData.it().getCurrentViewPos();
    this.show(x, y);
  }

  protected override regEvent(): void {
    const { btnJump, btnFavorit } = this.view;
    btnJump.onClick(() => {
      const { x, y } = CMapData.it().getCurrentViewPos();
      CGame.ui.showPanel('WorldJumpPanel', x, y);
    }, this);
    btnFavorit.onClick(() => CGame.ui.showPanel('WorldFavoritesPanel'), this);
    this.listen(e.e10015, this.show);
  }

  private show(x: number, y: number): void {
    this.view.txtInfo.text = LMgr.Targs(AT_PLACE, x, y);
  }
}

export class HudWayHome extends UIComponent<UI_WorldReturnArrow> {
  /** Where the player looks stands there. */
  private place!: Component;
  private edges!: () => Box[];

  /** `edges`: what lies over the map at its sides. */
  override onInit(place: Component, edges: () => Box[]): void {
    this.place = place;
    // Kept as a function and called for each placement, so that boxes which have moved or gone
    // since are taken into account.
    this.edges = edges;
    this.view.visible = false;
    this.view.txtPosStr.text = LMgr.TN(HOME);
  }

  protected override regEvent(): void {
    this.view.onClick(this.goHome, this);
    this.listen(e.e10016, this.point);
    this.listen(e.e10014, () => {
      // This only hides the arrow. It comes back with the next e10016 for which the city is far
      // and the land is shown.
      if (!CMapData.it().showsLand) this.view.visible = false;
    });
  }

  private point(distance: string, angle: number, [x, y]: [number, number], isFar: boolean): void {
    const { view } = this;
    view.visible = isFar && CMapData.it().showsLand;
    // A hidden arrow keeps its old place and texts; they are all set again before it is of use.
    if (!view.visible) return;
    // The event gives the middle, the search wants the corner: for x 300 and a width of 100, left
    // is 250.
    const [left, top] = this.freePlaceFor(x - view.width / 2, y - view.height / 2);
    // The search works in stage coordinates, where `frame` has uiTopOffset added, so it is taken
    // off again here.
    view.setXY(left, top - CGame.uiTopOffset);
    view.txtPos.text = distance;
    view.bgArrow.rotation = angle;
  }

  /** On the stage: a tap on it is meant for nothing else. */
  private freePlaceFor(left: number, top: number): [left: number, top: number] {
    const { width, height } = this.view;
    const box = { left, top, right: left + width, bottom: top + height };
    const frame = {
      left: 0,
      right: CGame.stageWidth,
      top: HEAD + CGame.uiTopOffset,
      bottom: this.place.y + CGame.uiTopOffset,
    };
    const way = wayToFreePlace(box, frame, this.edges());
    // Without a way the arrow keeps its left edge and is only held above the lower border: with
    // bottom 1000, height 80 and top 950 it lands at 920.
    return way ? [left + way.x, top + way.y] : [left, Math.min(top, frame.bottom - height)];
  }

  private goHome(): void {
    const { selfInfo } = CMapData.it();
    CMapData.it().upateSearchPos(0, 0);
    MapMgr.it().sendWorldMapInfo(selfInfo.xTile, selfInfo.yTile);
  }
}
