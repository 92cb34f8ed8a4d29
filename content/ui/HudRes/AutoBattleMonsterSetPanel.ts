// AutoBattleMonsterSetPanel: a team that hunts one kind of monster on its own.
import { BtnAdd, ButtonSmall } from '../CommonRes';
import { component, row, spare, text } from '../form';
import { AUTO_BATTLE, autoBattle, LINE } from './autoBattle';

/**
 * Fills the shared autoBattle layout with the parts of a hunt for one kind of monster. The panel
 * hands over three groups: the target, the costs and what lies over the rest. Each cost row has a
 * label that grows, a figure of this fixed width and an add button, so the figures and the buttons
 * of both rows line up.
 */
const OWNED = { style: 'heading', size: 24, at: 'right', w: 250, h: 40 } as const;

/**
 * The shared members are spread first, so a member declared below with the same name would replace
 * the shared one.
 */
export const AutoBattleMonsterSetPanel = component(
  'yo001k0',
  {
    ...AUTO_BATTLE,
    btnMonster: ButtonSmall,
    btnAdd3: BtnAdd,
    btnAdd2: BtnAdd,
    desStr_1: text,
    desStr_2: text,
    desStr_3: text,
    txtStrength1: spare(text),
    txtSingleStrength: spare(text),
    txtSingleItems: spare(text),
    txtItems: spare(text),
    txtLevel: text,
    txtMonsterLev: text,
    txtCurStrength: text,
    txtCurItems: text,
  },
  (m) =>
    autoBattle(m, {
      target: [m.txtLevel(LINE), m.btnMonster({ w: 260, h: 72 })],
      costs: [
        row(
          { h: 62, gap: 8 },
          m.desStr_2({ ...LINE, grow: true, w: 180 }),
          m.txtCurStrength(OWNED),
          m.btnAdd2(),
        ),
        row(
          { h: 62, gap: 8 },
          m.desStr_3({ ...LINE, grow: true, w: 180 }),
          m.txtCurItems(OWNED),
          m.btnAdd3(),
        ),
      ],
      // Both are told beside the figure already.
      over: [m.desStr_1({ hidden: true }), m.txtMonsterLev({ hidden: true })],
    }),
);
