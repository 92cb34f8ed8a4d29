// The bar that fills until a famous city pays again for being held.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import type { Time } from '#protocol/index';
import type { ComProgressbar } from '#ui/common/controls/ComProgressbar';

export function showCountdown(bar: ComProgressbar, reward: Time): void {
  const left = CGame.time.getLastSec(reward);
  bar.label = CGame.time.formatSec(left);
  bar.max = Global.it().getMCHoldRewardTime();
  bar.value = Math.max(0, bar.max - left);
}
