// Keeps a place of the world map under one of three kinds, or tells the alliance of it.
import { LMgr } from '#core/language/LMgr';
import { worldShareRequirtAc } from '#data/chat/sharePlace';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapMgr } from '#map/messages/MapMgr';
import { UI_WorldAddFavoritesPanel } from '#ui/bindings/SceneRes';
import { UIWindow } from '#ui/framework/UIWindow';

/**
 * Shows the numbers of one tile and lets the player file it under a kind or share it. onInit
 * stores the tile and its object, and the two buttons read them when tapped. Keeping needs only
 * the tile and the chosen page; the object serves sharing alone.
 */
const PLACE = 20433;
const KEEP = 23235;

/** By kind. */
export const KINDS = [23218, 23219, 23220] as const;

export class WorldAddFavoritesPanel extends UIWindow<UI_WorldAddFavoritesPanel> {
  static {
    this.register(UI_WorldAddFavoritesPanel, { title: 20432, closedBy: ['bgMask'] });
  }

  private tile: readonly [x: number, y: number] = [0, 0];
  private object: WorldMapUnitData | null = null;

  /** Without an object it's free ground. */
  override onInit(x: number, y: number, object: WorldMapUnitData | null = null): void {
    const { view } = this;
    this.tile = [x, y];
    this.object = object;
    view.txtPosInfo.text = LMgr.Targs(PLACE, x, y);
    // Buttons and KINDS are paired by position: the second button, index 1, gets text 23219.
    // Reordering one means reordering the other.
    for (const [kind, { txtType }] of [view.btnType1, view.btnType2, view.btnType3].entries())
      txtType.text = LMgr.TN(KINDS[kind]);
    view.btnAddFavorites.title = LMgr.TN(KEEP);
  }

  protected override regEvent(): void {
    const { btnAddFavorites, shareBtn } = this.view;
    btnAddFavorites.onClick(this.keep, this);
    shareBtn.onClick(() => worldShareRequirtAc(this.object, ...this.tile), this);
  }

  private keep(): void {
    // If the check finds the place among those kept, nothing is sent and the window stays open.
    if (CMapData.it().checkFavoritePos(...this.tile)) return;
    MapMgr.it().sendAddFavorite(...this.tile, this.view.FavoriteType.selectedIndex);
    this.hiddenSelf();
  }
}
