// Won: the emblem, what it brings, and the way on.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { nameOf } from '#core/registry';
import { getSortAwardList } from '#data/items/awards';
import type { ChapterObj, ItemPair } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_FightVictory } from '#ui/bindings/FightRes';
import { UIWindow } from '#ui/framework/UIWindow';
import { bringUp } from './bringUp';
import { Emblem } from './Emblem';
import { FightVictoryAwardLine, PER_LINE } from './FightVictoryAwardLine';
import {
  backToStart,
  leaveBattle,
  openCheckpoint,
  refreshExpedition,
  showWhatWaited,
  showWhatWasWon,
} from './leave';
import { prizeOf } from './prizes';

const BACK = 54722;
const NEXT = 52544;

export class FightVictoryWnd extends UIWindow<UI_FightVictory> {
  static {
    this.register(UI_FightVictory, { name: 'FightVictoryWnd' });
  }

  private kind: Kind = Kind.Type_1_User;
  /**
   * Its shape depends on kind: prizeOf casts it, and for chapters goOn and leave read it as a
   * ChapterObj or null.
   */
  private result: unknown = null;
  private awards: readonly Readonly<ItemPair>[] = [];
  private emblem: Emblem | null = null;

  override onInit(kind: Kind = Kind.Type_1_User, result: unknown = null): void {
    const { view } = this;
    this.kind = kind;
    this.result = result;
    this.captions({ BtnBack: BACK, BtnClose: BACK, BtnAttack: NEXT });
    // Lines read this.awards when they are drawn, so showPrize must set the awards before it sets
    // itemCount.
    this.list(view.lstAwards, FightVictoryAwardLine, (line, row) => line.show(this.awards, row));
  }

  protected override regEvent(): void {
    const { view } = this;
    view.BtnBack.onClick(this.leave, this);
    view.BtnClose.onClick(this.leave, this);
    view.BtnAttack.onClick(this.goOn, this);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    const place = this.view.effLoader.displayListContainer;
    this.emblem = new Emblem(place, 'shengliXin', () => this.showPrize());
  }

  /**
   * Runs once, called by the emblem. The defaults stand in for what a prize leaves out, so texts
   * are emptied and the button reads NEXT unless the prize names another text.
   */
  private showPrize(): void {
    const { view } = this;
    const {
      page,
      awards,
      left = '',
      score = '',
      isRecord = false,
      next = NEXT,
    } = prizeOf(this.kind, this.result);
    this.awards = getSortAwardList(awards);
    view.TypeControl.selectedIndex = page;
    view.IsNewFlag.selectedIndex = isRecord ? 1 : 0;
    view.txtAttack.text = left;
    view.txtInfo.text = score;
    view.BtnAttack.title = LMgr.TN(next);
    // 7 awards need 3 lines, the last with one icon; none need 0 lines.
    view.lstAwards.itemCount = Math.ceil(this.awards.length / PER_LINE);
    // The button is looked at only after the page of TypeControl has been chosen; this class never
    // sets its visibility itself.
    bringUp(view.BtnAttack.visible ? view.movNextChapter : view.movEnd, [view.BtnBack, view.BtnAttack]);
    // Sent last, when awards, texts and buttons are in place.
    CGame.dispatchEvent(e.e21020, nameOf(this));
  }

  /**
   * The battle is left before anything new opens, and what waited comes last, after the next
   * checkpoint or stage has been opened.
   */
  private goOn(): void {
    leaveBattle(this.kind, 'FightVictoryWnd');
    if (this.kind === Kind.TYPE_22_Expedition) {
      openCheckpoint();
      refreshExpedition();
    } else if (this.kind === Kind.Type_2_Chapter) this.planNextStage(this.result as ChapterObj | null);
    showWhatWaited();
  }

  private planNextStage(won: ChapterObj | null): void {
    // The chapter data is asked anew by map position, because the won object describes the stage
    // just fought. Without a won object or an entry there, no window opens.
    const next = won && App.P.getChapterData().getDataByPos(won.Pos.X, won.Pos.Y);
    if (next) CGame.ui.showPanel('FightNewPlanWnd', Kind.Type_2_Chapter, next);
  }

  /**
   * The way back rather than on: the window the player came from is restored, and after a chapter
   * the map jumps to the building that was unlocked, if there is one.
   */
  private leave(): void {
    leaveBattle(this.kind, 'FightVictoryWnd');
    backToStart(this.kind);
    if (this.kind === Kind.Type_2_Chapter) showWhatWasWon(this.result as ChapterObj | null);
    showWhatWaited();
  }

  protected override onDestroyChildren(): void {
    // Stops the emblem's timer, which could otherwise call showPrize on a destroyed view.
    this.emblem?.destroy();
  }
}
