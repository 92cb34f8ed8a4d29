// Shows the alliance a report: its chat tells who has fought whom, and a tap there opens it.
import { App } from '#core/hub/App';
import { NO_ALLIANCE } from '#core/language/commonTexts';
import { ChatMgr } from '#data/chat/ChatMgr';
import type { MailInfoData } from '#data/mail/MailInfoData';
import { tell } from '#data/tell';
import { MailType, SysMsgId } from '#protocol/index';
import { sidesOf } from './reports/sides';

/** `Sta` of scouts who have seen nothing. */
export const NOTHING_SEEN = 3;

export function shareReport(mail: MailInfoData): void {
  if (!App.F.getHasFamily()) {
    tell(NO_ALLIANCE);
    return;
  }
  const { mailId, bigType, subType, viewData } = mail;
  const isBattle = subType === MailType.Battle;
  const isScouting = subType === MailType.Look && viewData !== null && viewData.Sta !== NOTHING_SEEN;
  if (!isBattle && !isScouting) return;
  const share = {
    mailId,
    bigType,
    subType,
    sortReportData: isBattle ? summaryOf(mail) : null,
    sortViewData: isScouting ? { sta: viewData.Sta, name: viewData.Name } : null,
    titleStr: mail.strTitle,
  };
  ChatMgr.it().C2SChatShare(SysMsgId.GangBInfo, [JSON.stringify(share)]);
}

function summaryOf(mail: MailInfoData) {
  if (!mail.reportData) return { leftIsWin: false, leftBaseInfo: null, rightBaseInfo: null };
  const { left, right, leftWins } = sidesOf(mail);
  return {
    leftIsWin: leftWins,
    leftBaseInfo: left.first?.Base ?? null,
    rightBaseInfo: right.first?.Base ?? null,
  };
}
