// The buttons over buildings, with rows as other tables have them.
import { afterEach, expect, test, vi } from 'vitest';
import { CGame } from '#core/hub/CGame';
import { csvMgr } from '#core/tables/csvMgr';
import { BuildType } from '#protocol/index';
import { MenuCode } from '#types/menuCode';
import { cityUnits } from '../data/cityUnits';
import { houseIncome } from '../data/houseIncome';
import { MapUnitData } from '../data/MapUnitData';
import { openCity, unit } from '../data/testing';
import { menuButtons, menuPlaceName } from './menuButtons';

// The flag is static and outlives a test. Left on, it would filter the board's buttons in whatever
// test runs next.
afterEach(() => {
  CGame.IsSLGModel = false;
});

test('a workshop with a next row offers its own buttons, and a camp first the next level', () => {
  openCity([unit('camp', 1001, [4, 10]), unit('workshop', 5001, [6, 14])]);
  const buttonsOf = (id: string, row: object) => {
    const building = cityUnits.getCityUnitByID(id);
    const known = csvMgr.getDataById('Build', building?.cfgID ?? 0);
    if (!building || !known) throw new Error(`There is no ${id}.`);
    // Changes the row that the table returned, not a copy made here, because menuPlaceName takes
    // no row and looks it up by itself.
    Object.assign(known, row);
    return { building, codes: menuButtons(building, known, true).map(({ code }) => code) };
  };
  const { codes } = buttonsOf('workshop', { Type: 25, NextId: 4001 });
  // No Upgrade in spite of the next row, since EquipResearch isn't in RAISED.
  expect(codes).toEqual([MenuCode.EquipResearch, MenuCode.Equip, MenuCode.Wear]);

  const camp = buttonsOf('camp', { NextId: 4001 });
  expect(camp.codes).toEqual([MenuCode.Upgrade, MenuCode.Train, MenuCode.Infantry]);
  // Train stands second, behind Upgrade, so its index 1 gives the second place.
  expect(menuPlaceName(camp.building, MenuCode.Train)).toBe('btnTwo');
});

test('a house calls only while its gold waits for the player', () => {
  CGame.IsSLGModel = true;
  CGame.time.syncServerTime(1000);
  const collects = vi.spyOn(houseIncome, 'IsAutoGetMoney').mockReturnValue(false);
  const shown = (houseTime: number): MenuCode[] => {
    const house = Object.assign(new MapUnitData(), { houseTime });
    // A row with only a type is enough: canUpgrade gives up on the missing NextId, and the rule
    // for houses doesn't read the row.
    return menuButtons(house, { Type: BuildType.House } as never, false).map(({ code }) => code);
  };
  // The clock stands at 1000, so a house due at 1001 is silent and one due exactly now already
  // calls.
  expect([shown(1001), shown(1000)]).toEqual([[], [MenuCode.House]]);
  collects.mockReturnValue(true);
  expect(shown(1000)).toEqual([]);
});
