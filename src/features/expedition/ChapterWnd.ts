// The whole journey: which places are taken, which is fought for, and where an award waits.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { ExpeditionData } from '#data/expedition/ExpeditionData';
import { e } from '#types/events';
import { type UI_ChapterBtn, type UI_ChapterCell, UI_ChapterWnd } from '#ui/bindings/ExpeditionRes';
import { BadgedButton } from '#ui/common/controls/BadgedButton';
import { UIComponent } from '#ui/framework/UIComponent';
import { UIWindow } from '#ui/framework/UIWindow';
import { chapterName } from './places';

const TITLE = 52515;
const GROUND = 'expeditionMaxBg_jpg';
const FRICTION = 0.3;
/** As many as the land has places for. */
const PLACES = 10;

/** Pages of a chapter. */
const enum State {
  Locked = 0,
  Taken = 1,
  Current = 2,
}

class ChapterBtn extends BadgedButton<UI_ChapterBtn> {
  setState(state: State): void {
    this.view.curState.selectedIndex = state;
  }
}

/**
 * The buttons are made once, from the first ten chapters of the store; `upData` later repaints
 * them without making new ones. Button and chapter are matched by position alone, so the store has
 * to keep its order and must not shrink below the number of buttons.
 */
class ChapterCell extends UIComponent<UI_ChapterCell> {
  private buttons!: ChapterBtn[];

  override onInit(): void {
    const { view } = this;
    if (view.scrollPane) view.scrollPane.decelerationRate = FRICTION;
    view.loadBg.url = GROUND;
    // Whole-number keys are listed in ascending order by the language, so chapter 10 follows 9 and
    // not 1.
    const chapters = Object.keys(ExpeditionData.it().getAllExpeditionData()).map(Number).slice(0, PLACES);
    this.buttons = chapters.map((chapter, i) => {
      view[`loadMinBg_${i}` as 'loadMinBg_0'].url = `expeditionBg_${chapter}_png`;
      const name = `chapterBtn_${i}` as 'chapterBtn_0';
      const button = this.own(ChapterBtn.on(view[name]));
      button.viewName = name;
      button.view.title = `${chapter}. ${chapterName(chapter)}`;
      button.setCB(() => CGame.ui.showPanel('GoCheckPointWnd', chapter), this);
      return button;
    });
  }

  upData(): void {
    const store = ExpeditionData.it();
    const { curFightChapterId: current } = store.getCurFightData();
    const chapters = Object.entries(store.getAllExpeditionData());
    for (const [i, button] of this.buttons.entries()) {
      const [id, { chapterRPData }] = chapters[i] as (typeof chapters)[number];
      // With chapter 3 being fought for, 1 and 2 are taken, 3 is current and 4 onwards are locked.
      const state =
        Number(id) < current ? State.Taken : Number(id) === current ? State.Current : State.Locked;
      button.setState(state);
      button.setHideRed(chapterRPData.redState);
      // The ground picture of a locked chapter is hidden; its button stays and shows the locked
      // page.
      this.view[`loadMinBg_${i}` as 'loadMinBg_0'].visible = state !== State.Locked;
    }
  }

  /** The player looks at where he is. */
  showCurrent(): void {
    const { scrollPane, height } = this.view;
    // Takes the id as a position, which holds for ids that run from 1 without gaps. An id past the
    // last button finds nothing, and the view stays where it is.
    const place = this.buttons[ExpeditionData.it().getCurFightData().curFightChapterId - 1];
    // Puts the button's upper edge at half the height: at y 900 in a view 600 high it scrolls to
    // 600. Near the top the result would be negative and becomes 0.
    if (place) scrollPane?.setPos(0, Math.max(0, place.view.y - height / 2));
  }

  protected override onDestroyChildren(): void {
    // Empties all ten loaders, including those that no chapter has filled.
    for (let i = 0; i < PLACES; i++) this.view[`loadMinBg_${i}` as 'loadMinBg_0'].url = '';
  }
}

export class ChapterWnd extends UIWindow<UI_ChapterWnd> {
  static {
    this.register(UI_ChapterWnd, { closedBy: ['closeBtn'] });
  }

  private land!: ChapterCell;

  override onInit(): void {
    this.view.title.text = LMgr.TN(TITLE);
    this.land = this.own(ChapterCell.on(this.view.chatperCell));
    this.land.upData();
    this.land.showCurrent();
  }

  protected override regEvent(): void {
    // Repaints without `showCurrent`, so an update does not pull the view away from where the
    // player has scrolled.
    this.listen(e.e54002, () => this.land.upData());
  }
}
