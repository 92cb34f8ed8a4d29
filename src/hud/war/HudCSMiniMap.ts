// The chart of the sea in a war between servers: where everybody's city stands, and what of it is on the screen.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { register } from '#core/registry';
import { GlobalData } from '#data/player/GlobalData';
import { Point } from '#engine/index';
import { type ClickEvent, createView } from '#kit/index';
import { CMapData } from '#map/data/CMapData';
import { wars } from '#map/data/wars';
import { MapMgr } from '#map/messages/MapMgr';
import { e } from '#types/events';
import { type UI_CSMiniMap, UI_CSMiniMapFlag } from '#ui/bindings/HudRes';
import { UIComponent } from '#ui/framework/UIComponent';

const CHART = 'CS_MiniMap_png';
const TITLE = 21824;
const STREAKS = 21897;

const enum Flag {
  Own = 1,
  Other = 2,
}

interface Tile {
  x: number;
  y: number;
}

const scratch = new Point();

export class HudCSMiniMap extends UIComponent<UI_CSMiniMap> {
  static {
    register('HudCSMiniMap', this);
  }

  /** By player. */
  private readonly flags = new Map<number, UI_CSMiniMapFlag>();
  private centre: Tile = { x: 0, y: 0 };

  override onInit(): void {
    const { view } = this;
    view.mapBg.imgMap.url = CHART;
    this.captions({ txtTitle: TITLE, txtTipDesc: STREAKS });
    view.comScreen.visible = false;
    view.comScreen.touchable = false;
  }

  protected override regEvent(): void {
    const { btnTitle, btnHideTip, mapBg } = this.view;
    btnTitle.onClick(() => this.syncView(!this.view.IsOpen.isOn), this);
    btnHideTip.onClick(() => {
      GlobalData.IsShowCSTipInfo = btnHideTip.selected;
    }, this);
    mapBg.onClick(this.goThere, this);
    this.listen(e.e100106, this.syncDisplay);
    this.listen(e.e20102, this.syncDisplay);
    this.listen(e.e20022, this.syncDisplay);
    this.listen(e.e10015, this.follow);
  }

  /** Unfolded or folded. */
  syncView(isOpen: boolean): void {
    this.view.IsOpen.isOn = isOpen;
    this.syncDisplay();
  }

  // ---- what it shows -----------------------------------------------------------------------------------------------

  /** Pixels of the chart for a tile; none while no war is on show. */
  private get tile(): { width: number; height: number } | null {
    const map = CMapData.it();
    const { width, height } = this.view.mapBg;
    if (!map.IsInCSMap || map.getMapRow() === 0 || map.getMapCol() === 0) return null;
    return { width: width / map.getMapRow(), height: height / map.getMapCol() };
  }

  private syncDisplay(): void {
    this.view.btnHideTip.selected = GlobalData.IsShowCSTipInfo;
    const { tile } = this;
    if (!tile) return;
    const { selfInfo } = CMapData.it();
    const own = App.P.getUserId();
    const cities = new Map(wars.chart);
    if (selfInfo.objId) cities.set(own, { x: selfInfo.xTile, y: selfInfo.yTile });
    for (const [user, flag] of this.flags) flag.visible = cities.has(user);
    for (const [user, { x, y }] of cities) {
      const flag = this.flags.get(user) ?? this.raiseFlag(user, user === own ? Flag.Own : Flag.Other);
      flag?.setXY(x * tile.width, y * tile.height);
    }
    this.frameScreen();
  }

  private raiseFlag(user: number, type: Flag): UI_CSMiniMapFlag | null {
    const flag = createView(UI_CSMiniMapFlag);
    if (!flag) return null;
    flag.touchable = false;
    flag.Type.selectedIndex = type;
    this.view.mapBg.addChild(flag);
    this.flags.set(user, flag);
    return flag;
  }

  private follow(x: number, y: number): void {
    this.centre = { x, y };
    this.frameScreen();
  }

  private frameScreen(): void {
    const { tile, centre } = this;
    if (!tile || (centre.x <= 0 && centre.y <= 0)) return;
    const map = CMapData.it();
    const { comScreen, mapBg } = this.view;
    const width = Math.ceil(CGame.stageWidth / map.getTileWidth()) * tile.width;
    const height = Math.ceil((2 * CGame.stageHeight) / map.getTileHeight()) * tile.height;
    const inside = (place: number, room: number): number => Math.max(0, Math.min(place, room));
    comScreen.setSize(width, height);
    comScreen.setXY(
      mapBg.x + inside(centre.x * tile.width - width / 2, mapBg.width - width),
      mapBg.y + inside(centre.y * tile.height - height / 2, mapBg.height - height),
    );
    comScreen.visible = this.view.IsOpen.isOn;
  }

  /** A city on the chart has its place there, too. */
  private goThere({ stageX, stageY }: ClickEvent): void {
    const { tile } = this;
    const { x, y } = this.view.mapBg.displayObject.globalToLocal(stageX, stageY, scratch);
    if (!tile || x <= 0 || y <= 0) return;
    MapMgr.it().sendWorldMapInfo(Math.floor(x / tile.width), Math.floor(y / tile.height));
  }
}
