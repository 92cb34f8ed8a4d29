// Who is there and who comes later see the same: in the morning, and of what others want of them.
import { expect, test } from 'vitest';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { FriendData } from '#data/friends/FriendData';
import { useWindows } from '#data/testingWindows';
import { MapObjType } from '#protocol/records/world';
import { HUDMenuType as Icon } from '#types/cdef/screens';
import { findFeatures } from '../../server/game/features/index';
import { army } from '../../server/game/league';
import { joined } from '../../tools/joined';
import { hasNews, mainButtons } from './bottom/mainButtons';
import { leftIcons } from './edge/leftIcons';
import { rightIcons } from './edge/rightIcons';

useWindows();
await import('#login/LoginMgr');
const game = await joined();

/** The main screen itself asks for these when it opens: auctions, red packets, the war for the throne. */
const ASKED_LATER = [Icon.Type_6, Icon.Type_18, Icon.Type_22];

/** The icons that are there, with their news and whether they count down, and the buttons that call. */
function mainScreen(): unknown[] {
  const isAhead = (end = 0): boolean => end > CGame.time.serverTime;
  const icons = [...rightIcons, ...leftIcons]
    .filter(({ type }) => !ASKED_LATER.includes(type))
    .flatMap(({ type, keys, shown, news, ends }) =>
      (keys?.() ?? [0])
        .filter((key) => shown(key))
        .map((key) => [type, key, Number(news?.(key) ?? 0), isAhead(ends?.(key))]),
    );
  const buttons = Object.entries(mainButtons).map(([name, button]) => [name, hasNews(button)]);
  return [...icons, ...buttons];
}

test('a week of nights', async () => {
  const me = game.login(1, 3);
  // Who has everything has the most to miss.
  for (const { enrich } of (await findFeatures()).values()) enrich?.(me);
  game.show(me);
  for (let night = 0; night < 7; night++) {
    game.sleep();
    game.wait(2 * 3600, 600);
    const online = mainScreen();
    game.show(me);
    expect(online, `after night ${night}`).toEqual(mainScreen());
  }
});

test('whoever was away hears what others want of him, too', () => {
  const ann = game.enter(2, 1, 'Ann');
  const me = game.login(3, 1);
  for (const one of [ann, me]) game.drill(one, 900);
  game.found(me, 'Herons', 'HRN');
  game.join(ann, me);
  const news = () => [FriendData.it().IsFriendRedFlag(), App.F.showFightRedFlag];
  expect(news()).toEqual([false, false]);

  game.ask(ann, 'C2S_FriendAddApply', { ApplyUserId: me.user.UserID, Str: '' });
  const bandits = game
    .world(1)
    .land.all()
    .find(({ Type }) => Type === MapObjType.Monster);
  game.ask(ann, 'C2S_MusterStart', { Pos: bandits?.Pos ?? { X: 0, Y: 0 }, Info: army(100) as never, Idx: 0 });
  const online = news();
  game.show(me);
  expect([online, news()]).toEqual([
    [true, true],
    [true, true],
  ]);
});
