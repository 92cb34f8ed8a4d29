// The posts of the city: who holds them, and what he adds there.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { AppointData, type Post } from '#data/posts/AppointData';
import { AppointMgr } from '#data/posts/AppointMgr';
import { tell } from '#data/tell';
import { BuildType } from '#protocol/index';
import { e } from '#types/events';
import { type UI_AppointCell, UI_AppointMainWnd } from '#ui/bindings/AppointRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { ComAttrCell_0 } from '#ui/common/rows/attributeRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { AppointHeroIcon, Place } from './AppointHeroIcon';
import { type BonusRow, bonusOf, countingAttribute, gains, showBonus } from './bonus';

/**
 * The index is the page, the same number that PageIndex and getAppointTypeData use.
 */
const TABS = [51301, 51302] as const;
const ALL = 54641;
/** By the attribute that counts: war, growth, support. */
const TOTALS = [51303, 51304, 51305] as const;
const FREE = 51306;
const OPENS_AT = 51307;
const BONUS = 51315;
const NOBODY_FREE = 51317;
const STILL_CLOSED = 51318;

/**
 * A slot's index is its place in levelData and also the slot number sent to the server.
 * AppointSelectPanel receives the same row and works on it as it was when opened.
 */
export interface PostRow {
  post: Post;
  slots: readonly { isOpen: boolean; hero: HeroInfoData | null }[];
}

/**
 * One id leads to both the level of the building and the heroes at the post. With levelData of 1
 * and 10 and a building at level 5, the first place is open and the second closed. The test for
 * level > 0 keeps a place that needs level 0 closed while there is no building.
 */
function rowOf(post: Post): PostRow {
  const { Id } = post.appointCfg;
  const level = App.M?.getAllBuildTypeMaxLv()[Id] ?? 0;
  const heroes = App.P.getAppoints()[Id];
  return {
    post,
    slots: post.levelData.map((needed, slot) => ({
      isOpen: level > 0 && level >= needed,
      hero: App.P.getHeroData().getDataByID(heroes?.[slot] ?? 0),
    })),
  };
}

/**
 * Cells belong to a virtual list and are given other posts as it scrolls, so whatever depends on
 * the post has to be set again in show.
 */
class AppointListCell extends UIComponent<UI_AppointCell> {
  private row: PostRow | null = null;
  private showGains!: ShowRows<BonusRow>;
  private icons: readonly AppointHeroIcon[] = [];

  override onInit(): void {
    const { iconLeft, iconRight, desStr, lstAttrib } = this.view;
    desStr.text = LMgr.TN(BONUS);
    // The callbacks are set once and hold only the slot. They read the current row when tapped,
    // which keeps them right after the cell has moved on to another post.
    this.icons = [iconLeft, iconRight].map((view, slot) => {
      const icon = this.own(AppointHeroIcon.on(view));
      icon.setCB(
        () => this.choose(slot),
        () => this.dismiss(slot),
      );
      return icon;
    });
    this.showGains = this.rowsOf(lstAttrib, ComAttrCell_0, showBonus);
  }

  show(row: PostRow): void {
    this.row = row;
    const { view } = this;
    const { post, slots } = row;
    const { appointCfg: cfg } = post;
    const heroes = slots.map(({ hero }) => hero);
    const bonus = gains(bonusOf(post, heroes));
    // This is the plain sum of the attribute that counts, before it is divided by AttrOdds; an
    // empty place adds 0.
    const total = heroes.reduce((sum, hero) => sum + (hero ? countingAttribute(post, hero) : 0), 0);
    view.TileSize.selectedIndex = cfg.Id === BuildType.MainCity ? 1 : 0;
    view.imgBuild.url = `${cfg.WRIcon}_png`;
    view.txtBuild.text = LMgr.TC(cfg.WRTypeName);
    view.txtDesc.text = LMgr.TC(cfg.WRDesc);
    // HeroBaseAttr counts from 1, so 1 picks text 51303 and 3 picks 51305.
    view.txtTotal.text = LMgr.Targs(TOTALS[cfg.HeroBaseAttr - 1], total);
    view.HasAttrib.selectedIndex = bonus.length > 0 ? 1 : 0;
    this.showGains(bonus);
    for (const [slot, icon] of this.icons.entries()) {
      // There are two icons whatever the post has; one without a slot in the row is drawn as
      // closed, with level 0 in its caption.
      const { isOpen = false, hero = null } = slots[slot] ?? {};
      const closed = LMgr.Targs(OPENS_AT, LMgr.TC(cfg.LevelDes), post.levelData[slot] ?? 0);
      // The hero is asked for first, so a held place is drawn as taken whatever isOpen says.
      if (hero) icon.show(Place.Taken, hero, '', true);
      else icon.show(isOpen ? Place.Free : Place.Closed, null, isOpen ? LMgr.TN(FREE) : closed);
    }
  }

