// A hero has risen by a star: before and after.
import { ButtonBig, ComHeroIcon } from '../CommonRes';
import {
  column,
  component,
  FILL,
  mask,
  movie,
  pages,
  picture,
  place,
  row,
  SCREEN,
  stack,
  text,
} from '../form';
import { HeroStarBar } from './shared';

/**
 * Compares a hero before and after a rise: icons and star bars side by side, then lines that each
 * give an old and a new value. HeroUpgradeAttribLine draws one such comparison and
 * HeroUpgradeStarPanel uses it six times. Everything is laid out at once, and movAutoRun then
 * fades the title in and gives out labels at set times for the later effects.
 */
export const HeroUpgradeAttribLine = component(
  'b38e2w',
  { IsFight: pages('no', 'yes'), txtAttrib: text, txtPrev: text, txtCur: text },
  (m) =>
    stack(
      { w: 560, h: 44 },
      picture('CommonRes/well')(FILL),
      picture('CommonRes/selected')({ ...FILL, show: m.IsFight('yes') }),
      row(
        { ...FILL, left: 18, right: 18, gap: 10 },
        m.txtAttrib({ grow: true, align: 'center' }),
        m.txtPrev({ w: 110, at: 'right', align: 'center' }),
        picture('CommonRes/arrow')({ w: 28, h: 28, align: 'center' }),
        m.txtCur({ style: 'heading', size: 24, w: 110, color: 0x2f7a4c, align: 'center' }),
      ),
    ),
);

/**
 * The lines are 560 wide, which is what the sheet leaves them: 650 less 45 on either side. Inside
 * a line the fixed parts and gaps take 278 of 524, so the name of the value gets 246.
 */
export const HeroUpgradeStarPanel = component(
  'b38e2v',
  {
    bgMask: mask,
    comPrevRank: HeroStarBar,
    comCurRank: HeroStarBar,
    attFight: HeroUpgradeAttribLine,
    attInfo1: HeroUpgradeAttribLine,
    attInfo2: HeroUpgradeAttribLine,
    attInfo3: HeroUpgradeAttribLine,
    attHeroLevel: HeroUpgradeAttribLine,
    attSkillLevel: HeroUpgradeAttribLine,
    iconCur: ComHeroIcon,
    iconPrev: ComHeroIcon,
    btnShare: ButtonBig,
    btnOK: ButtonBig,
    txtTitle: text,
    txtPrevStar: text,
    txtCurStar: text,
    loadArmature: place,
    movAutoRun: movie,
  },
  (m) => {
    // Shared by both names so that the old and the new side match. Its width of 240 equals that of
    // the columns that hold them.
    const name = { style: 'heading', size: 24, at: 'center', w: 240 } as const;
    // Kept in a constant because the same box is used twice: it is placed in the column, and
    // movAutoRun changes its alpha. A second box built for the movie would not be the one on
    // screen.
    const title = stack(
      { h: 80 },
      picture('CommonRes/title')({ w: 520, h: 80 }),
      m.txtTitle({ style: 'title', at: 'center', w: 400, h: 80 }),
    );
    // The sheet gets 980 - 80 - 80 - 24 = 796, or 742 inside its margins. The row of icons and the
    // six lines with their gaps need 330 + 6 * 54 = 654, so 88 remain, enough for one more line
    // but not two.
    return stack(
      SCREEN,
      m.bgMask,
      m.loadArmature({ w: 2, h: 2, top: 340 }),
      column(
        { w: 650, h: 980, gap: 12 },
        title,
        stack(
          { grow: true },
          picture('CommonRes/sheet')(FILL),
          column(
            { ...FILL, left: 45, right: 45, top: 30, bottom: 24, gap: 10 },
            row(
              { justify: 'between', h: 330 },
              column({ gap: 8, w: 240 }, m.iconPrev({ align: 'center' }), m.txtPrevStar(name), m.comPrevRank),
              picture('CommonRes/arrow')({ w: 60, h: 60, align: 'center' }),
              column({ gap: 8, w: 240 }, m.iconCur({ align: 'center' }), m.txtCurStar(name), m.comCurRank),
            ),
            m.attFight,
            m.attInfo1,
            m.attInfo2,
            m.attInfo3,
            m.attHeroLevel,
            m.attSkillLevel,
          ),
        ),
        row({ h: 80, gap: 30, justify: 'center' }, m.btnShare(), m.btnOK),
      ),
      // The player sees the old stars first.
      m.movAutoRun(
        { box: title, property: 'alpha', at: 0, lasts: 300, from: 0, to: 1, label: 'playCaiDai' },
        { at: 600, label: 'playJinDu' },
        { at: 950, label: 'playStar' },
      ),
    );
  },
);
