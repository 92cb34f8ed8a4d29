// The way to another server for who is in the game already.
import { CloseButton } from '../CommonRes';
import { button, component, FILL, list, mask, pages, SCREEN, stack, text } from '../form';
import { groupTab, serverPicker, serverRow } from '../LoginRes/servers';

/**
 * Lets a player pick a server by group, in a window that fills the screen. The layouts come from
 * the login's servers module; the components here only bind their own members to them.
 */
export const ChooseServerGroupButton = button('bqb0oq', {}, groupTab);

export const ChooseServerListCell = button(
  'jitsh0',
  {
    state: pages('none', 'new', 'open'),
    IsSelected: pages('no', 'yes'),
    DoubleLine: pages(2),
    txtCurrentServer: text,
    desStr: text,
  },
  (m) => serverRow(m.state, m.IsSelected, m.txtCurrentServer, m.desStr),
);

/**
 * The three texts go in as desStr_1, desStr_0, desStr_2. Keep that order: they're of one type, and
 * serverPicker tells them apart by position.
 */
export const ChooseServerCell = component(
  'pe8lsj',
  {
    bgMask: mask,
    chooseNameStr: text,
    btnClose: CloseButton,
    lstGroup: list(ChooseServerGroupButton),
    lstServer: list(ChooseServerListCell),
    desStr_0: text,
    desStr_1: text,
    desStr_2: text,
  },
  (m) => serverPicker(m, m.desStr_1, m.desStr_0, m.desStr_2),
);

export const ChooseServerListWnd = component('d3glvf', { chooseServerCell: ChooseServerCell }, (m) =>
  stack(SCREEN, m.chooseServerCell(FILL)),
);
