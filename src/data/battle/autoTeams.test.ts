// What stops a team that fights on its own.
import { beforeEach, expect, test, vi } from 'vitest';
import '../index';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import { Net } from '#core/net/Net';
import { type AutoMonster, type AutoMonsterSet, HeroState } from '#protocol/index';
import { sampleHero, sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../player/newRecord';
import { resetStores } from '../stores';
import { forgetTables } from '../testing';
import { AutoBattData } from './AutoBattData';

const settings: AutoMonsterSet = { TarLv: 1, Hospital: 0, Fail: 0, MNum: -1, Strength: 0, Num: 40 };
const team: AutoMonster<AutoMonsterSet> = {
  Open: 1,
  MarchId: '',
  Info: { Hero: [{ CId: 1001 }, { CId: 99 }], Plan: [], GodId: 2 },
  Set: settings,
};

function isStopped(changes: Partial<typeof team>, strength = 100, state = HeroState.Standby): boolean {
  const user = sampleUser({ FuncUnlock: [1], AutoMonster: { ...team, ...changes } });
  user.Strength = { ...user.Strength, Value: strength };
  user.Hero = { ...user.Hero, List: [sampleHero(1001, { State: state })] };
  takeLogin(user);
  return AutoBattData.it().IsAutoGroupStop();
}

beforeEach(() => {
  forgetTables();
  resetStores();
  Global.it().setData({ Strength: { GroupBattleMonsterCost: 10 } });
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
});

test('a team stops for its strength, its limit and its heroes, but not while it marches', () => {
  const marching = { MarchId: 'm' };
  expect([
    isStopped({}),
    isStopped({ Open: 0 }, 0),
    isStopped({}, 9),
    isStopped({ Set: { ...settings, MNum: 40 } }),
    isStopped({ ...marching, Set: { ...settings, MNum: 40 } }),
    isStopped({}, 100, HeroState.SetOut),
    isStopped(marching, 100, HeroState.SetOut),
    isStopped({ Info: undefined }),
  ]).toEqual([false, false, true, true, true, true, false, false]);
});

test('who may not send them out any more still sees them at work, until they are called off', () => {
  const hunt = { ...team, Set: { ...settings, TarCId: 3, Time: 900 } };
  const seen = (Open: 0 | 1): unknown[] => {
    takeLogin(
      sampleUser({ FuncUnlock: [0], AutoMonster: { ...team, Open }, AutoMonsterCom: { ...hunt, Open } }),
    );
    const auto = AutoBattData.it();
    return [auto.IsAutoBattleTeamRuning(), auto.IsAutoBattleMonsterRuning(), auto.getMonsterLastTime()];
  };
  expect([seen(1), seen(0)]).toEqual([
    [true, true, 900],
    [false, false, 0],
  ]);
});

test('it asks what its leaders can take along', () => {
  isStopped({});
  AutoBattData.it().CheckQueryAutoGroupMarch();
  AutoBattData.it().CheckQueryAutoMonsterMarch();
  expect(Net.sendMsg).toHaveBeenCalledExactlyOnceWith('C2S_PlanNum', {
    CIds: [1001, 99],
    GodId: 2,
    Pos: { X: -1, Y: -1 },
    Flag: 1,
  });
});
