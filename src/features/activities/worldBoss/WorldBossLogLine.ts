// What somebody has done to the dragon or one of its young.
import { PLACE, TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { register } from '#core/registry';
import { csvMgr } from '#core/tables/csvMgr';
import { getQualityString } from '#data/items/names';
import type { AttLog } from '#protocol/index';
import { WorldMonsterType } from '#types/cdef/world';
import type { UI_WorldBossBattleInfoLine } from '#ui/bindings/ActivityRes';
import { UIComponent } from '#ui/framework/UIComponent';

/** By `Att`. */
const DEEDS = [20954, 20944, 20943, 20945] as const;
/** Colours of names. */
const QUALITIES: { readonly [Type: number]: number } = {
  [WorldMonsterType.TYPE_5]: 4,
  [WorldMonsterType.TYPE_6]: 5,
};

/**
 * Registered by name, and also used directly by `WorldBossRecordListPanel`. It keeps no state:
 * each `setData` sets the stripe, the colour, the width model and the text, so a reused line
 * carries nothing over.
 */
export class WorldBossLogLine extends UIComponent<UI_WorldBossBattleInfoLine> {
  static {
    register('WorldBossLogLine', this);
  }

  setData(index: number, entry: AttLog, colour = 0, isShort = true): void {
    const { IsDouble, ColorModel, WModel, txtInfo } = this.view;
    // Stripes every second line: indices 1, 3, 5 and so on.
    IsDouble.isOn = index % 2 === 1;
    ColorModel.selectedIndex = colour;
    WModel.selectedIndex = isShort ? 0 : 1;
    txtInfo.text = lineOf(entry);
  }
}

/**
 * `Att` is an index into `DEEDS`, so 2 picks 20943. A value outside 0 to 3 finds no text and
 * leaves the line empty. The tag is added only for attackers with an alliance.
 */
function lineOf({ UserName, GangName, BossId, Pos, Att, Hit }: AttLog): string {
  const deed = DEEDS[Att];
  const name = playerText(UserName);
  const attacker = GangName ? LMgr.Targs(TAGGED, playerText(GangName), name) : name;
  return deed ? LMgr.Targs(deed, attacker, targetOf(BossId, Pos), Hit) : '';
}

/**
 * Only the two monster types in `QUALITIES` get a name with coordinates; an unknown id or another
 * type gives an empty string.
 */
function targetOf(id: number, { X, Y }: AttLog['Pos']): string {
  const row = csvMgr.getDataById('WorldMapMonster', id);
  const quality = QUALITIES[row?.Type ?? 0];
  return row && quality ? getQualityString(LMgr.TC(row.Name) + LMgr.Targs(PLACE, X, Y), quality) : '';
}
