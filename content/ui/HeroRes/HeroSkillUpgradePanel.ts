// A learned skill, and the items that raise it.
import { ButtonSmall, CMTitleLabel, ComHeroSkillIcon, CommGreenBar, CommonWindow } from '../CommonRes';
import {
  column,
  component,
  dialog,
  FILL,
  list,
  mask,
  pages,
  place,
  richText,
  row,
  stack,
  text,
} from '../form';
import { HeroExpItem } from './shared';

/**
 * IsMaxLevel swaps two texts: on 'no' txtDescNext shows below the present description, on 'yes' it
 * goes and desStr appears under the level instead. They stand in different places, so neither
 * replaces the other on the spot. In the bar's stack txtExp comes after barExp, or the bar would
 * cover the numbers. The two buttons and their gap take 430, and only btnOneKey is marked as the
 * main one.
 */
export const HeroSkillUpgradePanel = component(
  'ru6p2q',
  {
    IsMaxLevel: pages('no', 'yes'),
    bgMask: mask,
    commonPanel: CommonWindow,
    comSpace: place,
    btnForget: ButtonSmall,
    btnOneKey: ButtonSmall,
    skillIcon: ComHeroSkillIcon,
    lstItems: list(HeroExpItem),
    titleCell: CMTitleLabel,
    barExp: CommGreenBar,
    txtName: text,
    txtDesc: richText,
    txtDescNext: richText,
    desStr: text,
    txtExp: text,
    txtLevel: text,
    txtExDesc: text,
  },
  (m) =>
    dialog(
      { frame: m.commonPanel, behind: m.bgMask, gap: 14 },
      row(
        { h: 112, gap: 18 },
        m.skillIcon({ align: 'center' }),
        column(
          { grow: true, gap: 4, justify: 'center' },
          m.txtName({ style: 'heading' }),
          row({ h: 34 }, m.txtLevel({ w: 150 }), m.txtExDesc({ style: 'small', grow: true })),
          m.desStr({ style: 'small', show: m.IsMaxLevel('yes') }),
        ),
      ),
      stack(
        { h: 36 },
        m.barExp(FILL),
        m.txtExp({ style: 'light', size: 22, at: 'center', ...FILL }),
        m.comSpace({ w: 2, h: 2 }),
      ),
      m.txtDesc({ lines: 3, middle: true }),
      m.txtDescNext({ lines: 3, middle: true, show: m.IsMaxLevel('no') }),
      m.titleCell({ align: 'center' }),
      m.lstItems({ layout: 'row', h: 156, gap: 4, rowsAt: 'center', selection: 'none' }),
      row(
        { h: 70, gap: 30, justify: 'center' },
        m.btnForget({ w: 200 }),
        m.btnOneKey({ w: 200, purpose: 'main' }),
      ),
    ),
);
