// Whom the emperor is offered: allies by their post and power, and for an office those first who have none.
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { EmperorData } from '#data/emperor/EmperorData';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables, useTables } from '#data/testing';
import type { FriendBaseInfo, GangMember } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { allies, found } from './candidates';

const NOW = 1_700_000_000;
const [EMPEROR, MARSHAL, CENSOR] = [1, 2, 3];
/**
 * WEAK and WEAK_TOO get the same power below, so only their ids, 13 and 14, can decide between
 * them.
 */
const [ME, LEADER, STRONG, WEAK, WEAK_TOO, SERVES] = [7, 11, 12, 13, 14, 15];

const member = (MemberId: number, Position: number, Power: number) =>
  ({ MemberId, MemberName: `${MemberId}`, HeadId: '', Position, Power }) as GangMember;
const holder = (UId: number, Pos: number) => ({ Pos, UId, UName: `${UId}`, UHead: '', GCode: '', Power: 50 });
const ids = (list: readonly { playerId: number }[]) => list.map(({ playerId }) => playerId);

beforeEach(() => {
  forgetTables();
  resetStores();
  CGame.time.syncServerTime(NOW, NOW - 86_400);
  // Only the emperor's row has JobMaxType 0, and that is how emperorOffice() finds his office.
  useTables({
    EmperorCityPos: [EMPEROR, MARSHAL, CENSOR].map((Id) => ({ Id, JobMaxType: Id === EMPEROR ? 0 : 1 })),
  });
  takeLogin(sampleUser({ UserID: ME }, NOW));
  // ME holds an office but isn't among the members in join(), so he can be listed only as a
  // holder.
  const holders = [holder(LEADER, EMPEROR), holder(SERVES, CENSOR), holder(ME, MARSHAL)];
  const EmperorCityData = {
    Money: 0,
    Dui: 0,
    ResAddType: 0,
    ResAddTime: 0,
    PosList: Object.fromEntries(holders.map((one) => [one.UId, one])),
  };
  EmperorData.it().setCityInfo({ State: 0, StartTime: 0, EndTime: 0, EmperorCityData });
});

/**
 * Not part of beforeEach, because the last test needs a ruler without an alliance.
 */
function join(): void {
  App.F.setFamilyName('Lotus');
  const members = [
    ...[member(WEAK, 0, 5), member(STRONG, 0, 90), member(LEADER, 4, 1)],
    ...[member(WEAK_TOO, 0, 5), member(SERVES, 3, 70)],
  ];
  App.F.setMyFamilyMemberList(Object.fromEntries(members.map((one) => [one.MemberId, one])));
}

test('allies stand by post, then power, then the newer first', () => {
  join();
  // LEADER has power 1 but post 4, SERVES post 3. The rest share post 0: power 90 first, then 5
  // twice, where id 14 precedes 13.
  expect(ids(allies({}))).toEqual([LEADER, SERVES, STRONG, WEAK_TOO, WEAK]);
});

test('for an office its holder comes first and those who would change theirs last; the emperor keeps his', () => {
  join();
  // LEADER is missing as the emperor. SERVES is last despite his post 3, since he would have to
  // give up the office of censor.
  expect(ids(allies({ office: MARSHAL }))).toEqual([ME, STRONG, WEAK_TOO, WEAK, SERVES]);
  const people = Object.fromEntries(
    [LEADER, STRONG].map((FriendId) => [FriendId, { FriendId, Power: FriendId } as FriendBaseInfo]),
  );
  const searched = found(people, { office: MARSHAL });
  // A search doesn't leave the emperor out; holding an office merely puts him last.
  expect(ids(searched)).toEqual([ME, STRONG, LEADER]);
  expect(searched.at(-1)?.emperorJob).toBe(EMPEROR);
});

test('who has no alliance can only choose himself, and only as an official', () => {
  expect(ids(allies({ allowsSelf: true }))).toEqual([ME]);
  // Appointing never sets allowsSelf, so without an alliance nobody is offered.
  expect(allies({ office: CENSOR })).toEqual([]);
});
