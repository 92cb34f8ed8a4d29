// Numbers of both sides beside each other.
import { COLOR, component, drawing, FILL, list, pages, row, stack, text } from '../form';
import { INNER, sheet, WHOLE } from './report';

/**
 * Sets figures of two sides left and right of a caption, as a shaded cell and as a sheet that
 * lists such cells. The caption row over the list belongs to the 'losses' page alone; the list
 * itself stands on either page. VALUE gives both figures 190, so within 626 - 32 = 594 the caption
 * keeps 214 in the middle.
 */
const VALUE = { style: 'body', bold: true, w: 190 } as const;

export const MailTextInfoCell = component(
  'u5c424',
  {
    IsDoubleModel: pages('no', 'yes'),
    TextColor: pages('plain', 'loss', 'hurt'),
    txtTitle: text,
    txtLeft: text,
    txtRight: text,
  },
  (m) => {
    // One set of changes goes to both figures, so they turn colour together. Page 0, 'plain', has
    // no entry.
    const by = m.TextColor.changes({ color: { 1: COLOR.vermilion, 2: 0x8a5a10 } });
    return stack(
      { w: INNER, h: 40 },
      drawing({ ...FILL, fill: COLOR.brown, fillAlpha: 0.12, radius: 6, show: m.IsDoubleModel('yes') }),
      row(
        { ...FILL, left: 16, right: 16 },
        m.txtLeft({ ...VALUE, by }),
        m.txtTitle({ style: 'small', at: 'center', grow: true }),
        m.txtRight({ ...VALUE, at: 'right', by }),
      ),
    );
  },
);

/**
 * Padding of 16 repeats the cell's inset, so captions and figures share their edges.
 */
export const MailInfoListCom = component(
  'v5vovg',
  {
    Model: pages('losses', 'attributes'),
    txtTitle: text,
    txtTopTitle: text,
    txtLeft: text,
    txtRight: text,
    lstAttrib: list(MailTextInfoCell),
  },
  (m) =>
    sheet(
      160,
      m.txtTopTitle,
      row(
        { h: 46, pad: [0, 16], show: m.Model('losses') },
        m.txtLeft({ style: 'heading', color: COLOR.vermilion, w: 210 }),
        m.txtTitle({ style: 'small', at: 'center', grow: true }),
        m.txtRight({ style: 'heading', color: COLOR.vermilion, at: 'right', w: 210 }),
      ),
      m.lstAttrib({ h: 40, ...WHOLE }),
    ),
);
