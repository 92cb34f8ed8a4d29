// One hero at a time: the picture, the name, and a page about what he can do or what can be done for him.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { SoundControl } from '#core/sound/SoundControl';
import { csvMgr } from '#core/tables/csvMgr';
import type { Row } from '#core/tables/Tables';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { SysMsgId } from '#protocol/index';
import { ConstUI } from '#types/ConstUI';
import { e } from '#types/events';
import { UI_HeroInfoMainWnd } from '#ui/bindings/HeroRes';
import { TabButton } from '#ui/common/controls/TabButton';
import { heroPages } from '#ui/common/icons/heroLooks';
import { CHotBox } from '#ui/framework/CHotBox';
import { UIWindow } from '#ui/framework/UIWindow';
import { HeroInfoAttribObject } from './HeroInfoAttribObject';
import { HeroInfoLevelObject } from './HeroInfoLevelObject';
import { HeroInfoLockedObject } from './HeroInfoLockedObject';
import { HeroInfoSkillObject } from './HeroInfoSkillObject';
import { HeroInfoStarObject } from './HeroInfoStarObject';
import { QualityLight } from './QualityLight';
import { tellAlliance } from './tellAlliance';

/**
 * Shows one hero in a window of five pages and lets the player walk through a list of heroes given
 * at opening. Opening, turning, a change of page and two events all lead to refresh, which first
 * settles whether the page suits a hero who is owned or not, then draws the picture, the power and
 * the current page. The field last carries id, level and power from one drawing to the next, and a
 * difference for the same hero is what shows a rise.
 */
const TABS = [52512, 20134, 54795, 54796] as const;
const NAME = 20827;
const POWER = 20529;

/** Pages of `PageIndex` without a level or stars to raise. */
const PAGE_ATTRIB = 0;
/**
 * Also the place of HeroInfoLockedObject in the pages array, so the two must be changed together.
 */
const PAGE_LOCKED = 4;

/**
 * What refresh needs from a page, so that it can draw whichever is current without knowing its
 * class.
 */
interface Page {
  syncInfo(heroId: number): void;
  onDestroy(): void;
}

export class HeroInfoMainWnd extends UIWindow<UI_HeroInfoMainWnd> {
  static {
    this.register(UI_HeroInfoMainWnd, { title: 20598, coversMap: true });
  }

  private heroId = 0;
  private heroes: readonly number[] = [];
  private light!: QualityLight;
  private pages: readonly Page[] = [];
  /** Who was shown last, and his level and power then. */
  private last = { id: 0, level: 0, power: 0 };
  /**
   * The movie of a new level while it plays, otherwise null.
   */
  private risen: Armature | null = null;

  override onInit(heroId: number, heroes: readonly number[] = []): void {
    const { view } = this;
    this.heroId = heroId;
    this.heroes = heroes;
    this.frame.setExtendBackgroundVisible(true);
    this.light = this.own(new QualityLight(view.comEffBottom, view.comEffTop));
    // Four tabs for five pages: the page of a locked hero has no tab, and refresh selects it.
    for (const [page, tab] of [view.btnPage1, view.btnPage2, view.btnPage3, view.btnPage4].entries())
      this.own(TabButton.on(tab)).setTabName(LMgr.TN(TABS[page]), false);
    // The order is that of PageIndex, because refresh takes the page by the selected index: 0 is
    // the attributes, 4 the locked hero.
    this.pages = [
      this.own(HeroInfoAttribObject.on(view.comArrib)),
      this.own(HeroInfoLevelObject.on(view.comLevel)),
      this.own(HeroInfoStarObject.on(view.comStar)),
      this.own(HeroInfoSkillObject.on(view.comSkill)),
      this.own(HeroInfoLockedObject.on(view.comLocked)),
    ];
    // With one hero, or with the list left out, there is nobody to turn to.
    view.ShowChangeButton.selectedIndex = heroes.length > 1 ? 1 : 0;
  }

  protected override regEvent(): void {
    const { view } = this;
    // refresh counts on this handler: when it changes the page itself it returns at once, and the
    // drawing is done by the run that starts here.
    view.PageIndex.onChange(this.refresh, this);
    view.btnPrevPage.onClick(() => this.turn(-1), this);
    view.btnNextPage.onClick(() => this.turn(1), this);
    view.btnArmType.onClick(this.tellWhomHeLeads, this);
    view.btnHeroJB.onClick(() => CGame.ui.showPanel('HeroJBWnd'), this);
    view.btnStrategy.onClick(() => CGame.ui.showPanel('HeroStrategyWnd', this.heroId), this);
    view.btnShare.onClick(this.share, this);
    this.own(new CHotBox(view.imgHero.displayObject)).setHotFunc(this.turn, this);
    for (const changed of [e.e31011, e.e31004] as const) this.listen(changed, this.refresh);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    // The first drawing happens here; onInit has only stored the hero and built the pages.
    this.meet();
  }

  private meet(): void {
    this.refresh();
    // The sound goes with meeting a hero and not with refresh, so an event or a change of page
    // doesn't repeat it.
    SoundControl.playSoundE(csvMgr.getDataById('Hero', this.heroId)?.Sound ?? 0, true);
  }

