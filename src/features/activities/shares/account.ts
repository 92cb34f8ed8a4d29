// The game's account on the chat platform; one variant of the mini-game has its own.
import { LMgr } from '#core/language/LMgr';
import { isVariant } from '#data/sharing/offerReminder';

const ACCOUNT = 53802;
const OF_VARIANT = 53865;

export const accountName = (): string => LMgr.TN(isVariant() ? OF_VARIANT : ACCOUNT);
