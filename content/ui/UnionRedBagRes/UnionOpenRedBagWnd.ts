// A red packet before it's opened.
import { CloseButton, ComPlayerHeadIcon } from '../CommonRes';
import {
  button,
  column,
  component,
  FILL,
  loader,
  mask,
  movie,
  picture,
  spare,
  stack,
  text,
  title,
} from '../form';
import { redPaper } from './envelope';

/**
 * Shows a closed red packet with its sender and a round seal as the button that opens it. The
 * seal's movie comes after picture and title, so it plays over both. The title has 170 - 20 - 20 =
 * 130 of width.
 */
export const UnionRedBagOpenBtn = button('v9zii', { playTween: movie }, (m) =>
  stack(
    { w: 170, h: 170 },
    picture('UnionRedBagRes/seal')(FILL),
    title({ style: 'title', size: 36, at: 'center', ...FILL, left: 20, right: 20 }),
    m.playTween(),
  ),
);

/**
 * Here loadBg is the paper itself: it is passed as ground and replaces the plain picture, while
 * loadBg_2 is the spare one. The sender's block is 164 high; the head of 104 and a gap of 8 leave
 * 52 for the name.
 */
export const UnionOpenRedBagWnd = component(
  'v9zih',
  {
    loadBg_2: spare(loader),
    bgMask: mask,
    loadBg: loader,
    loadIcon: loader,
    closeBtn: CloseButton,
    openBtn: UnionRedBagOpenBtn,
    headIcon: ComPlayerHeadIcon,
    desStr: text,
    playerNameStr: text,
    desStr_2: text,
    timeStr: text,
  },
  (m) =>
    redPaper(
      { w: 560, h: 800, behind: m.bgMask, ground: m.loadBg, close: m.closeBtn, top: 56 },
      column(
        { gap: 8, h: 164 },
        m.headIcon({ w: 104, h: 104, align: 'center' }),
        m.playerNameStr({ style: 'number', size: 28, at: 'center' }),
      ),
      m.openBtn({ align: 'center' }),
      m.loadIcon({ w: 110, h: 110, align: 'center' }),
      m.desStr({ style: 'title', size: 30, at: 'center', lines: 2, middle: true }),
      m.desStr_2({ style: 'light', at: 'center', lines: 2, middle: true }),
      m.timeStr({ style: 'light', at: 'center' }),
    ),
);
