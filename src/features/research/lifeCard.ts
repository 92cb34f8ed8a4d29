// The life card gives the smiths a second team.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { NOTICE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { ActivityTab } from '#types/activities';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const QUESTION = 21451;

export const hasLifeCard = (): boolean => App.P.getLifeCardTime() > 0;

/** Where nothing can be paid, a card isn't spoken of. */
export const canHaveLifeCard = (): boolean => !hasLifeCard() && !ChannelMgr.it().hidesPayment();

export const offerLifeCard = (): unknown =>
  CommonTip.showTip({
    text: LMgr.TN(QUESTION),
    title: LMgr.TN(NOTICE),
    type: TipType.TIP_TYPE_2,
    onOk: () => CGame.ui.showPanel('WelfareMainWnd', ActivityTab.LifeCard),
  });
