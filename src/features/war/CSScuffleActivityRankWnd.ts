// Who is ahead in a war between servers, altogether and in each of its rounds.
import { CGame } from '#core/hub/CGame';
import { wars } from '#map/data/wars';
import { UI_CSScuffleActivityRankWnd } from '#ui/bindings/CrossServiceRes';
import { type Tab, TabBar } from '#ui/common/controls/TabBar';
import { WarRankWnd } from './WarRankWnd';

/**
 * Lets the player switch between the ranking of a whole war and those of its rounds. The tabs are
 * built from the rounds known for the war, and choosing one changes the round that the base class
 * asks for and shows.
 */
const ALL = 21754;
const ROUND = 21755;
const REWARDS = 23116;

export class CSScuffleActivityRankWnd extends WarRankWnd<UI_CSScuffleActivityRankWnd> {
  static {
    this.register(UI_CSScuffleActivityRankWnd, { title: 23468 });
  }

  private shownWar = 0;
  private shownRound = 0;

  override onInit(war = 0): void {
    // Has to come first: it prepares the list and the own row that open(0) fills at the end.
    super.onInit();
    this.shownWar = war;
    const rounds = Object.keys(wars.getCSActivityInfoByID(war)?.Round ?? {}).map(Number);
    // The keys of Round are text, so they are turned into numbers and sorted as such; as text, 10
    // would stand before 2.
    const tabs: Tab[] = rounds.sort((a, b) => a - b).map((round) => ({ title: ROUND, number: round }));
    this.own(TabBar.on(this.view.tabList, [{ title: ALL }, ...tabs], this.open));
    this.captions({ btnOK: REWARDS });
    this.open(0);
  }

  protected override regEvent(): void {
    super.regEvent();
    this.view.btnOK.onClick(() => CGame.ui.showPanel('CSScuffleRankAwardPanel', this.war), this);
  }

  protected override get war(): number {
    return this.shownWar;
  }
  protected override get round(): number {
    return this.shownRound;
  }

  /**
   * An arrow function, so that it keeps its this when handed to the TabBar. The round is stored
   * first because ask and refresh both read it through the getter.
   */
  private readonly open = (round: number): void => {
    this.shownRound = round;
    this.ask();
    this.refresh();
  };
}
