// The chat: the world, the alliance, private conversations, and all worlds.
import {
  ButtonBig,
  ButtonSmall,
  CheckButton,
  CheckButton_2,
  CloseButton,
  CommonFullScreenWnd,
  ComPlayerHeadIcon,
  ComRedDot,
  EMoneyButton,
  TabButton,
} from '../CommonRes';
import {
  area,
  button,
  column,
  component,
  emptyText,
  FILL,
  fullScreen,
  GAP,
  group,
  inPanel,
  input,
  list,
  loader,
  mask,
  movie,
  onSilk,
  pages,
  picture,
  row,
  stack,
  strip,
  tabs,
  text,
} from '../form';
import { WIDTH } from './shared';
import { writing } from './writing';

/**
 * Lays out the chat window and the cells it holds. By PageIndex, ChatWnd switches between one
 * message list, shared by the world, alliance and all pages, and the list of private
 * conversations; the row beneath changes along with it, from the writing field to the deleting
 * buttons. The cells are components of their own with their own page controls, placed through
 * list() or directly. moneyBtn serves twice there, once over the list and once before the field.
 * Its red dot sticks out 8 beyond the top right corner of the 76 by 76 button and shows while
 * ShowRedDot is 'yes'.
 */
export const moneyBtn = button(
  'cbj8y',
  { ShowRedDot: pages('no', 'yes'), redDot: ComRedDot },
  ({ ShowRedDot, redDot }) =>
    stack(
      { w: 76, h: 76 },
      picture('CommonRes/dark')(FILL),
      picture('ChatRes/redPacket')({ w: 56, h: 56 }),
      redDot({ right: -8, top: -8, show: ShowRedDot('yes') }),
    ),
);

/** A row without a look of its own: it holds the cell of its message's kind. */
export const ChatCell = component('ebrj9', { stateControl: pages(2) }, () => stack({ w: WIDTH, h: 100 }));

/** Invites the player to live beside his allies. */
export const MoveCityChatCell = component(
  's6g5p',
  {
    moveType: pages('first', 'invited'),
    headIR: ComPlayerHeadIcon,
    refuseBtn: ButtonSmall,
    costBtn: EMoneyButton,
    moveBtn: ButtonBig,
    desStr: text,
    titleStr: text,
  },
  (m) =>
    strip(
      {
        w: 694,
        h: 148,
        picture: m.headIR({ w: 96, h: 96 }),
        end: column(
          { w: 164, gap: GAP.tight, justify: 'center' },
          m.moveBtn({ w: 164, h: 64, show: m.moveType('first') }),
          m.costBtn({ w: 164, h: 64, show: m.moveType('invited') }),
          m.refuseBtn({ h: 58, show: m.moveType('invited') }),
        ),
      },
      m.titleStr({ style: 'heading', size: 24 }),
      m.desStr({ style: 'small', lines: 3 }),
    ),
);

/** A private conversation. */
export const privateCell = component(
  'fdocf',
  {
    delType: pages('no', 'yes'),
    ShowRedDot: pages('no', 'yes'),
    userIcon: ComPlayerHeadIcon,
    gouXuanBtn: CheckButton_2,
    redDot: ComRedDot,
    userNameLabel: text,
    userLvLabel: text,
    timeLabel: text,
    clickBg: area,
  },
  (m) =>
    strip(
      {
        h: 124,
        picture: m.userIcon({ w: 92, h: 92, untouchable: true }),
        over: [
          m.clickBg(FILL),
          m.gouXuanBtn({ right: 12, show: m.delType('yes') }),
          m.redDot({ left: 80, top: 4, show: m.ShowRedDot('yes') }),
        ],
      },
      row(
        { gap: GAP.near },
        m.userNameLabel({ style: 'heading', size: 24, grow: true }),
        m.timeLabel({ style: 'small', at: 'right', w: 230 }),
      ),
      m.userLvLabel({ size: 22, lines: 2 }),
    ),
);

/**
 * One look for the three phrases of ChatTipCell. Its h equals the 60 of the well each phrase lies
 * in, so change both together. Where it's used, left and right come after the FILL spread, because
 * the later key wins in an object literal.
 */
const phrase = { size: 22, lines: 2, middle: true, h: 60 } as const;

/** For those who don't know what to say. */
export const ChatTipCell = component(
  'np0p1d',
  {
    loadBg: loader,
    closeBtn: CloseButton,
    txtCell_0: text,
    txtCell_1: text,
    txtCell_2: text,
    desStr: text,
    desStr_2: text,
    btn: ButtonBig,
  },
  (m) =>
    stack(
      { w: 694, h: 372 },
      picture('CommonRes/panel')(FILL),
      m.loadBg({ w: 200, h: 272, left: 14, bottom: 14 }),
      column(
        { left: 212, right: 34, top: 30, bottom: 26, gap: GAP.tight },
        row({ gap: GAP.near }, m.desStr({ style: 'heading', grow: true }), stack({ w: 64, h: 34 })),
        m.desStr_2({ style: 'small' }),
        ...[m.txtCell_0, m.txtCell_1, m.txtCell_2].map((one) =>
          stack({ h: 60 }, picture('CommonRes/well')(FILL), one({ ...phrase, ...FILL, left: 14, right: 14 })),
        ),
        m.btn({ w: 180, h: 58, align: 'end', purpose: 'other' }),
      ),
      m.closeBtn({ right: 4, top: 4 }),
    ),
);

