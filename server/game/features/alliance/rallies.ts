// What is asked of an alliance's rallies.
import { ArrowType, MarchType } from '#protocol/records/world';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { pay } from '../../purse';
import { advance } from '../../world/clock';
import { fightsOf } from '../../world/fightLog';
import {
  call,
  disband,
  dismiss,
  fightsFor,
  join,
  rallyBy,
  recordOf,
  watchAttacks,
} from '../../world/rallies';
import { type World, worldOf } from '../../world/World';
import type { Services } from '../index';

const result = (isDone: boolean): { Ret: number } => ({ Ret: isDone ? 1 : 0 });

export const everySecond = watchAttacks;

export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => advance(worldOf(services, player));

  return {
    C2S_MusterStart(player, { Pos, Info, Idx }, push) {
      const minutes = settings.Family.MusterTime[Idx];
      return result(!!minutes && call(worldFor(player), player, Pos, Info, minutes, push) !== undefined);
    },
    C2S_MusterJoin(player, { Id, Info }, push) {
      const world = worldFor(player);
      const rally = rallyBy(world, player, Id);
      return result(!!rally && join(world, player, rally, Info, push));
    },
    C2S_MusterUpdate(player) {
      const world = worldFor(player);
      return { Ret: player.user.GangId > 0 ? 1 : 0, List: fightsFor(world, player.user.GangId) };
    },
    C2S_MusterRecord: (player) => ({
      Ret: player.user.GangId > 0 ? 1 : 0,
      List: fightsOf(worldFor(player), player.user.GangId),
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
      const isFree = rally?.record.Arrow === ArrowType.Stop;
      if (!rally || !isOwn || !(isFree || pay(player, [[item, amount]], push))) return { Ret: 0, Id };
      disband(world, rally);
      return { Ret: 1, Id };
    },
    /** The leader sends somebody home, or who has joined leaves, before they set off. */
    C2S_MusterReturn(player, { Id, MarchId }) {
      const world = worldFor(player);
      const rally = rallyBy(world, player, Id);
      const march = world.marches.get(MarchId);
      const isIn =
        march !== rally && march?.record.Type === MarchType.Muster && march.record.LId === rally?.record.Id;
      const may = rally?.player === player || march?.player === player;
      if (!march || !isIn || !may || march.record.Arrow === ArrowType.MusterGo) return { Ret: 0, Id };
      dismiss(world, march);
      return { Ret: 1, Id };
    },
  };
}
