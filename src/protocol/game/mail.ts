// The mailbox, and questionnaires that come with it. `Flag` is a folder.
import type { ById, Flag, ItemPair, NoFields, Result } from '../common';
import type { MailDB, MailFlag, MailText, MailTitle, QuestionnaireText } from '../records/mail';

/**
 * Adds the mailbox messages to the catalogue's two interfaces by declaration merging, so each name
 * is typed there. The list brings titles by id, and a mail's text comes separately, on a look at
 * its `Id`. `S2C_MailEvent` and `S2C_MailNew` have no request of the same name.
 */
declare module '../catalogue' {
  interface GameRequests {
    /** `Id`: the player. */
    C2S_MailList: { Id: number };
    C2S_MailLook: { Id: string };
    C2S_MailGet: { Id: string };
    C2S_MailGetByFlag: { Flag: MailFlag };
    /** `Id` "0": the whole folder. */
    C2S_MailClear: { Flag: MailFlag; Id: string };
    C2S_MailSave: { Id: string };
    C2S_PlayBack: { Id: string };
    C2S_MailDetail: { Id: string };
    C2S_QuestionnaireQuery: NoFields;
    /** For each question the options chosen. */
    C2S_QuestionnaireSubmit: { Id: string; Answer: number[][] };
  }

  interface GameReplies {
    S2C_MailList: { Titles: ById<MailTitle> };
    S2C_MailEvent: { Id: string; TitleD: MailTitle };
    S2C_MailNew: { IsNew: Flag };
    S2C_MailLook: { Id: string; TextD: MailText };
    S2C_MailGet: { Ret: number; Id: string; Items: ItemPair[] };
    /**
     * Names the folder but not its mails, so the reply alone doesn't tell which of them paid out.
     */
    S2C_MailGetByFlag: { Ret: number; Flag: MailFlag; Items: ItemPair[] };
    S2C_MailClear: { Ret: number; Flag: MailFlag; Id: string };
    S2C_MailSave: { Ret: number; Id: string };
    /**
     * Has no `Id` beside it, unlike `S2C_MailSave`, so the asker must remember which mail was
     * meant.
     */
    S2C_PlayBack: Result;
    S2C_MailDetail: { Ret: number; Id: string; Mail?: MailDB };
    S2C_QuestionnaireQuery: { Ret: number; Id: string; Text: QuestionnaireText };
    S2C_QuestionnaireSubmit: { Ret: number; Items: ItemPair[] };
  }
}
