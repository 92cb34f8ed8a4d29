// Who may send out the teams that fight on their own; who may not hears what he lacks. Calling them off is free to all.
import { CGame } from '#core/hub/CGame';
import { LMgr } from '#core/language/LMgr';
import { AutoBattData } from '#data/battle/AutoBattData';
import { FunOpen } from '#data/progress/FunOpen';
import { ActivityTab } from '#types/activities';
import { FunOpenType } from '#types/features';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const WEEK_CARD_OPENS = 21106;

export const mayHunt = (): boolean => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1045, true, true);

export function mayRally(): boolean {
  if (AutoBattData.it().IsFunOpenAutoBattleTeam()) return true;
  CommonTip.showTip({
    text: LMgr.TN(WEEK_CARD_OPENS),
    onOk: () => CGame.ui.showPanel('WelfareMainWnd', ActivityTab.weekCard),
    type: TipType.TIP_TYPE_2,
  });
  return false;
}
