// Celebrates what the player has got: the rewards spring out one after the other. What must wait until he has seen them
// (a new chapter, features that have opened) follows when he closes it.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { OK } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { Armature } from '#core/movie/Armature';
import { SoundControl } from '#core/sound/SoundControl';
import { journey } from '#core/start/journey';
import { whenBack, whenHere } from '#core/start/whenBack';
import { HeroMgr } from '#data/heroes/HeroMgr';
import { itemInfo } from '#data/items/itemInfo';
import { FunOpen } from '#data/progress/FunOpen';
import type { ItemPair } from '#protocol/index';
import { ARMDef } from '#types/ARMDef';
import { e } from '#types/events';
import { UI_CommonGetRewardPanel } from '#ui/bindings/CommonRes';
import { CommonGetRewardLine, PER_LINE } from '#ui/common/rows/CommonGetRewardLine';
import { UIWindow, type WindowArgs } from '#ui/framework/UIWindow';

type Pair = Readonly<ItemPair>;

/** Who shows the rewards; decides their order and what follows. */
export const enum RewardKind {
  Usual = 1,
  /** Cards that were turned, in two games. */
  Cards = 2,
  HeroCards = 3,
  /** The wheel: heroes come first, each with a card of his own. */
  Wheel = 4,
}

const REWARDS = 20754;
/** s from one icon to the next. */
const STEP = 0.2;
const LEVEL_UP = 'PlayerUpgradePanel';
const HERO_CARD = 'HeroGetNewPanel';
/** They are looked at first. */
const FIRST = [LEVEL_UP, HERO_CARD];

export class CommonGetRewardPanel extends UIWindow<UI_CommonGetRewardPanel> {
  static {
    this.register(UI_CommonGetRewardPanel, { closedBy: ['btnRevice'], layer: 'UITips', is: ['celebration'] });
  }

  private awards: readonly Pair[] = [];
  /** Whose cards haven't been shown yet. */
  private heroes: Pair[] = [];
  private kind = RewardKind.Usual;
  private readonly drawn = new Map<number, CommonGetRewardLine>();
  private victory: Armature | null = null;
  /** Behind what is looked at first. */
  private waits = false;
  private opened!: WindowArgs<'CommonGetRewardPanel'>;
  /** The player has tapped the button. */
  private isSeen = false;
  /** What has come meanwhile. */
  private readonly later: WindowArgs<'CommonGetRewardPanel'>[] = [];

  override onInit(pairs: readonly Pair[], title = '', kind = RewardKind.Usual): void {
    this.opened = [pairs, title, kind];
    this.kind = kind;
    this.order(pairs);
    const { txtTitle, lstAwards, AwardLine, btnRevice } = this.view;
    txtTitle.text = title || LMgr.TN(REWARDS);
    btnRevice.title = LMgr.TN(OK);
    lstAwards.setVirtual();
    this.list(lstAwards, CommonGetRewardLine, this.drawLine);
    AwardLine.selectedIndex = Math.min(2, Math.max(0, this.lines - 1));
  }

  protected override onOpenedAgain(...args: WindowArgs<'CommonGetRewardPanel'>): void {
    this.later.push(args);
    this.syncVisible();
  }

  private order(pairs: readonly Pair[]): void {
    if (this.kind !== RewardKind.Wheel) {
      this.awards = App.U.getSortAwardList(pairs);
      return;
    }
    const { heroData, ptAwardData } = App.U.getHeroAndAwardData(pairs);
    this.heroes = heroData;
    this.awards = [...heroData, ...ptAwardData];
  }

  private get lines(): number {
    return Math.ceil(this.awards.length / PER_LINE);
  }

  protected override regEvent(): void {
    this.listen(e.e21001, this.onUIShowEvent);
    this.listen(e.e21002, this.onUIHiddenEvent);
  }

  protected override onShowDone(): void {
    super.onShowDone();
    this.syncVisible();
    this.view.playTeXiao.setHook('playCaiDai', this.reveal, this);
    this.view.playTeXiao.play();
  }

  // ---- the rewards, one after the other ----------------------------------------------------------------------------

  private drawLine(line: CommonGetRewardLine, index: number): void {
    this.drawn.set(index, line);
    const first = index * PER_LINE;
    line.setData(this.awards.slice(first, first + PER_LINE), this.awards.length < PER_LINE);
  }

  private reveal(): void {
    const { lstAwards, loadArmature } = this.view;
    const { width, height, displayListContainer } = loadArmature;
    const name = ARMDef.UPGRADE_SUCCESS;
    this.victory = Armature.create(displayListContainer, name, name, width / 2, height / 2);
    lstAwards.itemCount = this.lines;
    const icons = this.linesInView().flatMap((line) => line.getViewItems());
    lstAwards.touchable = icons.length === 0;
    for (const [place, icon] of icons.entries()) {
      icon.onShown(() => SoundControl.playSoundE(SoundControl.sound_tipAWard), this);
      const isLast = place === icons.length - 1;
      icon.setTweenAc(place * STEP, () => isLast && this.revealed(), this);
    }
  }

  private linesInView(): CommonGetRewardLine[] {
    const all = [...this.drawn.keys()].sort((a, b) => a - b);
    return all.flatMap((index) => {
      const line = this.drawn.get(index);
      return line && this.view.lstAwards.isRowInView(index) ? [line] : [];
    });
  }

  private revealed(): void {
    this.view.lstAwards.touchable = true;
    this.showNextHero();
  }

  private showNextHero(): void {
    const next = this.heroes.shift();
    const hero = next && Number(itemInfo(Number(next[0]))?.row.UseGain);
    if (hero) CGame.ui.showPanel(HERO_CARD, hero, HeroMgr.it().getAddHeroData().has(hero));
  }

  // ---- other windows -----------------------------------------------------------------------------------------------

  private syncVisible(): void {
    this.wait(FIRST.some((name) => CGame.ui.getPanelByName(name)?.isInited));
  }

  private wait(waits = true): void {
    this.waits = waits;
    this.visible = !waits;
  }

  private onUIShowEvent(name: string): void {
    if (FIRST.includes(name)) this.wait();
  }

  private onUIHiddenEvent(name: string): void {
    if (name === HERO_CARD) this.showNextHero();
    if (FIRST.includes(name)) this.syncVisible();
  }

  override hiddenSelf(): void {
    this.isSeen = true;
    super.hiddenSelf();
  }

  protected override onDestroyChildren(): void {
    this.victory?.destroy();
    this.heroes = [];
    // It waited behind a new level when the line broke: he hasn't seen it yet, and nothing follows.
    if (journey.isAway && this.waits) this.later.unshift(this.opened);
    else this.goOn();
    // Whoever has tapped sees the next ones at once, and nothing flashes up between them. Else not over the login screen.
    const goOn = this.isSeen ? whenHere : whenBack;
    for (const args of this.later) goOn(() => CGame.ui.showPanel('CommonGetRewardPanel', ...args));
  }

  /** What has waited for the player to see his rewards. */
  private goOn(): void {
    const features = FunOpen.it();
    if (features.getPlayerLvChangeState()) {
      features.setPlayerLvState(false);
      features.requireFunOpenAc();
    }
    if (this.later.length === 0) service('TaskMgr')?.showWaitingChapter();
    const { kind } = this;
    if (kind === RewardKind.Cards || kind === RewardKind.HeroCards) CGame.dispatchEvent(e.e32014, kind);
    if (kind === RewardKind.Wheel) whenHere(() => App.U.buyHeroGiftAc());
  }
}
