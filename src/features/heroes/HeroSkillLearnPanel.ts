// The library of skills. Opened for a hero's slot, it teaches him the chosen book.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { itemInfo } from '#data/items/itemInfo';
import { aboutItem } from '#data/items/names';
import { FunOpen } from '#data/progress/FunOpen';
import { tell } from '#data/tell';
import { Item_Type } from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { UI_HeroSkillLeanPanel } from '#ui/bindings/HeroRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { CHeroSkillIcon } from '#ui/common/icons/CHeroSkillIcon';
import { UIWindow } from '#ui/framework/UIWindow';
import { HeroSkillListObject } from './HeroSkillList';

const LEARN_TITLE = 20602;
const LIBRARY_TITLE = 20653;
const TABS = [52554, 20517, 20518, 20519] as const;
const LEARN = 23336;
const DRAW = 54806;
const SPLIT = 54807;
const SPLIT_ALL = 20580;
const NOTHING = 51902;
const KNOWN = 20546;

/** What it's opened for. */
const enum Opened {
  ToLearn = 1,
  AsLibrary = 2,
}
/** Pages of `OpenType`. */
const enum Shows {
  Learn = 0,
  Library = 1,
  Pages = 2,
}

export class HeroSkillLearnPanel extends UIWindow<UI_HeroSkillLeanPanel> {
  static {
    this.register(UI_HeroSkillLeanPanel, { name: 'HeroSkillLearnPanel', coversMap: true });
  }

  private opened = Opened.AsLibrary;
  private heroId = 0;
  private slot = 0;
  private selected = 0;
  private icon!: CHeroSkillIcon;
  private grid!: HeroSkillListObject;

  override onInit(opened: Opened, heroId = 0, slot = 0): void {
    this.opened = opened;
    this.heroId = heroId;
    this.slot = slot;
    const { view } = this;
    App.P.getHeroData().learnType = this.hero?.lstSkills[0]?.getSkillType() ?? 0;
    const title = opened === Opened.ToLearn ? LEARN_TITLE : LIBRARY_TITLE;
    this.frame.setTitle(LMgr.TN(title));
    for (const [page, tab] of [view.btnPage1, view.btnPage2, view.btnPage3, view.btnPage4].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(TABS[page]), false);
    this.captions({ btnLearn: LEARN, btnSkillPub: DRAW, btnSplite: SPLIT, btnSplitOneKey: SPLIT_ALL });
    this.icon = this.own(CHeroSkillIcon.on(view.skillIcon));
    this.icon.isShowType = true;
    this.icon.isShowLevel = false;
    this.grid = this.own(HeroSkillListObject.on(view.lstSkills));
  }

  private get hero() {
    return App.P.getHeroData().getDataByID(this.heroId);
  }

  protected override regEvent(): void {
    const { PageIndex, btnLearn, btnSkillPub, btnSplite, btnSplitOneKey } = this.view;
    PageIndex.onChange(this.refresh, this);
    btnLearn.onClick(this.learn, this);
    btnSkillPub.onClick(this.openPub, this);
    btnSplite.onClick(() => CGame.ui.showPanel('HeroSkillSplitPanel', this.selected), this);
    btnSplitOneKey.onClick(
      () => CGame.ui.showPanel('HeroSkillSplitOneKeyPanel', PageIndex.selectedIndex),
      this,
    );
    for (const changed of [e.e23006, e.e23001, e.e23002, e.e31017] as const)
      this.listen(changed, this.refresh);
    this.listen(e.e31007, this.select);
    this.listen(e.e31014, this.hiddenSelf);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.refresh();
  }

  private refresh(): void {
    const kind = this.view.PageIndex.selectedIndex;
    const { learnType: recommended } = App.P.getHeroData();
    const order = (skills: readonly number[]): number[] => skills.toSorted(bySuiting(recommended));
    const { heroId, selected } = this;
    this.grid.setData(
      order(App.B.getHaveSkills(kind)),
      order(App.B.getNotHaveSkills(kind)),
      { heroId, recommended },
      selected,
    );
    this.showSelected();
  }

  private select(skill: number): void {
    this.selected = skill;
    this.grid.changeSelectID(skill);
    this.showSelected();
  }

  private showSelected(): void {
    const { view, selected } = this;
    const item = itemInfo(selected);
    const isPage = item?.type === Item_Type.SkillMate;
    this.icon.setData(selected);
    view.txtName.text = item ? LMgr.TC(item.row.Name) : LMgr.TN(NOTHING);
    view.txtDesc.text = item ? aboutItem(item.row) : '';
    view.btnSplite.visible = item !== undefined && !isPage;
    view.btnLearn.enabled = item !== undefined;
    const own = this.opened === Opened.ToLearn ? Shows.Learn : Shows.Library;
    view.OpenType.selectedIndex = isPage ? Shows.Pages : own;
  }

  private learn(): void {
    const { hero, selected } = this;
    if (!hero || selected === 0) return;
    if (hero.lstSkills.some(({ cfgID }) => cfgID === selected)) tell(KNOWN);
    else HeroMgr.it().sendHeroSkillLearn(hero.cfgID, this.slot, selected);
  }

  private openPub(): void {
    if (FunOpen.it().IsFunOpen(FunOpenType.TYPE_1021, true)) CGame.ui.showPanel('HeroPubWnd', 1);
  }
}

/** What suits the hero comes first, then the best. */
const bySuiting =
  (recommended: number) =>
  (a: number, b: number): number => {
    const [one, other] = [itemInfo(a), itemInfo(b)];
    if (!one || !other) return 0;
    const suits = (item: typeof one): number => Number(item.skillType === recommended);
    return suits(other) - suits(one) || other.quality - one.quality;
  };
