// Drill grounds hold more with a card: said once they matter.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { ActivityTab } from '#types/activities';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const LOOK = 21852;
const ANY_NUMBER = 21858;

export function offerLifeCard(): void {
  if (Number(App.P.getLifeCardTime()) > 0 || ChannelMgr.it().hidesPayment()) return;
  CommonTip.showTip({
    text: LMgr.TN(ANY_NUMBER),
    title: LMgr.TN(NOTICE),
    type: TipType.TIP_TYPE_0,
    okName: LMgr.TN(LOOK),
    onOk: () => CGame.ui.showPanel('WelfareMainWnd', ActivityTab.LifeCard),
  });
}
