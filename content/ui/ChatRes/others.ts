// Parts of ChatRes that no window names.
import { component, text } from '../form';

export const TimeChatCell = component('jbr11a', { timeStr: text });

export const SystemNoticeCell = component('n3pd1k', { txtNotice: text });
