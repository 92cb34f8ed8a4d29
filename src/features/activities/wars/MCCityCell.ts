// A famous city that the player's alliance fights for: who holds it, and how near the alliance is to taking it.
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { CMath } from '#core/runtime/CMath';
import { listCell } from '#core/tables/listCell';
import type { MCCityInfo } from '#data/famousCities/MCCityInfo';
import { MCData } from '#data/famousCities/MCData';
import { getPlayerHeadUrl } from '#data/items/names';
import { type CityRow, cityPicture, cityRow, guardOf, isSmall } from '#features/famousCities/cities';
import { e } from '#types/events';
import type { UI_McCityCell } from '#ui/bindings/ActivityRes';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { ComUnionIcon } from '#ui/common/icons/ComUnionIcon';
import { UIComponent } from '#ui/framework/UIComponent';
import { goToTile } from '#ui/utils/links';

/**
 * Shows one city and its holder: a player, an alliance, or the guard from the tables. setData
 * stores the id, and refresh joins the fixed table row with what MCData knows of the city. An
 * event that names the same id draws it again, and a tap takes the map there.
 */
const ALLIANCE = 21737;
const GUARD = 20809;
const VICTORIES = 21701;

/** Pages of `IconModel`: who holds it. */
const enum Holder {
  Guard = 0,
  Player = 1,
  Alliance = 2,
}

export class MCCityCell extends UIComponent<UI_McCityCell> {
  /**
   * Zero until setData gives an id.
   */
  private city = 0;
  private head!: ComPlayerHeadIcon;
  private badge!: ComUnionIcon;
  private hero!: CHeroItemIcon;

  override onInit(): void {
    const { view } = this;
    this.head = this.own(ComPlayerHeadIcon.on(view.iconPlayer));
    this.badge = this.own(ComUnionIcon.on(view.gangIcon));
    this.hero = this.own(CHeroItemIcon.on(view.iconHero));
    this.hero.isShowType = false;
  }

  protected override regEvent(): void {
    // Other cities send this event too, so the id is compared before drawing.
    this.listen(e.e32027, (city) => city === this.city && this.refresh());
    this.view.onClick(this.goThere, this);
  }

  setData(city: number): void {
    this.city = city;
    this.refresh();
  }

  private refresh(): void {
    const row = cityRow(this.city);
    // An id without a table row changes nothing on the cell.
    if (!row) return;
    const { view } = this;
    const city = MCData.it().getCityInfoByID(this.city);
    view.CityType.isOn = !isSmall(row);
    view.cityNameStr.text = LMgr.TC(row.Name);
    view.loadIcon.url = cityPicture(row);
    // A player's name or an alliance id above 0 makes a holder. With neither, or with no news of
    // the city yet, the guard is shown.
    if (city && (city.userName || city.gangID > 0)) this.showHolder(city);
    else this.showGuard(row);
    // The name, picture and guard come from tables and can be shown already; the score needs the
    // city's own data.
    if (!city) return;
    const [won, needed] = [city.getSelfCurrentWin(), city.maxWin].map((wins) => CMath.numToString(wins));
    view.txtScore.text = LMgr.Targs(VICTORIES, won ?? '', needed ?? '');
  }

  private showHolder({ cityID, userName, gangCode, gangName, gangFlag, gangColor }: MCCityInfo): void {
    const { IconModel, playerName } = this.view;
    // A player goes before his alliance: if both are known, his head is shown and the alliance
    // appears just as the tag before his name.
    IconModel.selectedIndex = userName ? Holder.Player : Holder.Alliance;
    // The head isn't part of the city's record, so it's looked up with the owner; an unknown owner
    // gives an empty head name.
    if (userName) this.head.setIcon(getPlayerHeadUrl(MCData.it().getCityNowOwnerByID(cityID)?.UHead ?? ''));
    else this.badge.setIcon(gangFlag, gangColor);
    playerName.text = userName ? LMgr.Targs(TAGGED, gangCode, userName) : LMgr.Targs(ALLIANCE, gangName);
  }

  private showGuard(row: CityRow): void {
    const guard = guardOf(row);
    // Set before the guard is checked, so that a former holder's icon goes even when no guard is
    // found.
    this.view.IconModel.selectedIndex = Holder.Guard;
    if (!guard) return;
    this.hero.setData(guard.Id);
    this.view.playerName.text = LMgr.Targs(GUARD, LMgr.TC(guard.Name));
  }

  /** The map opens at the city, without windows. */
  private goThere(): void {
    const [x, y] = listCell<number>(cityRow(this.city)?.Pos);
    // Compared with undefined because 0 is a valid coordinate; a city without a position makes the
    // tap do nothing.
    if (x !== undefined && y !== undefined) goToTile(x, y);
  }
}
