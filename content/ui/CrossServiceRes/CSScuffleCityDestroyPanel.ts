// CSScuffleCityDestroyPanel.
import { ButtonSmall, ComPlayerHeadIcon } from '../CommonRes';
import { component, loader, mask, text } from '../form';

/**
 * Declares a mask, a loader, two buttons, a player's head and texts for names and scores, by which
 * code can reach them.
 */
export const CSScuffleCityDestroyPanel = component('w07ap', {
  bgMask: mask,
  bgLoader: loader,
  btnReset: ButtonSmall,
  btnExip: ButtonSmall,
  txtTotalScore: text,
  txtScore1: text,
  txtScore2: text,
  txtScore3: text,
  playerIcon: ComPlayerHeadIcon,
  txtTitle2: text,
  txtPlayerName: text,
  txtPlayerFight: text,
  serverName: text,
});
