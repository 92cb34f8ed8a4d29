// A place that matters on the map of the whole world; a tap goes there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { EmperorData } from '#data/emperor/EmperorData';
import { CMapData } from '#map/data/CMapData';
import { e } from '#types/events';
import { WMPType } from '#types/map';
import type { UI_ComPos } from '#ui/bindings/WorldMapRes';
import { UIComponent } from '#ui/framework/UIComponent';
import type { WMPData } from './worldMarks';

/**
 * Turns one mark of the overview into a sign, or into a city with its name and holder. The mark is
 * stored first and the look derived from it, so the look can be refreshed later without new data.
 * A tap doesn't move anything itself: it dispatches e19002 with the tile of the mark held at that
 * moment, and whoever listens does the rest.
 */
const HELD_BY = 20788;
const NOBODY = 20780;
const GUARDED_BY = 20815;
const NO_EMPEROR = 20790;

/** Pages of `PosType`. */
const SIGNS: Partial<Record<WMPType, number>> = {
  [WMPType.TYPE_SELF]: 1,
  [WMPType.TYPE_GANG_MASTER]: 2,
  [WMPType.TYPE_GANG_MEMBER]: 3,
  [WMPType.TYPE_GANG_LAND]: 4,
  [WMPType.TYPE_CURRENT_POS]: 6,
  [WMPType.TYPE_BUFF_TOWNER]: 7,
};

/** Pages of `CityModel`. */
const enum Look {
  Sign = 0,
  City = 1,
  /** The player's alliance wants to fight for it. */
  Claimed = 2,
}

export class WMapPoint extends UIComponent<UI_ComPos> {
  static {
    register('WMapPoint', this);
  }

  mark: WMPData | null = null;

  protected override regEvent(): void {
    const { btnPos, btnCityName, btnUserName } = this.view;
    for (const button of [btnPos, btnCityName, btnUserName])
      button.onClick(
        () => this.mark && CGame.dispatchEvent(e.e19002, this.mark.xTile, this.mark.yTile),
        this,
      );
  }

  setData(mark: WMPData): void {
    this.mark = mark;
    this.syncMCApplyInfo();
  }

  syncMCApplyInfo(): void {
    const { mark, view } = this;
    if (!mark) return;
    const { type, xTile, yTile } = mark;
    view.btnPos.PosType.selectedIndex = SIGNS[type] ?? 0;
    view.CityModel.selectedIndex = Look.Sign;
    // The other types are done with their sign; the lines below need a city or the emperor's seat.
    if (type !== WMPType.TYPE_MINGCHEN && type !== WMPType.TYPE_EMPEROR) return;
    const isEmperors = type === WMPType.TYPE_EMPEROR;
    const row = CMapData.it().getWorldCityConfigByPos(xTile, yTile);
    // Needs an alliance and the MCData service; if either is missing, the place gets the plain
    // city look.
    const isClaimed =
      !isEmperors && App.P.getGangId() > 0 && service('MCData')?.IsSelfApplyCity(row?.Id ?? 0);
    view.CityModel.selectedIndex = isClaimed ? Look.Claimed : Look.City;
    view.btnCityName.Type.isOn = isEmperors;
    view.btnCityName.title = CMapData.it().getWorldCityNameByPos(xTile, yTile);
    view.btnUserName.title = isEmperors ? emperor() : holderOf(mark, Number(heroOf(row?.Hero)));
  }
}

/**
 * The first number of the cell, nested or not: [[7, 3], [8]] and [7, 8] both give 7, an empty list
 * gives 0.
 */
const heroOf = (cell = ''): number => [listCell<number | number[]>(cell)[0] ?? 0].flat()[0] ?? 0;

function holderOf({ gangCode, userName }: WMPData, hero: number): string {
  // A player who holds the place goes before its guard. A hero number without a table row ends at
  // NOBODY, like 0.
  if (userName) return LMgr.Targs(HELD_BY, playerText(gangCode), playerText(userName));
  const guard = hero > 0 ? csvMgr.getDataById('Hero', hero) : null;
  return guard ? LMgr.Targs(GUARDED_BY, LMgr.TC(guard.Name)) : LMgr.TN(NOBODY);
}

function emperor(): string {
  const store = EmperorData.it();
  // While the activity is open no name is shown, even if the store has one; an empty name falls
  // back to NO_EMPEROR as well.
  return (!store.emperorOpenActivity.isOpen && store.isEmperorData()?.UName) || LMgr.TN(NO_EMPEROR);
}
