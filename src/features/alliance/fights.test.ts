import { expect, test } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { MCData } from '#data/famousCities/MCData';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { type GangMuster, MapObjType, type WorldMapData } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { sideTexts } from './fights';

const TEXTS = { 20231: '{0} ({1})', 20643: '[{0}] {1}', guard: 'Su Baizhi', rebels: 'Rebels' };

/** Whom an ally's rally goes against. */
function enemyIn(Type: MapObjType, CId: number, holder: Partial<WorldMapData> = {}): string {
  const Tar = { Id: 'target', Type, CId, Pos: { X: 1, Y: 2 }, ...holder };
  const Marches = { m: { Id: 'm', GangId: 7, UName: 'Ada' } };
  return sideTexts({ Tar, Marches, DefMarches: {}, Pos: Tar.Pos } as unknown as GangMuster).other;
}

test('a rally names all soldiers of a monster, and who guards or has taken a city', () => {
  takeLogin(sampleUser({ GangId: 7 }));
  useTables({
    Arms: [{ Id: 1 }, { Id: 2 }],
    FamousCity: [{ Id: 5, Hero: '[[1]]', Pos: '[1,2]' }],
    Hero: [{ Id: 1, Name: 'guard' }],
    WorldMapMonster: [{ Id: 3, Name: 'rebels', Arms: '[[1,50],[2,42]]' }],
  });
  for (const [text, words] of Object.entries(TEXTS)) App.texts.set(text, words);
  expect(enemyIn(MapObjType.Monster, 3)).toBe('Rebels (92)');
  expect(enemyIn(MapObjType.FamousCity, 5)).toBe('Su Baizhi');
  MCData.it().syncCityInfo({ CId: 5, GId: 9, GCode: 'OAK', GName: 'Oaks' });
  expect(enemyIn(MapObjType.FamousCity, 5)).toBe('[OAK] Oaks');
  const Gang = { Id: 9, Code: 'OAK', Name: 'Oaks', Flag: 1, Color: 1 };
  expect(enemyIn(MapObjType.EmperorCity, 6, { UId: 8, Name: 'Bo', Gang })).toBe('[OAK] Bo');
});
