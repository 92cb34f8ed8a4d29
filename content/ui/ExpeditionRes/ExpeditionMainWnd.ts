// The expedition: its camp in a fight that never ends, the road ahead, and what the camp brings.
import {
  ButtonBigExtend,
  ButtonSmall,
  CloseButton,
  ComAnimotionAndImgCell,
  ComHeroIconSmall,
  ComRedDot,
  RuleButton,
} from '../CommonRes';
import {
  button,
  column,
  component,
  drawing,
  FILL,
  group,
  icon,
  loader,
  mask,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
  title,
} from '../form';
import { CheckPointCell } from './shared';

/**
 * The main window of the expedition is built from layers: a strip of battle on top, the road in
 * the middle, the camp at the bottom, and over them a small menu and the title bar. The battle
 * cell only sets where grounds and fighters start; nothing in it moves them. Three grounds of this
 * width lie side by side and make 1800, of which the cell shows 750.
 */
const RUN = { part: 600, h: 220 } as const;
/** Three lines, one behind the other: where the own troops stand. */
const LINES = [
  { x: 96, y: -6 },
  { x: 176, y: 30 },
  { x: 56, y: 66 },
] as const;
/** Of the enemy, before he runs. */
const AWAY = 860;
/**
 * Added to the x of the own troops to place the hit in front of them: 96 gives 202, 176 gives 282
 * and 56 gives 162. Since it is relative, a line that is moved takes its hit along.
 */
const STRUCK = 106;

/**
 * Hiding the overflow is what makes the scene work. The grounds reach 1050 past the right edge,
 * and the enemy waits at 860, which is 110 outside the 750 that are seen. At the start the first
 * ground and 150 of the second are in view. The lines run from the highest to the lowest, so
 * nearer troops are drawn over those behind.
 */
export const ExpeditionBattleCell = component(
  'k0c434',
  {
    loadBg_0: loader,
    loadBg_1: loader,
    loadBg_2: loader,
    leftAnimotion_0: ComAnimotionAndImgCell,
    leftAnimotion_1: ComAnimotionAndImgCell,
    leftAnimotion_2: ComAnimotionAndImgCell,
    rightAnimotion_0: ComAnimotionAndImgCell,
    rightAnimotion_1: ComAnimotionAndImgCell,
    rightAnimotion_2: ComAnimotionAndImgCell,
    rightHitAnimotion_0: ComAnimotionAndImgCell,
    rightHitAnimotion_1: ComAnimotionAndImgCell,
    rightHitAnimotion_2: ComAnimotionAndImgCell,
  },
  (m) =>
    stack(
      { w: 750, h: RUN.h },
      ...[m.loadBg_0, m.loadBg_1, m.loadBg_2].map((ground, i) =>
        ground({ left: i * RUN.part, top: 0, w: RUN.part, h: RUN.h }),
      ),
      ...LINES.flatMap(({ x, y }, i) => {
        // A plain number would not give the checker a known key, so the index is narrowed to the
        // three that exist. LINES has to keep to three entries: the cast would hide a fourth from
        // the checker, and its parts would be undefined when called.
        const line = i as 0 | 1 | 2;
        // flatMap joins the three groups into one run of nine parts. The order within a group is
        // the order of drawing: enemy first, own troops over him, the hit on top.
        return [
          m[`rightAnimotion_${line}`]({ left: AWAY, top: y }),
          m[`leftAnimotion_${line}`]({ left: x, top: y }),
          m[`rightHitAnimotion_${line}`]({ left: x + STRUCK, top: y }),
        ];
      }),
    ),
  { overflow: 'hidden' },
);

/** A medal with its name. */
export const ExpeditionMainBtn = button(
  '8nan28',
  { btnType: pages(2), ShowRedDot: pages('off', 'on'), redDot: ComRedDot },
  ({ ShowRedDot, redDot }) =>
    stack(
      { w: 124, h: 112 },
      icon({ w: 84, h: 84, top: 0 }),
      picture('CommonRes/dark')({ w: 124, h: 34, bottom: 0 }),
      title({ style: 'light', size: 22, at: 'center', left: 6, right: 6, bottom: 3, h: 28 }),
      redDot({ right: 12, top: -4, show: ShowRedDot('on') }),
    ),
);

/** What the camp has found, and for how long it has been looking. */
export const ExpeditionMainGetBtn = button(
  'h0lj2l',
  { ShowRedDot: pages('off', 'on'), redDot: ComRedDot },
  ({ ShowRedDot, redDot }) =>
    stack(
      { w: 150, h: 124 },
      picture('CommonRes/glow')({ w: 140, h: 118, top: -10, alpha: 0.7 }),
      icon({ w: 92, h: 92, top: 0 }),
      picture('CommonRes/dark')({ w: 140, h: 34, bottom: 0 }),
      title({ style: 'number', size: 22, at: 'center', left: 8, right: 8, bottom: 3, h: 28 }),
      redDot({ right: 16, top: 0, show: ShowRedDot('on') }),
    ),
);

/**
 * Two lines, set in the middle, since the text only gets the width left between the icon and the
 * three heroes.
 */
const minutes = { style: 'light', size: 22, lines: 2, middle: true } as const;
/**
 * Upper and lower edge of the road, 730 apart. The battle runs from 96 to 316 and so covers the
 * first 6 of it; the thin brown bar from 306 to 312 is drawn across that seam. Name plate and side
 * buttons are counted from the upper edge and move with it.
 */
