// What previews show is what is paid.
import { expect, test } from 'vitest';
import { summed } from '#data/items/summed';
import { TokenType } from '#protocol/records/item';
import { sampleTokens } from '#protocol/samples/user';
import { heroTables } from '../../content/heroes/heroes';
import { rechargeTables } from '../../content/rules/recharge';
import alliance from '../../content/settings/limits/alliance.json' with { type: 'json' };
import games from '../../content/settings/limits/games.json' with { type: 'json' };
import * as duties from './features/alliance/duties';
import * as heroes from './features/heroes/heroes';
import * as mine from './features/mine';
import { earn } from './purse';
import { playWith } from './testing';

const { ViewCAward, ViewGAward } = alliance.Family.Forbes;

test.each([
  [1, ViewCAward],
  [2, ViewGAward],
])('the alliance’s pass %i shows all that its levels give', (GangForbesFlag, shown) => {
  // A level far beyond what the pass needs, so that one request claims the rewards of all levels.
  const Tokens = sampleTokens({ [TokenType.GangForbesLev]: 1_000_000 });
  const { ask } = playWith([duties], { GangId: 20_001, GangForbesFlag, Tokens });
  // `summed` joins the rewards of the levels before they are compared with the preview.
  expect(summed(ask('C2S_GangForbesAward', {}).Award)).toEqual(shown);
});

test.each(rechargeTables.SHeroGiftUI)('a pack with hero $Value brings him', ({ Id, Value }) => {
  const { player, user, ask, push } = playWith([heroes], { Bags: {} });
  // With no heroes at the start, the list at the end can hold only the one from the pack.
  user.Hero.List = [];
  const pack = rechargeTables.SHeroGift.find((row) => row.Id === Id);
  // The rewards go to the bag as if bought, and the merge has to succeed with these alone. If no
  // pack had this `Id`, nothing would be earned and the merge would fail.
  earn(player, summed(pack?.Rewards ?? []), push);
  expect(heroTables.Hero.some((hero) => hero.Id === Value)).toBe(true);
  expect([ask('C2S_HeroMerge', { CId: Value }).Ret, user.Hero.List.map((hero) => hero.Id)]).toEqual([
    1,
    [Value],
  ]);
});

test('each stone that the mine shows can be found', () => {
  const found = mine.findsOf(4, 9, 1).map(([stone]) => stone);
  // What remains are the stones shown but never found, so a failure names them.
  expect(games.Mining.GameRewardView.filter(([stone = 0]) => !found.includes(stone))).toEqual([]);
});
