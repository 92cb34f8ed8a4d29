// What the player hasn't asked for waits until nothing else needs him: no window, no battle, no lesson.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { journey, Step } from '#core/start/journey';
import { FightData } from '#data/battle/FightData';
import { delay } from '#engine/index';

/** ms between two looks. */
const PAUSE = 500;

const isFree = (over: readonly string[]): boolean =>
  journey.step === Step.Plays &&
  !journey.isAway &&
  !CGame.ui.hasPanelOpen(over) &&
  !FightData.it().isDuplicateModel &&
  CGame.guild?.IsFreeStatue !== false;

/** `over`: windows that it may join. Not for somebody else who has logged in meanwhile. */
export function whenFree(show: () => void, over: readonly string[] = [], player = App.P.getUserId()): void {
  if (!isFree(over)) delay(PAUSE, () => whenFree(show, over, player));
  else if (App.P.getUserId() === player) show();
}
