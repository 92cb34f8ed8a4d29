// Which touches and merges are what a step asks for.
import { beforeEach, expect, test } from 'vitest';
import type { GuideStep } from '#data/guide/GuideStep';
import { useService, useTables } from '#data/testing';
import { MapObjType } from '#protocol/index';
import { GuideActType as Act } from '#types/guide';
import { isMergedFor } from './mergeRules';
import { Match, matchTouch } from './touchRules';

const step = (given: Partial<GuideStep>) =>
  ({ PanelName: '', BtnName: '', BuildBtn: '', BuildType: 0, ...given }) as GuideStep;

let top = '';
beforeEach(() => {
  top = '';
  useService('UIManage', { getTopPanelName: () => top, getPanelByName: () => null } as never);
});

const tap = step({ Type: Act.TYPE_CLICK_BTN, PanelName: 'BagWnd', BtnName: 'comTab#btnUse' });
const camp = step({ Type: Act.TYPE_CREATE_ARMY, BuildType: 3, BuildBtn: 'menu_5_' });
const mist = step({ Type: Act.TYPE_MAP_UNLOCK });
const touch = { time: 0, target: 0, next: null };

test.each<[what: string, GuideStep, path: string, isButton: boolean, Match]>([
  ['the button in its part', tap, 'stage/BagWnd/comTab/btnUse', true, Match.Done],
  ['the button before it is clicked', tap, 'stage/BagWnd/comTab/btnUse', false, Match.None],
  ['a button of that name elsewhere', tap, 'stage/ShopWnd/btnUse', true, Match.None],
  ['the button over its building', camp, 'mapLayer/objMenu_3_9/menu_5_', true, Match.Done],
  ['another button of the building', camp, 'mapLayer/objMenu_3_9/menu_8_', true, Match.Again],
  ['the map, where it may be moved', mist, 'gameMain/cityMapLayer', false, Match.Belongs],
  ['a window over the map', mist, 'BagWnd/btnUse', true, Match.None],
])('a finger on %s', (_, asked, path, isButton, match) => {
  expect(matchTouch(asked, { path, isButton, ...touch })).toBe(match);
});

test('a touch beside the button shows the step again while its window is on top', () => {
  top = 'BagWnd';
  const beside = { path: 'stage/BagWnd/btnOther', isButton: true, ...touch };
  expect(matchTouch(tap, beside)).toBe(Match.Again);
});

test('words end with a tap, but not with the second half of the one that has brought them', () => {
  const overlay = { isShowing: true, isSeenBy: (time: number) => time > 300 };
  useService('UIManage', { getPanel: () => overlay } as never);
  const talk = step({ Type: Act.TYPE_TALK });
  const tapAt = (time: number) => matchTouch(talk, { path: 'GuideWnd', isButton: false, ...touch, time });
  expect([200, 400].map(tapAt)).toEqual([Match.Belongs, Match.Done]);
});

test('soldiers of the same kind will do for a lesson; a task wants the next level of its own', () => {
  useTables({
    Arms: [
      { Id: 1001, Type: 0, NextId: 1002 },
      { Id: 1002, Type: 0, NextId: 1003 },
      { Id: 1003, Type: 0, NextId: 0 },
      { Id: 2002, Type: 1, NextId: 0 },
    ],
  });
  const lesson = step({ Type: Act.TYPE_DRAG_ARMY, BuildType: 1001 });
  const task = step({ Type: Act.TYPE_COMP_ARMY });
  const made = (CId: number) => [{ Type: MapObjType.Arm, CId }];
  expect([1003, 2002].map((row) => isMergedFor(lesson, 0, made(row)))).toEqual([true, false]);
  expect([1002, 1003, 2002].map((row) => isMergedFor(task, 1001, made(row)))).toEqual([true, false, false]);
});
