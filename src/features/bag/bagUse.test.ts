// What the bag offers to use can be used.
import { expect, test } from 'vitest';
import { App } from '#core/hub/App';
import { csvMgr } from '#core/tables/csvMgr';
import { useWindows } from '#data/testingWindows';
import { Actions, actionsFor } from '#features/bag/actions';
import { BagPage, TABS } from '#features/bag/pages';
import { Item_Type } from '#protocol/index';
import { earn } from '../../../server/game/purse';
import { joined } from '../../../tools/joined';

const seen = useWindows();
await import('#login/LoginMgr');
const game = await joined();
const USES: readonly Actions[] = [Actions.Use, Actions.UseAndSell];
/** Their button leads to the world, or does something in a war between servers only. */
const LEAD_ON: readonly Item_Type[] = [
  Item_Type.MoveCity,
  Item_Type.TreasureM,
  Item_Type.FixedReel,
  Item_Type.FindUser,
];
const PAGE = { page: BagPage.Special, canUseAll: false, canMerge: false };

test('what the bag offers to use can be used', () => {
  const quiet = Object.assign(() => {}, { after() {}, all() {} }) as never;
  const me = game.login(990, 3);
  for (const { Id } of csvMgr.getCsvDataArray('Item') ?? []) earn(me, [[Id, 1]], quiet);
  game.login(990, 3);
  const types = new Set(TABS.flatMap(({ filters }) => filters.map(({ bigType }) => bigType)));
  const offered = Object.keys(me.user.Bags).flatMap((id) => {
    const item = App.B.getDataByID(id);
    const isOffered = item && types.has(item.bigType) && USES.includes(actionsFor(item, PAGE));
    return isOffered && !LEAD_ON.includes(item.bigType) ? [item] : [];
  });
  const refused = offered.flatMap(({ id, itemCfgID }) => {
    seen.told.length = 0;
    // The bag itself says so where a look is owned for good.
    me.user.CastleInfos = {};
    game.play('C2S_BagUseItem', { Id: id, Num: 1, Choice: 0 });
    return seen.told.length > 0 ? itemCfgID : [];
  });
  expect(refused).toEqual([]);
});
