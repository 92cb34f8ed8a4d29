// One mail: what the list shows, and what is in it once the player has opened it.
import { App } from '#core/hub/App';
import { LMgr } from '#core/language/LMgr';
import { inItsDirection, playerText } from '#core/language/playerText';
import { type AwardData, awardsOf } from '#data/items/AwardData';
import { escapeMarkup } from '#engine/index';
import {
  type ItemPair,
  type MailCollect,
  type MailDB,
  MailFlag,
  type MailLook,
  MailState,
  type MailText,
  type MailTitle,
  MailType,
  type PVPMailDragonComing,
  type PVPMailReport,
  type PVPMailReportInfo,
  type Time,
} from '#protocol/index';

type Captured = MailText['Capture'];

/** Where letters of allies lie: also those that the player has saved. */
const OF_ALLIES: readonly MailFlag[] = [MailFlag.Gang, MailFlag.Save];

const isTyped = (text: string): boolean => text !== '' && !App.getKey(text.split('|')[0] ?? '');

/** An ally has written to all. Only the server encloses reports and gifts; its title and text both begin with a key. */
const isOfAlly = ({ Title = '', Text = '', Flag = 0, Type = 0, Num = 0 }: Partial<MailTitle>): boolean =>
  OF_ALLIES.includes(Flag) && Type === MailType.Null && Num === 0 && [Title, Text].some(isTyped);

/** "key|argument|…", with players' names among the arguments. */
function ofServer(text: string): string {
  const [key = '', ...rest] = text.split('|');
  return LMgr.getComText([key, ...rest.map(playerText)].join('|'));
}

const asTyped = (text: string): string => inItsDirection(escapeMarkup(text));

export class MailInfoData {
  strTitle = '';
  strText = '';
  sendTime: Time = 0;
  nState: MailState = MailState.Unread;
  /** Attachments. */
  giftNum = 0;
  /** Folder, kind, and how a capture went. */
  bigType: MailFlag = MailFlag.SYS;
  subType: MailType = MailType.Null;
  exType = 0;

  /** The rest has come. */
  HasMailInfo = false;
  awardList: readonly ItemPair[] = [];
  /** The battle's log, to see it again. */
  reportLogID = '';
  reportData: PVPMailReport | null = null;
  viewData: MailLook | null = null;
  collect: MailCollect | null = null;
  captureInfo: Captured | null = null;

  constructor(public mailId = '') {}

  /** Of a fight against the world boss. */
  get dragonInfo(): PVPMailDragonComing | null {
    return this.reportData?.DragonComing ?? null;
  }

  initData({ TitleD, TextD }: { TitleD?: MailTitle | null; TextD?: MailText | null }): void {
    if (TitleD) this.updateTitle(TitleD);
    if (TextD) this.updateInfo(TextD);
  }

  updateTitle(title: MailTitle): void {
    const { Title = '', Text = '', Flag = 0, Type = 0, SType = 0, Time, State = 0, Num = 0 } = title;
    const display = isOfAlly(title) ? asTyped : ofServer;
    this.strTitle = display(Title);
    this.strText = display(Text);
    this.bigType = Flag;
    this.subType = Type;
    this.exType = SType;
    this.sendTime = Time ?? 0;
    this.nState = State;
    this.giftNum = Num;
  }

  /** A mail without attachments is read by opening it; others stay unread until those are taken. */
  updateInfo({ BReport = '', Items = [], Report, Look, Collect, Capture }: MailText): void {
    if (this.IsNewMail() && !this.HasGift()) this.nState = MailState.Read;
    this.HasMailInfo = true;
    this.reportLogID = BReport;
    this.awardList = Items;
    this.reportData = Report ?? null;
    this.viewData = Look ?? null;
    this.collect = Collect ?? null;
    this.captureInfo = Capture ?? null;
  }

  /** A mail that somebody has shared. */
  formatByMailDB({ Title = '', Text = '', Flag = 0, Type = 0, Time, State = 0, ...text }: MailDB): void {
    this.strTitle = LMgr.TC(escapeMarkup(Title));
    this.strText = escapeMarkup(Text);
    this.bigType = Flag;
    this.subType = Type;
    this.sendTime = Time ?? 0;
    this.nState = State;
    this.updateInfo({ ...text, BReport: '' });
  }

  // ---- rewards -----------------------------------------------------------------------------------------------------

  getAwardList(): AwardData[] {
    return awardsOf(this.rewards ?? []);
  }

  private get rewards(): readonly ItemPair[] | undefined {
    switch (this.subType) {
      case MailType.Battle:
        return this.reportData?.Items;
      case MailType.Look:
        return this.viewData?.Items;
      case MailType.Collect:
        return this.collect?.Items;
      default:
        return this.awardList;
    }
  }

  /** Of the first victory over somebody. */
  getFirstAwards(): AwardData[] {
    return this.subType === MailType.Battle ? awardsOf(this.reportData?.First ?? []) : [];
  }

  // ---- state -------------------------------------------------------------------------------------------------------

  IsNewMail(): boolean {
    return this.nState === MailState.Unread;
  }

  HasGift(): boolean {
    return this.giftNum > 0 && this.nState !== MailState.Get;
  }

  IsDeleted(): boolean {
    return this.nState === MailState.Del;
  }

  // ---- the player's part in a battle -------------------------------------------------------------------------------

  isSelfMail(): boolean {
    return this.getSelfInfo() !== null;
  }

  IsSelfAtkModel(): boolean {
    return selfIn(this.reportData?.AttInfo) !== null;
  }

  IsSelfDefModel(): boolean {
    return selfIn(this.reportData?.DefInfo) !== null;
  }

  getSelfInfo(): PVPMailReportInfo | null {
    return selfIn(this.reportData?.AttInfo) ?? selfIn(this.reportData?.DefInfo);
  }
}

function selfIn(side: readonly PVPMailReportInfo[] = []): PVPMailReportInfo | null {
  const self = App.P.getUserId();
  return side.find(({ Base }) => Base.UId === self) ?? null;
}
