// The three best of a round, before everybody sails home.
import { ButtonBig, ComPlayerHeadIcon } from '../CommonRes';
import { column, component, FILL, loader, mask, SCREEN, stack, text } from '../form';

/**
 * Builds the platform of winners from the inside out: a head in its frame, then the same with
 * names and score, then three of these on one picture. The frame covers the whole icon, head
 * included, and is untouchable so that it doesn't take taps meant for the head.
 */
export const ScuffleVictoryPlayerIcon = component(
  'q73315',
  { playerIcon: ComPlayerHeadIcon, bgLoader: loader },
  ({ playerIcon, bgLoader }) =>
    stack(
      { w: 200, h: 220 },
      playerIcon({ w: 104, h: 104, top: 46 }),
      bgLoader({ ...FILL, untouchable: true }),
    ),
);

/**
 * The heights 220, 64, 28 and 34 with three gaps of 2 make 352, so only 8 of the 360 are left for
 * anything higher.
 */
export const ScuffleVictoryPlayerInfo = component(
  'q73316',
  { playerIcon: ScuffleVictoryPlayerIcon, txtServerName: text, txtPlayerName: text, txtScore: text },
  ({ playerIcon, txtServerName, txtPlayerName, txtScore }) =>
    column(
      { w: 216, h: 360, gap: 2 },
      playerIcon({ align: 'center' }),
      txtPlayerName({ style: 'number', at: 'center', lines: 2, middle: true, h: 64 }),
      txtServerName({ style: 'light', size: 22, at: 'center', h: 28 }),
      txtScore({ style: 'number', at: 'center', h: 34 }),
    ),
);

export const CSScuffleVictoryPanel = component(
  'q733v',
  {
    bgMask: mask,
    bgTitle: loader,
    imgTitle: loader,
    bgSit: loader,
    playerInfo_1: ScuffleVictoryPlayerInfo,
    playerInfo_2: ScuffleVictoryPlayerInfo,
    playerInfo_3: ScuffleVictoryPlayerInfo,
    btnExit: ButtonBig,
    txtExit: text,
  },
  (m) => {
    // Second and third stand 54 lower than the first. At 216 wide and 25 from the edges they leave
    // 241 to 479 free between them, 238 for the first.
    const below = { top: 124 };
    return stack(
      SCREEN,
      m.bgMask(FILL),
      m.bgTitle({ w: 700, h: 150, top: 220 }),
      m.imgTitle({ w: 210, h: 150, top: 214 }),
      stack(
        { w: 720, h: 560, top: 400 },
        m.bgSit(FILL),
        m.playerInfo_1({ top: 70 }),
        m.playerInfo_2({ left: 25, ...below }),
        m.playerInfo_3({ right: 25, ...below }),
      ),
      m.btnExit({ top: 1010 }),
      m.txtExit({ style: 'light', at: 'center', left: 60, right: 60, top: 1100, h: 40 }),
    );
  },
);
