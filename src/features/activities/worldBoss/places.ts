// The badge of a place in the hunt: the first three have medals, others a text.
import type { UI_WorldBossDamageAwardCell, UI_WorldBossDamageRankCell } from '#ui/bindings/ActivityRes';
import { medalOf } from '#ui/common/rows/medals';

const OWN = 4;

/** `place`: from 1; 0 for none and for several. */
export function showPlace(
  { bgRank, ShowRankText, txtRank }: UI_WorldBossDamageAwardCell | UI_WorldBossDamageRankCell,
  place: number,
  text: string | number,
  isOwn = false,
): void {
  const medal = medalOf(place);
  ShowRankText.isOn = medal === 0;
  bgRank.ShowIcon.isOn = medal > 0;
  bgRank.IconIndex.selectedIndex = medal;
  bgRank.rankindex.selectedIndex = isOwn && medal === 0 ? OWN : medal;
  txtRank.text = text;
}
