// The player's mails, and questions that the makers of the game ask him.
import { CGame } from '#core/hub/CGame';
import { changed, counted } from '#data/counted';
import { FunOpen } from '#data/progress/FunOpen';
import {
  type ById,
  MailFlag as Folder,
  type MailFlag,
  MailState,
  type MailText,
  type MailTitle,
  MailType,
  type QuestionnaireText,
} from '#protocol/index';
import { e } from '#types/events';
import { FunOpenType } from '#types/features';
import { MailInfoData } from './MailInfoData';

const calls = (mail: MailInfoData): boolean => !mail.IsDeleted() && (mail.IsNewMail() || mail.HasGift());

const byInterest = (a: MailInfoData, b: MailInfoData): number =>
  Number(b.IsNewMail()) - Number(a.IsNewMail()) ||
  Number(b.HasGift()) - Number(a.HasGift()) ||
  b.sendTime - a.sendTime;

export class MailData {
  /** In the order in which they came. */
  private mails = new Map<string, MailInfoData>();
  private readonly questions = new Map<string, QuestionnaireText>();

  // ---- mails come ----------------------------------------------------------------------------------------------------

  updateMails(titles: ById<MailTitle> = {}): void {
    for (const [id, title] of Object.entries(titles)) this.held(id).updateTitle(title);
    this.tell();
  }

  private held(id: string): MailInfoData {
    const mail = this.mails.get(id) ?? new MailInfoData(id);
    this.mails.set(id, mail);
    return mail;
  }

  /** The mail was opened for the first time. */
  setMailTextD(id: string, text: MailText): void {
    this.held(id).updateInfo(text);
    CGame.dispatchEvent(e.e13004, [id]);
    this.tell();
  }

  /** What it held before is gone. */
  addMailInfo(id: string, title: MailTitle): void {
    const mail = new MailInfoData(id);
    mail.updateTitle(title);
    this.mails.set(id, mail);
    changed('mails');
  }

  private tell(): void {
    changed('mails');
    CGame.dispatchEvent(e.e13001);
  }

  // ---- questions -----------------------------------------------------------------------------------------------------

  getMailByID(id: string): MailInfoData | null {
    return this.mails.get(id) ?? null;
  }

  private inFolder(folder: MailFlag): MailInfoData[] {
    return [...this.mails.values()].filter((mail) => mail.bigType === folder && !mail.IsDeleted());
  }

  /** Ids; kind 0 is every kind. */
  getMailsByType(folder: MailFlag, kind: MailType = MailType.Null): string[] {
    const mails = this.inFolder(folder).filter(({ subType }) => kind === MailType.Null || subType === kind);
    return mails.map(({ mailId }) => mailId);
  }

  /** As the list shows them: new ones first, then gifts that wait, then the latest. */
  listed(folder: MailFlag): MailInfoData[] {
    return this.inFolder(folder).sort(byInterest);
  }

  // ---- gifts, deleting, saving ---------------------------------------------------------------------------------------

  getMailGiftByFlag(folder: MailFlag): void {
    for (const mail of this.inFolder(folder)) mail.nState = MailState.Get;
    this.tell();
  }

  getMailGiftByID(id: string): void {
    const mail = this.getMailByID(id);
    if (!mail) return;
    mail.nState = mail.HasGift() ? MailState.Get : MailState.Read;
    changed('mails');
    CGame.dispatchEvent(e.e13003, [id]);
  }

  /** What is unread or still has a gift stays. */
  deleteMails(folder: MailFlag): void {
    for (const mail of this.inFolder(folder)) if (!calls(mail)) this.mails.delete(mail.mailId);
    this.tell();
  }

  deleteMail(id: string): void {
    if (!this.mails.delete(id)) return;
    CGame.dispatchEvent(e.e13005, [id]);
    this.tell();
  }

  saveMail(id: string): void {
    const mail = this.getMailByID(id);
    if (!mail) return;
    mail.bigType = Folder.Save;
    CGame.dispatchEvent(e.e13002, [id]);
    this.tell();
  }

  // ---- red points ----------------------------------------------------------------------------------------------------

  /** Folders in which something waits. */
  private readonly callingFolders = counted(
    ['mails'],
    () => new Set([...this.mails.values()].filter(calls).map(({ bigType }) => bigType)),
  );

  getMailRedFlag(): boolean {
    return this.callingFolders().size > 0 && FunOpen.it().IsFunOpen(FunOpenType.TYPE_1023);
  }

  getMailRedFlagByType(folder: MailFlag): boolean {
    return this.callingFolders().has(folder);
  }

  // ---- questionnaires ------------------------------------------------------------------------------------------------

  syncQuestions(id: string, text: QuestionnaireText | undefined): void {
    if (id && text) this.questions.set(id, text);
  }

  /** Empty without one. */
  getFirstQuestionID(): string {
    return [...this.questions.keys()][0] ?? '';
  }

  getFirstQuestionInfo(): QuestionnaireText | null {
    return this.questions.get(this.getFirstQuestionID()) ?? null;
  }

  IsShowQuestionButton(): boolean {
    return this.questions.size > 0;
  }

  clearQuestion(id: string): void {
    this.questions.delete(id);
  }
}
