// What lies over a battle: both sides, the time, heroes' skills, and the buttons that hurry it.
import { ButtonBig, ButtonSmall, ComHeroIconSmall, ComHeroSkillIcon, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  bar,
  button,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  field,
  gap,
  group,
  input,
  loader,
  mask,
  movie,
  pages,
  picture,
  row,
  same,
  stack,
  text,
} from '../form';

/**
 * The prompt desStr lies over txtInput with the same side margins of 18, so it stands where typed
 * words will stand. It is untouchable so that it does not take the touch meant for the input below
 * it. Of the 750, the margins take 32, the gap 12 and the button 150, which leaves 556 for the
 * field.
 */
export const SubtileCmp = component(
  'az0o61',
  { ShowPrompt: pages('shown', 'hidden'), desStr: text, txtInput: input, sendBtn: ButtonBig },
  ({ ShowPrompt, desStr, txtInput, sendBtn }) =>
    stack(
      { w: 750, h: 104 },
      picture('CommonRes/dark')(FILL),
      row(
        { ...FILL, left: 16, right: 16, gap: 12 },
        stack(
          { grow: true, h: 60 },
          field(FILL),
          txtInput({ ...FILL, left: 18, right: 18, maxChars: 30 }),
          desStr({
            ...FILL,
            left: 18,
            right: 18,
            style: 'small',
            show: ShowPrompt('shown'),
            untouchable: true,
          }),
        ),
        sendBtn({ w: 150, h: 66 }),
      ),
    ),
);

/**
 * Takes the part and not a finished box, because the inset is set here: 3 on each side of 250 by
 * 24 leaves a fill of 244 by 18 inside the back. Both sides' bars go through it, so a change of
 * size shows on both.
 */
const health = (fill: ReturnType<typeof picture>): Box =>
  stack(
    { w: 250, h: 24 },
    picture('CommonRes/barBack')(FILL),
    fill({ ...FILL, left: 3, right: 3, top: 3, bottom: 3 }),
  );

export const BarComLeft = bar('kg5z4k', { bar: picture('CommonRes/barGreen') }, (m) => health(m.bar));
/**
 * Differs from the left bar in its picture and in the fill setting, which the left one leaves to
 * the default of bar.
 */
export const BarComRight = bar('kg5z4n', { bar: picture('CommonRes/barRed') }, (m) => health(m.bar), {
  bar: { fill: 'left' },
});

/**
 * The layers go from back to front: frame, background, icon, selection, mask. The icon keeps 8
 * free on every side, so it is 96 wide within 112 and the frame stays in sight around it. The mask
 * comes last, to cover the others, and shows on the page 'done' alone; 'ready' and 'waiting' do
 * not change the layout.
 */
export const SkillCmp = button(
  'w99c53',
  {
    status: pages('ready', 'waiting', 'done'),
    quality: pages(4),
    skillBg: loader,
    skillIcon: loader,
    skillSelect: loader,
    skillMask: mask,
  },
  ({ status, skillBg, skillIcon, skillSelect, skillMask }) =>
    stack(
      { w: 112, h: 112 },
      picture('CommonRes/head')(FILL),
      skillBg(FILL),
      skillIcon({ ...FILL, left: 8, right: 8, top: 8, bottom: 8 }),
      skillSelect(FILL),
      skillMask({ show: status('done') }),
    ),
);

/** Which film shows a hero's skill: the player's, the enemy's, or the player's when he has hit the moment. */
const SHOWS = pages('none', 'own', 'enemy', 'hit');

/**
 * ShowSkill holds one page at a time, so at most one of the three films is seen, and on 'none' the
 * dark mask behind them goes too. Choosing the page does not move anything: the movement is in
 * showSkill, showEnemySkill and showSkillQTE, so whoever shows a skill has to set the page and
 * play the movie that belongs to it.
 */
