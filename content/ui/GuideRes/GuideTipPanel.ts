// Something said in passing, which goes by itself.
import { CloseButton } from '../CommonRes';
import { area, column, component, FILL, movie, pages, picture, SCREEN, stack, text } from '../form';

/**
 * Builds a small tip with a name, a text and a close button, and the panel that brings it in and
 * takes it away with two movies. The texts are untouchable, so that bgClick beneath them gets the
 * tap.
 */
export const GuildTip = component(
  'uabya',
  { ShowArrow: pages(2), bgClick: area, txtInfo: text, txtName: text, btnClose: CloseButton, t1: movie },
  ({ bgClick, txtInfo, txtName, btnClose, t1 }) =>
    stack(
      { w: 510, h: 190 },
      picture('CommonRes/panel')(FILL),
      bgClick(FILL),
      column(
        { ...FILL, left: 36, right: 84, top: 24, bottom: 24, gap: 6 },
        txtName({ style: 'heading', untouchable: true }),
        txtInfo({ lines: 3, grow: true, untouchable: true }),
      ),
      btnClose({ right: 8, top: 8 }),
      t1(),
    ),
);

export const GuideTipPanel = component(
  'kajh1h',
  { comInfo: GuildTip, show: movie, hidden: movie },
  ({ comInfo, show, hidden }) => {
    const tip = comInfo({ top: 300 });
    // Both movies start from this. The first adds a second track that replaces the property with
    // y, so the tip moves from -60 to 0 while it fades in over the same 250.
    const fade = { box: tip, property: 'alpha', at: 0, lasts: 250 } as const;
    return stack(
      SCREEN,
      tip,
      show({ ...fade, from: 0, to: 1 }, { ...fade, property: 'y', from: -60, to: 0, ease: 'cubicOut' }),
      hidden({ ...fade, from: 1, to: 0 }),
    );
  },
);
