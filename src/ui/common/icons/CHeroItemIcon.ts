// The small icon of a hero: his head, quality, stars and level.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { starsOf } from '#data/heroes/stars';
import type { UI_ComHeroIconSmall } from '#ui/bindings/CommonRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { heroPages, levelText } from './heroLooks';

/**
 * Draws a hero's small icon from the Hero table, with level and stars from the player's own hero
 * or from the caller. setData fills everything in one go, and the setters then adjust single
 * parts. Only the type is remembered for later, so that it can be hidden and brought back without
 * the hero being set again. clear empties the icon, and also runs when it is destroyed.
 */
export class CHeroItemIcon extends Tappable<UI_ComHeroIconSmall> {
  static {
    register('CHeroItemIcon', this);
  }

  heroConfigID = 0;
  private type = 0;
  private showsType = true;

  /** With `checkOwn` the player's own hero shows his level and stars, if he has him. */
  setData(heroId: number, checkOwn = false, level = 0, star = 0): void {
    this.heroConfigID = Number(heroId);
    const { view } = this;
    // Comes before the row is looked up, so the plus goes away even for an id that has none.
    view.IsAddModel.isOn = false;
    const row = this.heroConfigID > 0 ? csvMgr.getDataById('Hero', this.heroConfigID) : null;
    if (!row) return;
    const { type, quality } = heroPages(row);
    this.type = type;
    view.HeroType.selectedIndex = this.showsType ? type : 0;
    view.QualityType.selectedIndex = quality;
    view.imgLoader.url = row.HeadIcon;
    view.txtName.text = LMgr.TC(row.Name);
    const own = checkOwn ? App.P.getHeroData().getDataByID(this.heroConfigID) : null;
    // The own hero goes before the arguments. With checkOwn, an own level of 30 and a given level
    // of 5 show 30, and a hero not owned shows 5.
    view.HeroStar.selectedIndex = starsOf(own?.star ?? star);
    view.txtLevel.text = levelText(own?.level ?? level);
  }

  set isShowName(shown: boolean) {
    this.view.ShowName.isOn = shown;
  }

  set isShowLevel(shown: boolean) {
    this.view.ShowLevel.isOn = shown;
  }

  set isShowType(shown: boolean) {
    this.showsType = shown;
    this.view.HeroType.selectedIndex = shown ? this.type : 0;
  }

  set isSelected(selected: boolean) {
    this.view.IsSelected.isOn = selected;
  }

  /** -1 keeps the layout's own size, here and below. */
  set fontSizeName(size: number) {
    if (size > 0) this.view.txtName.size = size;
  }

  set fontSizeNumber(size: number) {
    if (size > 0) this.view.txtLevel.size = size;
  }

  /**
   * Sets any size as given, without the test for -1 that fontSizeName makes.
   */
  setNameSize(size = 20): void {
    this.view.txtName.size = size;
  }

  /** An empty place with a plus. */
  setAddModel(page: number): void {
    this.view.IsAddModel.selectedIndex = page;
  }

  clear(): void {
    const { view } = this;
    // The type goes too, or a later isShowType would bring back the mark of the hero before.
    this.heroConfigID = this.type = 0;
    view.imgLoader.url = view.txtName.text = view.txtLevel.text = '';
    for (const pages of [view.QualityType, view.IsSelected, view.HeroType, view.IsAddModel, view.HeroStar])
      pages.selectedIndex = 0;
  }

  protected override onDestroyChildren(): void {
    super.onDestroyChildren();
    this.clear();
  }
}
