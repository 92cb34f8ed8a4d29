// What a small game has reached while it runs: if its page is closed or loaded anew, its end is told once the player is back.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { LocalStorageMgr, PlayerSetting } from '#core/storage/LocalStorageMgr';
import type { GameRequests } from '#protocol/index';
import { MiniGameData } from './MiniGameData';

type Ends = Pick<GameRequests, 'C2S_CircusTroupeEnd' | 'C2S_MiningEnd' | 'C2S_HuntingEnd'>;
type End = { [Name in keyof Ends]: readonly [name: Name, request: Ends[Name]] }[keyof Ends];

const keep = (end: End | null): void =>
  LocalStorageMgr.it().setSetting(PlayerSetting.CUT_OFF_GAME, App.P.getUserId(), end);
const kept = (): End | null =>
  LocalStorageMgr.it().getSetting<End>(PlayerSetting.CUT_OFF_GAME, App.P.getUserId()) ?? null;

/** Each second, from when something is won: what the end would tell now. */
export const noteGame = (...end: End): void => keep(end);

/** It has been counted, or the player has given it up. */
export function forgetGame(): void {
  if (kept()) keep(null);
}

/** The player has come to his city, and the main screen is there to lie behind the result. */
export function endCutOffGame(): void {
  const end = kept();
  if (!end || CGame.ui.openOf('game').length > 0) return;
  const [name, request] = end;
  if (name === 'C2S_CircusTroupeEnd') MiniGameData.it().awaitResult(request.Id);
  if (name === 'C2S_HuntingEnd') App.F.isHuntAwaited = true;
  Net.ask(name, request as never);
}
