// What the windows of an alliance with 200 members cost, when each of them asks, wishes, gives and hunts.
import '#data/index';
import '#ui/utils/UIUtils';
import '#ui/framework/UIManage';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { takeLogin } from '#data/player/newRecord';
import { useTables } from '#data/testing';
import { UnionGiftWnd } from '#features/alliance/UnionGiftWnd';
import { UnionHelpWnd } from '#features/alliance/UnionHelpWnd';
import { UnionHeroRentListWnd } from '#features/alliance/UnionHeroRentListWnd';
import { UnionTaskWnd } from '#features/alliance/UnionTaskWnd';
import { UnionWishWnd } from '#features/alliance/UnionWishWnd';
import { HuntingRankWnd } from '#features/hunting/HuntingRankWnd';
import { GangPosition, GHelp } from '#protocol/index';
import { advancedUser } from '#protocol/samples/advanced';
import { e } from '#types/events';
import { madeTables } from '../content/sets';
import type { BenchRow } from './row';
import { measureWindow, startWindows } from './windows';

const MEMBERS = 200;
const HERO = 1001;

const each = <Entry>(make: (who: { id: number; Name: string; Head: string }) => Entry): Entry[] =>
  Array.from({ length: MEMBERS }, (_, i) => make({ id: i + 1, Name: `Member ${i + 1}`, Head: '' }));

function fill(): void {
  const tables = madeTables();
  useTables(tables as never);
  const [hero] = (tables.Hero ?? []) as { Fragment?: string }[];
  const now = Math.floor(Date.now() / 1000);
  CGame.time.syncServerTime(now);
  takeLogin({ ...advancedUser({}, now), GangId: 20_001, GangName: 'Heron' });
  const calls = each(({ id, Name, Head }) => ({
    HId: `${id}`,
    UId: id,
    Name,
    Head,
    Type: GHelp.Hospital,
    Status: 0,
    Secs: 60,
    Arr: [],
  }));
  App.F.setGangHelpMaps(Object.fromEntries(calls.map((call) => [call.HId, call])) as never);
  const wishes = each(({ id, Name, Head }) => ({
    Id: `${id}`,
    UId: id,
    Name,
    Head,
    Lv: 9,
    Need: [[Number(hero?.Fragment), 1]],
  }));
  App.F.setWishListData(wishes as never);
}

const gifts = each(({ id }) => ({ MapId: `${id}`, GGift: 4, OutTime: Date.now() / 1000 + 3600 + id }));
const hunters = each(({ id, ...who }) => ({
  ...who,
  MemberId: id,
  Position: GangPosition.People,
  RankV: MEMBERS - id,
}));
const lent = each(({ id, ...who }) => ({
  ...who,
  Id: `${id}`,
  UId: id,
  Num: 0,
  Hero: { Id: HERO + (id % 9), Lv: 9, Exp: 0, Star: 1, Attr: [9, 9, 9] },
}));

export default {
  async run(): Promise<BenchRow[]> {
    await startWindows('CommonRes', 'UnionRes');
    fill();
    return [
      ...measureWindow(
        `${MEMBERS} calls for help`,
        () => new UnionHelpWnd(),
        ({ view }) => view.helpList,
      ),
      ...measureWindow(
        `${MEMBERS} wishes`,
        () => new UnionWishWnd(),
        ({ view }) => view.wishList,
        { args: [1] },
      ),
      ...measureWindow(
        `${MEMBERS} gifts`,
        () => new UnionGiftWnd(),
        ({ view }) => view.list,
        { fill: () => CGame.dispatchEvent(e.e33033, {}, gifts, [], []) },
      ),
      ...measureWindow(
        `${MEMBERS} hunters`,
        () => new HuntingRankWnd(),
        ({ view }) => view.lstRank,
        { fill: () => CGame.dispatchEvent(e.e33001, hunters) },
      ),
      ...measureWindow(
        `${MEMBERS} lent heroes`,
        () => new UnionHeroRentListWnd(),
        ({ view }) => view.list,
        { fill: () => CGame.dispatchEvent(e.e54015, lent as never) },
      ),
      ...measureWindow(
        'the tasks',
        () => new UnionTaskWnd(),
        ({ view }) => view.lstTask,
      ),
    ];
  },
};
