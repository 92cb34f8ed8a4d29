// Parts of OnlineGiftRes that several windows may use.
import { ComItemIcon, ComRedDot, taken } from '../CommonRes';
import { component, FILL, movie, pages, picture, stack, text } from '../form';

/**
 * Statue alone decides the look: glow and red dot on 'ready', the taken mark on 'claimed', neither
 * on 'later'. The red dot is no member, so it can't be switched by itself.
 */
export const ServerDayGiftCell = component(
  'lou9b',
  {
    Statue: pages('later', 'ready', 'claimed'),
    Quality: pages(7),
    itemIcon: ComItemIcon,
    txtDay: text,
    t0: movie,
  },
  (m) => {
    // Needed by both the layout and the movie. At 180 it reaches 20 units beyond each side of the
    // cell.
    const light = picture('CommonRes/glow')({
      w: 180,
      h: 180,
      centred: true,
      untouchable: true,
      show: m.Statue('ready'),
    });
    // The glow lies over the row's picture but under the texts and the icon. Its movie ends at
    // 0.5, where it began, so a repeat doesn't flicker.
    return stack(
      { w: 140, h: 186 },
      picture('CommonRes/row')(FILL),
      light,
      m.txtDay({ style: 'heading', size: 24, at: 'center', left: 8, right: 8, top: 12 }),
      m.itemIcon({ top: 56 }),
      taken({ top: 56, show: m.Statue('claimed') }),
      ComRedDot({ right: -4, top: -4, show: m.Statue('ready') }),
      m.t0(
        { box: light, property: 'alpha', at: 0, lasts: 700, from: 0.5, to: 1 },
        { box: light, property: 'alpha', at: 700, lasts: 700, from: 1, to: 0.5 },
      ),
    );
  },
);
