// Who was an enemy when an army set out may be an ally when it arrives, and what is decided about a ruler who is away he
// reads when he's back.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GangPosition, type GangSets } from '#protocol/records/alliance';
import { TokenType } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import { SysMsgId } from '#protocol/supplement/numbers';
import { army, openLeague } from '../../league';
import { now, type Player } from '../../players';
import { itemOf, owned } from '../../purse';
import { allianceOf } from './allianceBook';
import { postOf } from './members';

/** Before the hour's war for the famous cities, in which nobody leaves his alliance. */
const PEACE = 1_800_000_000_000;
const DAY = 86_400;
const FIVE_MINUTES = 0;
const DECIDES: GangSets = [0, 0, 0];

let league: Awaited<ReturnType<typeof openLeague>>;
let ann: Player, bo: Player, cai: Player;

beforeEach(async () => {
  vi.useFakeTimers({ now: PEACE });
  league = await openLeague();
  const enter = (account: number, name: string): Player => {
    const player = league.enter(account, 1, name);
    league.drill(player, 3000);
    player.user.CoverTime = 0;
    return player;
  };
  [ann, bo, cai] = [enter(1, 'Ann'), enter(2, 'Bo'), enter(3, 'Cai')];
  league.found(ann, 'Herons', 'HRN');
  league.join(bo, ann);
});
afterEach(() => void vi.useRealTimers());

const cityOf = ({ user }: Player) => user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
const marchesOf = ({ user }: Player) => Object.values(user.WorldMap.Marches ?? {});
const lettersOf = (player: Player) => league.letters(player).filter((title) => title !== 'mail.welcome');
const arrive = (player: Player) => league.wait((marchesOf(player)[0]?.ETime ?? 0) - now() + 1);

function pitchTents(player: Player) {
  const [x, y] = [cityOf(player).X, cityOf(player).Y];
  const Pos = [8, 10, 12, 14]
    .map((aside) => ({ X: x + aside, Y: y }))
    .find((tile) => !league.world(1).at(tile));
  league.ask(player, 'C2S_WMCamp', { Pos: Pos ?? { X: x, Y: y }, Info: army(10) });
  arrive(player);
  return Pos ?? { X: x, Y: y };
}

test.each([
  ['the city', cityOf],
  ['the camp', pitchTents],
])('an army spares %s of who has become an ally on its way', (_, placeFor) => {
  const Pos = placeFor(cai);
  const gold = owned(cai, itemOf(TokenType.Gold));
  expect(league.ask(ann, 'C2S_WMAttack', { Pos, Info: army(2000) }).Ret).toBe(1);
  league.join(cai, ann);
  arrive(ann);
  expect([lettersOf(ann), lettersOf(cai)]).toEqual([['world.back'], []]);
  expect(owned(cai, itemOf(TokenType.Gold))).toBeGreaterThanOrEqual(gold);
});

test('allies are called to a rally in their chat, and it ends when its target joins them', () => {
  const Pos = cityOf(cai);
  expect(league.ask(bo, 'C2S_MusterStart', { Pos, Info: army(100), Idx: FIVE_MINUTES }).Ret).toBe(1);
  const [rally] = league.ask(ann, 'C2S_MusterUpdate', {}).List;
  const calls = league
    .news(ann, 'S2C_Chat')
    .flatMap(({ ChatInfos }) => ChatInfos.filter((line) => line.SysMsgId === SysMsgId.GangMuster));
  const [call = []] = calls.map(({ SysMsgArgs }) => SysMsgArgs);
  expect([call[0], ...call.slice(4)]).toEqual([
    ...[`${ann.user.GangId}`, `${MapObjType.Player}`, '0', 'Cai'],
    ...[rally?.Obj?.Id, `${now() + 300}`, `${Pos.X},${Pos.Y}`, `${cityOf(bo).X},${cityOf(bo).Y}`],
  ]);
  league.ask(ann, 'C2S_MusterJoin', { Id: rally?.Obj?.Id ?? '', Info: army(50) });
  league.join(cai, ann);
  league.wait(2);
  expect(league.ask(ann, 'C2S_MusterUpdate', {}).List).toEqual([]);
  expect([lettersOf(ann), lettersOf(bo)]).toEqual([['world.back'], ['world.back']]);
});

test('members see new attacks on whoever joins them, and none on who has left', () => {
  const attacksKnownTo = (player: Player) => league.ask(player, 'C2S_MusterUpdate', {}).List.length;
  const dora = league.enter(4, 1, 'Dora');
  league.drill(dora, 100);
  league.ask(dora, 'C2S_WMAttack', { Pos: cityOf(cai), Info: army(50) });
  expect(attacksKnownTo(ann)).toBe(0);
  league.join(cai, ann);
  expect(attacksKnownTo(ann)).toBe(1);
  league.ask(cai, 'C2S_GangExit', { GangName: '' });
  expect(attacksKnownTo(ann)).toBe(0);
});

test('who is away reads that he was accepted, thrown out, replaced or left without an alliance', () => {
  const alliance = allianceOf(league.world(1), ann.user.GangId);
  if (alliance) alliance.sets = DECIDES;
  league.join(cai, ann);
  const id = cai.user.UserID;
  for (const one of [bo, cai]) league.leave(one);
  league.ask(ann, 'C2S_GangDoApply', { ApplyId: id, Do: 1, ApplyName: '', GangName: '' });
  cai.user.GangInfo.MoveCity = { Name: 'Ann', Head: '', Pos: cityOf(ann) };
  league.ask(ann, 'C2S_GangKickOut', { MemberId: id, MemberName: '', GangName: '' });
  expect(lettersOf(cai)).toEqual(['alliance.mail.accepted', 'alliance.mail.thrownOut']);
  expect(cai.user.GangInfo.MoveCity, 'his allies’ invitation').toBeNull();

  postOf(ann).position = GangPosition.Elders;
  postOf(bo).position = GangPosition.Owner;
  bo.lastSeen = now() - 30 * DAY;
  expect(league.ask(ann, 'C2S_GangWilderness', { Cost: [] }).Ret).toBe(1);
  league.ask(ann, 'C2S_GangSeverance', { GangName: '' });
  expect([lettersOf(ann), lettersOf(bo)]).toEqual([
    [],
    ['alliance.mail.replaced', 'alliance.mail.disbanded'],
  ]);
});
