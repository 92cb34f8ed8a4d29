// What alliances have on the world map: building and demolishing, the armies inside, and the vault that pays for it.
import type { ById, Point, Result } from '#protocol/common';
import type { BattleInfo } from '#protocol/records/battle';
import { ArrowType, MapObjType, MarchType, type WorldMapData } from '#protocol/records/world';
import { UnionBuildType } from '#types/cdef/social';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import { worldTables } from '../../../../content/world/tables';
import type { Answers, Push } from '../../answers';
import { DONE, REFUSED } from '../../answers';
import type { Player } from '../../players';
import { earn } from '../../purse';
import { allianceOf, gangOf } from '../../world/alliances/allianceBook';
import { allianceBuilding, type BuildingType, PARTS } from '../../world/alliances/alliances';
import {
  armiesIn,
  asOfNow,
  demolish,
  putBuilding,
  SLOW,
  tendBuildings,
} from '../../world/alliances/buildings';
import { isOnRightLand } from '../../world/alliances/claims';
import { alliesOf, isOfficer } from '../../world/alliances/members';
import {
  collectShare,
  lastCollection,
  logsOf,
  noteBuilding,
  payFromVault,
  shareOf,
  stockOf,
  suppliesOf,
  tellOfShares,
} from '../../world/alliances/vaults';
import { carry, depositOf, stateOf, weightIn } from '../../world/alliances/warehouse';
import { leave } from '../../world/arrivals';
import { advance } from '../../world/clock';
import { depart } from '../../world/departures';
import { seenBy } from '../../world/marches';
import { homeWorldOf, type World, worldOf } from '../../world/World';
import type { Services } from '../index';

/** By `Type` of table GangBuild; most of a kind that an alliance may have. */
const KINDS: Partial<Record<UnionBuildType, readonly [type: BuildingType, most: number]>> = {
  [UnionBuildType.GangLand]: [MapObjType.GangLand, Number.POSITIVE_INFINITY],
  [UnionBuildType.GangFlag]: [MapObjType.GangPagoda, settings.Family.PagodaNum],
  [UnionBuildType.GangResours]: [MapObjType.GangIron, 1],
  [UnionBuildType.GangWarehouse]: [MapObjType.GangBag, 1],
};

/**
 * The test for GangId > 0 keeps a player without an alliance from matching land whose Gang id is 0
 * too.
 */
const isOwn = ({ user }: Player, { Gang }: WorldMapData): boolean =>
  user.GangId > 0 && Gang?.Id === user.GangId;

/**
 * Searches all land of the world on each call, so a building counts from the moment it is put
 * there.
 */
const ownBuildings = (world: World, player: Player, type: BuildingType): WorldMapData[] =>
  world.land.all().filter((one) => one.Type === type && isOwn(player, one));

export function everySecond(world: World): void {
  tendBuildings(world);
  tellOfShares(world);
}

