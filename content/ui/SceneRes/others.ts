// Parts of SceneRes that no window names.
import { ButtonBig, ComCostIcon } from '../CommonRes';
import { button, component, loader, movie, pages, picture, place, row, stack, text } from '../form';
import {
  BossHPBar,
  BtnDuplicate,
  BtnUnlock,
  DuplicateBar,
  LevelUpInfoCom,
  TilePosInfo,
  UnlockBuildInfo,
} from './shared';

export const BuildOption = component('unhnei');

export const Arrow_1x1 = component('j2kvdh');

export const Arrow_2x2 = component('e8ener');

export const Arrow_3x3 = component('safcoh');

/** A sign over a tile of the world; its middle is the tile's. */
export const SceneWorldExtendMenu = component(
  'bo7l8q',
  { Model: pages('cloud', 'monster', 'chosen'), movEffect: place, btnOK: ButtonBig },
  ({ Model, movEffect, btnOK }) =>
    stack(
      { w: 1, h: 1 },
      movEffect({ left: 0, top: 0, w: 1, h: 1 }),
      picture('SceneRes/chosen')({ left: -130, top: -65, w: 260, h: 130, show: Model('chosen') }),
      btnOK({ left: -110, top: -190, show: Model('chosen') }),
    ),
);

export const TxtAddAttrib = component('pf2ndc', { txtInfo: text });

/**
 * Over the area that comes next. The price is above: a palace that is picked up has its buttons beside what is below. The
 * tutorial's hand has room between them.
 */
export const SceneDuplicateMenu = component(
  'yq0fle',
  {
    MenuType: pages('none', 'unlock', 'locked', 'battle'),
    ShowUnlockBuild: pages('off', 'on'),
    ShowBattleFlag: pages('off', 'on'),
    btnUnlock: BtnUnlock,
    btnDuplicate: BtnDuplicate,
    buildInfo: UnlockBuildInfo,
    duplicateInfo: DuplicateBar,
  },
  ({ MenuType, ShowUnlockBuild, btnUnlock, btnDuplicate, buildInfo, duplicateInfo }) =>
    stack(
      { w: 340, h: 240 },
      btnUnlock({ left: 45, top: 0, show: MenuType('unlock') }),
      buildInfo({ left: 0, top: 122, show: ShowUnlockBuild('on') }),
      btnDuplicate({ left: 120, top: 8, show: MenuType('battle') }),
      duplicateInfo({ left: 10, top: 108, show: MenuType('battle') }),
    ),
);

export const LevelUpEffect = component('o7f5oq', { comLevel: LevelUpInfoCom, movEffect: movie });

export const SceneWorldTileMenu = component('ji9nju', {
  MenuType: pages(8),
  NameModel: pages(12),
  IsCapture: pages(2),
  ShowNum: pages(2),
  ShowBg: pages(2),
  ShowCityMaster: pages(2),
  ShowEmperorJob: pages(2),
  bossHPBar: BossHPBar,
  txtNumber: text,
  txtPlayerLevel: text,
});

/** What was gained or paid, rising over a building. */
export const AddCost = component(
  'k3uzqg',
  { IsComb: pages(2), costIcon: ComCostIcon, txtAdd: text },
  ({ costIcon, txtAdd }) =>
    row({ w: 280, h: 40, gap: 6 }, costIcon({ w: 40, h: 40 }), txtAdd({ style: 'light', size: 28, w: 234 })),
);

export const BtnWorldMarch = button('th9v6o');

export const SceneFloorObj = component('hro6f3', {
  ShowView: pages(2),
  imgLoader: loader,
  tile_1: TilePosInfo,
});

export const BtnBaoLei = button('x50h2w');

export const Arrow_4x4 = component('hp2nka');

export const BtnOpenTeam = button('o969bu');
