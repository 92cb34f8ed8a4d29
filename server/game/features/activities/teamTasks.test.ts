// Two players in a team: who may join, what counts for the box, and what it pays in the end.
import { expect, test } from 'vitest';
import { sampleUser } from '#protocol/samples/user';
import { SysMsgId } from '#protocol/supplement/numbers';
import type { Player } from '../../players';
import { playWith } from '../../testing';
import * as chat from '../chat';
import * as calendar from './calendar';
import { boxAward } from './teamParts';
import * as teamTasks from './teamTasks';

/**
 * Plays whole requests of two players, and of a few more allies, against the real calendar, team
 * and chat features. meet sets up each case: both players are in the same alliance and the same
 * week, and the host has already founded a team that the guest has not joined. The tests then go
 * through joining and leaving, closing invitations, the end of the week, and the way from a task
 * to the mail. The last one checks boxAward on its own.
 */
const SwitchId = '2901';
const [HOST, GUEST] = [100_001, 100_002];

function meet() {
  const game = playWith([calendar, teamTasks, chat], {
    UserID: HOST,
    Name: 'Ann',
    GangId: 3,
    ActivityCommMap: {},
  });
  // The calendar must be set before renew, which starts the activity for this player.
  const begin = (player: Player): Player => {
    calendar.setCalendar(player, 1.5);
    calendar.renew(player);
    return player;
  };
  const meetAlly = (UserID: number, Name: string): Player => {
    const user = sampleUser({ UserID, Name, GangId: 3, ActivityCommMap: {} });
    // An ally shares everything with the host's player object except user and features; with the
    // host's features he would work on the host's tasks.
    const ally: Player = { ...game.player, user, features: {} };
    game.others.push(ally);
    return begin(ally);
  };
  begin(game.player);
  const guest = meetAlly(GUEST, 'Bo');
  game.ask('C2S_ActivityTeamTaskCreate', { SwitchId });
  const progressOf = ({ user: { ActivityCommMap } }: Player) => ActivityCommMap[42]?.List?.[SwitchId];
  // The progress of a member holds the id of his team in Str.
  const TeamID = progressOf(game.player)?.Str ?? '';
  const team = { SwitchId, TeamID };
  const answer = { ...team, SUId: HOST, ChatId: '', Flag: 0 } as const;
  return {
    ...game,
    guest,
    team,
    progressOf,
    meetAlly,
    // Accepts with Do: 1 and gives only the result code: 1 is in, the others are refusals.
    join: (ally = guest) => game.askAs(ally, 'C2S_ActivityTeamTaskOneAddDo', { ...answer, Do: 1 })?.Ret,
    info: () =>
      (
        game.ask('C2S_ActivityTeamTaskShow', team) as {
          Info: { CurExp: number; UserArr: { UserId: number }[] };
        }
      ).Info,
  };
}

test('allies join once; strangers only when they are invited, and only a team that is there', () => {
  const { guest, team, ask, join, askAs, info, pushed } = meet();
  // Without an alliance the guest is a stranger: he cannot join unasked, and the host cannot
  // invite him either, as they are not friends.
  guest.user.GangId = 0;
  expect([join(), ask('C2S_ActivityTeamTaskAddSend', { ...team, AUId: GUEST })?.Ret]).toEqual([3, 2]);
  guest.user.GangId = 3;
  expect(ask('C2S_ActivityTeamTaskAddSend', { ...team, AUId: GUEST })?.Ret).toBe(1);
  expect(pushed.at(-1)).toEqual(['S2C_NActivityTeamTaskOneAdd', expect.objectContaining({ SUName: 'Ann' })]);
  // The invitation was sent while he was an ally and still holds after he leaves the alliance. It
  // lets him in once; the second try finds him already a member.
  guest.user.GangId = 0;
  expect([join(), join()]).toEqual([1, 2]);
  expect(info().UserArr.map(({ UserId }) => UserId)).toEqual([HOST, GUEST]);
  // Only the first member may dismiss the team or send others away, so both of the guest's
  // attempts fail and the host's succeeds.
  expect(askAs(guest, 'C2S_ActivityTeamTaskDismiss', team)?.Ret).toBe(0);
  expect(askAs(guest, 'C2S_ActivityTeamTaskDelUser', { ...team, DUId: HOST, DPos: 0 })?.Ret).toBe(0);
  expect(ask('C2S_ActivityTeamTaskDelUser', { ...team, DUId: GUEST, DPos: 1 })?.Ret).toBe(1);
  expect(info().UserArr).toHaveLength(1);
});

