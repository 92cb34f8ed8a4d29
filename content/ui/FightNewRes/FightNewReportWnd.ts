// FightNewReportWnd and the parts that only it uses: the battle that is told as a story.
import { ButtonSmall, ComHeroIconSmall, ComHeroSkillIcon, ComPlayerHeadIcon } from '../CommonRes';
import {
  type Box,
  bar,
  COLOR,
  column,
  component,
  drawing,
  FILL,
  loader,
  mask,
  movie,
  own,
  pages,
  picture,
  place,
  row,
  SCREEN,
  spare,
  stack,
  text,
} from '../form';

const strength = (fill: string): Box =>
  stack(
    { w: 240, h: 26 },
    picture('CommonRes/barBack')(FILL),
    own('bar', picture(fill))({ ...FILL, left: 3, right: 3, top: 3, bottom: 3 }),
  );

export const BarComLeft = bar('l6vv1r', {}, () => strength('CommonRes/barGreen'));
export const BarComRight = bar('l6vv1q', {}, () => strength('CommonRes/barRed'), { bar: { fill: 'left' } });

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

export const FightNewReportWnd = component(
  'imqp1',
  {
    ViewModel: pages('loading', 'battle'),
    ShowSkill: pages('none', 'own'),
    sprMask: mask,
    comView: place,
    comInfo: FightInfoTitle,
    BtnSkip: ButtonSmall,
    heroLoader: loader,
    iconSkill: ComHeroSkillIcon,
    skillNameLoader: loader,
    /** The skill's name where there is no picture of it. */
    txtSkill: text,
    showSkill: movie,
  },
  (m) => {
    const hero = m.heroLoader({ left: 24, top: 8, w: 270, h: 252 });
    const words = m.txtSkill({
      ...{ right: 150, top: 104, w: 300, h: 64, style: 'title', size: 44, at: 'center' },
    } as const);
    const film = stack(
      { left: 0, right: 0, h: 300, show: m.ShowSkill('own') },
      drawing({ left: 0, right: 0, top: 40, h: 220, fill: COLOR.night, fillAlpha: 0.8 }),
      picture('CommonRes/divider')({ left: 0, right: 0, top: 34, h: 12 }),
      picture('CommonRes/divider')({ left: 0, right: 0, top: 254, h: 12 }),
      hero,
      m.iconSkill({ right: 40, top: 88, w: 96, h: 96 }),
      m.skillNameLoader({ right: 150, top: 96, w: 300, h: 90 }),
      words,
    );
    return stack(
      SCREEN,
      m.sprMask({ fill: COLOR.night, fillAlpha: 1 }),
      m.comView({ ...FILL, show: m.ViewModel('battle') }),
      m.comInfo({ left: 0, right: 0, top: 0, show: m.ViewModel('battle') }),
      film,
      m.BtnSkip({ right: 16, bottom: 16, w: 132, h: 64 }),
      m.showSkill(
        { box: hero, property: 'x', from: -420, to: 0, at: 0, lasts: 260, ease: 'cubicOut' },
        { box: words, property: 'x', from: 460, to: 0, at: 0, lasts: 320, ease: 'cubicOut' },
        { box: hero, property: 'x', from: 0, to: 26, at: 260, lasts: 900 },
        { box: hero, property: 'alpha', from: 1, to: 0, at: 1160, lasts: 200 },
        { box: words, property: 'alpha', from: 1, to: 0, at: 1160, lasts: 200 },
        { box: hero, property: 'alpha', to: 1, at: 0 },
        { box: words, property: 'alpha', to: 1, at: 0 },
      ),
    );
  },
);
