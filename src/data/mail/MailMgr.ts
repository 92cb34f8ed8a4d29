// Mails: their list, what is in them, and what becomes of them.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { Net } from '#core/net/Net';
import { SoundControl } from '#core/sound/SoundControl';
import { manager } from '#data/manager';
import { showAwards, tell } from '#data/tell';
import type { MailFlag } from '#protocol/index';
import { e } from '#types/events';
import { MailInfoData } from './MailInfoData';

const GONE = 'mail.gone';

const mails = () => App.P.getMailData();

export const MailMgr = manager(
  'MailMgr',
  {
    S2C_MailList: ({ Titles }) => mails().updateMails(Titles),
    S2C_MailLook({ Id, TextD = {} }) {
      if (Id) mails().setMailTextD(Id, TextD);
    },
    S2C_MailEvent({ Id, TitleD }) {
      if (!Id || !TitleD) return;
      mails().addMailInfo(Id, TitleD);
      CGame.dispatchEvent(e.e10026, Id, TitleD);
      CGame.dispatchEvent(e.e13001);
    },
    S2C_MailNew({ IsNew }) {
      if (IsNew !== 1) return;
      SoundControl.playSoundE(SoundControl.sound_getMail);
      CGame.dispatchEvent(e.e13001);
    },

    S2C_MailGet({ Ret, Id = '', Items }) {
      if (Ret !== 1) return;
      mails().getMailGiftByID(Id);
      showAwards(Items);
      CGame.dispatchEvent(e.e13001);
    },
    S2C_MailGetByFlag({ Ret, Flag = 0, Items }) {
      if (Ret !== 1) return;
      mails().getMailGiftByFlag(Flag);
      showAwards(Items);
    },
    S2C_MailClear({ Ret, Flag = 0, Id = '0' }) {
      if (Ret !== 1) return;
      if (Number(Id) === 0) mails().deleteMails(Flag);
      else mails().deleteMail(Id);
    },
    S2C_MailSave({ Ret, Id = '' }) {
      if (Ret === 1) mails().saveMail(Id);
    },

    /** Somebody has shared it: it's shown, but not kept. */
    S2C_MailDetail({ Ret, Id = '', Mail }) {
      if (Ret !== 1 || !Mail) {
        tell(GONE);
        return;
      }
      const shared = new MailInfoData(Id);
      shared.formatByMailDB(Mail);
      CGame.ui.showPanel('MailViewContentWnd', shared);
    },

    S2C_QuestionnaireQuery({ Ret, Id = '', Text }) {
      if (Ret !== 1) return;
      mails().syncQuestions(Id, Text);
      CGame.dispatchEvent(e.e13007);
    },
    S2C_QuestionnaireSubmit({ Ret, Items }) {
      if (Ret !== 1 || !mails().IsShowQuestionButton()) return;
      CGame.ui.hidePanel('QuestionPanel');
      mails().clearQuestion(mails().getFirstQuestionID());
      showAwards(Items);
      CGame.dispatchEvent(e.e13007);
    },
  },
  {
    sendQueryMailList: () => Net.ask('C2S_MailList', { Id: App.P.getUserId() }),

    /** All attachments of a folder. */
    sendGetMailGiftOneKey: (folder: MailFlag) => Net.ask('C2S_MailGetByFlag', { Flag: folder }),

    /** All that have been read and hold nothing more. */
    sendDeleteMailByFlag: (folder: MailFlag) => Net.ask('C2S_MailClear', { Flag: folder, Id: '0' }),

    /** What is in it. */
    sendQueryMailInfo: (Id: string) => Net.ask('C2S_MailLook', { Id }),

    sendGetMailGift(Id: string): void {
      if (Id && Number(Id) !== 0) Net.ask('C2S_MailGet', { Id });
    },
    sendDeleteMail: (folder: MailFlag, Id = '0') => Net.ask('C2S_MailClear', { Flag: folder, Id }),
    sendSaveMail: (Id: string) => Net.ask('C2S_MailSave', { Id }),

    /** Of a battle, by its log. */
    sendPlayReport: (Id: string) => Net.ask('C2S_PlayBack', { Id }),

    /** A mail that somebody has shared. */
    sendC2SMailDetail: (Id: string) => Net.ask('C2S_MailDetail', { Id }),
    sendQueryQuestionInfo: () => Net.ask('C2S_QuestionnaireQuery', {}),

    /** For each question the options chosen. */
    sendSubmitQuestion: (Id: string, Answer: number[][]) =>
      Net.ask('C2S_QuestionnaireSubmit', { Id, Answer }),
  },
);
