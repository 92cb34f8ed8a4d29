// Not every server says by itself that something has ended or goes on: whoever sees its time pass asks, once for each, and
// a little later, since clocks differ.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { journey } from '#core/start/journey';
import type { Time } from '#protocol/index';
import { MCData } from '../famousCities/MCData';
import { storeOf } from '../stores';

/** Seconds by which the server may be late. */
const PATIENCE = 2;

type Question = 'C2S_FCState' | 'C2S_RuinsProbeInfo' | 'C2S_GangHelpList' | 'C2S_ShopList';

const passed = (time: Time): Time => (time <= CGame.time.serverTime ? time : 0);

/** What the player's stores hold though its time is over; nothing while all is up to date. */
const OVERDUE: Record<Question, () => Time | string> = {
  C2S_FCState: () => passed(MCData.it().activityTime),
  C2S_RuinsProbeInfo() {
    const trial = App.P.getRuinsData();
    return trial.IsGangActivityOpen() ? passed(trial.getNextStepTime()) : 0;
  },
  C2S_GangHelpList: () => App.F.endedCalls,
  C2S_ShopList: () => passed(App.P.getShopData().getTimeLimitLastTime()),
};

const QUESTIONS = Object.keys(OVERDUE) as Question[];

export class OverdueNews {
  /** Since when what is missed, and whether it has been asked for. */
  private readonly waits = new Map<Question, { what: Time | string; since: Time; isAsked: boolean }>();

  static it(): OverdueNews {
    return storeOf(OverdueNews);
  }

  eachSecond(): void {
    // Who comes back hears all of it anew.
    if (journey.isAway) return;
    const now = CGame.time.serverTime;
    for (const question of QUESTIONS) {
      const what = OVERDUE[question]();
      if (!what) continue;
      const wait = this.waits.get(question);
      if (wait?.what !== what) this.waits.set(question, { what, since: now, isAsked: false });
      else if (!wait.isAsked && now >= wait.since + PATIENCE) {
        wait.isAsked = true;
        Net.ask(question, {});
      }
    }
  }
}
