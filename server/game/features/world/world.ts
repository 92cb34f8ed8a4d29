// The world map as players ask for it: what stands around a place, the nearest of a kind, marks, and moving the city.
import type { Mark } from '#protocol/records/city';
import { Item_Type } from '#protocol/records/item';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { Search } from '#protocol/supplement/numbers';
import type { Answers, Push } from '../../answers';
import type { Done } from '../../deeds';
import { kept, type Player, whereIs } from '../../players';
import { pay } from '../../purse';
import { tables } from '../../tables';
import { advance } from '../../world/clock';
import { homeOf, kindOf, levelOf } from '../../world/land';
import { boundFor } from '../../world/marches';
import { outgrow, shelter } from '../../world/newcomers';
import { canMove, moveCity } from '../../world/relocation';
import { roam } from '../../world/roaming';
import { type World, worldOf } from '../../world/World';
import { distance } from '../../world/ways';
import type { Services } from '../index';

/** Farther than any way through the world. */
const FAR = 10_000;

/** Who asks names a row or a level. */
const rankOf = (object: WorldMapData): number => levelOf(object) || object.CId;

/**
 * CoverTime is read only after shelter has run, so the city's Time on the map agrees with whatever
 * the user holds by then. The existing map object is changed in place; a user without one gets
 * none.
 */
export function begin(player: Player): void {
  shelter(player);
  const { WorldMap, CoverTime } = player.user;
  if (WorldMap.Obj) Object.assign(WorldMap.Obj, { Pos: homeOf(player), Time: CoverTime });
}

export const follow = (player: Player, _: Done, push: Push): void => outgrow(player, push);

/** At sea he keeps others than at home. */
const marksOf = (player: Player) =>
  kept(player, whereIs(player) === player.world ? 'marks' : 'seaMarks', (): Record<string, Mark> => ({}));

/**
 * The item id comes with the request, so its kind is looked up in the table; otherwise any item he
 * owns would pay for a move.
 */
const isMoveItem = (item: number): boolean =>
  tables.Item.some(({ Id, Type }) => Id === item && Type === Item_Type.MoveCity);

export function answers(services: Services): Answers {
  // Handlers reach the world through this, so its clock is advanced before they look at it.
  const worldFor = (player: Player): World => advance(worldOf(services, player));

  return {
    C2S_WMEnter: (_, { Type }) => ({ Ret: 1, Type }),

    /** Who asks for the corner has just come, and looks around his city. */
    C2S_WMList(player, asked) {
      const isNew = asked.Pos.X === 0 && asked.Pos.Y === 0;
      // Without a city on the map the corner itself is used. The reply carries this Pos, so the
      // client learns which place the lists belong to.
      const Pos = (isNew && player.user.WorldMap.Obj?.Pos) || asked.Pos;
      const world = worldFor(player);
      const all = world.around(Pos);
      roam(world, Pos);
      // Splits the places into two lists without overlap: what is alliance land or a pagoda goes
      // to GList, all else to List.
      const isAlliances = ({ Gang }: WorldMapData): boolean => !!(Gang?.Land ?? Gang?.Pagoda);
      return { Ret: 1, Pos, List: all.filter((one) => !isAlliances(one)), GList: all.filter(isAlliances) };
    },

    C2S_WMSearch(player, { Type, SType, CId }) {
      const home = player.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
      const world = worldFor(player);
      // Counts only his own marches; a place to which others are on their way can still be found.
      const isTaken = ({ Pos }: WorldMapData): boolean =>
        boundFor(world, Pos).some((march) => march.player === player);
      // An SType of 0 or less accepts every kind of the wanted type.
      const found = world.land
        .all()
        .filter((object) => object.Type === Type && (SType <= 0 || kindOf(object) === SType))
        // Where he has sent an army already he needs no other.
        .filter((object) => Type !== MapObjType.Resource || !isTaken(object));
      const isAny = CId === Search.Any || CId === Search.AnyRuins;
      // Of all levels the one that comes next to the wanted, then the nearest place.
      const effort = (object: WorldMapData): number =>
        (isAny ? 0 : Math.abs(rankOf(object) - rankOf({ ...object, CId }))) * FAR +
        distance(object.Pos, home);
      // One rank of difference weighs 10,000, more than any distance: a place of the wanted rank
      // 3,000 away costs 3,000 and beats one that is a rank off but only 20 away, at 10,020. On a
      // tie the earlier one stays. With nothing found the result is undefined, and the answer is
      // Ret 0 with his home.
      const nearest = found.reduce<WorldMapData | undefined>(
        (best, one) => (best && effort(best) <= effort(one) ? best : one),
        undefined,
      );
      return { Ret: nearest ? 1 : 0, Type, Pos: nearest?.Pos ?? home };
    },

    C2S_QueryMark(player) {
      const world = worldFor(player);
      const marks = Object.values(marksOf(player));
      // A mark is stored without the object that stands there; that is looked up at each query, so
      // the list shows what is at the place now.
      return { Ret: 1, List: marks.map(({ Obj }) => ({ Obj, MObj: world.at(Obj.Pos) })) };
    },
    C2S_AddMark(player, { Type, Pos }) {
      const marks = marksOf(player);
      const isKnown = Object.values(marks).some(({ Obj }) => Obj.Pos.X === Pos.X && Obj.Pos.Y === Pos.Y);
      // One more than the highest id in use: 1, 2 and 5 give 6, and an empty list gives 1, thanks
      // to the 0 in Math.max.
      const Id = String(Math.max(0, ...Object.keys(marks).map(Number)) + 1);
      const mark: Mark = { Obj: { Id, Type, Pos }, MObj: worldFor(player).at(Pos) };
      if (!isKnown) marks[Id] = { Obj: mark.Obj };
      return { Ret: isKnown ? 0 : 1, ...mark };
    },
    C2S_DelMark(player, { Ids }) {
      const marks = marksOf(player);
      // Ids that aren't among his marks change nothing and are still repeated in the answer.
      for (const id of Ids) delete marks[id];
      return { Ret: 1, Ids };
    },

    C2S_WMMoveCity(player, { CId, Pos }, push) {
      const world = worldFor(player);
      // Paying comes last because it takes the item: a place or an item that is refused costs him
      // nothing.
      if (!canMove(world, player, Pos) || !isMoveItem(CId) || !pay(player, [[CId, 1]], push))
        return { Ret: 0, Pos };
      moveCity(world, player, Pos, push);
      return { Ret: 1, Pos };
    },
  };
}
