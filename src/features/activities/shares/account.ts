// The game's account on the chat platform; one variant of the mini-game has its own.
import { ChannelMgr } from '#core/channel/ChannelMgr';
import { GameConfig } from '#core/config/GameConfig';
import { LMgr } from '#core/language/LMgr';

const VARIANT = 3;
const ACCOUNT = 53802;
const OF_VARIANT = 53865;

export const isVariant = (): boolean =>
  ChannelMgr.it().isWxGameAc() && GameConfig.get('wxGameType') === VARIANT;

export const accountName = (): string => LMgr.TN(isVariant() ? OF_VARIANT : ACCOUNT);
