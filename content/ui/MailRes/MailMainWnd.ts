// MailMainWnd and the parts that only it uses.
import { ButtonSmall, CommonFullScreenWnd, TabButton } from '../CommonRes';
import { button, component, list, pages, text } from '../form';

export const MailListCell = button('bdu4dy', {
  MailType: pages(8),
  IconModel: pages(3),
  txtTitle: text,
  txtTime: text,
});

export const MailMainWnd = component('vc9exv', {
  PageIndex: pages(4),
  HasMails: pages(2),
  comWindow: CommonFullScreenWnd,
  lstMails: list(MailListCell),
  btnPage1: TabButton,
  btnPage2: TabButton,
  btnPage3: TabButton,
  btnPage4: TabButton,
  delAllBtn: ButtonSmall,
  readAllBtn: ButtonSmall,
  noMail: text,
});
