// ConquerUpgradeWnd: takes a buff of a tier to its next level.
import { ButtonSmall, CommonWindow, ComResLine } from '../CommonRes';
import { component, dialog, list, pages, text } from '../form';

/**
 * showNum chooses between one text for the highest level and a pair for the current and the next
 * one. It has two pages, so the single text and the pair never show together.
 */
export const ConquerUpgradeWnd = component(
  't8nhzw',
  {
    showNum: pages('highest', 'grows'),
    comPanel: CommonWindow,
    list: list(ComResLine),
    desStr_1: text,
    desStr_2: text,
    upBtn: ButtonSmall,
    txtDescCurrent: text,
    txtDescNext: text,
    txtDescMax: text,
  },
  (m) => {
    // Used for both texts of the pair, so that they come and go together.
    const grows = m.showNum('grows');
    // The list takes the height that the texts and the button leave of the 640.
    return dialog(
      { h: 640, frame: m.comPanel },
      m.txtDescMax({ at: 'center', show: m.showNum('highest') }),
      m.txtDescCurrent({ at: 'center', show: grows }),
      m.desStr_1({ style: 'small', at: 'center' }),
      m.txtDescNext({ at: 'center', show: grows }),
      m.desStr_2({ style: 'small', at: 'center' }),
      m.list({ grow: true }),
      m.upBtn({ align: 'center' }),
    );
  },
);
