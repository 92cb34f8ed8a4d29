// What must be true before an army sets out. Each action names its checks in the order in which they're made; the first
// that fails says why.
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { TAGGED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { playerText } from '#core/language/playerText';
import { EmperorData } from '#data/emperor/EmperorData';
import { tell } from '#data/tell';
import { CMapData } from '#map/data/CMapData';
import { tutorial } from '#map/data/tutorial';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MarchType } from '#protocol/index';
import { ItemUseExtendType } from '#types/cdef/index';
import type { TextKey } from '#ui/bindings/texts';
import { CommonTip, TipType } from '#ui/common/CommonTip';

const ALL_OUT = 20418;
const NO_STAMINA = 20627;
const NO_ALLIANCE = 20562;
const LEADS_RALLY = 20720;

export type Check = (target: WorldMapUnitData) => boolean;

export const say = (text: TextKey, ...args: (string | number)[]): false => {
  tell(text, ...args);
  return false;
};

export const checks = {
  hasTroops: () => !CMapData.it().checkArmyFree(),
  hasSlot: () => CMapData.it().IsCanBattle() || say(ALL_OUT),
  hasAlliance: () => App.P.getGangId() > 0 || say(NO_ALLIANCE),
  hasStamina: ({ type, cfgID }: WorldMapUnitData): boolean => {
    if (App.U.getIsCanBattle(type, cfgID)) return true;
    if (tutorial.showsBuildButton) CGame.ui.showPanel('CommonItemUseExtendPanel', ItemUseExtendType.STRENGTH);
    return say(NO_STAMINA);
  },
  /** `text` names who is protected. */
  isOpenTo:
    (text: TextKey): Check =>
    (target) => {
      if (!target.IsInvincibleState()) return true;
      const name = playerText(target.userName);
      return say(text, target.gangCode ? LMgr.Targs(TAGGED, playerText(target.gangCode), name) : name);
    },
  /** None of the player's marches of this type is there or on its way. */
  isFirst:
    (type: MarchType, text: TextKey): Check =>
    ({ xTile, yTile }) =>
      CMapData.it().getSelfMarchByPos(xTile, yTile, type) === null || say(text),
  /** Who has joined somebody else's may still call his own. */
  leadsNoRally:
    (text: TextKey = LEADS_RALLY): Check =>
    ({ xTile, yTile }) =>
      ![...CMapData.it().getSelfMarchList().values()].some(
        ({ type, IsReturn, objID, teamMasterMarchID, xEnd, yEnd }) =>
          type === MarchType.Muster &&
          !IsReturn &&
          objID === teamMasterMarchID &&
          xEnd === xTile &&
          yEnd === yTile,
      ) || say(text),
  mayFight: () => EmperorData.it().isFightState(true),
};

/** Runs the action once all checks are passed. */
export function march(target: WorldMapUnitData, needed: readonly Check[], go: () => unknown): void {
  if (needed.every((check) => check(target))) go();
}

/** An attack ends the player's own protection: he's asked before. */
export function askForShield(question: TextKey, go: () => unknown): void {
  if (!CMapData.it().selfInfo.IsInvincibleState()) go();
  else CommonTip.showTip({ text: LMgr.TN(question), type: TipType.TIP_TYPE_2, onOk: go });
}

export const staminaOfAttack = (): number => Global.it().getWorldMonsterBattleStrength();
export const staminaOfRally = (): number => Global.it().getWorldMonsterGroupBattleStrength();
