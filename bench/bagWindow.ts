// What the window of a bag with 2,000 kinds of items costs.
import '#data/index';
import '#ui/utils/UIUtils';
import '#ui/framework/UIManage';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { BagWnd } from '#features/bag/BagWnd';
import { FuncType, Item_Type } from '#protocol/index';
import { advancedUser } from '#protocol/samples/advanced';
import { sampleBag } from '#protocol/samples/user';
import { madeTables } from '../content/sets';
import type { BenchRow } from './row';
import { measureWindow, startWindows } from './windows';

const ITEMS = 2000;
const FIRST = 500_000;
const ICONS = ['item_infantry', 'item_speed', 'item_manual', 'item_stamina'];

function fill(): void {
  const ids = Array.from({ length: ITEMS }, (_, i) => FIRST + i);
  const Item = ids.map((Id) => ({
    Id,
    Quality: Id % 6,
    Icon: ICONS[Id % ICONS.length],
    Type: Item_Type.Function,
    ItemType: FuncType.Exp,
    Name: `Thing ${Id}`,
  }));
  useTables({ ...madeTables(), Item } as never);
  takeLogin({ ...advancedUser(), Bags: sampleBag(Object.fromEntries(ids.map((id) => [id, 5]))) });
}

export default {
  async run(): Promise<BenchRow[]> {
    await startWindows('CommonRes', 'BagRes');
    fill();
    return measureWindow(
      `${ITEMS} kinds of items`,
      () => new BagWnd(),
      ({ view }) => view.lstItem,
    );
  },
};
