// Joining an alliance, leaving it, and what becomes of one that nobody leads any more.
import { GangPosition } from '#protocol/records/alliance';
import { MailFlag } from '#protocol/records/mail';
import { ArrowType, MapObjType, MarchType } from '#protocol/records/world';
import { GangEvent } from '#protocol/supplement/alliance';
import { literally, write } from '../../features/mail';
import { now, type Player } from '../../players';
import { leave as leavePlace } from '../arrivals';
import { free, heldBy } from '../fights';
import { bannerOf, cityOf } from '../land';
import { announce, dismissAll, standsAt, turnHome } from '../marches';
import { disband as disbandRally, ralliesOf } from '../rallies';
import type { World } from '../World';
import { type Alliance, alliancesOf, forget, gangOf } from './allianceBook';
import { isBuilding } from './alliances';
import { renew, tearDown } from './buildings';
import { alliesOf, postOf } from './members';
import { beginShare } from './vaults';

/** What armies do only for allies, or with them. */
const AMONG_ALLIES: readonly MarchType[] = [
  MarchType.Muster,
  MarchType.Help,
  MarchType.GangBuild,
  MarchType.GangIron,
  MarchType.FamousCity,
  MarchType.EmperorCity,
];

/** Members ask again for what has changed. */
export function tellMembers(world: World, id: number, Type: GangEvent, but?: Player): void {
  for (const ally of alliesOf(world, id)) if (ally !== but) world.push(ally)('S2C_NGangEvent', { Type });
}

/** His armies bear the alliance's tag wherever they are, and so does what they hold. */
function tagArmies(world: World, player: Player): void {
  const { UserID, GangCode } = player.user;
  for (const march of world.marches.values()) {
    if (march.player !== player) continue;
    Object.assign(march.record, { GangId: bannerOf(player), GangCode });
    announce(world, march);
    const place = standsAt(march, march.record.End) ? world.at(march.record.End) : undefined;
    if (place && isBuilding(place.Type)) renew(world, place.Id);
    else if (place?.FTime === UserID) world.put(heldBy(world, free(place), march));
  }
}

/** What becomes of a member while he's away: he reads it. */
type Fate = 'accepted' | 'thrownOut' | 'replaced' | 'disbanded';

export function tellFate(world: World, player: Player, fate: Fate, ...names: string[]): void {
  const title = `alliance.mail.${fate}`;
  const text = [`${title}.text`, ...names.map(literally)].join('|');
  write(player, title, text, MailFlag.Gang, world.push(player));
}

/** Who marches at his city meets a member of that alliance from now on. */
function meetMember(world: World, player: Player): void {
  for (const march of world.marches.values()) {
    const { EndUId, TType, Arrow } = march.record;
    const isBoundThere =
      EndUId === player.user.UserID && TType === MapObjType.Player && Arrow !== ArrowType.Return;
    if (!isBoundThere) continue;
    march.record.EndGangId = bannerOf(player);
    announce(world, march);
  }
}

/** What the player's record and his city say, and he himself hears first. */
export function belongTo(world: World, player: Player, alliance: Alliance | null): void {
  const { user } = player;
  const { Id: GangId = 0, Name: GangName = '', Code: GangCode = '' } = alliance ?? {};
  Object.assign(user, { GangId, GangName, GangCode });
  const { Obj } = user.WorldMap;
  if (Obj && alliance) Obj.Gang = { ...gangOf(alliance), Id: bannerOf(player) };
  else if (Obj) delete Obj.Gang;
  world.push(player)('S2C_NotiyGang', { GangId, GangName, GangCode });
  // His city may stand elsewhere.
  world.push(player).all('S2C_WMObjUp', { List: [cityOf(player)] });
  tagArmies(world, player);
  meetMember(world, player);
}

export function join(world: World, player: Player, alliance: Alliance, position: GangPosition): void {
  for (const other of alliancesOf(world)) delete other.applicants[player.user.UserID];
  Object.assign(postOf(player), { position, since: now() });
  beginShare(player);
  belongTo(world, player, alliance);
  tellMembers(world, alliance.Id, GangEvent.Members, player);
}

/** His armies come home from his allies and from the way to them, and theirs from his city. */
export function leave(world: World, player: Player): void {
  const { GangId } = player.user;
  for (const rally of ralliesOf(world, GangId)) if (rally.player === player) disbandRally(world, rally);
  for (const march of [...world.marches.values()]) {
    const { Type, Arrow } = march.record;
    if (march.player !== player || !AMONG_ALLIES.includes(Type) || Arrow === ArrowType.Return) continue;
    if (Arrow === ArrowType.Stop) leavePlace(world, march);
    else turnHome(world, march);
  }
  dismissAll(world, cityOf(player));
  postOf(player).position = GangPosition.People;
  player.user.GangInfo.MoveCity = null;
  belongTo(world, player, null);
  tellMembers(world, GangId, GangEvent.Members);
}

/** All that it has built is torn down, its members are free, and nothing bears its tag any more. */
export function dissolve(world: World, alliance: Alliance, leader: Player): void {
  for (const ally of alliesOf(world, alliance.Id)) {
    leave(world, ally);
    if (ally !== leader) tellFate(world, ally, 'disbanded', alliance.Name);
  }
  const tagged = () => world.land.all().filter(({ Gang }) => Gang?.Id === alliance.Id);
  for (const building of tagged().filter(({ Type }) => isBuilding(Type))) tearDown(world, building);
  for (const { Gang: _, Flag: __, ...place } of tagged()) world.put(place);
  forget(world, alliance.Id);
}
