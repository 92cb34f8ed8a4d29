// What is asked of an alliance's rallies.
import type { Point } from '#protocol/common';
import { ArrowType, MarchType } from '#protocol/records/world';
import { SysMsgId } from '#protocol/supplement/numbers';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { pay } from '../../purse';
import { fightsOf } from '../../world/alliances/fightLog';
import { advance } from '../../world/clock';
import {
  call,
  disband,
  dismiss,
  fightsFor,
  join,
  rallyBy,
  recordOf,
  watchRallies,
} from '../../world/rallies';
import { homeWorldOf, type March, type World, worldOf } from '../../world/World';
import { announce } from '../chat';
import type { Services } from '../index';

const asText = ({ X, Y }: Point): string => `${X},${Y}`;

/** What the chat tells allies who may join: against whom, until when, and how far it is. */
function callFor(world: World, { user }: Player, { record }: March): string[] {
  // Without a gathering place of its own the march's End stands in. The texts are read by
  // position, so their order and number must stay as they are, even where one is empty.
  const { MusterId = '', MusterPos = record.End, ETime, End, TType, TCId } = record;
  return [
    ...[`${user.GangId}`, user.GangCode, user.GangName, user.Name],
    ...[`${TType}`, `${TCId}`, world.at(End)?.Name ?? ''],
    ...[MusterId, `${ETime}`, asText(End), asText(MusterPos)],
  ];
}

const result = (isDone: boolean): { Ret: number } => ({ Ret: isDone ? 1 : 0 });

export const everySecond = watchRallies;

export function answers(services: Services): Answers {
  // The world is brought up to the present first, so that the answers below look at marches as
  // they stand now and not as they stood at the last tick.
  const worldFor = (player: Player): World => advance(worldOf(services, player));

  return {
    C2S_MusterStart(player, { Pos, Info, Idx }, push) {
      const world = worldFor(player);
      // Idx is a position in the list of waiting times. One outside it gives undefined, and then
      // no rally is called.
      const minutes = settings.Family.MusterTime[Idx];
      const rally = minutes ? call(world, player, Pos, Info, minutes, push) : undefined;
      // Only a rally that came about is announced; call may also decline and give undefined.
      if (rally) announce(services, player, SysMsgId.GangMuster, callFor(world, player, rally));
      return result(rally !== undefined);
    },
    C2S_MusterJoin(player, { Id, Info }, push) {
      const world = worldFor(player);
      const rally = rallyBy(world, player, Id);
      // The rally is looked up for this player first; an unknown one answers 0 before join is
      // tried.
      return result(!!rally && join(world, player, rally, Info, push));
    },
    C2S_MusterUpdate(player) {
      const world = worldFor(player);
      // Without an alliance Ret is 0.
      return { Ret: player.user.GangId > 0 ? 1 : 0, List: fightsFor(world, player.user.GangId) };
    },
    C2S_MusterRecord: (player) => ({
      Ret: player.user.GangId > 0 ? 1 : 0,
      List: fightsOf(homeWorldOf(services, player), player.user.GangId),
    }),
    C2S_MusterOne(player, { Id }) {
      const world = worldFor(player);
      const rally = rallyBy(world, player, Id);
      return rally ? { Ret: 1, Muster: recordOf(world, rally) } : { Ret: 0 };
    },
    /** On the way it costs something. */
    C2S_MusterDel(player, { Id }, push) {
      const world = worldFor(player);
      const rally = rallyBy(world, player, Id);
      const isOwn = rally?.player === player;
      const [cost = []] = settings.Family.MusterDelCost;
      const [item = 0, amount = 0] = cost;
      // Also false if there is no rally, which the next line refuses before it comes to paying.
      const isFree = rally?.record.Arrow === ArrowType.Stop;
      // pay stands last in the condition: it takes the price as it answers, so it must not run for
      // a missing rally, for somebody else's, or for one that is free to end.
      if (!rally || !isOwn || !(isFree || pay(player, [[item, amount]], push))) return { Ret: 0, Id };
      disband(world, rally);
      return { Ret: 1, Id };
    },
    /** The leader sends somebody home, or who has joined leaves, before they set off. */
    C2S_MusterReturn(player, { Id, MarchId }) {
      const world = worldFor(player);
      const rally = rallyBy(world, player, Id);
      const march = world.marches.get(MarchId);
      // Those who joined carry the rally's Id in LId. The rally's own march is ruled out, since
      // ending the whole rally is the business of C2S_MusterDel.
      const isIn =
        march !== rally && march?.record.Type === MarchType.Muster && march.record.LId === rally?.record.Id;
      // Either the leader or the owner of the march; other allies can't send anybody home.
      const may = rally?.player === player || march?.player === player;
      // Once the march has set off with the rally, nobody is taken out of it any more.
      if (!march || !isIn || !may || march.record.Arrow === ArrowType.MusterGo) return { Ret: 0, Id };
      dismiss(world, march);
      return { Ret: 1, Id };
    },
  };
}
