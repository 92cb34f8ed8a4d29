// A row of the chat: a time, or a message in the cell of its kind. What can't be read takes no room.
import { App } from '#core/hub/App';
import { ChatData } from '#data/chat/ChatData';
import { readShare, type Share } from '#data/chat/shares';
import { type Component, createView, type ViewClass } from '#kit/index';
import { type ChatInfo, type ConstChatType, SysMsgId } from '#protocol/index';
import { ExChatType } from '#types/cdef/social';
import {
  type UI_ChatCell,
  UI_ChatPTCell,
  UI_CreaGangChatCell,
  UI_GangRedBagChatCell,
  UI_JiJieChatCell,
  UI_MailFightChatCell,
  UI_MailViewChatCell,
  UI_MiningExchangeChatCell,
  UI_SystemNoticeCell,
  UI_TimeChatCell,
  UI_TreasureChatCell,
  UI_UnionWishChatCell,
} from '#ui/bindings/ChatRes';
import { UIComponent } from '#ui/framework/UIComponent';
import { CreaGangChatCell, GangRedBagChatCell, JiJieChatCell, UnionWishChatCell } from './allianceCells';
import { ChatPTCell } from './ChatPTCell';
import type { KindCell } from './KindCell';
import { SystemNoticeCell, TimeChatCell } from './notices';
import { MiningExchangeChatCell, TeamActivityChatCell, TeamTreasureChatCell } from './requestCells';
import { HelpJumpChatCell, MailFightChatCell, MailViewChatCell, TreasureChatCell } from './shareCells';

/** Makes a cell on a view of its own. */
const on =
  <V extends Component, Cell>(View: ViewClass<V>, make: (view: V) => Cell) =>
  (): Cell =>
    make(createView(View) as V);

/**
 * Factories rather than cells: a view is created when an entry is called, so a row makes only the
 * kinds it shows. Four entries use UI_UnionWishChatCell with different cell classes, so the view
 * alone doesn't tell the part.
 */
const PARTS = {
  time: on(UI_TimeChatCell, (view) => TimeChatCell.on(view)),
  notice: on(UI_SystemNoticeCell, (view) => SystemNoticeCell.on(view)),
  words: on(UI_ChatPTCell, (view) => ChatPTCell.on(view)),
  help: on(UI_UnionWishChatCell, (view) => HelpJumpChatCell.on(view)),
  founding: on(UI_CreaGangChatCell, (view) => CreaGangChatCell.on(view)),
  rally: on(UI_JiJieChatCell, (view) => JiJieChatCell.on(view)),
  redPacket: on(UI_GangRedBagChatCell, (view) => GangRedBagChatCell.on(view)),
  exchange: on(UI_MiningExchangeChatCell, (view) => MiningExchangeChatCell.on(view)),
  request: on(UI_UnionWishChatCell, (view) => TeamTreasureChatCell.on(view)),
  wish: on(UI_UnionWishChatCell, (view) => UnionWishChatCell.on(view)),
  treasure: on(UI_TreasureChatCell, (view) => TreasureChatCell.on(view)),
  team: on(UI_UnionWishChatCell, (view) => TeamActivityChatCell.on(view)),
  battle: on(UI_MailFightChatCell, (view) => MailFightChatCell.on(view)),
  scouting: on(UI_MailViewChatCell, (view) => MailViewChatCell.on(view)),
};

/**
 * Taken from the keys of PARTS, so a new entry there extends both types, and the tables below
 * can't name a part that has no factory.
 */
type Part = keyof typeof PARTS;
type Cell = ReturnType<(typeof PARTS)[Part]>;

/**
 * Kinds of system message that are shown in the same cell as plain words.
 */
