// The battle that is told as a story.
import { ButtonSmall, ComHeroIconSmall, ComHeroSkillIcon, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  bar,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  group,
  loader,
  mask,
  movie,
  pages,
  picture,
  place,
  row,
  SCREEN,
  type Step,
  spare,
  stack,
  text,
} from '../form';
import { STATIONS, stations } from './stations';

const strength = (fill: ReturnType<typeof picture>): Box =>
  stack(
    { w: 240, h: 26 },
    picture('CommonRes/barBack')(FILL),
    fill({ ...FILL, left: 3, right: 3, top: 3, bottom: 3 }),
  );

export const BarComLeft = bar('l6vv1r', { bar: picture('CommonRes/barGreen') }, (m) => strength(m.bar));
export const BarComRight = bar('l6vv1q', { bar: picture('CommonRes/barRed') }, (m) => strength(m.bar), {
  bar: { fill: 'left' },
});

export const ComSelfHPBar = bar('twqz28', { bar: picture('CommonRes/barGreen') }, (m) => strength(m.bar));
export const ComEnemyHPBar = bar('twqz29', { bar: picture('CommonRes/barRed') }, (m) => strength(m.bar), {
  bar: { fill: 'left' },
});

const LAYER = { left: 0, top: 0, w: 1, h: 1, untouchable: true } as const;
const HEROES = pages('none', 'one', 'two');

export const FightInfoTitle = component(
  'lvpne',
  {
    ShowTitle: pages(2),
    txtTitle: spare(text),
    LeftHero: HEROES,
    RightHero: HEROES,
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
  },
  (m) => {
    const head = { w: 92, h: 92 };
    const name = { style: 'light', w: 240 } as const;
    const force = { ...FILL, style: 'light', size: 20, at: 'center' } as const;
    const small = (hero: typeof m.leftHero1, show: ReturnType<typeof m.LeftHero>) =>
      stack({ w: 62, h: 62, show }, hero({ scale: 0.56 }));
    return stack(
      { w: SCREEN.w, h: 180 },
      drawing({ left: 0, right: 0, top: 0, h: 108, fill: COLOR.night, fillAlpha: 0.62 }),
      picture('CommonRes/divider')({ left: 0, right: 0, top: 102, h: 12 }),
      row(
        { left: 8, top: 8, gap: 8 },
        m.leftPlayerIcon(head),
        column(
          { gap: 6 },
          m.txtSelfName(name),
          stack({ w: 240, h: 26 }, m.barLeftHP(FILL), m.txtSelfForce(force)),
        ),
      ),
      row(
        { right: 8, top: 8, gap: 8 },
        column(
          { gap: 6 },
          m.txtEnemyName({ ...name, at: 'right' }),
          stack({ w: 240, h: 26 }, m.barRightHP(FILL), m.txtEnemyForce(force)),
        ),
        m.rightPlayerIcon(head),
      ),
      row(
        { left: 12, top: 116, gap: 6 },
        small(m.leftHero1, m.LeftHero('one', 'two')),
        small(m.leftHero2, m.LeftHero('two')),
      ),
      row(
        { right: 12, top: 116, gap: 6 },
        small(m.rightHero2, m.RightHero('two')),
        small(m.rightHero1, m.RightHero('one', 'two')),
      ),
    );
  },
);

const SKILL_FILM = { left: 0, right: 0, h: 300 } as const;
const HERO = { top: 8, w: 270, h: 252 } as const;
const NAME = { top: 96, w: 300, h: 90 } as const;
const ICON = { top: 88, w: 96, h: 96 } as const;

/** A hero comes in from his side, and goes. */
const passes = (hero: Box, from: number): Step[] => [
  { box: hero, property: 'x', from, to: 0, at: 0, lasts: 260, ease: 'cubicOut' },
  { box: hero, property: 'x', from: 0, to: -Math.sign(from) * 26, at: 260, lasts: 900 },
  { box: hero, property: 'alpha', from: 1, to: 0, at: 1160, lasts: 200 },
  { box: hero, property: 'alpha', to: 1, at: 0 },
];

