// The messages of a channel as the chat lists them: a time stands before those that follow after a while.
import { LMgr } from '#core/language/LMgr';
import { DateUtils } from '#core/time/DateUtils';
import type { ChatInfo } from '#protocol/index';

export type ChatRow = { showTime: string } | { itemData: ChatInfo };

const MOMENT = 51112;

export function sortChatData(messages: readonly ChatInfo[], pause: number): ChatRow[] {
  return messages.flatMap((itemData, i) => {
    const before = messages[i - 1];
    const isLater = !before || itemData.Time - before.Time >= pause;
    return isLater ? [{ showTime: momentOf(itemData) }, { itemData }] : [{ itemData }];
  });
}

function momentOf({ Time }: ChatInfo): string {
  const { month, days, hours, minute } = DateUtils.it().getFormatBySecond(Time * 1000, 9);
  return LMgr.Targs(MOMENT, month, days, hours, minute);
}
