// A place that the player keeps: what stood there, its name and its numbers.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { AT_PLACE, LV_SHORT, NOT_IN_WAR } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { getPlayerHeadUrl } from '#data/items/names';
import { tell } from '#data/tell';
import { Rectangle } from '#engine/index';
import { showBeast } from '#features/worldBoss/dragon';
import { CMapData } from '#map/data/CMapData';
import { mapFiles } from '#map/data/mapFiles';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { wars } from '#map/data/wars';
import { MapMgr } from '#map/messages/MapMgr';
import { MapObjType } from '#protocol/index';
import type { TFData } from '#types/records';
import type { UI_WorldFavoritesCell } from '#ui/bindings/SceneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { Figure } from '#ui/common/icons/Figure';
import { UIComponent } from '#ui/framework/UIComponent';

/**
 * Draws one kept place in a list and handles its taps. The panel calls `show` with a record and
 * the editing state, and may do so again with another record, so what one place has set must be
 * set anew or hidden for the next. `show` picks one of four looks: a ruler, a monster, a building
 * or free ground. A tick is written into the record itself, which is how the panel learns of it.
 */
const FREE = 20621;
const SERVER_COLORS = 4;
const BEAST_HEIGHT = 84;

/** Pages of `Type`. */
const enum Look {
  /**
   * The numbers are page indexes of the view's controller and have to stay in step with its pages.
   */
  Player = 0,
  Monster = 1,
  Building = 2,
  Free = 3,
}

/**
 * Kinds that aren't listed, resources for one, get the look of a building.
 */
const LOOKS: Partial<Record<MapObjType, Look>> = {
  [MapObjType.Player]: Look.Player,
  [MapObjType.Camp]: Look.Player,
  [MapObjType.Monster]: Look.Monster,
  [MapObjType.DragonComing]: Look.Monster,
};

/** These are told apart by their levels. */
const WITH_LEVEL: readonly MapObjType[] = [MapObjType.Monster, MapObjType.Resource, MapObjType.DarkFortress];

export class WorldFavoritesCell extends UIComponent<UI_WorldFavoritesCell> {
  static {
    register('WorldFavoritesCell', this);
  }

  private head!: ComPlayerHeadIcon;
  /** Beasts move. */
  private figure: Figure | null = null;
  /**
   * Null until the first `show`; both click handlers check for that.
   */
  private place: TFData | null = null;

  override onInit(): void {
    const { faceIcon, imgTile } = this.view;
    this.head = this.own(ComPlayerHeadIcon.on(faceIcon));
    // Woods stand higher than their tile.
    imgTile.displayObject.mask = new Rectangle(0, 0, imgTile.width, imgTile.height);
  }

  protected override regEvent(): void {
    const { bgMask, btnSelected } = this.view;
    bgMask.onClick(this.goThere, this);
    btnSelected.onClick(() => {
      // The tick is kept in the record, not in the cell, so it outlasts the reuse of this cell for
      // another row.
      if (this.place) this.place.isSelected = btnSelected.selected;
    }, this);
  }

  show(place: TFData, isEdited: boolean): void {
    const { view } = this;
    const { posX, posY, serverId, mapData } = place;
    this.place = place;
    view.txtPos.text = LMgr.Targs(AT_PLACE, posX, posY);
    view.EditModel.isOn = isEdited;
    view.btnSelected.selected = place.isSelected;
    this.showServer(serverId);
    // Without mapData the place counts as free ground, and the picture is chosen by its position.
    if (mapData) this.showObject(mapData);
    else {
      view.Type.selectedIndex = Look.Free;
      view.txtName.text = LMgr.TN(FREE);
      view.imgTile.url = mapFiles.getGroundPicture(posX, posY);
    }
  }

  private showObject(unit: WorldMapUnitData): void {
    const { Type, txtName, imgIcon, comSpace } = this.view;
    const { type, cfgID } = unit;
    // A camp is drawn like a player's city, with its ruler's name, head and level, and is done at
    // the return below. The other kinds take name and picture from the tables.
    const look = LOOKS[type] ?? Look.Building;
    Type.selectedIndex = look;
    if (look === Look.Player) {
      txtName.text = unit.userName;
      this.head.setIcon(getPlayerHeadUrl(unit.faceUrl));
      this.head.setPlayerLv(unit.userLev);
      return;
    }
    const model = CMapData.it();
    const name = model.getCfgTypeName(type, cfgID);
    // A level is added for three kinds only; the others show the bare name.
    txtName.text = WITH_LEVEL.includes(type)
      ? `${name} ${LMgr.Targs(LV_SHORT, model.getResLevel(type, cfgID))}`
      : name;
    const isBeast = type === MapObjType.DragonComing;
    // Set in both cases, because the cell may have shown a beast before. The picture is emptied
    // for a beast, or that of the former row would stay behind it.
    comSpace.visible = isBeast;
    imgIcon.url = isBeast ? '' : model.getResURL(type, cfgID);
    if (!isBeast) return;
    // Made for the first beast and used again for later ones, so that scrolling doesn't pile up
    // figures.
    this.figure ??= this.own(new Figure(comSpace));
    showBeast(this.figure, cfgID, BEAST_HEIGHT);
  }

  /** Only a place of another server says which. */
  private showServer(id: number): void {
    const { isShowServer, serverNameCell } = this.view;
    // An id of 0 hides the server. As long as the player's own server isn't known, any id above 0
    // is shown.
    isShowServer.isOn = id > 0 && id !== service('LoginMgr')?.getServerInfo()?.Id;
    serverNameCell.title = App.U.getServerName(id);
    // Colours repeat every four servers: 7 gives page 3, 8 gives page 0.
    serverNameCell.Color.selectedIndex = id % SERVER_COLORS;
  }

  /** What stands there now is opened, too: the list would lie over it. */
  private goThere(): void {
    if (!this.place) return;
    const { posX, posY } = this.place;
    // Checked before anything is sent, so that after a refusal the list stays open.
    if (wars.isBeyondSea(posX, posY)) {
      tell(NOT_IN_WAR);
      return;
    }
    MapMgr.it().sendWorldMapInfo(posX, posY, true);
    CGame.ui.hidePanelByName('WorldFavoritesPanel');
  }
}
