// The button over a building of a visited city: help for its sick and its scholars, and the gift of the palace.
import { register } from '#core/registry';
import type { Point } from '#engine/index';
import { BuildType } from '#protocol/index';
import { MenuCode } from '#types/menuCode';
import type { UI_SceneCityTileMenu } from '#ui/bindings/SceneRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { LookMapData } from '../data/LookMapData';
import type { MapUnitData } from '../data/MapUnitData';
import { visits } from '../data/visits';
import { MapMgr } from '../messages/MapMgr';
import { SceneFastMenu } from './SceneFastMenu';

const OFFERS: { readonly [Type in BuildType]?: MenuCode } = {
  [BuildType.Hospital]: MenuCode.VisitHelp,
  [BuildType.Research]: MenuCode.VisitHelp,
  [BuildType.MainCity]: MenuCode.VisitAward,
};

/** What the player can still do there today; 0 for nothing. */
export function visitOffer({ objId, buildType }: MapUnitData): MenuCode | 0 {
  // The type decides what can be offered at all. A type without an entry in OFFERS yields
  // undefined here, and the next line turns that into 0.
  const offer = OFFERS[buildType as BuildType];
  // The touched mark is asked by the id of this one building, the count by its type, so either can
  // rule the button out alone.
  if (!offer || visits.IsVisitTouched(objId) || LookMapData.it().getVisitCount(buildType) <= 0) return 0;
  // Only the award has this further limit. With VisitAward and 0 awards left the result is 0,
  // while VisitHelp passes through unchanged.
  return offer === MenuCode.VisitAward && visits.getVisitMainCityAwardLastNum() <= 0 ? 0 : offer;
}

export class VisitMenu extends UIComponent<UI_SceneCityTileMenu> {
  static {
    register('VisitMenu', this);
  }

  private unit: MapUnitData | null = null;
  private button!: SceneFastMenu;

  override onInit(): void {
    this.button = this.own(SceneFastMenu.on(this.view.btnOne));
    this.button.view.onClick(this.act, this);
  }

  show(unit: MapUnitData): void {
    this.unit = unit;
    this.refresh();
  }

  refresh(): void {
    // No unit gives 0 as well, so one path both shows the button and hides it.
    const offer = this.unit ? visitOffer(this.unit) : 0;
    this.view.MenuType.selectedIndex = offer ? 1 : 0;
    this.button.btnIndex = offer;
  }

  private act(): void {
    const { unit } = this;
    if (!unit) return;
    const host = LookMapData.it().getUserID();
    // Worked out anew on the click, since the answer may have changed since the last refresh. On 0
    // neither message goes out.
    const offer = visitOffer(unit);
    if (offer === MenuCode.VisitAward) MapMgr.it().sendGetVisitAward(host, unit.objId);
    if (offer === MenuCode.VisitHelp) MapMgr.it().sendVisitHelp(host, unit.objId);
  }

  /** The tutorial points at nothing here. */
  getButtonPos(): Point | null {
    return null;
  }

  clean(): void {
    // Has to come before refresh, which would otherwise offer the old unit's button again.
    this.unit = null;
    this.refresh();
  }
}
