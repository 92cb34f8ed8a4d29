// A hero presents himself.
import { ButtonBig, ButtonSmall, CheckButton_2, ComHeroSkillIcon } from '../CommonRes';
import {
  column,
  component,
  drawing,
  FILL,
  loader,
  mask,
  movie,
  pages,
  picture,
  place,
  richText,
  row,
  SCREEN,
  spare,
  stack,
  text,
} from '../form';

/**
 * One movie, `movShow`, runs the whole entrance, and the parts it moves are constants so that
 * layout and movie share them. `ShowShare` governs only the row with the tick; `btnShare_2` stands
 * whatever its value.
 */
export const HeroGetNewPanel = component(
  'ifyq14',
  {
    imgBgTop: spare(loader),
    HeroType: pages(4),
    Quality: pages(7),
    ShowShare: pages('no', 'yes'),
    sprMask: mask,
    imgBgBottom: loader,
    imgShandow: loader,
    comEffBottom: place,
    imgHero: loader,
    comEffTop: place,
    btnShare: CheckButton_2,
    btnShare_2: ButtonSmall,
    btnOK: ButtonBig,
    txtName: text,
    skillIcon: ComHeroSkillIcon,
    txtSkillDesc: richText,
    txtDesc: text,
    txtShare: text,
    movShow: movie,
  },
  (m) => {
    // The picture ends at 150 + 700 = 850 and the column begins at 800, so the banner covers its
    // lowest 50. Being centred, it shrinks into place about its middle.
    const hero = m.imgHero({ w: 750, top: 150, h: 700, fill: 'height', centred: true });
    // Transparent at rest and untouchable, so that once the movie is over it neither hides the
    // buttons nor takes their taps.
    const light = drawing({ ...FILL, fill: 0xfff4d8, alpha: 0, untouchable: true });
    // Shared by both axes, which keeps the hero's proportions while he shrinks from 1.35 to 1.
    const grow = { box: hero, at: 0, lasts: 420, from: 1.35, to: 1, ease: 'cubicOut' } as const;
    const banner = picture('CommonRes/title')({ ...FILL, centred: true });
    // The sign follows `HeroType` over the numbers 1 to 3; `type1` is merely what it is built
    // with.
    const kind = picture('CommonRes/type1')({
      w: 52,
      h: 52,
      left: 40,
      by: m.HeroType.pictures('CommonRes/type', 1, 3),
    });
    // The sign ends at 40 + 52 = 92, so the name begins at 96, just clear of it.
    const name = m.txtName({ style: 'title', size: 30, at: 'center', ...FILL, left: 96, right: 30 });
    const panel = picture('CommonRes/nightPanel')(FILL);
    const skill = m.skillIcon({ align: 'center' });
    // Takes the width that the skill's icon leaves, up to three lines.
    const about = m.txtSkillDesc({
      style: 'light',
      size: 24,
      lines: 3,
      middle: true,
      grow: true,
      align: 'center',
    });
    // First he, then his name, at last what he can do.
    const appears = { property: 'alpha', lasts: 220, from: 0, to: 1 } as const;
    // The hero settles by 420 while the light fades until 500. The banner opens from 300 to 600,
    // and banner, sign and name fade in at 300, 390 and 480. The skill's panel, icon and words
    // follow at 620, 680 and 740, so the last is done at 960. To move a group, change its start
    // and keep the step per index. The light is placed after the column so that it shines over
    // everything.
    return stack(
      SCREEN,
      m.sprMask({ fillAlpha: 1 }),
      m.imgBgBottom({ ...FILL, fill: 'cover' }),
      m.imgShandow({ w: 560, h: 130, top: 760 }),
      m.comEffBottom({ w: 2, h: 2, top: 500 }),
      hero,
      m.comEffTop({ w: 2, h: 2, top: 560 }),
      column(
        { left: 55, right: 55, top: 800, gap: 14 },
        stack({ h: 84 }, banner, kind, name),
        stack({ h: 150 }, panel, row({ ...FILL, left: 24, right: 24, gap: 18 }, skill, about)),
        m.txtDesc({ style: 'number', at: 'center' }),
        row(
          { h: 64, gap: 10, justify: 'center', show: m.ShowShare('yes') },
          m.btnShare,
          m.txtShare({ style: 'light', w: 320, align: 'center' }),
        ),
        stack({ h: 80 }, m.btnShare_2({ title: '@54819', left: 0 }), m.btnOK()),
      ),
      light,
      m.movShow(
        { ...grow, property: 'scaleX' },
        { ...grow, property: 'scaleY' },
        { box: light, property: 'alpha', at: 0, lasts: 500, from: 1, to: 0 },
        { box: banner, property: 'scaleX', at: 300, lasts: 300, from: 0.1, to: 1, ease: 'cubicOut' },
        ...[banner, kind, name].map((box, i) => ({ ...appears, box, at: 300 + i * 90 })),
        ...[panel, skill, about].map((box, i) => ({ ...appears, box, at: 620 + i * 60 })),
      ),
    );
  },
);
