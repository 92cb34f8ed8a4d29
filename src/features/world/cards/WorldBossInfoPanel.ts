// One of the beasts that all hunt together: an army or a rally against it, as long as the player has attacks left.
import { Global } from '#core/config/Global';
import { CGame } from '#core/hub/CGame';
import { AT_PLACE } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { DragonComingData } from '#data/worldBoss/DragonComingData';
import { type Check, checks, march, say } from '#features/world/armies/marchChecks';
import { beastRow, showBeast } from '#features/worldBoss/dragon';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { ArrowType, type ItemPair, MarchType } from '#protocol/index';
import { ActivityTab } from '#types/activities';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { e } from '#types/events';
import { UI_WorldBossInfo } from '#ui/bindings/SceneRes';
import { Figure } from '#ui/common/icons/Figure';
import { BLUE, ObjectCard, RED } from './ObjectCard';

const SPOILS = 23227;
const ENDS_IN = 23228;
const ATTACKS_LEFT = 20959;
const EVENT = 23229;
const ATTACK = 23230;
const RALLY = 23231;
const NO_ATTACKS = 21040;
const ALREADY_THERE = 20645;

const HEIGHT = 92;

const hasAttacks: Check = () => DragonComingData.it().lastBattleTime > 0 || say(NO_ATTACKS);

/** Others may be on their way, too. */
const isNotThere: Check = ({ xTile, yTile }) =>
  !CMapData.it().getMarchByPos(xTile, yTile, MarchType.Null, ArrowType.Go)?.IsOwn || say(ALREADY_THERE);

export class WorldBossInfoPanel extends ObjectCard<UI_WorldBossInfo> {
  static {
    this.register(UI_WorldBossInfo, { name: 'WorldBossInfoPanel' });
  }

  private figure!: Figure;
  private showSpoils!: (items: readonly Readonly<ItemPair>[]) => void;

  protected override prepare(): void {
    const { comInfo } = this.view;
    this.figure = this.own(new Figure(comInfo.comSpace));
    this.showSpoils = this.spoilsIn(comInfo.lstAwards);
    comInfo.txtInfo_1.text = LMgr.TN(SPOILS);
    comInfo.txtTimeTitle.text = LMgr.TN(ENDS_IN);
  }

  protected override regEvent(): void {
    super.regEvent();
    this.listen(e.e35001, this.syncDisplay);
    this.listen(e.e99999, this.countDown);
  }

  protected override draw(unit: WorldMapUnitData): void {
    const { comInfo } = this.view;
    const visit = DragonComingData.it();
    comInfo.txtUserName.text = LMgr.TC(beastRow(unit.cfgID)?.Name ?? '');
    comInfo.txtPos.text = LMgr.Targs(AT_PLACE, unit.xTile, unit.yTile);
    comInfo.txtArmCount.text = LMgr.Targs(ATTACKS_LEFT, visit.lastBattleTime, visit.totalBattleTime);
    this.showSpoils(Global.it().getWorldBossViewAwards());
    showBeast(this.figure, unit.cfgID, HEIGHT);
    this.countDown();
    const isOn = visit.IsRuning();
    this.showActions(
      [BLUE, EVENT, this.opens('ActivityMainWnd', [ActivityTab.DragonComming])],
      [RED, RALLY, this.rallyTo(unit), isOn],
      [RED, ATTACK, () => this.hunt(unit), isOn],
    );
  }

  private countDown(): void {
    const left = CGame.time.getLastSec(DragonComingData.it().endTime);
    this.view.comInfo.txtRefreshTime.text = CGame.time.formatSec(left);
  }

  private rallyTo(unit: WorldMapUnitData) {
    const needed = [
      checks.hasTroops,
      checks.hasSlot,
      checks.hasStamina,
      checks.hasAlliance,
      checks.leadsNoRally(),
    ];
    const call = this.opens('CommonFightGroupPlanWnd', [Kind.Type_11_StartArmyGroup, this.unitId], true);
    return call && (() => march(unit, [hasAttacks, ...needed], call));
  }

  private hunt(unit: WorldMapUnitData): void {
    const needed = [
      hasAttacks,
      checks.hasTroops,
      checks.hasSlot,
      checks.hasStamina,
      isNotThere,
      checks.mayFight,
    ];
    march(unit, needed, () => this.plan(Kind.TYPE_23_DragonComing));
  }
}
