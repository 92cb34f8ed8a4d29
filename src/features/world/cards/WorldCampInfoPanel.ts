// Where an army has pitched its tents: the player's own, an ally's, or one to scout and attack.
import { App } from '#core/hub/App';
import { checks } from '#features/world/armies/marchChecks';
import { CMapData } from '#map/data/CMapData';
import type { WorldMapUnitData } from '#map/data/WorldMapUnitData';
import { MarchType } from '#protocol/index';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { UI_WorldCampInfo } from '#ui/bindings/SceneRes';
import { ComPlayerHeadIcon } from '#ui/common/icons/ComPlayerHeadIcon';
import { type Action, BLUE, ObjectCard, RED, YELLOW } from './ObjectCard';
import { showRuler } from './showRuler';

const RULER = 20709;
const RECALL = 20634;
const DETAILS = 20636;
const SCOUT = 20400;
const ATTACK = 20401;
const ALREADY_THERE = 20647;

export class WorldCampInfoPanel extends ObjectCard<UI_WorldCampInfo> {
  static {
    this.register(UI_WorldCampInfo, { name: 'WorldCampInfoPanel' });
  }

  private head!: ComPlayerHeadIcon;

  protected override prepare(): void {
    this.head = this.own(ComPlayerHeadIcon.on(this.view.comInfo.playerIcon));
  }

  protected override draw(unit: WorldMapUnitData): void {
    showRuler(this.view.comInfo, this.head, unit);
    const ruler: Action = [BLUE, RULER, this.profileOf(unit.userID)];
    if (unit.userID === App.P.getUserId()) {
      const own = CMapData.it().getSelfMarchByPos(unit.xTile, unit.yTile, MarchType.Camp);
      this.showActions(
        ruler,
        [YELLOW, RECALL, () => this.recall(unit)],
        [BLUE, DETAILS, own && this.opens('WorldMarchInfoPanel', [own.objID])],
      );
      return;
    }
    const isAlly = unit.gangId > 0 && unit.gangId === App.P.getGangId();
    this.showActions(
      ruler,
      isAlly ? null : [RED, SCOUT, () => this.scout(unit, checks.hasTroops, checks.hasSlot)],
      isAlly ? null : [RED, ATTACK, () => this.storm(unit)],
    );
  }

  private storm(unit: WorldMapUnitData): void {
    const needed = [checks.hasTroops, checks.hasSlot, checks.isFirst(MarchType.Camp, ALREADY_THERE)];
    this.attack(unit, needed, () => this.plan(Kind.TYPE_14_WorldCamp, { x: unit.xTile, y: unit.yTile }));
  }
}
