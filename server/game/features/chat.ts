// What players say in the public channels, and what they show each other: places, heroes, reports. Rulers whom nobody
// plays say something now and then, too.
import { randomUUID } from 'node:crypto';
import { parseJson } from '#core/runtime/parseJson';
import { closedShare, JoinState, shareOf } from '#data/chat/shares';
import { type ChatInfo, ConstChatType } from '#protocol/records/social';
import { MapObjType, type WorldMapData } from '#protocol/records/world';
import { SysMsgId } from '#protocol/supplement/numbers';
import settings from '../../../content/settings/limits/chat.json' with { type: 'json' };
import { every } from '../../clock';
import type { Answers, Push } from '../answers';
import { anyOf } from '../chance';
import { kept, now, type Player } from '../players';
import { demandedIn, isOpen } from '../world/alliances/demands';
import { alliesOf } from '../world/alliances/members';
import { sampleChat } from '../world/samples/sampleChat';
import { homeWorldOf, type World, worldOf, worldsOf } from '../world/World';
import type { Services } from './index';

/** For the whole world; anything else is for the player's alliance. */
const PUBLIC: readonly SysMsgId[] = [SysMsgId.WorldXY, SysMsgId.CreateGang];
/** `Ret`: he waits for the same piece of a map. */
const ALREADY = 2;
/** Messages that are kept for who comes later, of each channel and alliance. */
const KEPT = 100;
/** ms between two words of rulers whom nobody plays. */
const PAUSE = 50_000;

const SMALL_TALK = [
  'Good hunting near the river today!',
  'Who holds the old bridge now?',
  '有人一起讨伐山贼吗？',
  'The iron fields in the north are free.',
  'مساء الخير جميعًا',
  'My walls are finally done.',
  '名城の守備は固いですね。',
  'Beware of the dark fortress, it bites.',
  '今晚名城见！',
  'Anyone selling a good bow?',
  'Thanks for the help with my infirmary!',
  'My scouts found ruins west of the lake.',
] as const;

const chatOf = (world: World): ChatInfo[] => kept(world, 'chat', () => firstWords(world));

const senderOf = ({ user, world }: Player) => ({
  UserId: user.UserID,
  Name: user.Name,
  HeadId: user.Head,
  Identity: user.IdentityLv,
  Vip: user.Vip,
  Sex: user.Sex,
  Area: user.Pos,
  ServerId: world,
  GangId: user.GangId,
  GangName: user.GangName,
  GangCode: user.GangCode,
});

/** Where clients look for what they don't know as a system message. */
const CHANNELS: { readonly [Kind in SysMsgId]?: ConstChatType } = {
  [SysMsgId.GangTSEx]: ConstChatType.Type_3_Guild,
};

const lineOf = (player: Player, kind: SysMsgId, args: string[]): ChatInfo => ({
  Id: randomUUID(),
  ChatType: CHANNELS[kind] ?? ConstChatType.Type_1_System,
  SysMsgId: kind,
  SysMsgArgs: args,
  Time: now(),
  ...senderOf(player),
});

const typed = (ChatType: ConstChatType, Text: string, sender: Partial<ChatInfo>, age = 0): ChatInfo => ({
  Id: randomUUID(),
  ChatType,
  SysMsgId: SysMsgId.None,
  Text,
  Time: now() - age,
  ...sender,
});

// ---- rulers whom nobody plays ------------------------------------------------------------------------------------------

const speakers = (world: World): WorldMapData[] =>
  world.land.all().filter(({ Type, UId }) => Type === MapObjType.Player && UId);

const asSpeaker = ({ UId, Name, Head, Lv, Gang }: WorldMapData): Partial<ChatInfo> => ({
  UserId: UId,
  Name,
  HeadId: Head,
  Identity: Lv,
  Vip: 0,
  GangId: Gang?.Id ?? 0,
  GangName: Gang?.Name ?? '',
  GangCode: Gang?.Code ?? '',
});

/** Nobody comes into a silent world. */
function firstWords(world: World): ChatInfo[] {
  const lords = speakers(world);
  return SMALL_TALK.slice(0, 5).flatMap((text, i) => {
    const lord = lords[(i * 7) % (lords.length || 1)];
    return lord ? typed(ConstChatType.Type_0_World, text, asSpeaker(lord), 2400 - i * 400) : [];
  });
}

function chatter(services: Services): void {
  for (const world of worldsOf(services).values()) {
    if (!world.players.some(services.isOnline)) continue;
    const lord = anyOf(speakers(world));
    const text = anyOf(SMALL_TALK);
    if (!lord || !text) continue;
    const isAmongAllies = Math.random() < 0.4 && alliesOf(world, lord.Gang?.Id ?? 0).length > 0;
    const channel = isAmongAllies ? ConstChatType.Type_3_Guild : ConstChatType.Type_0_World;
    tell(services, world, typed(channel, text, asSpeaker(lord)));
  }
}

// ---- who hears it ------------------------------------------------------------------------------------------------------

function readersOf(services: Services, world: World, line: ChatInfo): Player[] {
  if (line.ChatType === ConstChatType.Type_2_Service) return services.players.all();
  if (isPublic(line)) return world.players;
  // At sea there are alliances of other servers with the same number.
  const isCompatriot = (ally: Player): boolean => !line.ServerId || ally.world === line.ServerId;
  return alliesOf(world, line.GangId ?? 0).filter(isCompatriot);
}

