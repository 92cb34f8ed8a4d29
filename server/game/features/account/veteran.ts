// One of the worlds is for veterans: who comes to it has played for months, with a grown city and something of
// everything. It shows features that a new player would only reach after weeks.
import { ArmType } from '#protocol/records/battle';
import { ArmState, BuildType } from '#protocol/records/city';
import type { HeroObj } from '#protocol/records/hero';
import { TaskState } from '#protocol/records/task';
import { MapObjType } from '#protocol/records/world';
import { advancedUser } from '#protocol/samples/advanced';
import { sampleAttributes } from '#protocol/samples/user';
import { lockedAreas } from '../../../../content/city/areas';
import { kinds, levelsOf, rowOf } from '../../../../content/city/buildings';
import { troopRow } from '../../../../content/city/troops';
import { VETERANS } from '../../../worlds';
import { TAUGHT } from '../../beginnings';
import { forgetBonuses } from '../../bonuses';
import { addUnit, placeNear, sizeOf, unitsOf } from '../../city/board';
import { healingTime, hospitalOf } from '../../city/healing';
import { building } from '../../city/rows';
import { countAttributes, countPower } from '../../city/standing';
import { openCamp } from '../../city/supply';
import { heroRow, measureHeroes } from '../../heroes/rank';
import { now, type Player } from '../../players';
import { nearestAlliance } from '../../world/alliances/alliances';
import { homeOf } from '../../world/land';
import { SOURCES } from '../growth';
import { begin as beginTasks } from '../tasks';

/**
 * Turns a nameless user of the VETERANS world into an advanced one, then builds a grown city
 * around his hall. begin saves the fields that must survive, overwrites the user in place,
 * recounts what follows from them and lets growCity build. Tasks begin once the city stands, and
 * claimMost then marks the finished ones as paid. enrich calls growCity too, and fills the
 * hospital and the Square on top of it.
 */
const LEVEL = 7;
const AREAS = 24;
const HOUSES = [6, 5, 4, 4, 3, 2, 2, 1];
/**
 * Each of the 10 + 8 + 8 = 26 squads is placed on the board as a unit of its own.
 */
const SQUADS: readonly [type: ArmType, level: number, count: number][] = [
  [ArmType.Infantry, 6, 10],
  [ArmType.Cavalry, 5, 8],
  [ArmType.Long, 5, 8],
];
const RESERVE = { level: 4, count: 60 };
/** Buildings are set a little apart: by what they cover, and the room they get. */
const ROOM: { readonly [size: number]: number } = { 1: 1, 4: 9, 9: 16 };
/** Tasks that he has done, but not yet been paid for. */
const UNPAID = 3;

const CAMPS = [BuildType.InfantryCamp, BuildType.CavalryCamp, BuildType.ArcherCamp];
const GROUNDS = [BuildType.InfantryGround, BuildType.CavalryGround, BuildType.ArcherGround];

export function begin(player: Player): void {
  const { user } = player;
  // The Name guards against a second run, which would overwrite what the player has done since.
  if (player.world !== VETERANS || user.Name) return;
  // Read before the assignment below replaces them; they go back in through identity and kept.
  const { UserID, AccID, ServerId, Head, Appoints, MainCity, NewShop, ShopUpdate, VideoShop, MSTaskDatas } =
    user;
  const { EquipEnergy } = user;
  const identity = { UserID, AccID, ServerId, Name: '', Head };
  const { Id: GangId, Name: GangName, Code: GangCode } = nearestAlliance(homeOf(player));
  const alliance = { GangId, GangName, GangCode };
  const kept = {
    GuideId: [...TAUGHT],
    Appoints,
    MainCity,
    NewShop,
    ShopUpdate,
    VideoShop,
    MSTaskDatas,
    EquipEnergy,
    ArmVal: { List: {} },
    // The rest follows from what he has.
    Attr: sampleAttributes(),
  };
  // Object.assign changes the same user object, so whoever holds a reference to it sees the new
  // state.
  Object.assign(user, advancedUser({ ...identity, ...alliance, ...kept, MainLv: LEVEL }, now()));
  for (const hero of user.Hero.List ?? []) learnSkills(hero);
  measureHeroes(player);
  // What was remembered belongs to the user as he was before, so it goes before anything is
  // counted again.
  forgetBonuses(player, ['buildings', ...Object.keys(SOURCES)]);
  countAttributes(player);
  for (const count of Object.values(SOURCES)) count(player);
  growCity(player);
  beginTasks(player);
  claimMost(player);
}

/** His own skill, and the first other that suits him. */
function learnSkills({ Id, Skills = [] }: HeroObj): void {
  const { SkillId = [], TJSkills = [] } = heroRow(Id) ?? {};
  // Slot 0 gets his own skill and slot 1 the first in TJSkills that differs: SkillId [11] with
  // TJSkills [11, 12] gives [11, 12]. Further slots, and heroes without a row, get 0; empty slots
  // stay empty.
  const known = [SkillId[0] ?? 0, TJSkills.find((skill) => skill !== SkillId[0]) ?? 0];
  for (const [slot, skill] of Skills.entries()) if (skill) skill.Id = known[slot] ?? 0;
}