const WORDS: readonly SysMsgId[] = [
  SysMsgId.WorldXY,
  SysMsgId.GangMPos,
  SysMsgId.GangRPos,
  SysMsgId.GangPPos,
  SysMsgId.GangEPos,
  SysMsgId.FamousCity,
  SysMsgId.GangIron,
  SysMsgId.GangCk,
  SysMsgId.GangGand,
  SysMsgId.Empty,
  SysMsgId.RuinsProbe,
  SysMsgId.Hero,
  SysMsgId.GangHStar,
  SysMsgId.GangPos,
  SysMsgId.GangAdd,
  SysMsgId.GangExit,
  SysMsgId.GangKick,
];

/**
 * A kind that is missing here isn't an error: partFor then tries to read the message as a share.
 */
const KINDS: Readonly<Record<number, Part>> = {
  ...Object.fromEntries(WORDS.map((kind) => [kind, 'words'])),
  [SysMsgId.GangXY]: 'help',
  [SysMsgId.CreateGang]: 'founding',
  [SysMsgId.GangMuster]: 'rally',
  [SysMsgId.Red]: 'redPacket',
  [SysMsgId.MiningEx]: 'exchange',
  [ExChatType.CS_CHAT_10000]: 'notice',
  [ExChatType.CS_CHAT_10001]: 'notice',
};

/**
 * The Record over the share types makes the compiler ask for an entry when a type is added.
 * Pictures go into the cell for words.
 */
const SHARES: Readonly<Record<Share['type'], Part>> = {
  wish: 'wish',
  treasure: 'treasure',
  team: 'team',
  picture: 'words',
  battle: 'battle',
  scouting: 'scouting',
  request: 'request',
};

/** Null: the row takes no room. */
function partFor(message: ChatInfo): Part | null {
  // A missing, zero or negative id means ordinary words, settled before the tables are asked.
  if (!message.SysMsgId || message.SysMsgId < 0) return 'words';
  const known = KINDS[message.SysMsgId];
  // WorldComm has no entry in KINDS, so it ends here as null and is never tried as a share.
  if (known || message.SysMsgId === SysMsgId.WorldComm) return known ?? null;
  const share = readShare(message);
  return share && SHARES[share.type];
}

/**
 * One row that can show different messages in turn. show picks the cell, the cell gets its data,
 * and the row takes over its height; getViewHeight only returns that height, so call it after
 * setTimeCell or setData.
 */
export class ChatCell extends UIComponent<UI_ChatCell> {
  /**
   * Cells made so far, at most one for each part. They stay attached and are hidden while another
   * is shown.
   */
  private readonly parts: { [Name in Part]?: Cell } = {};

  setTimeCell(time: string): void {
    const cell = this.show('time') as TimeChatCell;
    cell.setData(time);
    this.view.height = cell.getViewHeight();
  }

  setData(type: ConstChatType, id: string): void {
    const message = ChatData.it().getChatTypeIdByData(id, type);
    if (!message) App.log('chatinfo=null');
    const part = message && partFor(message);
    // Comes before the check for a missing message, so that the cells of an earlier one are hidden
    // in either case.
    const cell = this.show(part);
    if (!message) return;
    // A notice is given the message's arguments themselves, the other cells get type and id.
    if (part === 'notice') (cell as SystemNoticeCell).setData(message.SysMsgArgs ?? []);
    else (cell as KindCell | null)?.setData(type, id);
    // Measured after the data is set, since the content may change it. Without a cell the height
    // is 0, and the row takes no room.
    this.view.height = cell?.getViewHeight() ?? 0;
  }

  /** Each kind is made once for the row. */
  private show(part: Part | null): Cell | null {
    // Hides them all, even the one that is wanted, so that one cell at most is visible afterwards,
    // and none for null.
    for (const other of Object.values(this.parts)) other.isVisible = false;
    if (!part) return null;
    const cell = this.parts[part] ?? this.make(part);
    cell.isVisible = true;
    return cell;
  }

  private make(part: Part): Cell {
    const cell = this.own(PARTS[part]());
    cell.addToParent(this.view);
    // The width is set before the caller fills the cell, so its content is laid out for this row.
    cell.view.width = this.view.width;
    this.parts[part] = cell;
    return cell;
  }

  getViewHeight(): number {
    return this.view.height;
  }
}
