// Heroes of a report with their skills.
import { ComHeroIcon } from '../CommonRes';
import { column, component, row, text } from '../form';
import { sheet } from './report';

/**
 * Sets four heroes beside each other on one sheet, two for each side, and under each hero's icon
 * and title four lines of skills.
 */
export const HeroSkillInfo = component('hq57lu', { txtName: text, txtLev: text }, (m) =>
  row(
    { w: 146, h: 44, gap: 4 },
    m.txtName({ style: 'small', grow: true, h: 44, lines: 2, middle: true }),
    m.txtLev({ style: 'small', at: 'right', w: 56, h: 44, lines: 2, middle: true }),
  ),
);

/**
 * Skill lines are as wide as the cell: of 146, txtLev takes 56 and the gap 4, so a name has 86 and
 * wraps onto a second line.
 */
export const HeroSingleCell = component(
  'jkzr2m',
  {
    heroIcon: ComHeroIcon,
    txtTitle: text,
    skill1: HeroSkillInfo,
    skill2: HeroSkillInfo,
    skill3: HeroSkillInfo,
    skill4: HeroSkillInfo,
  },
  (m) =>
    column(
      { w: 146, gap: 2 },
      m.heroIcon({ w: 146 }),
      m.txtTitle({ style: 'heading', size: 22, at: 'center' }),
      m.skill1,
      m.skill2,
      m.skill3,
      m.skill4,
    ),
);

/**
 * Four cells take 584 of the 626 inside the sheet; 'between' spreads the other 42.
 */
export const MailHeroInfoCom = component(
  'gmowtw',
  {
    leftHero1: HeroSingleCell,
    leftHero2: HeroSingleCell,
    rightHero1: HeroSingleCell,
    rightHero2: HeroSingleCell,
    txtTitle: text,
  },
  (m) =>
    sheet(
      488,
      m.txtTitle,
      row({ gap: 6, justify: 'between' }, m.leftHero1, m.leftHero2, m.rightHero1, m.rightHero2),
    ),
);
