// What pages with a ranking have in common: they ask for it each time they are set up, and keep only their own.
import { ActivityMgr } from '#data/activities/ActivityMgr';
import type { Entry } from '#data/activities/entries';
import type { Ranking } from '#data/activities/ranks';
import type { Component } from '#kit/index';
import { e } from '#types/events';
import { EventPage } from '../parts/EventPage';

export abstract class RankedPage<V extends Component> extends EventPage<V> {
  protected ranking: Ranking | null = null;

  protected abstract draw(entry: Entry): void;

  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e32026, (ranking) => {
      if (!this.entry || Number(ranking.SwitchId) !== Number(this.entry.cfg.Id)) return;
      this.ranking = ranking;
      this.draw(this.entry);
    });
  }

  upDataUI(entry: Entry): void {
    this.showFrame(entry);
    this.askForRanks();
    this.draw(entry);
  }

  protected askForRanks(): void {
    if (this.entry) ActivityMgr.it().C2SActivitySwitchDInfo(this.entry.cfg.Id);
  }

  protected redraw(): void {
    if (this.entry) this.draw(this.entry);
  }
}
