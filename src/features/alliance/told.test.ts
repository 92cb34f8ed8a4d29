// What a member's client knows at once of his alliance: which posts are free again, and who calls to a rally.
import { expect, test } from 'vitest';
import { App } from '#core/hub/App';
import { UnionMgr } from '#data/alliance/UnionMgr';
import { ChatData } from '#data/chat/ChatData';
import { useWindows } from '#data/testingWindows';
import { ConstChatType, GangPosition, MusterType, SysMsgId } from '#protocol/index';
import { army } from '../../../server/game/league';
import type { Player } from '../../../server/game/players';
import { joined } from '../../../tools/joined';

useWindows();
await import('#login/LoginMgr');
const game = await joined();
const enter = (account: number, name: string): Player => game.enter(account, 1, name);
const [ann, bo, foe] = [enter(2, 'Ann'), enter(3, 'Bo'), enter(4, 'Foe')];
const me = game.login(1);
for (const one of [me, ann, bo, foe]) game.drill(one, 2000);
game.found(me, 'Herons', 'HRN');
for (const one of [ann, bo]) game.join(one, me);
game.settle();

test('the post of a deputy who is replaced or thrown out is free at once', () => {
  const named = ({ user }: Player) => ({ GangName: '', MemberName: '', MemberId: user.UserID });
  const appoint = (ally: Player, Position: GangPosition) =>
    game.play('C2S_GangPos', { ...named(ally), Position }).Ret;
  const deputies = () => App.F.getPosTypeNum(GangPosition.Elders);
  expect([appoint(ann, GangPosition.Elders), deputies()]).toEqual([1, 1]);
  expect([appoint(ann, GangPosition.People), deputies()]).toEqual([1, 0]);
  expect([appoint(bo, GangPosition.Elders), deputies()]).toEqual([1, 1]);
  game.play('C2S_GangKickOut', named(bo));
  expect([deputies(), App.F.getGangDataBase()?.Count]).toEqual([0, 2]);
});

test('the chat calls to a rally that can still be joined', () => {
  const Pos = foe.user.WorldMap.Obj?.Pos ?? { X: 0, Y: 0 };
  game.ask(ann, 'C2S_MusterStart', { Pos, Info: army(50), Idx: 0 });
  const calls = ChatData.it()
    .getChatTypeDataArr(ConstChatType.Type_3_Guild)
    .filter((line) => line.SysMsgId === SysMsgId.GangMuster);
  const rallies = calls.map(({ SysMsgArgs = [] }) => App.F.getObjMuster()[SysMsgArgs[7] ?? '']?.Obj?.State);
  expect(rallies).toEqual([MusterType.Muster]);
});

test('a hunt whose end was told twice counts once', () => {
  const score = () => App.F.getSelfTodayHuntingScore();
  game.play('C2S_HuntingStart', { CId: 0 });
  UnionMgr.it().sendHuntingEnd(40);
  game.settle();
  expect(score()).toBe(40);
  expect(game.play('C2S_HuntingEnd', { Point: 40 }).Ret).toBe(1);
  expect(score()).toBe(40);
  // Back after a line that broke with the answer, he finds the points in his record.
  game.show(me);
  UnionMgr.it().sendHuntingEnd(40);
  game.settle();
  expect(score()).toBe(40);
});