  /** To the next or the last of the list, round and round. */
  private turn(step: -1 | 1): void {
    const { heroes } = this;
    // A remainder by a length of 0 would be NaN.
    if (heroes.length === 0) return;
    // Adding the length below keeps a step back from the first hero in range: among 5, place 0 and
    // step -1 give -1, then 4. A step on from place 4 gives 5, then 0.
    const next = heroes.indexOf(this.heroId) + step;
    this.heroId = heroes[(next + heroes.length) % heroes.length] ?? this.heroId;
    this.meet();
  }

  // ---- what it shows -------------------------------------------------------------------------------------------------

  private endSparks(): void {
    // Does nothing when no movie is there, so refresh, the movie's own end and the teardown can
    // all call it.
    this.risen?.destroy();
    this.risen = null;
  }

  private refresh(): void {
    // Otherwise the movie of the hero shown before would go on over the next one.
    this.endSparks();
    const row = csvMgr.getDataById('Hero', this.heroId);
    if (!row) return;
    const hero = App.P.getHeroData().getDataByID(this.heroId);
    const { PageIndex } = this.view;
    // Page and hero disagree if an owned hero is on the locked page or another hero is on one of
    // the rest. On page 2 with a hero not owned, both sides of the test are false, hence equal,
    // and the page moves to 4.
    const isLocked = PageIndex.selectedIndex === PAGE_LOCKED;
    // The change of the page comes back here.
    if (isLocked === (hero !== null)) {
      PageIndex.selectedIndex = hero ? PAGE_ATTRIB : PAGE_LOCKED;
      // Going on would draw the window a second time, and with the page index changed under it.
      return;
    }
    this.showPicture(row);
    // Has to come before showOwn, which overwrites last with the present power; after that no rise
    // could be seen.
    this.showPower(hero);
    this.pages[PageIndex.selectedIndex]?.syncInfo(this.heroId);
    if (hero) this.showOwn(hero);
  }

  private showPicture(row: Row<'Hero'>): void {
    const { view } = this;
    const { type, quality } = heroPages(row);
    view.imgHero.url = ConstUI.getHeroImageResPath(row.Id);
    view.txtHeroName.text = LMgr.Targs(NAME, LMgr.TC(row.Title), LMgr.TC(row.Name));
    view.HeroType.selectedIndex = type;
    view.Quality.selectedIndex = quality;
    view.btnArmType.armType.selectedIndex = row.ArmType;
    view.imgShandow.url = 'bgShandow_png';
    // The quality is part of the picture's name: 3 gives bgHeroInfo_3_png.
    this.frame.setExtendBackground(`bgHeroInfo_${quality}_png`);
    this.light.show(quality);
  }

  /** What has just made him stronger shows before and after. */
  private showPower(hero: HeroInfoData | null): void {
    const { heroId } = this;
    // A function, so that the table's power is worked out only if there is no hero to ask.
    const ofTable = (): number =>
      Math.floor(App.U.getHeroConfigForce(heroId, 0, 1)) + App.U.getHeroConfigSkillForce(heroId);
    const { id, power } = this.last;
    // If last holds hero 7 with 1200 and he now has 1350, the text shows both numbers. Another
    // hero fails the test of the id and shows his plain power, and so does the same hero at the
    // next drawing if nothing changed.
    const hasRisen = hero?.cfgID === id && hero.power !== power;
    this.view.txtFight.text = LMgr.Targs(
      POWER,
      hasRisen ? `${power} › ${hero.power}` : (hero?.power ?? ofTable()),
    );
  }

  private showOwn(hero: HeroInfoData): void {
    const { btnPage2, btnPage3, btnPage4, comEffTop } = this.view;
    App.U.setGObjectRedFlag(btnPage2, hero.IsCanLevelUp());
    App.U.setGObjectRedFlag(btnPage3, hero.IsCanUpgradeStar());
    App.U.setGObjectRedFlag(btnPage4, hero.IsCanLearnSkill() || hero.IsCanLevelUpSkill());
    const { last } = this;
    // Without the test of the id, turning from a hero of level 10 to one of level 20 would look
    // like a rise. A change of power alone starts no movie.
    if (last.id === hero.cfgID && last.level !== hero.level) {
      this.risen = Armature.create(comEffTop.displayObject, 'yxshengji', 'yxshengji', 0, 0, 1);
      this.risen.setCompleteCallBack(this.endSparks, this);
    }
    // Stored after both comparisons. A hero who isn't owned doesn't get this far, so last still
    // names the owned hero drawn before him.
    this.last = { id: hero.cfgID, level: hero.level, power: hero.power };
  }

  // ---- buttons -------------------------------------------------------------------------------------------------------

  private tellWhomHeLeads(): void {
    const { btnArmType } = this.view;
    const text = LMgr.TC(csvMgr.getDataById('Hero', this.heroId)?.JBDesc ?? '');
    const corner = btnArmType.localToGlobal(0, 0);
    CGame.ui.showPanel('HeroArmTypeDesTipPanel', text, corner, btnArmType.width);
  }

  private share(): void {
    if (ChannelMgr.it().isWxGameAc()) ChannelMgr.it().share();
    else tellAlliance(SysMsgId.Hero, [this.heroId]);
  }

  protected override onDestroyChildren(): void {
    // Unlike the pages and the light, the movie isn't handed to own, so it's ended here.
    this.endSparks();
  }
}
