// Leaves the game for the login screen, closing the connection first.
import { SceneConsts } from '#types/screens';
import { Net } from '../net/Net';
import { SceneManager } from '../scenes/SceneManager';

export function backToLogin(): void {
  const connection = Net.getConnection();
  const show = (): void => SceneManager.it().runScene(SceneConsts.Login);
  if (connection.getIsConnect()) {
    SceneManager.it().showMaskPanel();
    connection.closeSocket(false, show);
  } else show();
}
