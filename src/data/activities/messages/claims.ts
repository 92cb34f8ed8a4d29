// Claims of rewards: the reply only shows what the player got, the progress that follows changes what he sees.
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import type { Tables } from '#core/tables/Tables';
import type { ItemPair } from '#protocol/index';
import { e } from '#types/events';
import type { Topic } from '../../manager';
import { showAwards } from '../../tell';

/** `AwardID` is a row of the activity's table of rewards. */
type Claim =
  | 'C2S_ActivityCommAward'
  | 'C2S_ActivityTaskNumAward'
  | 'C2S_ActivityHZLHAward'
  | 'C2S_ActivityBestOwnerAward'
  | 'C2S_ActivityPowerAward'
  | 'C2S_ActivityCZGAward'
  | 'C2S_QZBLAward'
  | 'C2S_ActivityForbesAward'
  | 'C2S_ActivityHeroLineAward';

/**
 * Takes the message name first and returns the sender, so each entry in `requests` below is one
 * call. It fits only messages whose whole content is AwardID and SwitchId.
 */
const claim = (name: Claim) => (AwardID: number, SwitchId: string) => Net.ask(name, { AwardID, SwitchId });

/**
 * Any Ret other than 1 shows nothing here.
 */
function showReward({ Ret, Reward }: { Ret?: number; Reward?: readonly ItemPair[] }): void {
  if (Ret === 1) showAwards(Reward);
}

/** The reply names the row, which has the reward. */
const showRowOf =
  (table: keyof { [Name in keyof Tables as Tables[Name] extends { Reward: string } ? Name : never]: Name }) =>
  ({ Ret, AwardID = 0 }: { Ret?: number; AwardID?: number }): void => {
    // A refused claim and an Id without a row both end with no row, and then nothing is shown.
    const row = Ret === 1 ? csvMgr.getDataById(table, AwardID) : null;
    // The type of `table` admits only tables whose Reward is a string, which is what lets this
    // cast hold.
    if (row) showAwards(listCell<ItemPair>((row as { Reward: string }).Reward));
  };

/**
 * Handlers are keyed by the name of the reply, requests by the name callers use. `satisfies`
 * checks the shape against Topic and still keeps the exact parameters of each request.
 */
export const claims = {
  handlers: {
    S2C_ActivityCommAward: showReward,
    S2C_ActivityTaskNumAward: showReward,
    S2C_ActivityVipAward: showReward,
    S2C_QZBLAward: showReward,
    S2C_ActivityHZLHAward: showRowOf('ActivityHZLH'),
    S2C_ActivityBestOwnerAward: showRowOf('BestOwnerScoreAward'),
    S2C_ActivityPowerAward: showRowOf('ActivityPowerScoreAward'),
    S2C_ActivityCZGAward: showRowOf('ActivityCZGScoreAward'),
    // This reply carries its list in Award instead of Reward, so `showReward` cannot serve it.
    S2C_ForbesAward({ Ret, Award }) {
      if (Ret === 1) showAwards(Award);
    },
    /** Tasks of the pass bring its points, too. */
    S2C_ActivityForbesAward({ Ret, AwardID = 0 }) {
      const row = Ret === 1 ? csvMgr.getDataById('ActivityForbes', AwardID) : null;
      // The points are added as one more pair after the row's reward. With an empty Reward, ItemId
      // 110302 and AddExp 40, the player is shown just [110302, 40].
      if (row) showAwards([...listCell<ItemPair>(row.Reward), [row.ItemId, row.AddExp]]);
    },
    // The reply gives no row Id, so the row is searched by switch and round. SwitchId is turned
    // into a string because the strict comparison with the table's column would otherwise fail for
    // a number.
    S2C_ActivityStarLun({ Ret, SwitchId, Lun }) {
      if (Ret !== 1) return;
      const rounds = Object.values(csvMgr.getCsvData('ActivityStarLunAward') ?? {});
      const round = rounds.find((row) => row.SwitchId === String(SwitchId) && row.Lun === Lun);
      showAwards(listCell<ItemPair>(round?.Award));
    },
    // The reward is shown first and the event follows, only on success; `showReward` checks Ret
    // for itself, so the event needs its own check.
    S2C_ActivityHeroLineAward(reply) {
      showReward(reply);
      if (reply.Ret === 1) CGame.dispatchEvent(e.e32020);
    },
    // Same order as above: reward, then the event, and neither on a refusal.
    S2C_DZPGet(reply) {
      showReward(reply);
      if (reply.Ret === 1) CGame.dispatchEvent(e.e72002);
    },
  },
  requests: {
    C2SActivityCommAward: claim('C2S_ActivityCommAward'),
    C2SActivityTaskNumAward: claim('C2S_ActivityTaskNumAward'),
    // Written out because it goes through `Net.askAlone`, while `claim` sends with `Net.ask`.
    C2SActivityVipAward: (AwardID: number, SwitchId: string) =>
      Net.askAlone('C2S_ActivityVipAward', { AwardID, SwitchId }),
    C2SActivityHZLHAward: claim('C2S_ActivityHZLHAward'),
    C2SActivityBestOwnerAward: claim('C2S_ActivityBestOwnerAward'),
    C2SActivityPowerAward: claim('C2S_ActivityPowerAward'),
    C2SActivityCZGAward: claim('C2S_ActivityCZGAward'),
    C2SQZBLAward: claim('C2S_QZBLAward'),
    C2SActivityForbesAward: claim('C2S_ActivityForbesAward'),
    C2SActivityHeroLineAward: claim('C2S_ActivityHeroLineAward'),
    /** `flag`: 0 the ordinary reward of a level, 1 that of who has bought the pass, 2 all that wait. */
    C2SForbesAward: (flag: 0 | 1 | 2, SwitchId: string, level: number) =>
      Net.askAlone('C2S_ForbesAward', { Flag: flag, SwitchId, AwardLev: level }),
    // `round` is sent as Lun, the field by which the handler of the reply finds the row of that
    // round.
    C2SActivityStarLun: (SwitchId: string, round: number) =>
      Net.ask('C2S_ActivityStarLun', { SwitchId, Lun: round }),
    /** `draws`: of the box. */
    C2SDZPGet: (SwitchId: string, wheel: number, draws: number) =>
      Net.ask('C2S_DZPGet', { SwitchId, CId: String(wheel), Times: draws }),
  },
} satisfies Topic;
