// What pushes cost when the bag is full, and what the questions cost that are asked all the time.
import '#data/index';
import { App } from '#core/hub/App';
import { takeLogin } from '#data/player/newRecord';
import { FunOpen } from '#data/progress/FunOpen';
import { useTables } from '#data/testing';
import type { Item_Type } from '#protocol/index';
import { sampleBag, sampleItem, sampleUser } from '#protocol/samples/user';
import { FunOpenType } from '#types/features';
import { average, garbage, median, ROUNDS } from './measure';
import type { BenchRow } from './row';

const ITEMS = 2000;
const FIRST = 100_000;

function fill(): void {
  const ids = Array.from({ length: ITEMS }, (_, i) => FIRST + i);
  useTables({
    Item: ids.map((Id) => ({ Id, Type: (Id % 20) as Item_Type, ItemType: Id % 3, Quality: Id % 6 })) as never,
    FunOpen: [{ Id: FunOpenType.TYPE_1022, PLevel: 1, MLevel: 1, Vip: 1, OpenServerDay: 0 }],
  });
  takeLogin(sampleUser({ Bags: sampleBag(Object.fromEntries(ids.map((id) => [id, 5]))) }));
}

const middle = (run: () => void, times: number): number =>
  median(Array.from({ length: ROUNDS }, () => average(run, times)));

async function run(): Promise<BenchRow[]> {
  fill();
  let amount = 0;
  const push = (): void => App.B.itemUpdate({ 77: sampleItem(FIRST + 76, ++amount % 100) });
  const isOpen = (): boolean => FunOpen.it().IsFunOpen(FunOpenType.TYPE_1022);
  push();
  isOpen();
  return [
    { label: `a push into a bag of ${ITEMS} items`, ours: middle(push, 500), limit: 0.05 },
    { label: 'red point of the bag after it', ours: middle(() => void App.B.hasNewItems(), 500), limit: 0.5 },
    { label: '1,000 times: is a feature open', ours: middle(isOpen, 20_000) * 1000, limit: 0.5 },
    {
      label: '1,000 times: is a feature open',
      ours: await garbage(() => {
        for (let i = 0; i < 1000; i++) isOpen();
      }),
      unit: 'bytes',
      limit: 100,
    },
  ];
}

export default { run };