function growCity(player: Player): void {
  const { user } = player;
  const units = Object.values(unitsOf(player));
  const hall = units.find(({ CId }) => building(CId)?.Type === BuildType.MainCity);
  // Everything is placed around the hall, so without one the city stays as it is.
  if (!hall) return;
  user.MainCity.Unlock = lockedAreas.filter(({ order }) => order <= AREAS).map(({ id }) => id);
  // The list shrinks to the hall, which keeps its Id and place but rises to LEVEL. A second call
  // therefore starts from the hall alone and doesn't double the buildings.
  user.MainCity.List = { [hall.Id]: { ...hall, CId: rowOf(BuildType.MainCity, LEVEL) } };
  const add = (Type: MapObjType, CId: number): void => {
    const size = sizeOf({ Type, CId });
    // A size of 4 asks for the room of 9, and a size missing from ROOM asks for just its own. When
    // no place is found, the unit is left out without an error.
    const Pos = placeNear(player, hall.Pos, ROOM[size] ?? size);
    if (Pos) addUnit(player, { Type, CId, Pos, Time: now() });
  };

  const others = kinds.filter(({ type }) => type !== BuildType.MainCity && type !== BuildType.House);
  // A kind that grows stops at 6, one below the hall, or at its own top: with three levels it gets
  // 3. One that doesn't grow stays at 1.
  const levels = others.map((kind) => ({
    ...kind,
    level: kind.grows ? Math.min(LEVEL - 1, levelsOf(kind)) : 1,
  }));
  // The largest choose first, while there is most room near the hall.
  for (const { type, level } of levels.sort((a, b) => b.size - a.size))
    add(MapObjType.Build, rowOf(type, level));
  for (const level of HOUSES) add(MapObjType.Build, rowOf(BuildType.House, level));
  for (const [type, level, count] of SQUADS)
    for (let i = 0; i < count; i++) add(MapObjType.Arm, troopRow(type, level));

  // Build.List has one entry for each type: the hall, and the kinds whose growth is 'paid'.
  const raised = [
    { type: BuildType.MainCity, level: LEVEL },
    ...levels.filter(({ grows }) => grows === 'paid'),
  ];
  user.Build.List = Object.fromEntries(
    raised.map(({ type, level }) => [type, { Type: type, CId: rowOf(type, level) }]),
  );
  for (const camp of CAMPS) openCamp(player, camp, building(rowOf(camp, LEVEL - 1))?.Value ?? 0);
  user.MainCity.Square = Object.fromEntries(
    GROUNDS.map((_, type) => {
      // The index in GROUNDS serves as the troop type here; the ground itself isn't read.
      const CId = troopRow(type, RESERVE.level);
      return [CId, { CId, Num: RESERVE.count, Standby: RESERVE.count, SetOut: 0, Hurt: 0 }];
    }),
  );
  // Counted once more, since begin counted before these buildings and troops stood.
  countAttributes(player);
  countPower(player);
}

/** Also with an infirmary full to the last bed, and a drill ground of many kinds. */
export function enrich(player: Player): void {
  growCity(player);
  const { user } = player;
  const { List, Wait } = hospitalOf(player);
  const armies = Object.values(unitsOf(player)).filter(({ Type }) => Type === MapObjType.Arm);
  // entries() numbers the chosen units anew, so they alternate between List and Wait. If all 26
  // squads found a place, 9 are chosen: 5 for List and 4 for Wait.
  for (const [i, unit] of armies.filter((_, i) => i % 3 === 0).entries()) {
    unit.ArmState = ArmState.Hospital;
    (i % 2 === 0 ? List : Wait).push({ Id: unit.Id, CId: unit.CId, Time: 3 * healingTime(player, unit.CId) });
  }
  user.Hospital.STime = now() - 20;
  for (let i = 0; i < LEVEL; i++) {
    const CId = troopRow(ArmType.Infantry, i + 1);
    // Each level has an eighth of the one before: 7,654,321, then 956,790, down to 29 at level 7.
    // Num adds 1239 because it covers Standby, the 1234 in SetOut and the 5 in Hurt.
    const Standby = 7_654_321 >> (3 * i);
    Object.assign(user.MainCity.Square ?? {}, {
      [CId]: { CId, Num: Standby + 1239, Standby, SetOut: 1234, Hurt: 5 },
    });
  }
}

function claimMost({ user }: Player): void {
  const done = user.MTaskDatas.filter(({ Do }) => Do === TaskState.Done);
  // Of ten finished tasks the first seven become Rewarded. With three or fewer the slice is empty,
  // and all stay unpaid.
  for (const task of done.slice(0, -UNPAID)) task.Do = TaskState.Rewarded;
}
