/*
 * Starts placing a city, drags the map away from it and checks that the placement is given up with
 * one message, and that the event which brings back the main screen follows once.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { CGame } from '#core/hub/CGame';
import { useTables } from '#data/testing';
import { useWindows } from '#data/testingWindows';
import { stepFrame, stopClock } from '#engine/index';
import { WPlaceType } from '#types/cdef/world';
import { e } from '#types/events';
import { openCity } from '../data/testing';
import { MapCamera } from '../view/MapCamera';
import { WorldTools } from './WorldTools';

const { told } = useWindows();

beforeEach(() => {
  stopClock();
  openCity([]);
  useTables({ GangBuild: [] });
});

test('who drags the map far away from what he places gets his main screen back', () => {
  const camera = new MapCamera(0.8, 1.5);
  camera.setStage(750, 1334);
  camera.setMap(30_000, 30_000);
  const tools = new WorldTools(camera);
  const isBack = vi.fn();
  CGame.event.on(e.e20065, isBack, isBack);
  tools.placement.start({ type: WPlaceType.MoveCity, cfgId: 0, unitId: '', xTile: 5, yTile: 8 });
  // The distance is checked when the fingers leave the map, so the view has to move between a
  // touched frame and an untouched one.
  const drag = (x: number): void => {
    tools.follow(true);
    camera.lookAt(x, 700);
    tools.follow(false);
  };
  drag(1500);
  expect(tools.placement.isOn, 'a screen away').toBe(true);
  drag(6000);
  expect(tools.placement.isOn).toBe(false);
  expect(told).toHaveLength(1);
  // 600 ms in all, enough for the 350 ms that the event is held back after the end.
  for (let frame = 0; frame < 30; frame++) stepFrame(20);
  expect(isBack).toHaveBeenCalledOnce();
});
