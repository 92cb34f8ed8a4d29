// What the events of activities carry.
import type { Row } from '#core/tables/Tables';
import type { e } from '../events';

declare module '../eventArgs' {
  interface EventArgs {
    [e.e30001]: [entries: Field<'S2C_ActivityCalendar', 'List'>];
    [e.e32013]: [card: Reply<'S2C_ActivityStarOpen'>];
    [e.e32014]: [checkType: number];
    [e.e32016]: [ranks: Field<'S2C_ActivityStarRank', 'Arr'>];
    [e.e32021]: [cards: Reply<'S2C_ActivityHeroLineOpen'>];
    [e.e32023]: [prizes: Reply<'S2C_ActivityHeroLineShowList'>];
    [e.e32024]: [prize: Field<'S2C_NActivityHeroLineShow', 'Show'>];
    [e.e32025]: [isReset: true];
    [e.e32026]: [ranks: Reply<'S2C_ActivitySwitchDInfo'>];
    /** Lots of an auction, fresh. */
    [e.e50009]: [lots: readonly object[]];
    [e.e36001]: [
      players: Field<'S2C_RuinsProbeRank', 'UserRank'>,
      alliances: Field<'S2C_RuinsProbeRank', 'GangRank'>,
    ];
    /** Activities whose data changed, by `IsMain`, `UIMaxType` and id. */
    [e.e50000]: [changed: Record<string, Record<string, Record<string, true>>>];
    [e.e50001]: [piece: number];
    [e.e50002]: [team?: Reply<'S2C_ActivityTeamTaskShow'>];
    [e.e50004]: [tab: number, refresh: true];
    [e.e50005]: [activity: Row<'ActivitySwitch'>, refresh: true];
    [e.e50007]: [userId: number];
    [e.e50008]: [invitation: Reply<'S2C_NActivityTeamTaskOneAdd'>];
    [e.e50010]: [answer: Reply<'S2C_ActivityTeamTaskOneAddDo'>];
    [e.e50012]: [invited: Reply<'S2C_ReferrerList'>];
    [e.e50017]: [draw: Reply<'S2C_RedBlueBuy'>];
    [e.e51000]: [tab: number, refresh: true];
    [e.e51001]: [activity: Row<'ActivitySwitch'>, refresh: true];
    [e.e62002]: [reply: Reply<'S2C_LoginCountAward'>];
    [e.e72001]: [draw: Reply<'S2C_DZPBuy'>];
  }
}