const isPublic = ({ ChatType, SysMsgId: kind }: ChatInfo): boolean =>
  ChatType === ConstChatType.Type_0_World ||
  ChatType === ConstChatType.Type_2_Service ||
  PUBLIC.includes(kind);

/** Alliances don't push each other's words out. */
const isBesides = (line: ChatInfo, other: ChatInfo): boolean =>
  line.ChatType === other.ChatType &&
  isPublic(line) === isPublic(other) &&
  (isPublic(line) || line.GangId === other.GangId);

/** What somebody asks for there can be given until its time is up. */
function note(lines: ChatInfo[], line: ChatInfo): void {
  lines.push(line);
  const said = lines.filter((other) => isBesides(line, other) && !isOpen(other));
  const [oldest] = said;
  if (oldest && said.length > KEPT) lines.splice(lines.indexOf(oldest), 1);
}

/** Alliances live at home: there their members speak to each other, also from the sea. Places of a map are told on it. */
const placeOf = (services: Services, player: Player, line: ChatInfo): World =>
  (isPublic(line) || line.SysMsgId === SysMsgId.GangXY ? worldOf : homeWorldOf)(services, player);

/** `but`: who hears it as an answer. */
function tell(services: Services, world: World, line: ChatInfo, but?: Player): void {
  note(chatOf(world), line);
  for (const reader of readersOf(services, world, line))
    if (reader !== but) world.push(reader)('S2C_Chat', { ChatInfos: [line] });
}

/** The game itself tells what a member has done. */
export function announce(services: Services, player: Player, kind: SysMsgId, args: string[] = []): void {
  const line = lineOf(player, kind, args);
  tell(services, placeOf(services, player, line), line);
}

/** What a member of the player's alliance offers there. */
export const offerIn = (world: World, { user }: Player, id: string): ChatInfo | undefined =>
  chatOf(world).find((line) => line.Id === id && line.GangId === user.GangId && user.GangId > 0);

/** A team that takes nobody any more, or not by this member: its invitations turn grey for all who read them. */
export function closeInvitations(services: Services, player: Player, teamId: string, host?: number): void {
  const world = homeWorldOf(services, player);
  for (const line of chatOf(world)) {
    const team = shareOf(line, 'team');
    const isMeant = team?.teamId === teamId && (host === undefined || line.UserId === host);
    if (!isMeant || !team.canJoin) continue;
    const shared = parseJson(line.SysMsgArgs?.[0]);
    line.SysMsgArgs = [JSON.stringify(closedShare(line.SysMsgId, shared, JoinState.Ended))];
    for (const ally of alliesOf(world, line.GangId ?? 0))
      world.push(ally)('S2C_NChatInfoOut', { ChatIds: [line.Id], Others: [] });
  }
}

/** For pictures: what only he hears. */
const samplesFor = (player: Player): ChatInfo[] => kept(player, 'sampleChat', () => []);

export const enrich = (player: Player): void => void samplesFor(player).push(...sampleChat(player));

/** What was said before the player came, the latest first. */
export function recall(services: Services, player: Player, push: Push): void {
  const [here, home] = [worldOf(services, player), homeWorldOf(services, player)];
  const isAllys = (line: ChatInfo): boolean => !isPublic(line) && line.GangId === player.user.GangId;
  const said =
    here === home ? chatOf(home) : [...chatOf(here).filter(isPublic), ...chatOf(home).filter(isAllys)];
  const heard = [...said, ...samplesFor(player)].filter((line) => isPublic(line) || isAllys(line));
  for (const Type of [0, 1, 2, 3] as ConstChatType[])
    push('S2C_NChatList', { Type, Infos: heard.filter(({ ChatType }) => ChatType === Type).toReversed() });
  push('S2C_NChatList', { Type: -1, Infos: [] });
}

export function answers(services: Services): Answers {
  every(PAUSE, () => chatter(services));
  return {
    /** His own words reach him as an answer. */
    C2S_Chat(player, { Text, Type }, push) {
      const text = Text.trim().slice(0, settings.ChatTextLength);
      const mayHear = Type !== ConstChatType.Type_3_Guild || player.user.GangId > 0;
      if (!text || !mayHear || Type === ConstChatType.Type_1_System) {
        push.after('S2C_NoChat', { Ret: 0 });
        return { ChatInfos: [] };
      }
      const line = typed(Type, text, senderOf(player));
      tell(services, placeOf(services, player, line), line, player);
      if (Type === ConstChatType.Type_0_World)
        Object.assign(player.user, {
          LastWorldChatNum: player.user.LastWorldChatNum + 1,
          LastWorldChatTime: now(),
        });
      push('S2C_SelfChat', { Ret: 1, Type });
      return { ChatInfos: [line] };
    },
    C2S_ChatShare(player, { SysMsgId: kind, Ex }) {
      if (!PUBLIC.includes(kind) && player.user.GangId === 0) return { Ret: 0, SysMsgId: kind, Ex };
      const line = lineOf(player, kind, Ex);
      const world = placeOf(services, player, line);
      const piece = demandedIn(line);
      const hasAsked = ({ UserId, ...other }: ChatInfo): boolean =>
        UserId === player.user.UserID && demandedIn(other) === piece;
      if (piece && chatOf(world).some(hasAsked)) return { Ret: ALREADY, SysMsgId: kind, Ex };
      tell(services, world, line);
      return { Ret: 1, SysMsgId: kind, Ex };
    },
  };
}