export function answers(services: Services): Answers {
  /** What an alliance has is at home, also for members who fight at sea. */
  const worldFor = (player: Player): World => advance(homeWorldOf(services, player));
  /** Where his armies are. */
  const fieldFor = (player: Player): World => advance(worldOf(services, player));

  /** The alliance's buildings of a kind, by row; of banners it may have several of a row. */
  function listOf<Type extends BuildingType>(player: Player, type: Type) {
    // asOfNow is applied to each building before its state is read, so callers needn't bring the
    // records up to date themselves.
    const own = ownBuildings(worldFor(player), player, type).map(asOfNow);
    // The field of Gang in which this kind of building keeps its own state; only that part is
    // sent.
    const part = PARTS[type];
    // Several banners can share one CId and would overwrite each other in the object, so they are
    // keyed by their own Id.
    const keyOf = ({ Id, CId }: WorldMapData) => (type === MapObjType.GangPagoda ? Id : CId);
    return { List: Object.fromEntries(own.map((one) => [keyOf(one), one.Gang?.[part]])) as ById<never> };
  }

  // Checks everything first and pays last, then notes the building, tells the allies and puts it
  // on the map. A false means that nothing was built.
  function build(player: Player, CId: number, Pos: Point): boolean {
    const world = worldFor(player);
    const { GangId, Name } = player.user;
    const alliance = allianceOf(world, GangId);
    const row = worldTables.GangBuild.find(({ Id }) => Id === CId);
    // An unknown CId, or a row of a kind that KINDS lacks, gives an empty pair, and the next check
    // refuses it.
    const [type, most] = KINDS[row?.Type as UnionBuildType] ?? [];
    if (!alliance || !row || !type || !most || !isOfficer(player)) return false;
    const own = ownBuildings(world, player, type);
    // Land has no upper number, but each row of it may stand only once. The other kinds are held
    // back by their number alone.
    const isTwice = type === MapObjType.GangLand && own.some((one) => one.CId === CId);
    const fits =
      world.hasRoom({ Type: type, CId, Pos }) && isOnRightLand(world.land.all(), GangId, type, Pos);
    // payFromVault must stay last in this chain: it takes the cost, and the earlier tests keep it
    // from being reached for a building that is then refused. With a most of 1, a single building
    // of that kind already ends it here.
    if (own.length >= most || isTwice || !fits || !payFromVault(world, GangId, row.Cost)) return false;
    noteBuilding(world, GangId, Name, CId, Pos);
    // Sent after the payment, so that the allies see what is left in the vault.
    for (const ally of alliesOf(world, GangId))
      world.push(ally)('S2C_NGangBox', { Box: stockOf(world, GangId) });
    // The building starts with a share of 0 at the speed SLOW.
    putBuilding(world, allianceBuilding(gangOf(alliance), type, CId, Pos, { share: 0, speed: SLOW }));
    return true;
  }

  const open = (player: Player, { CId, Pos }: { CId: number; Pos: Point }): Result =>
    build(player, CId, Pos) ? DONE : REFUSED;

  // Finds the first of the alliance's own buildings that isIt accepts. demolish comes last, so it
  // is tried only for an officer and an existing building, and its result decides the answer.
  function takeDown(player: Player, type: BuildingType, isIt: (one: WorldMapData) => boolean): Result {
    const world = worldFor(player);
    const building = ownBuildings(world, player, type).find(isIt);
    return building && isOfficer(player) && demolish(world, building) ? DONE : REFUSED;
  }
  // Fixes the kind and returns the handler. The row is enough to find the building, unlike for
  // banners, which are told apart by their place.
  const takeDownRow =
    (type: BuildingType) =>
    (player: Player, { CId }: { CId: number }): Result =>
      takeDown(player, type, (one) => one.CId === CId);

  // Makes a handler for one purpose of marching. It uses fieldFor instead of worldFor, because the
  // army sets out from the world where the player is, which needn't be his home.
  const march =
    (purpose: MarchType) =>
    (player: Player, { Pos, Info }: { Pos: Point; Info: BattleInfo }, push: Push): Result =>
      depart(fieldFor(player), player, Pos, Info, push, purpose) ? DONE : REFUSED;

  return {
    C2S_GangLandInfo: (player) => ({ Ret: 1, GangLand: listOf(player, MapObjType.GangLand) }),
    C2S_GangIronInfo: (player) => ({ Ret: 1, GangIron: listOf(player, MapObjType.GangIron) }),
    C2S_GangBagInfo: (player) => ({ Ret: 1, GangBag: listOf(player, MapObjType.GangBag) }),
    C2S_GangPagodaInfo: (player) => ({ Ret: 1, GangPagoda: listOf(player, MapObjType.GangPagoda) }),
    C2S_GangBox(player) {
      const world = worldFor(player);
      const { GangId } = player.user;
      // Without an alliance the vault, its logs and the share are answered as empty lists, and
      // their functions aren't called.
      const isMember = GangId > 0;
      return {
        Box: isMember ? stockOf(world, GangId) : [],
        BoxLogs: isMember ? logsOf(world, GangId) : [],
        ResSupply: isMember ? shareOf(world, player) : [],
        ResSupplyTime: lastCollection(player),
        Detail: suppliesOf(world, GangId),
      };
    },
    C2S_GangResSupply(player, _, push) {
      // Without an alliance nothing is collected and earn gets an empty list.
      const ResSupply = player.user.GangId > 0 ? collectShare(worldFor(player), player) : [];
      earn(player, ResSupply, push);
      // The time is read after the collection, so the answer carries what the collection has left
      // there.
      return { ResSupply, ResSupplyTime: lastCollection(player) };
    },

    C2S_GangLandOpenNew: open,
    C2S_GangIronOpenNew: open,
    C2S_GangBagOpenNew: open,
    C2S_GangPagodaOpen: open,

    C2S_GangLandDel: takeDownRow(MapObjType.GangLand),
    C2S_GangIronDel: takeDownRow(MapObjType.GangIron),
    C2S_GangBagDel: takeDownRow(MapObjType.GangBag),
    // A banner's CId may fit several of them, so both coordinates have to match.
    C2S_GangPagodaDel: (player, { Pos }) =>
      takeDown(player, MapObjType.GangPagoda, (one) => one.Pos.X === Pos.X && one.Pos.Y === Pos.Y),

    C2S_WMGangBuild: march(MarchType.GangBuild),
    C2S_WMGangIron: march(MarchType.GangIron),

    C2S_GangBagQur: (player) => ({ Ret: player.user.GangId > 0 ? 1 : 0, ...stateOf(player) }),
    C2S_GangBagSumW(player) {
      const members = alliesOf(worldFor(player), player.user.GangId).map((ally) => ({
        Head: ally.user.Head,
        Name: ally.user.Name,
        deposit: depositOf(ally),
      }));
      // Members who have stored nothing are left out of the number, the sum and the list. With
      // weights of 30, 0 and 12, MemNum is 2 and SumWeight 42.
      const stored = members.filter(({ deposit }) => weightIn(deposit) > 0);
      return {
        Ret: player.user.GangId > 0 ? 1 : 0,
        MemNum: stored.length,
        SumWeight: stored.reduce((sum, { deposit }) => sum + weightIn(deposit), 0),
        List: stored.map(({ Head, Name, deposit }) => ({ Head, Name, BagItems: deposit.items })),
      };
    },
    // Goods are carried by an army, so this too works on the world where the player is.
    C2S_WMGangBag: (player, { Pos, Type, Nums }, push) =>
      carry(fieldFor(player), player, Pos, Type, Nums, push) ? DONE : REFUSED,

    C2S_GangBuildMarchsInfo(player, { Pos }) {
      const world = worldFor(player);
      const building = world.at(Pos);
      // An empty place gives Ret 0 and no armies, while a building with nobody inside gives Ret 1
      // and an empty list.
      const inside = building ? armiesIn(world, building) : [];
      // Each record passes through seenBy for the player who asks, rather than being sent as it is
      // stored.
      return { Ret: building ? 1 : 0, Marchs: inside.map(({ record }) => seenBy(player, record)) };
    },
    /** An officer sends a member's army home. */
    C2S_WMGangBuildRecall(player, { Id }) {
      const world = worldFor(player);
      const army = world.marches.get(Id);
      // Only an army that has stopped and belongs to the officer's alliance can be sent back; one
      // on its way is refused. An unknown Id makes this false as well.
      const isAllys = army?.record.Arrow === ArrowType.Stop && army.record.GangId === player.user.GangId;
      if (!army || !isAllys || !isOfficer(player)) return REFUSED;
      leave(world, army);
      return DONE;
    },
  };
}