export const FightNewReportWnd = component(
  'imqp1',
  {
    ViewModel: pages('loading', 'battle'),
    ShowSkill: pages('none', 'own', 'enemy'),
    FunOpen: pages(2),
    sprMask: mask,
    comView: place,
    ...STATIONS,
    bgLoader: spare(loader),
    groupAtkBase: group,
    groupDefBase: group,
    comShandow: place,
    comRoles: place,
    comFlags: place,
    groupArms: group,
    comInfo: FightInfoTitle,
    BtnSkip: ButtonSmall,
    BtnSpeed: spare(ButtonSmall),
    BtnSpeedTwo: spare(ButtonSmall),
    loadMask: drawing,
    groupLoader: group,
    bgSkillMask: drawing,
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
    groupSkillEnemy: group,
    showSkill: movie,
    skillLight: movie,
    showEnemySkill: movie,
  },
  (m) => {
    const hero = m.heroLoader({ ...HERO, left: 24 });
    const enemy = m.heroLoaderEnemy({ ...HERO, right: 24 });
    const words = m.txtSkill({
      right: 150,
      top: 104,
      w: 300,
      h: 64,
      style: 'title',
      size: 44,
      at: 'center',
    } as const);
    const night = m.bgSkillMask({ left: 0, right: 0, top: 40, h: 220, fill: COLOR.night, fillAlpha: 0.8 });
    const inBattle = m.ViewModel('battle');
    return stack(
      SCREEN,
      m.sprMask({ fill: COLOR.night, fillAlpha: 1 }),
      m.groupAtkBase(stations(m, 'atk')),
      m.groupDefBase(stations(m, 'def')),
      m.comView({ ...FILL, show: inBattle }),
      m.groupArms(
        stack(
          { ...FILL, show: inBattle },
          ...[m.comShandow, m.comRoles, m.comFlags].map((layer) => layer(LAYER)),
        ),
      ),
      m.comInfo({ left: 0, right: 0, top: 0, show: inBattle }),
      stack(
        { ...SKILL_FILM, show: m.ShowSkill('own', 'enemy') },
        night,
        picture('CommonRes/divider')({ left: 0, right: 0, top: 34, h: 12 }),
        picture('CommonRes/divider')({ left: 0, right: 0, top: 254, h: 12 }),
      ),
      m.groupSkillSelf(
        stack(
          { ...SKILL_FILM, show: m.ShowSkill('own') },
          m.skillBgLoader(FILL),
          hero,
          m.iconSkill({ ...ICON, right: 40 }),
          m.skillNameLoader({ ...NAME, right: 150 }),
          words,
        ),
      ),
      m.groupSkillEnemy(
        stack(
          { ...SKILL_FILM, show: m.ShowSkill('enemy') },
          m.skillBgLoaderEnemy(FILL),
          enemy,
          m.iconSkillEnemy({ ...ICON, left: 40 }),
          m.skillNameLoaderEnemy({ ...NAME, left: 150 }),
        ),
      ),
      m.groupLoader(m.loadMask({ ...FILL, fill: COLOR.night, fillAlpha: 1, show: m.ViewModel('loading') })),
      // What is said lies over the lower end.
      m.BtnSkip({ right: 16, top: 190, w: 132, h: 64 }),
      m.showSkill(
        ...passes(hero, -420),
        { box: words, property: 'x', from: 460, to: 0, at: 0, lasts: 320, ease: 'cubicOut' },
        { box: words, property: 'alpha', from: 1, to: 0, at: 1160, lasts: 200 },
        { box: words, property: 'alpha', to: 1, at: 0 },
      ),
      m.showEnemySkill(...passes(enemy, 420)),
      m.skillLight({ box: night, property: 'alpha', from: 0.4, to: 1, at: 0, lasts: 200 }),
    );
  },
);
