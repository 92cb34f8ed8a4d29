// Finds players by name, and recommends some.
import { ButtonSmall, CommonWindow, ComPlayerHeadIcon } from '../CommonRes';
import {
  component,
  dialog,
  FILL,
  field,
  GAP,
  input,
  list,
  loader,
  mask,
  pages,
  row,
  stack,
  strip,
  text,
} from '../form';

export const FriendSearchCell = component(
  'xphpe',
  {
    BtnType: pages('button', 'text'),
    userIcon: ComPlayerHeadIcon,
    areaIcon: loader,
    btnAdd: ButtonSmall,
    txtName: text,
    powerStr: text,
    txtLocal: text,
    hasFriendNameStr: text,
  },
  (m) =>
    strip(
      {
        w: 594,
        h: 132,
        picture: m.userIcon({ w: 100, h: 100 }),
        title: m.txtName,
        end: stack(
          { w: 176, h: 64 },
          m.btnAdd({ w: 176, h: 64, purpose: 'main', show: m.BtnType('button') }),
          m.hasFriendNameStr({
            style: 'small',
            at: 'center',
            lines: 2,
            middle: true,
            ...FILL,
            show: m.BtnType('text'),
          }),
        ),
      },
      m.powerStr({ size: 22 }),
      row(
        { gap: GAP.tight },
        m.areaIcon({ w: 24, h: 24, url: 'ui://CommonRes/place' }),
        m.txtLocal({ style: 'small', grow: true }),
      ),
    ),
);

const EDGES = { left: 16, right: 16 } as const;

export const FriendSearchPanel = component(
  'xphpd',
  {
    ShowPrompt: pages('no', 'yes'),
    searchType: pages('byName', 'recommended'),
    bgMask: mask,
    comPanel: CommonWindow,
    nameCom: field,
    btnSearch: ButtonSmall,
    lstSearch: list(FriendSearchCell),
    desStr: text,
    desStr_1: text,
    txtInput: input,
    batchBtn: ButtonSmall,
  },
  (m) =>
    dialog(
      { h: 1000, frame: m.comPanel, behind: m.bgMask },
      row(
        { gap: GAP.near, h: 64 },
        stack(
          { grow: true, h: 60 },
          m.nameCom(FILL),
          m.desStr_1({ style: 'small', ...FILL, ...EDGES, untouchable: true, show: m.ShowPrompt('yes') }),
          m.txtInput({ ...FILL, ...EDGES }),
        ),
        m.btnSearch,
      ),
      m.desStr({ style: 'heading', size: 24 }),
      m.lstSearch({ grow: true, rowsAt: 'center' }),
      m.batchBtn({ align: 'center', show: m.searchType('recommended') }),
    ),
);
