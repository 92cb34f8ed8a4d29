// Recruits for the expedition, as many as its checkpoint has room for.
import settings from '../../../content/settings/Global.json' with { type: 'json' };
import type { Answers } from '../answers';
import { now } from '../players';
import { pay } from '../purse';
import { tables } from '../tables';

const [[ITEM = 0, EACH = 1] = []] = settings.Expedition.RecruitCost;
const room = new Map((tables.Expedition ?? []).map(({ Id, ArmMax }) => [Number(Id), Number(ArmMax)]));

export const answers: Answers = {
  C2S_ExpeditionGetArm(player, { Num }, push) {
    const { Expedition } = player.user;
    const most = room.get(Math.max(1, Expedition.CId)) ?? 0;
    const isPossible = Number.isInteger(Num) && Num > 0 && Expedition.ArmNum + Num <= most;
    if (isPossible && pay(player, [[ITEM, EACH * Num]], push)) {
      Expedition.ArmNum += Num;
      Expedition.Time = now();
      return { Ret: 1, ArmNum: Expedition.ArmNum, Time: Expedition.Time };
    }
    return { Ret: 0, ArmNum: Expedition.ArmNum, Time: Expedition.Time };
  },
};
