// A blessing is asked for by what is left of the last one.
import { beforeEach, expect, test, vi } from 'vitest';
import '#data/index';
import { CGame } from '#core/hub/CGame';
import { itemInfo } from '#data/items/itemInfo';
import { takeLogin } from '#data/player/newRecord';
import { forgetTables, useTables } from '#data/testing';
import { FuncType, Item_Type } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { CommonTip } from '#ui/common/CommonTip';
import { askForBuff } from './askForBuff';

const [NOW, TRUCE, BLESSING] = [1_700_000_000, 10, 11];
const [AGAIN, ANEW] = ['51801', '51802'];

beforeEach(() => {
  forgetTables();
  CGame.time.syncServerTime(NOW);
  const item = { Type: Item_Type.Function, Name: 'x' };
  useTables({
    CityBuff: [{ Id: 1 }, { Id: 4 }],
    Item: [
      { ...item, Id: TRUCE, ItemType: FuncType.Cover },
      { ...item, Id: BLESSING, ItemType: FuncType.CityBuff, UseGain: 4 },
    ],
  });
});

test.each([
  ['a truce', TRUCE],
  ['a blessing', BLESSING],
])('%s that has ended doesn’t count as active', (_, id) => {
  const ask = vi.spyOn(CommonTip, 'showTip').mockReturnValue(null as never);
  const asked = [-1, 0, 1].map((left) => {
    const Time = NOW + left;
    takeLogin(sampleUser({ CoverTime: Time, Buff: { List: { 4: { CId: 4, Time, Idx: 0 } } } }));
    const item = itemInfo(id);
    if (item) askForBuff(item, () => {});
    return ask.mock.lastCall?.[0].text;
  });
  expect(asked).toEqual([ANEW, ANEW, AGAIN]);
});
