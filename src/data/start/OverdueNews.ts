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
/** Seconds between two questions of a kind: the answer may be another moment that has passed. */
const PAUSE = 60;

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
  /** What is missed, and when to ask for it: once. */
  private readonly waits = new Map<Question, { what: Time | string; due: Time }>();
  private readonly asked = new Map<Question, Time>();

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
      if (wait?.what !== what) {
        const next = (this.asked.get(question) ?? 0) + PAUSE;
        this.waits.set(question, { what, due: Math.max(now + PATIENCE, next) });
      } else if (now >= wait.due) {
        wait.due = Number.POSITIVE_INFINITY;
        this.asked.set(question, now);
        Net.ask(question, {});
      }
    }
  }
}
