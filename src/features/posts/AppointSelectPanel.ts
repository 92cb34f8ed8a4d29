// Picks the hero for a place at a post; who would add the most comes first.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { DETAILS, OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import type { HeroInfoData } from '#data/heroes/HeroInfoData';
import { AppointMgr } from '#data/posts/AppointMgr';
import { getCurHeroAppointAllAttrAdd } from '#data/posts/postBonus';
import { e } from '#types/events';
import {
  type UI_AppointChangeInfo,
  type UI_AppointSelectHeroIcon,
  UI_AppointSelectPanel,
} from '#ui/bindings/AppointRes';
import { Tappable } from '#ui/common/controls/Tappable';
import { CHeroItemIcon } from '#ui/common/icons/CHeroItemIcon';
import { ComAttrCell_0 } from '#ui/common/rows/attributeRows';
import type { ShowRows } from '#ui/framework/Owner';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { AppointHeroIcon, Place } from './AppointHeroIcon';
import type { PostRow } from './AppointMainWnd';
import { type BonusRow, bonusOf, changes, factorOf, gains, showBonus } from './bonus';

const HINT = 51309;
const COMPARE = 51312;
const HERO = 51314;
const BONUS = 51315;
const NO_CHANGE = 51316;
/** What the windows of details are opened for. */
const GO_APPOINT = 0;

/** Pages of `ActType` of an icon. */
const enum Mark {
  None = 0,
  Best = 1,
  HasPost = 2,
}

/**
 * The figures are worked out once, in rank, and stay fixed while the window is open; what changes
 * with a tap is only the index in chosen.
 */
interface Candidate {
  hero: HeroInfoData;
  gain: number;
  factor: number;
  mark: Mark;
}

class AppointSelectHeroIcon extends Tappable<UI_AppointSelectHeroIcon> {
  private icon!: CHeroItemIcon;

  override onInit(): void {
    this.icon = this.own(CHeroItemIcon.on(this.view.heroIcon));
    this.icon.isShowLevel = this.icon.isShowName = true;
    this.icon.touchEnabled = false;
  }

  show({ hero, mark }: Candidate, isSelected: boolean): void {
    this.icon.setData(hero.cfgID, true);
    this.icon.isSelected = isSelected;
    this.view.ActType.selectedIndex = mark;
  }
}

class AppointChangeInfo extends UIComponent<UI_AppointChangeInfo> {
  private icon!: AppointHeroIcon;
  private showRows!: ShowRows<BonusRow>;

  override onInit(): void {
    const { addIcon, lstAttrib } = this.view;
    this.icon = this.own(AppointHeroIcon.on(addIcon));
    this.captions({ desStr: BONUS, noneLabel: NO_CHANGE });
    this.showRows = this.rowsOf(lstAttrib, ComAttrCell_0, showBonus);
  }

  upData(hero: HeroInfoData | null, rows: readonly BonusRow[]): void {
    this.icon.show(hero ? Place.Taken : Place.Free, hero, hero ? '' : LMgr.TN(HERO));
    this.view.isAdd.selectedIndex = rows.length > 0 ? 1 : 0;
    this.showRows(rows);
  }
}

export class AppointSelectPanel extends UIWindow<UI_AppointSelectPanel> {
  static {
    this.register(UI_AppointSelectPanel, { title: 51308 });
  }

  /**
   * The row is the one handed over at opening and is not renewed; the window closes on e22001
   * instead of showing old posts.
   */
  private row!: PostRow;
  private slot = 0;
  private candidates: readonly Candidate[] = [];
  private showCandidates!: ShowRows<Candidate>;
  /**
   * An index into candidates, with -1 for nobody.
   */
  private chosen = -1;
  private one!: AppointChangeInfo;
  private left!: AppointChangeInfo;
  private right!: AppointChangeInfo;

  override onInit(row: PostRow, slot: number): void {
    this.row = row;
    this.slot = slot;
    const { view } = this;
    this.captions({ hitLabel2: HINT, closeBtn: OK });
    // The holder is looked up through row and slot, so both must be set before this line and
    // before rank.
    view.ActType.selectedIndex = this.holder ? 1 : 0;
    this.one = this.own(AppointChangeInfo.on(view.oneHeroIR));
    this.left = this.own(AppointChangeInfo.on(view.leftHeroIR));
    this.right = this.own(AppointChangeInfo.on(view.rightHeroIR));
    this.candidates = this.rank();
    // At a free place the first candidate is chosen at once. At a taken one nobody is, so the
    // comparison starts with its right side empty until a hero is tapped.
    this.chosen = this.holder || this.candidates.length === 0 ? -1 : 0;
    view.lstHero.setVirtual();
    // Selection is not stored in the cells: each is compared with chosen when drawn, and each is
    // given its present index for the tap, since a virtual list reuses them.
    this.showCandidates = this.rowsOf(view.lstHero, AppointSelectHeroIcon, (icon, candidate, index) => {
      if (candidate) icon.show(candidate, index === this.chosen);
      icon.setCB(this.choose, this, index);
    });
  }

