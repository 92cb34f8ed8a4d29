// Marches over the world map as the planning window knows them.
import { type Enemies, type PlanKind, planKinds } from '#battle/plan/planKinds';
import { csvMgr } from '#core/tables/csvMgr';
import { listCell } from '#core/tables/listCell';
import { worldObjects } from '#map/data/worldObjects';
import { MapMgr } from '#map/messages/MapMgr';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';

/**
 * Importing this module writes three entries into the shared planKinds table, so it must have run
 * before one of these kinds is looked up. An entry gets only an object's id and finds the unit
 * anew for its goal and again for sending.
 */
const unitOf = (id: string) => worldObjects.getWorldUnitByID(id);

/** To an object, by its id. */
const toObject = (title: number, enemies?: (id: string) => Enemies): PlanKind<string> => ({
  title,
  ...(enemies && { enemies }),
  goal(id) {
    const unit = unitOf(id);
    return unit && { X: unit.xTile, Y: unit.yTile };
  },
  send({ info }, id) {
    const unit = unitOf(id);
    if (unit) MapMgr.it().sendWorldAttack(unit.xTile, unit.yTile, info);
    return true;
  },
});

/**
 * A unit that can't be found is looked up as number 0; without a row listCell gets undefined.
 */
const bandits = (id: string): Enemies =>
  listCell<readonly number[]>(csvMgr.getDataById('WorldMapMonster', unitOf(id)?.cfgID ?? 0)?.Arms);

Object.assign(planKinds, {
  [Kind.Type_5_WorldMonster]: toObject(20905, bandits),
  [Kind.Type_6_WorldReource]: toObject(20906),
  [Kind.Type_8_WorldBattlePlayerCity]: toObject(20907),
});
