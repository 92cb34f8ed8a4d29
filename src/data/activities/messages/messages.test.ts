// What players are shown of the replies in activities.
import { beforeEach, expect, test, vi } from 'vitest';
import '../../index';
import '#ui/utils/UIUtils';
import { CGame } from '#core/hub/CGame';
import { MessageCenter } from '#core/net/MessageCenter';
import { Net } from '#core/net/Net';
import { stepFrame } from '#engine/index';
import { sampleUser } from '#protocol/samples/user';
import { takeLogin } from '../../player/newRecord';
import { resetStores } from '../../stores';
import { forgetTables, useTables } from '../../testing';
import { useWindows } from '../../testingWindows';
import { ActivityDZPData } from '../ActivityDZPData';
import { ActivityMgr } from '../ActivityMgr';
import { TeamTasks } from '../teamTasks';

/**
 * Collects the awards shown, the windows opened and the texts told, which the tests below compare.
 */
const windows = useWindows();

/**
 * Delivers a reply by its name as if the server had sent it, then steps one frame before the test
 * goes on to its checks.
 */
function receive(name: string, message: object): void {
  MessageCenter.it().dispatch(name, message);
  stepFrame();
}

beforeEach(() => {
  forgetTables();
  resetStores();
  vi.restoreAllMocks();
  // Must come after `restoreAllMocks`, which would undo it. With it, requests made in the tests
  // send nothing.
  vi.spyOn(Net, 'sendMsg').mockImplementation(() => {});
  Net.registerMsg();
  // This time reappears below as the moment of a reminder to a team mate.
  CGame.time.syncServerTime(1000);
  takeLogin(sampleUser({ UserID: 7 }));
  useTables({
    ActivityForbes: [{ Id: 3, Reward: '', ItemId: 110302, AddExp: 40 }],
    ActivitySwitch: [{ Id: 15, IsMain: 0, UIMaxType: 15, ActivityId: 2, UIMinType: 0, UIThreeType: 0 }],
  });
});

// Three replies, one award: the second is refused, and the third names row 4, which the table does
// not have.
test('a task of the pass without a reward of its own shows its points', () => {
  receive('S2C_ActivityForbesAward', { Ret: 1, AwardID: 3 });
  receive('S2C_ActivityForbesAward', { Ret: 0, AwardID: 3 });
  receive('S2C_ActivityForbesAward', { Ret: 1, AwardID: 4 });
  expect(windows.awards).toEqual([[[110302, 40]]]);
});

test('prizes of the wheel are shown at once if its window was closed before they came', () => {
  const [One, Ten, NumReward, Reward] = [
    '[]',
    '[]',
    '[]',
    '[{"id":4,"gifts":[[1,2]]},{"id":5,"gifts":[[3,7]]}]',
  ];
  useTables({ ActivityDZP: [{ Id: 31, SwitchId: 3, One, Ten, NumReward, Reward }] });
  const wheels = ActivityDZPData.it();
  // No draw is requested in this test, so the wheel that was paid for is set by hand before the
  // replies come.
  wheels.paid = wheels.getDZPAcData(3)[0] ?? null;
  receive('S2C_DZPBuy', { Ret: 0, Ids: [5] });
  receive('S2C_DZPBuy', { Ret: 1, Ids: [5, 4, 5] });
  // Prizes follow the order of Ids and repeat with them: 5, 4, 5. The refused reply before it adds
  // nothing.
  expect(windows.awards).toEqual([
    [
      [3, 7],
      [1, 2],
      [3, 7],
    ],
  ]);
});

test('draws whose answer comes after the hub was closed show their prizes at once', () => {
  useTables({
    Item: [{ Id: 4, Quality: 1, Type: 1 }],
    ActivitySwitch: [{ Id: 18, ActivityType: 48 }],
    ActivityHeroLineLookAward: [
      { Id: 1, SwitchId: 18, AwardType: 0, ANum: 3, BNum: 0, CNum: 0, Reward: '[[4,2]]' },
    ],
  });
  const progress = { InNode: { InF: [[], [1, 1, 1, 1, 1, 1], [0, 1, 2, 3, 4, 5]] } };
  takeLogin(sampleUser({ UserID: 7, ActivityCommMap: { 48: { List: { 18: progress } } } as never }));
  // The request has to come first: the reply names no switch, and its handler takes it from
  // `played`, which this call sets.
  ActivityMgr.it().C2SActivityHeroLineOpen('18', [2], []);
  receive('S2C_ActivityHeroLineOpen', {
    Ret: 1,
    Open: [2],
    Card: [1],
    Info: [
      [0, 1, 2],
      [3, 4, 5],
    ],
  });
  receive('S2C_RedBlueBuy', { Ret: 1, Type: 1, Idx: 3, Reward: [[4, 7]] });
  // The first award is the row's [4, 2] taken twice, for the two entries of Info, and shown as one
  // pair. The second comes straight from the Reward of its reply.
  expect(windows.awards).toEqual([[[4, 4]], [[4, 7]]]);
});

// Type 9 has no text and is passed over, 2 gives 53906, and 1 is not told any more because the
// search stops at the first text found.
test('of the camps that are missing for troops the first is told', () => {
  receive('S2C_ArmValGet', { Ret: 2, Type: [9, 2, 1] });
  expect(windows.told).toEqual(['53906']);
});

test('who leaves his team can invite everybody anew', () => {
  const me = { UserId: 7, Task: { Id: 1, Do: 1 }, Do: 0, UnDo: 0 };
  // Player 7 is the one logged in. Switch 15 has ActivityId 2 in the table above, and the team is
  // then found under 2.
  const team = { Ret: 1, SwitchId: '15', TeamID: 'a', Info: { CurExp: 0, UserArr: [me, { UserId: 8 }] } };
  receive('S2C_ActivityTeamTaskShow', team);
  receive('S2C_ActivityTeamTaskAddSend', { Ret: 1, AUId: 9 });
  receive('S2C_ActivityTeamTaskTip', { Ret: 1, SwitchId: '15', TeamID: 'a', TipUId: 8 });
  const teams = TeamTasks.it();
  const own = teams.teams[2]?.Info?.UserArr?.[0];
  // Before leaving there is a red point, one invited player, and a reminder to player 8 at server
  // time 1000.
  expect([teams.isRed(2), teams.invited.size, own?.Tip]).toEqual([true, 1, { 8: 1000 }]);
  receive('S2C_NActivityTeamTaskLeave', { Flag: 1, SwitchId: '15' });
  // Leaving must clear all three together: the red point, the invitations and the team itself.
  expect([teams.isRed(2), teams.invited.size, teams.teams[2]]).toEqual([false, 0, undefined]);
});

test('an invitation opens its window; who has joined sees his team', () => {
  receive('S2C_NActivityTeamTaskOneAdd', { SUId: 9 });
  expect(windows.opened).toEqual([['TeamTaskTipPanel', [{ SUId: 9 }]]]);
  receive('S2C_ActivityTeamTaskOneAddDo', { Ret: 1, Do: 1, Flag: 1, SwitchId: '15' });
  expect(windows.opened[1]?.[0]).toBe('ActivityMainWnd');
  receive('S2C_ActivityTeamTaskOneAddDo', { Ret: 4, Do: 1, Flag: 1, SwitchId: '15' });
  // The reply with Ret 4 opens no further window, so the count stays at 2, and the player has been
  // told two texts in all.
  expect([windows.opened.length, windows.told]).toEqual([2, ['53526', '53528']]);
});
