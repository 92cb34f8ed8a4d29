// The list of members: by post, who is there first, then the strongest; and what the player may do about each.
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import '#ui/utils/UIUtils';
import { Global } from '#core/config/Global';
import { App } from '#core/hub/App';
import { takeLogin } from '#data/player/newRecord';
import { resetStores } from '#data/stores';
import { forgetTables } from '#data/testing';
import { type GangMember, GangPosition } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { MemberListFor } from '#types/cdef/social';
import { rowsFor } from './memberRows';

const ME = 7;
const OWN = 20_000;

const member = (MemberId: number, Position: GangPosition, more: Partial<GangMember> = {}): GangMember => ({
  MemberId,
  MemberName: `m${MemberId}`,
  MemberLevel: 1,
  HeadId: '',
  VipLevel: 0,
  Sex: 0,
  Power: 10,
  Position,
  OffLine: 0,
  CWCId: 0,
  ...more,
});

const listed = (members: GangMember[], purpose: MemberListFor, alliance = OWN) => {
  const byId = Object.fromEntries(members.map((one) => [one.MemberId, one]));
  return rowsFor(byId, alliance, purpose, new Map()).flatMap((row) => ('member' in row ? [row] : []));
};

beforeEach(() => {
  forgetTables();
  resetStores();
  takeLogin(sampleUser({ UserID: ME, GangName: 'Jade Gate', GangId: OWN }));
  Global.it().setData({ Family: { PosNum: [[GangPosition.Tanger, 4]] } });
  const own = { HuntingDayPoint: 0, HuntingDayFood: 0, MemberGiftBox: 0 };
  App.F.setMyFamilyMemberInfo({ MemberId: ME, Position: GangPosition.Tanger, ...own });
});

test('who is online comes first, then the strongest, then the newest', () => {
  const crowd = [
    member(1, GangPosition.People, { Power: 99, OffLine: 60 }),
    member(2, GangPosition.People),
    member(3, GangPosition.People),
    member(4, GangPosition.People, { Power: 20 }),
    member(5, GangPosition.Owner, { Power: 1 }),
  ];
  expect(listed(crowd, MemberListFor.Looking).map((row) => row.member.MemberId)).toEqual([5, 4, 3, 2, 1]);
});

test('an elder manages those below him, talks to others, and nothing is offered about himself', () => {
  const crowd = [ME, 2, 3, 4].map((id, post) =>
    member(
      id,
      [GangPosition.Tanger, GangPosition.Elders, GangPosition.Tanger, GangPosition.Elites][post] ?? 0,
    ),
  );
  const actions = listed(crowd, MemberListFor.Managing).map(({ member: { MemberId }, action }) => [
    MemberId,
    action,
  ]);
  expect(actions).toEqual([
    [2, '50141'],
    [ME, ''],
    [3, '50141'],
    [4, '50140'],
  ]);
});

test('presence is for officers, and only of their own alliance', () => {
  const crowd = [member(2, GangPosition.People, { OffLine: 7200 })];
  const seen = (alliance = OWN) => listed(crowd, MemberListFor.Looking, alliance)[0]?.presence;
  const asElder = seen();
  const own = App.F.getMyFamilyMemberInfo();
  if (own) own.Position = GangPosition.Elders;
  expect([asElder, seen() !== '', seen(5)]).toEqual(['', true, '']);
});