export const FightPVEWnd = component(
  'kg5z49',
  {
    ShowSkill: SHOWS,
    Speed: pages('once', 'twice'),
    Subtile: pages('shown', 'hidden'),
    ShowJump: pages('off', 'on'),
    barLeftHP: BarComLeft,
    barRightHP: BarComRight,
    leftHero1: ComHeroIconSmall,
    leftHero2: ComHeroIconSmall,
    rightHero1: ComHeroIconSmall,
    rightHero2: ComHeroIconSmall,
    leftPlayerIcon: ComPlayerHeadIcon,
    rightPlayerIcon: ComPlayerHeadIcon,
    txtSelfName: text,
    txtEnemyName: text,
    txtSelfForce: text,
    txtEnemyForce: text,
    txtCD: text,
    txtEnemyLv: text,
    txtSelfLv: text,
    BtnSpeed: ButtonSmall,
    BtnSpeedTwo: ButtonSmall,
    BtnJump: ButtonSmall,
    skillCmp1: SkillCmp,
    skillCmp2: SkillCmp,
    bgSkillMask: mask,
    subtitleOpenBtn: ButtonSmall,
    subtitleCloseBtn: ButtonSmall,
    chatBtn: ButtonSmall,
    subtitleGroup: group,
    subtitleCmp: SubtileCmp,
    skillBgLoader: loader,
    heroLoader: loader,
    iconSkill: ComHeroSkillIcon,
    skillNameLoader: loader,
    /** The skill's name where there is no picture of it. */
    txtSkill: text,
    groupSkillSelf: group,
    skillBgLoaderEnemy: loader,
    heroLoaderEnemy: loader,
    iconSkillEnemy: ComHeroSkillIcon,
    skillNameLoaderEnemy: loader,
    txtSkillEnemy: text,
    groupSkillEnemy: group,
    skillBgLoaderQTE: loader,
    heroLoaderQTE: loader,
    iconSkillQTE: ComHeroSkillIcon,
    skillNameQTE1: loader,
    skillNameQTE2: loader,
    txtSkillQTE: text,
    skillNameLoader_2: same('skillNameLoader'),
    groupSkillSelfQTE: group,
    showSkill: movie,
    skillLight: movie,
    showEnemySkill: movie,
    showSkillQTE: movie,
  },
  (m) => {
    // Name and level share a line of 250: 178 and 68 make 246, so a wider name has to be paid for
    // by the level.
    const name = { style: 'light', size: 22, w: 178 } as const;
    const level = { style: 'number', size: 22, w: 68 } as const;
    /** As drawn, stars and all, but smaller. */
    const small = (hero: typeof m.leftHero1) => stack({ w: 62, h: 62 }, hero({ scale: 0.56 }));

    // The portrait of 92, the gap of 8 and the column of 250 make 350, exactly the width of the
    // box that top gives to each side.
    const left = row(
      { gap: 8 },
      m.leftPlayerIcon({ w: 92, h: 92 }),
      column(
        { gap: 3 },
        row({ w: 250 }, m.txtSelfName(name), gap(), m.txtSelfLv({ ...level, at: 'right' })),
        stack(
          { w: 250, h: 24 },
          m.barLeftHP(FILL),
          picture('CommonRes/attrib3')({ left: 5, w: 20, h: 20 }),
          m.txtSelfForce({ ...FILL, style: 'light', size: 20, at: 'center' }),
        ),
        row({ gap: 6, align: 'start' }, small(m.leftHero1), small(m.leftHero2)),
      ),
    );
    // Mirrors the left side by turning the order round, not by a setting. The heroes are turned as
    // well, 2 before 1, so that hero 1 stands next to his player's portrait on both sides.
    const right = row(
      { gap: 8 },
      column(
        { gap: 3 },
        row({ w: 250 }, m.txtEnemyLv(level), gap(), m.txtEnemyName({ ...name, at: 'right' })),
        stack(
          { w: 250, h: 24 },
          m.barRightHP(FILL),
          picture('CommonRes/attrib3')({ right: 5, w: 20, h: 20 }),
          m.txtEnemyForce({ ...FILL, style: 'light', size: 20, at: 'center' }),
        ),
        row({ gap: 6, align: 'end' }, small(m.rightHero2), small(m.rightHero1)),
      ),
      m.rightPlayerIcon({ w: 92, h: 92 }),
    );
    // Each side takes 358 with its margin, which leaves 34 of 750 between them. The time needs
    // 124, so it starts lower, at 100, and comes last to lie above both. The divider, from 102 to
    // 114, covers the lower edge of the dark band at 108.
    const top = stack(
      { left: 0, right: 0, top: 0, h: 140 },
      drawing({ left: 0, right: 0, top: 0, h: 108, fill: COLOR.night, fillAlpha: 0.62 }),
      picture('CommonRes/divider')({ left: 0, right: 0, top: 102, h: 12 }),
      stack({ left: 8, top: 6, w: 350, h: 126 }, left),
      stack({ right: 8, top: 6, w: 350, h: 126 }, right),
      stack(
        { top: 100, w: 124, h: 44 },
        picture('CommonRes/dark')(FILL),
        m.txtCD({ ...FILL, style: 'number', at: 'center' }),
      ),
    );

    /** A band of night with the hero, his sign and the skill's name; it shoots in, waits and goes. */
    const film = (
      page: 'own' | 'enemy' | 'hit',
      parts: { back: Box; hero: Box; sign: Box; title: Box; words: Box },
    ) =>
      stack(
        { left: 0, right: 0, h: 300, show: m.ShowSkill(page) },
        drawing({ left: 0, right: 0, top: 40, h: 220, fill: COLOR.night, fillAlpha: 0.8 }),
        picture('CommonRes/divider')({ left: 0, right: 0, top: 34, h: 12 }),
        picture('CommonRes/divider')({ left: 0, right: 0, top: 254, h: 12 }),
        parts.back,
        parts.hero,
        parts.sign,
        parts.title,
        parts.words,
      );
    // Gives the places of a film's parts for a hero who stands on the given side; the sign and the
    // name go to the other side. For 'left' the hero ends at 24 + 270 = 294 and the words begin at
    // 750 - 150 - 300 = 300, so they miss each other by 6. He starts 32 above the band and ends at
    // 260, on its lower edge. Title and words overlap on purpose, as one stands in for the other.
    const place = (side: 'left' | 'right') => {
      const other = side === 'left' ? 'right' : 'left';
      return {
        back: { left: 0, right: 0, top: 40, h: 220 },
        hero: { [side]: 24, top: 8, w: 270, h: 252 },
        sign: { [other]: 40, top: 88, w: 96, h: 96 },
        title: { [other]: 150, top: 96, w: 300, h: 90 },
        words: { [other]: 150, top: 104, w: 300, h: 64, style: 'title', size: 44, at: 'center' } as const,
      };
    };
    // Serves the player's own film and the one for a hit moment alike, so moving a part here moves
    // it in both.
    const self = place('left');
    const foe = place('right');
    // These boxes are kept in constants because each is used twice: the film draws it, and the
    // movement further down has to name that same box.
    const ownHero = m.heroLoader(self.hero);
    const ownWords = m.txtSkill(self.words);
    const enemyHero = m.heroLoaderEnemy(foe.hero);
    const enemyWords = m.txtSkillEnemy(foe.words);
    const hitHero = m.heroLoaderQTE(self.hero);
    const hitWords = m.txtSkillQTE(self.words);
    // Side is 1 for a hero on the left and -1 for one on the right, and turns every distance
    // round. With 1 the hero comes from -420 and is in place at 260, the words come from 460 and
    // arrive at 320. The hero then drifts 26 onwards until 1160, when both fade and are gone at
    // 1360. The last two steps set alpha back to 1 at the start; without them a second play would
    // begin with what the first had faded out.
    const shoot = (hero: Box, words: Box, side: number) =>
      [
        { box: hero, property: 'x', from: -420 * side, to: 0, at: 0, lasts: 260, ease: 'cubicOut' },
        { box: words, property: 'x', from: 460 * side, to: 0, at: 0, lasts: 320, ease: 'cubicOut' },
        { box: hero, property: 'x', from: 0, to: 26 * side, at: 260, lasts: 900 },
        { box: hero, property: 'alpha', from: 1, to: 0, at: 1160, lasts: 200 },
        { box: words, property: 'alpha', from: 1, to: 0, at: 1160, lasts: 200 },
        { box: hero, property: 'alpha', to: 1, at: 0 },
        { box: words, property: 'alpha', to: 1, at: 0 },
      ] as const;

    // The order is the depth: the mask dims the top, and the films lie above the mask. The
    // subtitle bar is 104 high and placed at bottom -104, so it rests just below the screen until
    // something moves it. The skill buttons, at 104 from the bottom, stay clear of the lower row,
    // which ends at 6 + 64 = 70.
    return stack(
      { w: 750, h: 1334 },
      top,
      m.bgSkillMask({ fillAlpha: 0.3, untouchable: true, show: m.ShowSkill('own', 'enemy', 'hit') }),
      m.groupSkillSelf(
        film('own', {
          back: m.skillBgLoader(self.back),
          hero: ownHero,
          sign: m.iconSkill(self.sign),
          title: m.skillNameLoader(self.title),
          words: ownWords,
        }),
      ),
      m.groupSkillEnemy(
        film('enemy', {
          back: m.skillBgLoaderEnemy(foe.back),
          hero: enemyHero,
          sign: m.iconSkillEnemy(foe.sign),
          title: m.skillNameLoaderEnemy(foe.title),
          words: enemyWords,
        }),
      ),
      m.groupSkillSelfQTE(
        film('hit', {
          back: m.skillBgLoaderQTE(self.back),
          hero: hitHero,
          sign: m.iconSkillQTE(self.sign),
          title: m.skillNameQTE1(self.title),
          words: hitWords,
        }),
      ),
      m.skillNameQTE2({ w: 1, h: 1, hidden: true, left: 0, top: 0 }),
      row(
        { left: 10, right: 10, bottom: 6, gap: 8 },
        m.subtitleGroup(
          row(
            { gap: 12 },
            m.chatBtn({ w: 112, h: 64 }),
            stack(
              { w: 112, h: 64 },
              m.subtitleOpenBtn({ ...FILL, show: m.Subtile('shown') }),
              m.subtitleCloseBtn({ ...FILL, show: m.Subtile('hidden') }),
            ),
          ),
        ),
        gap(),
        m.BtnJump({ w: 112, h: 64, show: m.ShowJump('on') }),
        stack(
          { w: 92, h: 64 },
          m.BtnSpeed({ ...FILL, title: '×1', show: m.Speed('once') }),
          m.BtnSpeedTwo({ ...FILL, title: '×2', start: { ButtonColor: 1 }, show: m.Speed('twice') }),
        ),
      ),
      row({ left: 14, bottom: 104, gap: 12 }, m.skillCmp1, m.skillCmp2),
      m.subtitleCmp({ left: 0, right: 0, bottom: -104 }),
      m.showSkill(...shoot(ownHero, ownWords, 1)),
      m.showEnemySkill(...shoot(enemyHero, enemyWords, -1)),
      m.showSkillQTE(...shoot(hitHero, hitWords, 1)),
      m.skillLight(),
    );
  },
);