/**
 * The window's pages and those of its cells are separate controls. delType here shows delAllBtn
 * and cancelBtn on the private page, while the check box in a row follows the delType of that
 * privateCell, so this layout doesn't switch one with the other. allDeletBtn isn't bound to
 * delType and stays in both modes. The tab buttons are declared out of order, but tabs() gets them
 * as 1 to 4, in line with world, alliance, private, all.
 */
export const ChatWnd = component(
  'ebrj0',
  {
    PageIndex: pages('world', 'alliance', 'private', 'all'),
    delType: pages('no', 'yes'),
    ShowPrompt: pages('no', 'yes'),
    showTipUI: pages('no', 'yes'),
    comFull: CommonFullScreenWnd,
    chatList: list(ChatCell),
    moveCityChatCell: MoveCityChatCell,
    btnPage3: TabButton,
    btnPage4: TabButton,
    btnPage2: TabButton,
    btnPage1: TabButton,
    groupTab: group,
    privateList: list(privateCell),
    getMoneyBtn: moneyBtn,
    noTipLabel: text,
    treasureBtn: ButtonSmall,
    showBgMask: mask,
    chatTipCell: ChatTipCell,
    sendRedBagBtn: moneyBtn,
    btnSend: ButtonBig,
    desStr_1: text,
    txtInput: input,
    grpSend: group,
    allDeletBtn: ButtonSmall,
    delAllBtn: CheckButton,
    cancelBtn: ButtonBig,
    moveRedBagBtn: movie,
  },
  (m) => {
    // Decides for both the message list and the writing field, so the two come and go together. On
    // 'private' they give way to privateList and the deleting row. A new page has to be named here
    // or beside 'private', or it would show neither list.
    const isPublic = m.PageIndex('world', 'alliance', 'all');
    // Built once because the box has two uses: writing() puts it before the field, and
    // moveRedBagBtn names it as the target of its animation. A second call would make another box,
    // not the one on screen. The scale goes from 1 to 1.12 between 0 and 500 and back to 1 between
    // 500 and 1000, the same in x and y, so the packet keeps its proportions and ends as it began.
    const packet = m.sendRedBagBtn({ centred: true });
    // Later children lie over earlier ones, so the night panel comes first and the mask goes
    // before chatTipCell. Those two sit in a stack of the world page: the tip needs both PageIndex
    // 'world' and showTipUI 'yes', and stays hidden on the other tabs even if showTipUI is still
    // 'yes'.
    return stack(
      fullScreen(
        onSilk(m.comFull),
        m.groupTab(tabs(m.PageIndex, m.btnPage1, m.btnPage2, m.btnPage3, m.btnPage4)),
        column(
          { grow: true, gap: GAP.near, closes: true },
          m.moveCityChatCell,
          m.treasureBtn({ align: 'end' }),
          stack(
            { grow: true },
            picture('CommonRes/nightPanel')(FILL),
            inPanel(m.chatList, { gap: 6, selection: 'none', show: isPublic }),
            inPanel(m.privateList, { selection: 'none', show: m.PageIndex('private') }),
            emptyText(m.noTipLabel),
            m.getMoneyBtn({ right: 22, bottom: 22 }),
            stack(
              { ...FILL, show: m.PageIndex('world') },
              m.showBgMask({ fillAlpha: 0.45, untouchable: true, show: m.showTipUI('yes') }),
              m.chatTipCell({ bottom: 0, show: m.showTipUI('yes') }),
            ),
          ),
        ),
        stack(
          { h: 84 },
          m.grpSend(
            stack(
              { ...FILL, show: isPublic },
              writing(m.txtInput, m.desStr_1, m.ShowPrompt('yes'), m.btnSend, packet),
            ),
          ),
          row(
            { ...FILL, gap: GAP.far, justify: 'center', show: m.PageIndex('private') },
            m.delAllBtn({ show: m.delType('yes') }),
            m.allDeletBtn({ purpose: 'danger' }),
            m.cancelBtn({ w: 164, h: 66, show: m.delType('yes') }),
          ),
        ),
      ),
      m.moveRedBagBtn(
        { box: packet, property: 'scaleX', at: 0, lasts: 500, from: 1, to: 1.12, ease: 'sineOut' },
        { box: packet, property: 'scaleY', at: 0, lasts: 500, from: 1, to: 1.12, ease: 'sineOut' },
        { box: packet, property: 'scaleX', at: 500, lasts: 500, from: 1.12, to: 1, ease: 'sineOut' },
        { box: packet, property: 'scaleY', at: 500, lasts: 500, from: 1.12, to: 1, ease: 'sineOut' },
      ),
    );
  },
);
