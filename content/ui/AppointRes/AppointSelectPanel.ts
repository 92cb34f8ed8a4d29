// Picks a hero for a post.
import { ButtonBig, ButtonSmall, ComAttrCell_0, ComHeroIconSmall, CommonWindow } from '../CommonRes';
import {
  button,
  column,
  component,
  dialog,
  FILL,
  list,
  mask,
  pages,
  picture,
  row,
  stack,
  text,
} from '../form';
import { AppointHeroIcon } from './shared';

export const AppointChangeInfo = component(
  'tr8ni',
  {
    Model: pages(3),
    isAdd: pages('no', 'yes'),
    addIcon: AppointHeroIcon,
    lstAttrib: list(ComAttrCell_0),
    desStr: text,
    noneLabel: text,
  },
  (m) =>
    stack(
      { w: 290, h: 330 },
      picture('CommonRes/well')(FILL),
      column(
        { ...FILL, left: 10, right: 10, top: 10, bottom: 10, gap: 4 },
        m.addIcon({ align: 'center' }),
        m.desStr({ style: 'heading', size: 20, at: 'center', show: m.isAdd('yes') }),
        m.lstAttrib({ grow: true, gap: 0, selection: 'none', show: m.isAdd('yes') }),
      ),
      m.noneLabel({ style: 'small', at: 'center', left: 10, right: 10, bottom: 60, show: m.isAdd('no') }),
    ),
);

export const AppointSelectHeroIcon = button(
  'tr8nh',
  { ActType: pages('none', 'best', 'hasPost'), heroIcon: ComHeroIconSmall },
  (m) =>
    stack(
      { w: 124, h: 166 },
      m.heroIcon({ top: 6 }),
      picture('CommonRes/thumb')({ w: 40, h: 40, left: 0, top: 0, show: m.ActType('best') }),
      picture('CommonRes/checkOn')({ w: 40, h: 40, right: 0, top: 66, show: m.ActType('hasPost') }),
    ),
);

export const AppointSelectPanel = component(
  'tr8nf',
  {
    ActType: pages('free', 'taken'),
    bgMask: mask,
    comWindow: CommonWindow,
    closeBtn: ButtonBig,
    rightHeroIR: AppointChangeInfo,
    leftHeroIR: AppointChangeInfo,
    oneHeroIR: AppointChangeInfo,
    checkBtn: ButtonSmall,
    lstHero: list(AppointSelectHeroIcon),
    hitLabel2: text,
  },
  (m) =>
    dialog(
      { h: 1040, frame: m.comWindow, behind: m.bgMask },
      stack(
        { h: 330 },
        m.oneHeroIR({ show: m.ActType('free') }),
        m.leftHeroIR({ left: 0, show: m.ActType('taken') }),
        m.rightHeroIR({ right: 0, show: m.ActType('taken') }),
      ),
      m.checkBtn({ align: 'center', w: 220 }),
      m.hitLabel2({ style: 'heading', size: 22, at: 'center' }),
      stack(
        { grow: true },
        picture('CommonRes/nightPanel')(FILL),
        m.lstHero({
          ...{ left: 22, right: 22, top: 16, bottom: 16 },
          layout: 'grid',
          columns: 4,
          gap: 18,
          rowGap: 8,
          selection: 'none',
        }),
      ),
      row({ h: 80, justify: 'center' }, m.closeBtn),
    ),
);
