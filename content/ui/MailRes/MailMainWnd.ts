// The mails of a folder, and what can be done with all of them.
import { ButtonSmall, CommonFullScreenWnd, TabButton } from '../CommonRes';
import {
  actions,
  button,
  component,
  emptyText,
  fullScreen,
  list,
  listPanel,
  pages,
  picture,
  stack,
  strip,
  tabs,
  text,
} from '../form';

/**
 * The three pictures share a box of 76 by 76 and IconModel shows one of them, so the title beside
 * them stays put when a mail goes from 'new' to 'read'.
 */
export const MailListCell = button(
  'bdu4dy',
  { MailType: pages(8), IconModel: pages('read', 'new', 'gift'), txtTitle: text, txtTime: text },
  ({ IconModel, txtTitle, txtTime }) =>
    strip(
      {
        title: txtTitle,
        picture: stack(
          { w: 76, h: 76 },
          picture('MailRes/read')({ show: IconModel('read'), alpha: 0.75 }),
          picture('MailRes/new')({ show: IconModel('new') }),
          picture('MailRes/gift')({ show: IconModel('gift') }),
        ),
      },
      txtTime({ style: 'small' }),
    ),
);

/**
 * HasMails works both ways: 'no' shows the empty text, 'yes' shows the two buttons for all mails,
 * so whoever fills lstMails has to set it too. The tab buttons are passed in the order of
 * PageIndex, which has four pages; a fifth tab needs a fifth page.
 */
export const MailMainWnd = component(
  'vc9exv',
  {
    PageIndex: pages(4),
    HasMails: pages('no', 'yes'),
    comWindow: CommonFullScreenWnd,
    lstMails: list(MailListCell),
    btnPage1: TabButton,
    btnPage2: TabButton,
    btnPage3: TabButton,
    btnPage4: TabButton,
    delAllBtn: ButtonSmall,
    readAllBtn: ButtonSmall,
    noMail: text,
  },
  (m) =>
    fullScreen(
      m.comWindow,
      tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4),
      listPanel(m.lstMails, {}, emptyText(m.noMail, m.HasMails('no'))),
      actions(
        m.delAllBtn({ title: '@23404', show: m.HasMails('yes') }),
        m.readAllBtn({ title: '@23405', purpose: 'claim', show: m.HasMails('yes') }),
      ),
    ),
);
