// The texts that the chat shows for each kind of message. What players have written joins our lines without markup and
// without breaks.

import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { service } from '#core/hub/services';
import { CLAIMED } from '#core/language/commonTexts';
import { LMgr } from '#core/language/LMgr';
import { inItsDirection, onOneLine, playerText } from '#core/language/playerText';
import { csvMgr } from '#core/tables/csvMgr';
import { type ChatInfo, MapObjType, SysMsgId } from '#protocol/index';
import { ExChatType } from '#types/cdef/social';
import type { TextKey } from '#ui/bindings/texts';
import { itemInfo } from '../items/itemInfo';
import { getQualityString } from '../items/names';
import { getHeadDesc } from './objectTexts';
import { readShare } from './shares';

/** A message with what its texts are made of. */
interface Told {
  message: ChatInfo;
  /** Of the sender. */
  name: string;
  code: string;
  args: readonly string[];
}

type Content = (told: Told) => string;

/** States of a red packet; "" is one that isn't known any more. */
const RED_STATES: Readonly<Record<string, TextKey>> = { 0: 52918, 1: CLAIMED, 2: 52919, '': 52920 };

function tell(message: ChatInfo): Told {
  const { Name = '', GangCode = '', SysMsgArgs = [] } = message;
  return { message, name: playerText(Name), code: playerText(GangCode), args: SysMsgArgs.map(playerText) };
}

const isTyped = ({ SysMsgId: kind }: ChatInfo): boolean => !kind;
const hasAlliance = ({ message }: Told): boolean => (message.GangId ?? 0) > 0;

/** A thing that stands somewhere, without and with its level. */
const place: Content = ({ args: [x = '', y = '', name = ''] }) => LMgr.Targs(54176, name, x, y);
const levelled: Content = ({ args: [x = '', y = '', name = '', level = ''] }) =>
  LMgr.Targs(54173, name, level, x, y);

/** Where a player is. */
const whereabouts = (tag: string, name: string, [x = '', y = '']: readonly string[]): string =>
  tag ? LMgr.Targs(54175, tag, name, x, y) : LMgr.Targs(54176, name, x, y);

/** Of a ruler: the tag is his, not that of who tells of him. */
const ruler: Content = ({ args }) => whereabouts(args[3] ?? '', args[2] ?? '', args);
const sender: Content = (told) => whereabouts(hasAlliance(told) ? told.code : '', told.name, told.args);

/** Any line of ours, chosen by its number. */
const chosen: Content = ({ args: [, , text = '', first = '', second = ''] }) =>
  LMgr.TargsStr(LMgr.byNumber(text), first, second);

const heroNews =
  (ofMember: TextKey, ofOther: TextKey, more: (told: Told) => string[] = () => []): Content =>
  (told) => {
    const hero = getZhaoMuWuJiangName(told.message);
    const rest = [told.name, hero, ...more(told)];
    return hasAlliance(told) ? LMgr.Targs(ofMember, told.code, ...rest) : LMgr.Targs(ofOther, ...rest);
  };

const starText = ({ args: [, rank = '', star = ''] }: Told): string[] => [
  Number(rank) > 0 ? LMgr.Targs(20535, star, rank) : LMgr.Targs(20536, star),
];

const newPosition: Content = ({ args: [before, after, name = ''] }) => {
  const [from, to] = [Number(before), Number(after)];
  return LMgr.Targs(to > from ? 54179 : 54181, name, App.F.getJobNameStr(from), App.F.getJobNameStr(to));
};

const redPacket: Content = ({ args: [id = '', greeting = '', , , ofSystem] }) => {
  const packets = service('UnionBuyRedBagMgr');
  const held = ofSystem ? packets?.getRedBagSystemListData() : packets?.getRedBagListData();
  const state = RED_STATES[held?.[Number(id)]?.isGetState ?? ''] ?? 52920;
  return `${greeting}\n${LMgr.TN(state)}`;
};

