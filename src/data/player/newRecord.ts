// The player's record comes with every login, and when he enters or leaves a war that is fought on another server.
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import type { UserData } from '#protocol/index';
import { FamilyData } from '../alliance/FamilyData';
import { resetStores } from '../stores';
import { askAgain } from './GlobalData';
import { Player } from './Player';

/** Of the last login: a war server's record may have others. */
let player = 0;
let server = 0;

/**
 * Another player, or the same one on another server, finds nothing that the last one left. What the server has sent
 * ahead of the record is this player's own. Who has yet to choose a name gets another record then.
 */
export function takeLogin(user: UserData): void {
  if (player && (user.UserID !== player || user.ServerId !== server)) {
    resetStores();
    askAgain();
  }
  player = user.UserID;
  server = user.ServerId;
  if (user.Name) CGame.msg.release();
  Player.it().setUserData(user);
  FamilyData.it().setFamilyName(user.GangName ?? '');
}

/** Mails and marches of the other server aren't those that are held: they are asked for again. */
export function takeWarRecord(user: UserData): void {
  Player.it().setUserData(user);
  service('MailMgr')?.sendQueryMailList();
  service('MailMgr')?.sendQueryQuestionInfo();
  service('MapMgr')?.sendQueryFlashScreenMarchList();
}