const [MAP_TOP, MAP_BOTTOM] = [310, 1040];
/**
 * Height of the camp, which begins where the road ends. Its upper row needs 20 and 124, its lower
 * one 112 and 20, together 276; with less than that the two rows would run into each other, so
 * mind this when lowering MAP_BOTTOM.
 */
const BELOW = SCREEN.h - MAP_BOTTOM;

/**
 * Order is depth here. The road comes before the battle, the name plate and the side buttons,
 * which lie over it. The menu with its mask comes after the camp, and both follow ShowSubMenu, so
 * they appear and go together. The title bar comes last, so title, rule and close buttons stay
 * above the darkened screen; it starts at -12 and ends at 96, right where the battle begins.
 * needLoadHeight is a hidden point whose lower edge marks the end of the road, so it has to keep
 * using BELOW.
 */
export const ExpeditionMainWnd = component(
  '8nan20',
  {
    ShowSubMenu: pages('off', 'on'),
    sprMask: mask,
    checkPointCell: CheckPointCell,
    loadBg: loader,
    movBattle: ExpeditionBattleCell,
    needLoadHeight: place,
    saoDangBtn: ExpeditionMainBtn,
    fightBtn: ButtonBigExtend,
    forcesBtn: ExpeditionMainBtn,
    shopBtn: ExpeditionMainBtn,
    getAwardBtn: ExpeditionMainGetBtn,
    barracksBtn: ExpeditionMainBtn,
    heroIcon_0: ComHeroIconSmall,
    heroIcon_1: ComHeroIconSmall,
    heroIcon_2: ComHeroIconSmall,
    closeBtn: CloseButton,
    ruleBtn: RuleButton,
    boxBtn: ExpeditionMainBtn,
    chapterBtn: ExpeditionMainBtn,
    rankBtn: ExpeditionMainBtn,
    loadIcon: loader,
    title: text,
    minuteValue: text,
    chapterNameStr: text,
    bgMenuMask: mask,
    btnArmyPart: ButtonSmall,
    btnHero: ButtonSmall,
    menuGroup: group,
  },
  (m) =>
    stack(
      SCREEN,
      m.sprMask,
      m.loadBg({ ...FILL, fill: 'cover' }),
      m.checkPointCell({ left: 0, right: 0, top: MAP_TOP, h: MAP_BOTTOM - MAP_TOP }),
      m.needLoadHeight({ left: 0, bottom: BELOW, w: 2, h: 2, hidden: true }),
      m.movBattle({ left: 0, right: 0, top: 96 }),
      drawing({ left: 0, right: 0, top: MAP_TOP - 4, h: 6, fill: 0x3a2412 }),
      // The way on and what leads elsewhere lie over the map.
      picture('CommonRes/dark')({ w: 400, h: 48, top: MAP_TOP + 12 }),
      m.chapterNameStr({ style: 'number', at: 'center', w: 370, top: MAP_TOP + 18 }),
      column(
        { left: 6, top: MAP_TOP + 70, gap: 14 },
        m.chapterBtn({ title: '@52515', icon: 'ui://ExpeditionRes/journey' }),
        m.rankBtn({ title: '@50019', icon: 'ui://ExpeditionRes/ranks' }),
      ),
      column(
        { right: 6, top: MAP_TOP + 70, gap: 14 },
        m.boxBtn({ title: '@52517', icon: 'ui://ExpeditionRes/watch' }),
        m.shopBtn({ title: '@51210', icon: 'ui://ExpeditionRes/shop' }),
      ),
      // The camp.
      stack(
        { left: 0, right: 0, bottom: 0, h: BELOW },
        picture('CommonRes/nightPanel')({ left: -10, right: -10, top: 0, bottom: -10 }),
        row(
          { left: 18, right: 22, top: 20, h: 124, gap: 10 },
          m.getAwardBtn,
          row(
            { grow: true, gap: 6 },
            m.loadIcon({ w: 40, h: 40 }),
            m.minuteValue({ ...minutes, grow: true }),
          ),
          row({ gap: 10, align: 'center' }, m.heroIcon_0, m.heroIcon_1, m.heroIcon_2),
        ),
        row(
          { left: 18, right: 18, bottom: 20, h: 112, gap: 10 },
          m.saoDangBtn({ title: '@52526', icon: 'ui://ExpeditionRes/sweep' }),
          m.barracksBtn({ title: '@52556', icon: 'ui://ExpeditionRes/camp' }),
          m.fightBtn({ grow: true, w: 240, h: 92, title: '@52511', purpose: 'main' }),
          m.forcesBtn({ title: '@expedition.stronger', icon: 'ui://ExpeditionRes/troops' }),
        ),
      ),
      stack(
        FILL,
        m.bgMenuMask({ fillAlpha: 0.4, show: m.ShowSubMenu('on') }),
        m.menuGroup(
          stack(
            { w: 240, h: 176, right: 20, bottom: 140, show: m.ShowSubMenu('on') },
            picture('CommonRes/panel')(FILL),
            column(
              { ...FILL, left: 24, right: 24, top: 18, bottom: 18, gap: 10 },
              m.btnArmyPart({ title: '@expedition.parts' }),
              m.btnHero({ title: '@52540' }),
            ),
          ),
        ),
      ),
      picture('CommonRes/dark')({ left: -12, right: -12, top: -12, h: 108 }),
      picture('CommonRes/title')({ w: 440, h: 76, top: 8 }),
      m.title({ style: 'title', at: 'center', w: 300, top: 24 }),
      m.ruleBtn({ left: 12, top: 12 }),
      m.closeBtn({ right: 12, top: 12 }),
    ),
);