  protected override regEvent(): void {
    this.view.closeBtn.onClick(this.appoint, this);
    this.view.checkBtn.onClick(this.showDetails, this);
    // The same event refreshes AppointMainWnd, so a successful change closes this window and
    // updates the one behind it.
    this.listen(e.e22001, this.hiddenSelf);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.show();
  }

  private get holder(): HeroInfoData | null {
    return this.row.slots[this.slot]?.hero ?? null;
  }

  /** The free ones first; the best of them is recommended. */
  private rank(): Candidate[] {
    const { post } = this.row;
    // The holder is left out, as he can't replace himself. At a free place his id is undefined,
    // which matches no hero, and everybody stays in.
    const all = App.P.getHeroData()
      .getQDictionaryHeroData()
      .values.filter(({ cfgID }) => cfgID !== this.holder?.cfgID)
      .map((hero): Candidate => {
        // The gain is that of the hero alone at this post; heroes in its other places are not
        // counted in.
        const gain = getCurHeroAppointAllAttrAdd(bonusOf(post, [hero]), post.attrNameData);
        return {
          hero,
          gain,
          factor: factorOf(post, hero),
          mark: hero.appoint > 0 ? Mark.HasPost : Mark.None,
        };
      })
      .sort(byGain);
    // Filtering keeps the order of the sort, so both halves stay ranked. With gains of 50 for a
    // hero who has a post and 40 and 30 for free ones, the list reads 40, 30, 50, and the hero
    // with 40 gets Mark.Best.
    const free = all.filter(({ mark }) => mark === Mark.None);
    if (free[0]) free[0].mark = Mark.Best;
    return [...free, ...all.filter(({ mark }) => mark === Mark.HasPost)];
  }

  private choose(index: number): void {
    // A second tap on the same hero keeps him chosen and saves the redraw.
    if (index === this.chosen) return;
    this.chosen = index;
    this.show();
  }

  private show(): void {
    const { view, holder } = this;
    const { post } = this.row;
    // An index of -1 finds nobody and gives null, which bonusOf skips, so the bonus is then an
    // empty sum.
    const hero = this.candidates[this.chosen]?.hero ?? null;
    const bonus = bonusOf(post, [hero]);
    // The rows are handed over again so that the old and the new choice are both redrawn.
    this.showCandidates(this.candidates);
    view.checkBtn.visible = hero !== null;
    view.checkBtn.title = LMgr.TN(holder ? COMPARE : DETAILS);
    // A free place uses the single view; the pair on the left and right is filled only when there
    // is a holder to compare with.
    if (!holder) {
      this.one.upData(hero, gains(bonus));
      return;
    }
    const now = bonusOf(post, [holder]);
    this.left.upData(holder, gains(now));
    // With nobody chosen the list is left empty. Comparing with the empty bonus would instead show
    // everything the holder adds as a loss.
    this.right.upData(hero, hero ? changes(now, bonus) : []);
  }

  private appoint(): void {
    const hero = this.candidates[this.chosen]?.hero;
    const post = this.row.post.appointCfg.Id;
    // The new hero goes first, then the one he replaces, or 0 at a free place. The window stays
    // open until e22001 arrives; with nobody chosen the button just closes it.
    if (hero) AppointMgr.it().C2SAppoint(post, this.slot, hero.cfgID, this.holder?.cfgID ?? 0);
    else this.hiddenSelf();
  }

  private showDetails(): void {
    const hero = this.candidates[this.chosen]?.hero;
    const { holder } = this;
    const appointData = this.row.post;
    if (!hero) return;
    // A taken place opens the comparison of both heroes, a free one the details of the chosen
    // hero.
    if (holder)
      CGame.ui.showPanel('ComCheckHeroAttribInfoComPareWnd', { appointData, oldData: holder, newData: hero });
    else CGame.ui.showPanel('ComCheckHeroAttribInfoPanel', hero, GO_APPOINT, { appointData });
  }
}

/**
 * Each difference puts the larger value first, and the next one is used only when the ones before
 * are 0. With equal gains of 40, quality 5 comes before quality 4. The id at the end settles full
 * ties, so the order does not depend on that of the input.
 */
const byGain = (a: Candidate, b: Candidate): number =>
  b.gain - a.gain ||
  b.hero.quality - a.hero.quality ||
  b.hero.starBig - a.hero.starBig ||
  b.hero.level - a.hero.level ||
  b.factor - a.factor ||
  b.hero.cfgID - a.hero.cfgID;