test('invitations in the chat turn grey for all allies once they lead nowhere', () => {
  const { player, guest, team, askAs, news, join, meetAlly } = meet();
  const invite = (by: Player): string => {
    const to = { teamId: team.TeamID, playerId: by.user.UserID, activityId: SwitchId, canJoin: true };
    askAs(by, 'C2S_ChatShare', {
      SysMsgId: SysMsgId.GangComm,
      Ex: [JSON.stringify({ shareType: 3, otherData: to })],
    });
    return news('S2C_Chat').at(-1)?.ChatInfos[0]?.Id ?? '';
  };
  // Gathers the distinct ids of all closing messages so far, in the order they first came, so each
  // check below also repeats the earlier ones.
  const closed = () => [...new Set(news('S2C_NChatInfoOut').flatMap(({ ChatIds }) => ChatIds))];
  expect(join()).toBe(1);
  const [first, second] = [invite(player), invite(guest)];
  expect(closed()).toEqual([]);
  // Leaving closes only the invitation that the guest himself posted; the host's still leads to
  // the team.
  askAs(guest, 'C2S_ActivityTeamTaskDelUser', { ...team, DUId: GUEST, DPos: 1 });
  expect(closed()).toEqual([second]);
  // Three more allies make four members with the host, and there is still room. The guest's return
  // below makes five, and the host's invitation closes.
  for (const id of [3, 4, 5]) join(meetAlly(GUEST + id, `Ally ${id}`));
  expect(closed()).toEqual([second]);
  join();
  expect(closed()).toEqual([second, first]);
  const third = invite(player);
  askAs(player, 'C2S_ActivityTeamTaskDismiss', team);
  expect(closed()).toEqual([second, first, third]);
});

test('a team ends with its week: nobody joins it by an old invitation', () => {
  const { player, guest, join } = meet();
  for (const one of [player, guest]) {
    // Exactly a week after the 1.5 that begin sets, so the team belongs to the week before.
    calendar.setCalendar(one, 8.5);
    calendar.renew(one);
  }
  expect(join()).toBe(3);
});

test('tasks begin with company, are paid once, and fill the box that comes by mail', () => {
  const { player, team, ask, join, did, info, news, progressOf } = meet();
  const part = player.features.teamTask as { Task: { Id: number; Do: number; CurC: number }; UnDo: number };
  // One step short of done, so that a single feat shows whether it counted. Alone, the host stays
  // at 9.
  part.Task = { Id: 1, Do: 0, CurC: 9 };
  did('C2S_ArmMakeEx', {}, { Ret: 1 });
  expect(part.Task.CurC).toBe(9);
  join();
  did('C2S_ArmMakeEx', {}, { Ret: 1 });
  const claim = () => ask('C2S_ActivityTeamTaskOk', { ...team, TaskId: 1, Do: 1 })?.Ret;
  // The second claim fails because the first has already drawn another task, and that is never the
  // same id again.
  expect([part.Task.Do, claim(), claim(), info().CurExp]).toEqual([1, 1, 0, 20]);
  // The id is read anew each time, since every drop brings another task. One done and four dropped
  // use up the day, which leaves the last task in state 2 with no successor.
  for (let i = 0; i < 4; i++) ask('C2S_ActivityTeamTaskOk', { ...team, TaskId: part.Task.Id, Do: 0 });
  expect([part.UnDo, part.Task.Do]).toEqual([4, 2]);

  const progress = progressOf(player);
  expect(progress?.InNode?.InV).toEqual([20, 2]);
  // Fills the box directly instead of playing many tasks; the mail is worked out from these
  // numbers.
  if (progress) progress.InNode = { InV: [300, 2] };
  calendar.setCalendar(player, 6.8);
  did('C2S_JoinGame', {}, { Ret: 1 });
  expect(news('S2C_MailNew')).toHaveLength(1);

  // What was done in time is paid until the week ends; nothing else goes on.
  Object.assign(part.Task, { Id: 1, Do: 0 });
  const drop = () => ask('C2S_ActivityTeamTaskOk', { ...team, TaskId: 1, Do: 0 })?.Ret;
  expect([drop(), claim()]).toEqual([0, 0]);
  part.Task.Do = 1;
  expect(claim()).toBe(1);
  did('C2S_JoinGame', {}, { Ret: 1 });
  expect(news('S2C_MailNew')).toHaveLength(1);
});

// If 600 points fill the box and each further member adds a quarter, the shares are 1 * 2 = 2 and
// 0.5 * 1.25 = 0.625. A base amount of 4 then pays 8, and 2.5 cut down to 2. An empty box pays
// nothing, however many members there are.
test.each([
  [
    600,
    5,
    [
      [110_020, 16],
      [420_001, 800],
      [100_015, 8],
      [120_011, 8],
    ],
  ],
  [
    300,
    2,
    [
      [110_020, 5],
      [420_001, 250],
      [100_015, 2],
      [120_011, 2],
    ],
  ],
  [0, 3, []],
])('a box with %i points of %i members', (points, members, award) => {
  expect(boxAward(points, members)).toEqual(award);
});