  private choose(slot: number): void {
    const { row } = this;
    if (!row) return;
    // A closed place explains which level it needs. An open one leads to the selection, unless
    // getHasAppointHeroState is false, which gives only a message.
    if (!row.slots[slot]?.isOpen) {
      const { appointCfg, levelData } = row.post;
      tell(STILL_CLOSED, LMgr.TC(appointCfg.LevelDes), levelData[slot] ?? 0);
    } else if (App.P.getHeroData().getHasAppointHeroState())
      CGame.ui.showPanel('AppointSelectPanel', row, slot);
    else tell(NOBODY_FREE);
  }

  private dismiss(slot: number): void {
    const hero = this.row?.slots[slot]?.hero;
    // A new hero of 0 empties the place; the last argument names the one who leaves it.
    if (this.row && hero) AppointMgr.it().C2SAppoint(this.row.post.appointCfg.Id, slot, 0, hero.cfgID);
  }
}

export class AppointMainWnd extends UIWindow<UI_AppointMainWnd> {
  static {
    this.register(UI_AppointMainWnd, { title: 20597, coversMap: true });
  }

  private showRows!: ShowRows<PostRow>;
  private tabs: readonly TabButton[] = [];

  override onInit(page = 0): void {
    const { btnPage1, btnPage2, btnOneKey, lstItem, PageIndex } = this.view;
    this.tabs = [btnPage1, btnPage2].map((tab) => this.own(TabButton.on(tab)));
    for (const [index, tab] of this.tabs.entries()) tab.setTabName(LMgr.TN(TABS[index]), false);
    btnOneKey.title = LMgr.TN(ALL);
    lstItem.setVirtual();
    this.showRows = this.rowsOf(lstItem, AppointListCell);
    // refresh reads this page from onShowDone, so the window opens on the wanted tab.
    PageIndex.selectedIndex = page;
  }

  protected override regEvent(): void {
    this.view.PageIndex.onChange(this.refresh, this);
    this.view.btnOneKey.onClick(this.fillAll, this);
    // Appointing and dismissing only send a request. The rows stay as they are until this event
    // has them built again from the stored data.
    this.listen(e.e22001, this.refresh);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const store = AppointData.it();
    const marks = store.getRPData();
    // All tabs are checked, not just the open one; one post with redState is enough for its tab.
    for (const [page, tab] of this.tabs.entries())
      tab.setHideRed(Object.keys(store.getAppointTypeData(page)).some((id) => marks[id]?.redState));
    // Object.values makes a new array, so sorting it leaves the store's own order alone.
    this.showRows(
      Object.values(store.getAppointTypeData(this.view.PageIndex.selectedIndex))
        .sort((a, b) => a.appointCfg.SortType - b.appointCfg.SortType)
        .map(rowOf),
    );
  }

  private fillAll(): void {
    // Looks at the posts of all pages, not just the one shown. Without an open place or without
    // heroes no request is sent.
    const posts = Object.values(AppointData.it().getAllAppointIdData());
    const hasRoom = posts.some((post) => rowOf(post).slots.some(({ isOpen }) => isOpen));
    if (hasRoom && App.P.getHeroData().hasHero) AppointMgr.it().C2SAppointFast();
  }
}
