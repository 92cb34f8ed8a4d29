// What an alliance's officers decide: who is let in, who has which post, and how the alliance presents itself.
import type { ById } from '#protocol/common';
import { type GangApplyInfo, GangPosition } from '#protocol/records/alliance';
import { MailFlag } from '#protocol/records/mail';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { GangEvent } from '#protocol/supplement/alliance';
import { LONGEST, SysMsgId } from '#protocol/supplement/numbers';
import settings from '../../../../content/settings/limits/alliance.json' with { type: 'json' };
import type { Answers } from '../../answers';
import type { Player } from '../../players';
import { pairsOf, pay } from '../../purse';
import { type Alliance, allianceOf, renameLand } from '../../world/alliances/allianceBook';
import {
  alliesOf,
  baseOf,
  isLeader,
  isOfficer,
  isPost,
  type Member,
  MOST_MEMBERS,
  membersOf,
  mostIn,
  postOf,
  postsOf,
} from '../../world/alliances/members';
import { belongTo, join, leave, tellFate, tellMembers } from '../../world/alliances/membership';
import { homeWorldOf, type World } from '../../world/World';
import { announce } from '../chat';
import type { Services } from '../index';
import { write } from '../mail';
import { isGoodCode, isGoodName, isTaken, takeIn } from './membership';

const { ChangeInfoCst, RecallCst, RecallTimes } = settings.Family;
/** Of the alliance's picture, as text. */
const LARGEST_PICTURE = 1024 * 1024;

/**
 * Cities of rulers on the map, told from other land by Type alone.
 */
