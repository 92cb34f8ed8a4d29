// Keeps a place of the world map under one of three kinds, or tells the alliance of it.
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { worldShareRequirtAc } from '#data/chat/sharePlace';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MapMgr } from '#map/messages/MapMgr';
import { UI_WorldAddFavoritesPanel } from '#ui/bindings/SceneRes';
import { CommonWindow } from '#ui/common/CommonWindow';
import { UIWindow } from '#ui/framework/UIWindow';

declare module '#ui/framework/UIWindow' {
  interface Windows {
    WorldAddFavoritesPanel: WorldAddFavoritesPanel;
  }
}

const TITLE = 20432;
const PLACE = 20433;
const KEEP = 23235;

/** By kind. */
export const KINDS = [23218, 23219, 23220] as const;

export class WorldAddFavoritesPanel extends UIWindow<UI_WorldAddFavoritesPanel> {
  static {
    register('WorldAddFavoritesPanel', this);
  }

  private tile: readonly [x: number, y: number] = [0, 0];
  private object: WorldMapUnitData | null = null;

  constructor() {
    super(UI_WorldAddFavoritesPanel);
  }

  /** Without an object it's free ground. */
  override onInit(x: number, y: number, object: WorldMapUnitData | null = null): void {
    const { view } = this;
    this.tile = [x, y];
    this.object = object;
    this.own(CommonWindow.on(view.comPanel, LMgr.TN(TITLE), this));
    view.txtPosInfo.text = LMgr.Targs(PLACE, x, y);
    for (const [kind, { txtType }] of [view.btnType1, view.btnType2, view.btnType3].entries())
      txtType.text = LMgr.TN(KINDS[kind]);
    view.btnAddFavorites.title = LMgr.TN(KEEP);
  }

  protected override regEvent(): void {
    const { bgMask, btnAddFavorites, shareBtn } = this.view;
    bgMask.onClick(this.hiddenSelf, this);
    btnAddFavorites.onClick(this.keep, this);
    shareBtn.onClick(() => worldShareRequirtAc(this.object, ...this.tile), this);
  }

  private keep(): void {
    if (CMapData.it().checkFavoritePos(...this.tile)) return;
    MapMgr.it().sendAddFavorite(...this.tile, this.view.FavoriteType.selectedIndex);
    this.hiddenSelf();
  }
}
