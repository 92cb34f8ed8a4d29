// Which moulds and pieces of equipment the bag shows.
import { ButtonBig, ButtonSmall, CheckButton, CommonWindow, SecondTabButton } from '../CommonRes';
import {
  actions,
  column,
  component,
  dialog,
  FILL,
  GAP,
  mask,
  type Part,
  type Piece,
  pages,
  row,
  stack,
  type TextOptions,
  text,
} from '../form';

/**
 * Gathers the filters in one dialog: tabs for the kind, ticks for quality and army type, and a
 * lower part that depends on the kind. Type drives both the lit tab and that lower part, where the
 * equipment filters and the hint take turns in the same space. Its height is fixed at 318, so the
 * dialog keeps its size when the kind changes. A row of tabs follows one set of pages and so has
 * one choice, while ticks are separate buttons that can be combined.
 */
export const BagSelectFactorPanel = component(
  'giru1c',
  {
    Type: pages('all', 'moulds', 'equipment'),
    IsBind: pages(3),
    HasSkill: pages(3),
    bgMask: mask,
    comWindow: CommonWindow,
    btnEquip: SecondTabButton,
    btnMould: SecondTabButton,
    btnAll: SecondTabButton,
    txtTitle1: text,
    btnQuilty1: CheckButton,
    btnQuilty2: CheckButton,
    btnQuilty3: CheckButton,
    btnQuilty4: CheckButton,
    txtTitle2: text,
    btnArmyType1: CheckButton,
    btnArmyType2: CheckButton,
    btnArmyType3: CheckButton,
    txtTitle3: text,
    btnSlot1: CheckButton,
    btnSlot2: CheckButton,
    btnSlot3: CheckButton,
    btnClear: ButtonSmall,
    btnOK: ButtonBig,
    btnBind0: SecondTabButton,
    btnBind1: SecondTabButton,
    btnBind2: SecondTabButton,
    btnSkill0: SecondTabButton,
    btnSkill1: SecondTabButton,
    btnSkill2: SecondTabButton,
    txtTitle4: text,
    txtBindTitle: text,
    txtSkillTitle: text,
  },
  (m) => {
    // Gives the headings one style. Their numbers do not follow the screen: txtTitle4 comes first,
    // above the tabs.
    const title = (name: Piece<TextOptions>) => name({ style: 'heading', size: 24 });
    // Takes any number of members that accept a width and sets them in one row. The width is 140
    // whether three or four are passed, so a tick does not get wider in a shorter row.
    const ticks = (...buttons: ((options: { w: number }) => Part)[]) =>
      row({ gap: GAP.near }, ...buttons.map((button) => button({ w: 140 })));
    // Spread into the tabs before their own `tab` condition. The equal base width with `grow` lets
    // the three share a row evenly; `as const` keeps `grow` typed as the literal true.
    const tab = { grow: true, w: 80 } as const;
    return dialog(
      { frame: m.comWindow, behind: m.bgMask, gap: GAP.tight },
      title(m.txtTitle4),
      row(
        { gap: GAP.tight },
        m.btnAll({ ...tab, tab: m.Type('all') }),
        m.btnMould({ ...tab, tab: m.Type('moulds') }),
        m.btnEquip({ ...tab, tab: m.Type('equipment') }),
      ),
      title(m.txtTitle1),
      ticks(m.btnQuilty1, m.btnQuilty2, m.btnQuilty3, m.btnQuilty4),
      title(m.txtTitle2),
      ticks(m.btnArmyType1, m.btnArmyType2, m.btnArmyType3),
      // Only equipment is told apart further.
      stack(
        { h: 318 },
        column(
          { ...FILL, gap: GAP.tight, show: m.Type('equipment') },
          title(m.txtTitle3),
          ticks(m.btnSlot1, m.btnSlot2, m.btnSlot3),
          title(m.txtBindTitle),
          row(
            { gap: GAP.tight },
            m.btnBind0({ ...tab, tab: m.IsBind(0) }),
            m.btnBind1({ ...tab, tab: m.IsBind(1) }),
            m.btnBind2({ ...tab, tab: m.IsBind(2) }),
          ),
          title(m.txtSkillTitle),
          row(
            { gap: GAP.tight },
            m.btnSkill0({ ...tab, tab: m.HasSkill(0) }),
            m.btnSkill1({ ...tab, tab: m.HasSkill(1) }),
            m.btnSkill2({ ...tab, tab: m.HasSkill(2) }),
          ),
        ),
        text({
          text: '@bag.onlyEquipment',
          style: 'small',
          at: 'center',
          lines: 3,
          middle: true,
          ...FILL,
          left: 60,
          right: 60,
          show: m.Type('all', 'moulds'),
        }),
      ),
      actions(m.btnClear({ purpose: 'other' }), m.btnOK),
    );
  },
);