const isRuler = ({ Type }: WorldMapData): boolean => Type === MapObjType.Player;
export function answers(services: Services): Answers {
  const worldFor = (player: Player): World => homeWorldOf(services, player);
  const ownOf = (player: Player): Alliance | undefined => allianceOf(worldFor(player), player.user.GangId);
  // Finds a ruler's city by his id. The handlers need it for members and applicants whom nobody
  // plays, since world.citizen knows only players.
  const rulerBy = (world: World, id: number): WorldMapData | undefined =>
    world.land.all().find((one) => isRuler(one) && one.UId === id);

  /** The one he may decide about: of his alliance, and below him. */
  function below(player: Player, id: number): Member | undefined {
    const member = membersOf(worldFor(player), player.user.GangId).find(({ Id }) => Id === id);
    // A higher number is a higher post. The comparison is strict, so nobody can decide about
    // himself or an equal, and an id from elsewhere gives undefined.
    return member && member.Position < postOf(player).position ? member : undefined;
  }

  // Checks no rights, so callers must have done that. A player's post is kept in his own record,
  // that of a ruler whom nobody plays in the alliance under his id.
  function setPost(player: Player, { Id, Name, Position }: Member, post: GangPosition): void {
    const world = worldFor(player);
    const alliance = ownOf(player);
    const ally = world.citizen(Id);
    if (ally) postOf(ally).position = post;
    else if (alliance) alliance.posts[Id] = post;
    // Position was taken from the member before the change, so the message names the old post,
    // then the new one.
    announce(services, player, SysMsgId.GangPos, [`${Position}`, `${post}`, Name]);
  }

  // Expects that the caller has checked the right to do this. Both posts change before the members
  // are told, so one message covers the whole exchange.
  function handOver(player: Player, old: Member, next: Member): void {
    setPost(player, next, GangPosition.Owner);
    setPost(player, old, GangPosition.People);
    tellMembers(worldFor(player), player.user.GangId, GangEvent.Members, player);
  }

  function applicationsTo(world: World, alliance: Alliance): ById<GangApplyInfo> {
    // Applicants are stored as keys, so their ids are text here and must become numbers before
    // they are looked up.
    const all = Object.keys(alliance.applicants).flatMap((id): GangApplyInfo[] => {
      const ApplyId = Number(id);
      const user = world.citizen(ApplyId)?.user;
      const ruler = rulerBy(world, ApplyId);
      // A player's own record goes before his city on the map.
      if (user) {
        const { Name: ApplyName, IdentityLv: ApplyLevel, Head: HeadId, Power } = user;
        return [{ ApplyId, ApplyName, ApplyLevel, HeadId, Power: Power.Sum }];
      }
      // The defaults let the destructuring work without a city and fill in fields that a city
      // lacks. An applicant who is neither player nor ruler is dropped from the list.
      const { Name: ApplyName = '', Lv: ApplyLevel = 1, Head: HeadId = '', Power = 0 } = ruler ?? {};
      return ruler ? [{ ApplyId, ApplyName, ApplyLevel, HeadId, Power }] : [];
    });
    return Object.fromEntries(all.map((one) => [one.ApplyId, one]));
  }

  return {
    C2S_GangApplyList(player) {
      const alliance = ownOf(player);
      // A plain member still gets Ret 1, but with an empty map.
      const isShown = alliance && isOfficer(player);
      return { Ret: alliance ? 1 : 0, ApplyMap: isShown ? applicationsTo(worldFor(player), alliance) : {} };
    },

    C2S_GangDoApply(player, { ApplyId, Do }) {
      const world = worldFor(player);
      const alliance = ownOf(player);
      const isFull = membersOf(world, player.user.GangId).length >= MOST_MEMBERS;
      // The application must still be open, so a second officer who decides about the same one is
      // refused.
      const may = alliance && isOfficer(player) && ApplyId in alliance.applicants;
      // A full alliance can't accept, but it can still turn applicants down.
      if (!may || (Do === 1 && isFull)) return { Ret: 0, ApplyId };
      // Either decision uses up the application, and so does an acceptance that comes too late
      // because the applicant has joined another alliance.
      delete alliance.applicants[ApplyId];
      const applicant = world.citizen(ApplyId);
      const ruler = rulerBy(world, ApplyId);
      // His alliance is checked again now, as he may have found one since applying. In that case
      // nothing is joined and the answer is still Ret 1.
      if (Do === 1 && applicant?.user.GangId === 0) {
        join(world, applicant, alliance, GangPosition.People);
        tellFate(world, applicant, 'accepted', alliance.Name);
        announce(services, applicant, SysMsgId.GangAdd);
      } else if (Do === 1 && ruler && !ruler.Gang) takeIn(world, alliance, ruler);
      tellMembers(world, alliance.Id, GangEvent.Applications, player);
      return { Ret: 1, ApplyId };
    },

    C2S_GangPos(player, { MemberId, Position }) {
      const world = worldFor(player);
      const member = below(player, MemberId);
      const own = postOf(player).position;
      const taken = postsOf(membersOf(world, player.user.GangId))[Position] ?? 0;
      // A negative mostIn means no limit. With a limit of 2, a post that two members hold is full.
      const isFull = mostIn(Position) >= 0 && taken >= mostIn(Position);
      // Besides outranking the member, which below has checked, the player must outrank the post
      // he gives. So he can't raise anyone to his own level, and giving someone the post he
      // already has is refused.
      const may = own >= GangPosition.Tanger && own > Position && Position !== member?.Position && !isFull;
      if (!member || !may || !isPost(Position)) return { Ret: 0, MemberId, Position };
      setPost(player, member, Position);
      tellMembers(world, player.user.GangId, GangEvent.Members, player);
      return { Ret: 1, MemberId, Position };
    },

    C2S_GangKickOut(player, { MemberId }) {
      const world = worldFor(player);
      const member = below(player, MemberId);
      const ally = world.citizen(MemberId);
      if (!member || !isOfficer(player)) return { Ret: 0, MemberId };
      announce(services, player, SysMsgId.GangKick, [member.Name]);
      // A player leaves by way of his own record and is told his fate; for the others only the
      // city on the map ties them to the alliance.
      if (ally) {
        leave(world, ally);
        tellFate(world, ally, 'thrownOut', player.user.GangName);
      } else {
        // Copies the city without its Gang, and putting the copy back removes him from the
        // alliance. If there is no city the empty object has no Id, and nothing is put.
        const { Gang: _, ...ruler } = rulerBy(world, MemberId) ?? ({} as WorldMapData);
        if (ruler.Id) world.put(ruler);
        tellMembers(world, player.user.GangId, GangEvent.Members, player);
      }
      return { Ret: 1, MemberId };
    },

    C2S_GangDemise(player, { MemberId }) {
      const members = membersOf(worldFor(player), player.user.GangId);
      const next = below(player, MemberId);
      // The leader's own entry is needed too, because handOver works on member entries and not on
      // players.
      const own = members.find(({ Id }) => Id === player.user.UserID);
      if (!next || !own || !isLeader(player)) return { Ret: 0, MemberId };
      handOver(player, own, next);
      return { Ret: 1, MemberId };
    },

    /** Whoever pays takes the place of a leader who hasn't been there for days. */
    C2S_GangWilderness(player, _, push) {
      const members = membersOf(worldFor(player), player.user.GangId);
      const leader = members.find(({ Position }) => Position === GangPosition.Owner);
      const own = members.find(({ Id }) => Id === player.user.UserID);
      // Comparing the entries themselves works because both come from the same list. The leader
      // can't replace himself, and he must have been away for at least RecallTimes.
      const isDue = leader && leader !== own && leader.away >= RecallTimes;
      // Payment is the last condition, so nothing is charged when the leader isn't due.
      if (!own || !isDue || !pay(player, pairsOf(RecallCst), push)) return { Ret: 0 };
      handOver(player, leader, own);
      const world = worldFor(player);
      const old = world.citizen(leader.Id);
      // Only a player can be told; a former leader whom nobody plays is skipped.
      if (old) tellFate(world, old, 'replaced', player.user.Name, player.user.GangName);
      return { Ret: 1 };
    },

    C2S_GangChangeBase(player, { Name, Code, Flag, Color, Sets }, push) {
      const world = worldFor(player);
      const alliance = ownOf(player);
      const members = membersOf(world, player.user.GangId);
      const refused = { Ret: 0, GangDataBase: {} as never };
      if (!alliance || !isLeader(player)) return refused;
      // A value that stays the same passes unchecked, so changing only the flag can't fail because
      // of the name. A new one must be well formed and not taken.
      const fits = (field: 'Name' | 'Code', value: string, isGood: (text: string) => boolean): boolean =>
        value === alliance[field] || (isGood(value) && !isTaken(world, field, value, alliance));
      const isFine = fits('Name', Name, isGoodName) && fits('Code', Code, isGoodCode);
      // Paid only once both name and code fit, so a refusal for either costs nothing.
      if (!isFine || !pay(player, pairsOf(ChangeInfoCst), push)) return refused;
      // Must be worked out before the assignment below, after which the two names would always be
      // equal.
      const isRenamed = Name !== alliance.Name;
      Object.assign(alliance, { Name, Code, Flag, Color, sets: Sets });
      renameLand(world, alliance);
      // All members get the new data first, and only then is the new name sent out. The player
      // himself is left out of that, since the answer already brings him the result.
      for (const ally of alliesOf(world, alliance.Id)) belongTo(world, ally, alliance);
      for (const ally of alliesOf(world, alliance.Id))
        if (isRenamed && ally !== player) world.push(ally)('S2C_NGangNewName', { GangName: Name });
      tellMembers(world, alliance.Id, GangEvent.Members, player);
      return { Ret: 1, GangDataBase: baseOf(alliance, members) };
    },

    C2S_GangModifyFlag(player, { Notice }) {
      const alliance = ownOf(player);
      if (!alliance || !isOfficer(player) || !Notice.trim()) return { Ret: 0, Notice: '' };
      // Trimming only serves to refuse blank notices: the text is stored with its spaces, cut to
      // the longest length. The answer returns the cut text, so the client shows what was kept.
      alliance.notice = Notice.slice(0, LONGEST.allianceNotice);
      tellMembers(worldFor(player), alliance.Id, GangEvent.Members, player);
      return { Ret: 1, Notice: alliance.notice };
    },

    C2S_GangMail(player, { Title, Text }) {
      const world = worldFor(player);
      if (!isOfficer(player) || !Title.trim() || !Text.trim()) return { Ret: 0 };
      // Each ally gets his own letter. Title and text are shortened rather than refused when they
      // are too long.
      for (const ally of alliesOf(world, player.user.GangId))
        write(
          ally,
          Title.slice(0, LONGEST.allianceMailTitle),
          Text.slice(0, LONGEST.allianceMail),
          MailFlag.Gang,
          world.push(ally),
        );
      return { Ret: 1 };
    },

    C2S_GangUploadImage(player, { Image }) {
      const alliance = ownOf(player);
      // The length is counted in characters of text, and a picture of exactly 1048576 of them is
      // already too large.
      if (!alliance || !isLeader(player) || !Image || Image.length >= LARGEST_PICTURE)
        return { Ret: 0, Id: '' };
      // The time makes the id differ from that of the picture before, so a client can tell that
      // the one it holds is outdated.
      const id = `${alliance.Id}_${Date.now()}`;
      alliance.picture = { id, data: Image };
      tellMembers(worldFor(player), alliance.Id, GangEvent.Members);
      return { Ret: 1, Id: id };
    },
    C2S_GangDownloadImage(player, { Id }) {
      // Only the current picture is kept. Asking for an earlier id gives Ret 0 and no image.
      const picture = ownOf(player)?.picture;
      return { Ret: picture?.id === Id ? 1 : 0, Id, Image: (picture?.id === Id && picture.data) || '' };
    },
  };
}