/** Kinds that aren't listed have only the text that they bring. */
const CONTENTS: { readonly [Kind in SysMsgId]?: Content } = {
  [SysMsgId.CreateGang]: ({ args }) => args[2] ?? '',
  [SysMsgId.GangMuster]: ({ message }) => LMgr.Targs(54165, getJiJieNameAc(message)),
  [SysMsgId.Hero]: heroNews(50506, 50508),
  [SysMsgId.GangHStar]: heroNews(50531, 50532, starText),
  [SysMsgId.GangRPos]: levelled,
  [SysMsgId.GangMPos]: levelled,
  [SysMsgId.GangEPos]: place,
  [SysMsgId.GangCk]: place,
  [SysMsgId.GangGand]: place,
  [SysMsgId.GangIron]: place,
  [SysMsgId.FamousCity]: place,
  [SysMsgId.GangXY]: chosen,
  [SysMsgId.WorldXY]: chosen,
  [SysMsgId.GangPPos]: ruler,
  [SysMsgId.Empty]: sender,
  [SysMsgId.MiningEx]: ({ message }) => miningExChatName(message),
  [SysMsgId.GangBInfo]: ({ message }) => mailFightChatName(message),
  [SysMsgId.GangAdd]: () => LMgr.TN(50526),
  [SysMsgId.GangExit]: () => LMgr.TN(50527),
  [SysMsgId.GangKick]: ({ args }) => LMgr.Targs(50528, args[0] ?? ''),
  [SysMsgId.RuinsProbe]: ({ args: [x = '', y = '', name = ''] }) => LMgr.Targs(50533, name, x, y),
  [SysMsgId.GangPos]: newPosition,
  [SysMsgId.Red]: redPacket,
  [SysMsgId.GangTSEx]: ({ message }) => getJSONContentStr(message),
  [SysMsgId.GangComm]: ({ message }) => getJSONContentStr(message),
  [SysMsgId.WorldComm]: ({ message }) => getJSONContentStr(message),
};

/** Of a bubble: system messages in marked-up fields, what players type as it is, but on one line. */
export function getSortContentStr(message: ChatInfo): string {
  if (isTyped(message)) return inItsDirection(onOneLine(message.Text ?? ''));
  return CONTENTS[message.SysMsgId]?.(tell(message)) ?? playerText(message.Text ?? '');
}

/** For the main screen's line, which has room for less. */
export function getSortMainContentStr(message: ChatInfo): string {
  const { args } = tell(message);
  switch (message.SysMsgId as number) {
    case SysMsgId.None:
      return inItsDirection(playerText(message.Text ?? ''));
    case SysMsgId.CreateGang:
      return LMgr.TN(54158);
    case SysMsgId.Red: {
      const row = csvMgr.getCsvData('GangRed')?.[Number(args[3])];
      if (args[4]) return args[1] ?? '';
      return row ? LMgr.Targs(52922, LMgr.TC(row.Des)) : playerText(message.Text ?? '');
    }
    case ExChatType.CS_CHAT_10000:
    case ExChatType.CS_CHAT_10001:
      return message.SysMsgArgs?.[0] ?? message.Text ?? '';
    default:
      return getSortContentStr(message);
  }
}

// ---- shared things ---------------------------------------------------------------------------------------------------

/** The item's name as players share it: the key of a text. */
const itemName = (key: string): string => LMgr.TC(playerText(key));

export function getJSONContentStr(message: ChatInfo): string {
  const share = readShare(message);
  switch (share?.type) {
    case 'request': {
      const cost = itemInfo(share.cost);
      return cost ? LMgr.Targs(53150, itemName(share.itemName), LMgr.TC(cost.row.Name)) : '';
    }
    case 'wish':
      return LMgr.Targs(53012, itemName(share.itemName));
    case 'treasure':
      return LMgr.Targs(54176, playerText(share.name), share.x, share.y);
    case 'team':
      return LMgr.TN(53541);
    case 'picture':
      return LMgr.TN(56305);
    default:
      return '';
  }
}

/** A battle report by its title, a scouting report by whom it's about. */
export function mailFightChatName(message: ChatInfo): string {
  const mail = readShare(message);
  if (mail?.type === 'battle') return mail.right ? playerText(mail.title) : '';
  return mail?.type === 'scouting' ? LMgr.Targs(50524, playerText(mail.name)) : '';
}

/** An exchange of two finds of the mine. */
export function miningExChatName({ SysMsgArgs: args = [], Time }: ChatInfo): string {
  const [offered, wanted, state] = args.map(Number);
  if (args.length === 0) return '';
  if (state === 2 || CGame.time.serverTime - Time >= Global.it().getMiningExTimeOut()) return LMgr.TN(50514);
  const [has, needs] = [itemInfo(offered ?? 0), itemInfo(wanted ?? 0)];
  if (!has || !needs) return '';
  const names = [has, needs].map(({ row, quality }) => getQualityString(LMgr.TC(row.Name), quality));
  return LMgr.Targs(50512, ...names);
}

/** Heroes count qualities one lower than items do. */
export function getZhaoMuWuJiangName({ SysMsgArgs }: ChatInfo): string {
  const row = csvMgr.getCsvData('Hero')?.[Number(SysMsgArgs?.[0])];
  return row ? getQualityString(LMgr.TC(row.Name), row.Quality + 1) : '';
}

/** Whom a rally is against. */
export function getJiJieNameAc({ SysMsgArgs: args = [] }: ChatInfo): string {
  const [type, id] = [Number(args[4]), Number(args[5])];
  if (type === MapObjType.Player) return playerText(args[6] ?? '');
  return id > 0 ? getHeadDesc(type, id) + (App.M?.getCfgTypeName(type, id) ?? '') : '';
}
