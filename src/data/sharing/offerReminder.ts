// Asks the player whether the chat platform may remind him, and tells the server when he agrees.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { CommonUtils } from '#core/runtime/CommonUtils';
import { ActivityMgr } from '../activities/ActivityMgr';
import { MinGameRemindData, type Reminder } from './MinGameRemindData';

/** This variant of the mini-game has an account and templates of its own. */
const VARIANT = 3;
const VARIANT_KINDS = 100;

export const isVariant = (): boolean =>
  ChannelMgr.it().isWxGameAc() && GameConfig.get('wxGameType') === VARIANT;

export function offerReminder(reminder: Reminder): void {
  const remindType = isVariant() ? reminder + VARIANT_KINDS : reminder;
  const template = MinGameRemindData.it().getRemindData(remindType);
  if (!template) return;
  MinGameRemindData.it().requestSubscribeMessage({
    remindType,
    tmplIds: [template],
    callback: (answer, extra) => {
      const agrees = answer[template] === 'accept';
      console.log(agrees ? '请求订阅成功' : '取消订阅');
      if (agrees) ActivityMgr.it().C2SWXFollow(remindType, CommonUtils.it().sortLetter(extra, true));
    },
  });
}
