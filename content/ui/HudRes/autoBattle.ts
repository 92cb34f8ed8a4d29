// What the windows of both teams that fight on their own have in common.
import {
  ButtonBig,
  ButtonSmall,
  CheckButton,
  CMTitleLabel,
  CommonWindow,
  GroupSlider,
  RuleButton,
} from '../CommonRes';
import {
  type Box,
  column,
  dialog,
  FILL,
  loader,
  mask,
  type Part,
  pages,
  picture,
  row,
  stack,
  type TextOptions,
  text,
} from '../form';
import { BtnTeamSet } from './shared';

/**
 * Members that both windows must declare under these names, since `autoBattle` takes an `m` of
 * exactly this shape. `ViewType` swaps the settings and the start button for the progress and the
 * stop button. Each pair shares a stack of fixed height, 164 and 84, so the dialog doesn't jump
 * when the battles begin. `IsLimit` only removes the slider, as an endless run has no amount to
 * choose.
 */
export const AUTO_BATTLE = {
  IsLimit: pages('limited', 'endless'),
  ViewType: pages('set', 'runs'),
  bgMask: mask,
  comPanel: CommonWindow,
  barAmount: GroupSlider,
  comSpace: loader,
  btnInfo1: CheckButton,
  btnInfo2: CheckButton,
  btnAutoUse: CheckButton,
  btnLimit: CheckButton,
  btnTeamSet: BtnTeamSet,
  titleCell: CMTitleLabel,
  txtBossName: text,
  txtUseCount: text,
  txtLastTime: text,
  desStr_0: text,
  btnRule: RuleButton,
  btnStop: ButtonSmall,
  btnStart: ButtonBig,
};

/**
 * `satisfies` checks the options against `TextOptions` but keeps the exact types of the values, so
 * the object can still be spread into other options. It is exported for lines that the windows
 * pass in as `target` or `costs`.
 */
export const LINE = { style: 'body', h: 40, middle: true } satisfies TextOptions;
/**
 * The three check buttons share it, and its 600 is also the width of the slider, so their edges
 * line up.
 */
const CHOICE = { w: 600, h: 60 } as const;

/** `target`: beside its figure; `costs`: what the battles take; `over`: what opens above all. */
export const autoBattle = (
  m: typeof AUTO_BATTLE,
  { target, costs, over = [] }: { target: Part[]; costs: Part[]; over?: Part[] },
): Box =>
  stack(
    { w: 750, h: 1334 },
    dialog(
      { frame: m.comPanel, behind: m.bgMask },
      stack(
        { h: 232 },
        picture('CommonRes/well')(FILL),
        m.comSpace({ left: 12, top: 16, w: 210, h: 200 }),
        column(
          { left: 236, right: 20, top: 20, gap: 8 },
          m.txtBossName({ style: 'heading', size: 26, h: 40 }),
          ...target,
        ),
        m.btnRule({ right: 8, top: 8 }),
      ),
      m.titleCell({ h: 48 }),
      stack(
        { h: 164 },
        column(
          { ...FILL, show: m.ViewType('set') },
          row({ h: 60, gap: 10 }, m.desStr_0({ ...LINE, grow: true, w: 200 }), m.btnLimit({ w: 240, h: 60 })),
          m.barAmount({ w: 600, show: m.IsLimit('limited') }),
        ),
        column(
          { ...FILL, gap: 6, show: m.ViewType('runs') },
          m.txtUseCount({ style: 'body', lines: 3, middle: true, h: 104 }),
          m.txtLastTime({ style: 'small', h: 36 }),
        ),
      ),
      ...costs,
      m.btnInfo1(CHOICE),
      m.btnInfo2(CHOICE),
      m.btnAutoUse(CHOICE),
      row(
        { h: 84, gap: 24, justify: 'center' },
        m.btnTeamSet({ w: 220 }),
        stack(
          { w: 220, h: 84 },
          m.btnStart({ w: 220, show: m.ViewType('set') }),
          m.btnStop({ w: 220, h: 76, show: m.ViewType('runs') }),
        ),
      ),
    ),
    ...over,
  );
