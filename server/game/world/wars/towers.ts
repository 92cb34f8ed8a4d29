// The towers around the capital shoot at the army in it while alliances fight for the throne, but for those that its holder
// has, too: the more of them he takes, the longer his army lasts.
import type { PVPBattleInfo } from '#protocol/records/battle';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { kept, now } from '../../players';
import { armiesIn, commanderOf } from '../alliances/buildings';
import { aliveIn, thin } from '../clash';
import { isAllied } from '../fights';
import { announce } from '../marches';
import type { World } from '../World';

const MINUTE = 60;
/** Of an army that falls to one tower. */
const SHARE = 0.01;

/** They fall where most stand; one is left at last. */
function shootAt({ Plan = [] }: PVPBattleInfo): void {
  const all = Plan.reduce((sum, squad) => sum + aliveIn(squad), 0);
  const [target] = Plan.toSorted((one, other) => aliveIn(other) - aliveIn(one));
  if (!target || all <= 1) return;
  const standing = aliveIn(target);
  const fallen = Math.min(standing, Math.ceil(all * SHARE));
  thin({ Plan: [target] }, (standing - fallen) / standing);
}

/** Called each second. Each minute is another tower's turn; only then it's asked what stands there. */
export function shoot(world: World, seatsOf: (world: World) => readonly WorldMapData[]): void {
  const minute = Math.floor(now() / MINUTE);
  const last = kept(world, 'towers', () => ({ minute }));
  if (last.minute === minute) return;
  last.minute = minute;
  const seats = seatsOf(world);
  const capital = seats.find(({ Type }) => Type === MapObjType.EmperorCity);
  const towers = seats.filter((seat) => seat !== capital);
  const tower = towers[minute % towers.length];
  const commander = capital && commanderOf(world, capital);
  const archer = tower && commanderOf(world, tower);
  if (!capital || !tower || !commander || (archer && isAllied(archer, commander))) return;
  for (const army of armiesIn(world, capital)) {
    shootAt(army.record.Info ?? {});
    announce(world, army);
  }
}
