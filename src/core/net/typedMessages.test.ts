/*
 * Puts messages with missing, null or wrongly typed fields through completeMessage and compares
 * what they become. It works on the tables of made/records, so each expectation rests on the forms
 * held there for that message. The message is changed in place, which is why completed can hand
 * back the object it was given. toEqual also shows that no further fields were added, while
 * toMatchObject lets them pass.
 */
import { expect, it } from 'vitest';
import { completeMessage } from './typedMessages';

function completed(name: string, message: object): object {
  completeMessage(name, message);
  return message;
}

it('puts back what is 0 or empty in records, wherever they stand', () => {
  // What a record begins with is put in before its held records are visited, so the empty Plan
  // entry first gets an Arm of {} and this then its CId 0.
  const armies = { 7: { Id: '7', Info: { Plan: [{ Arm: { CId: 101 } }, {}] } }, 8: { Fleet: 3 } };
  expect(completed('S2C_WorldMap', { WorldMap: { Marches: armies } })).toMatchObject({
    WorldMap: {
      Marches: {
        7: {
          Id: '7',
          Arrow: 0,
          UName: '',
          Sta: { X: 0, Y: 0 },
          Info: { Plan: [{ Arm: { CId: 101 } }, { Arm: { CId: 0 } }] },
        },
        8: { Id: '', Fleet: 3 },
      },
    },
  });
});

it('leaves out what means something when it is missing', () => {
  expect(completed('S2C_WMObjUp', { List: [{ Id: '1' }] })).toEqual({
    List: [{ Id: '1', Type: 0, CId: 0, Pos: { X: 0, Y: 0 } }],
  });
  // Without marks an activity has no free draw.
  const progress = { Node: { List: { 9: { Id: '9' } } } };
  expect(completed('S2C_SendActivityComm', progress)).not.toHaveProperty('Node.List.9.FlagMap');
  // Only held fields that are there get visited, so a message's own missing fields aren't made up.
  expect(completed('S2C_Exp', { Exp: 5 })).toEqual({ Exp: 5 });
  expect(completed('S2C_Hero', {})).toEqual({});
});

it('gives each record lists of its own', () => {
  const { List } = completed('S2C_GLWish', { List: [{}, {}] }) as { List: { Need: unknown[] }[] };
  // Were the table's own list put in, this push would show up in the second record, too.
  List[0]?.Need.push([1, 1]);
  expect(List[1]?.Need).toEqual([]);
});

it('bears what is no record where one belongs', () => {
  expect(completed('S2C_GLWish', { List: [5] })).toEqual({ List: [5] });
  expect(() => completeMessage('S2C_GLWish', null)).not.toThrow();
});

it('takes null for what is missing', () => {
  const task = { Id: 4, Type: 0, CurC: 0, Tar: 0, Do: 0 };
  // Award is the message's own field, so its null is only removed; Do stands in a record and
  // becomes 0.
  expect(completed('S2C_MTaskOk', { Ret: 1, Award: null, TaskData: { Id: 4, Do: null } })).toEqual({
    Ret: 1,
    TaskData: task,
  });
  expect(completed('S2C_NMTask', { NTaskDatas: [null, { Id: 4 }, null] })).toEqual({ NTaskDatas: [task] });
  expect(completed('S2C_OnlineAward', { OnlineLs: null })).toEqual({});
});

it('keeps the places of lists in which they count', () => {
  const skill = { Id: 7, Lv: 0, Exp: 0 };
  // This form keeps null for a null entry, so the skill stays at index 1; the one for Arrs below
  // puts a list there instead.
  expect(completed('S2C_Hero', { HeroObj: { Skills: [null, { Id: 7 }] } })).toMatchObject({
    HeroObj: { Skills: [null, skill] },
  });
  expect(completed('S2C_ActivitySwitchDInfo', { Arrs: [null, [{ U: 9 }]] })).toMatchObject({
    Arrs: [[], [{ U: 9 }]],
  });
});

it('takes an empty map for the empty list that belongs there', () => {
  const servers = { Err: 1, List: [{ Id: 1 }], LoginList: {} };
  expect(completed('S2C_Login', servers)).toMatchObject({ LoginList: [] });
  // Of these fields one is a list here, the other a map everywhere.
  expect(completed('S2C_MCUp', { List: {} })).toEqual({ List: [] });
  // An empty map turns into a list only where the tables begin with one, so Titles stays {}.
  expect(completed('S2C_MailList', { Titles: {} })).toEqual({ Titles: {} });
  const user = { VipAward: {}, Bags: {}, Hero: { List: [{ Id: 1, Skills: {} }] } };
  expect(completed('S2C_User', { User: user })).toMatchObject({
    User: { VipAward: [], Bags: {}, Hero: { List: [{ Skills: [] }] } },
  });
});

it('takes numbers that are written as texts, and ids that are numbers', () => {
  // A message's own fields, too; those that are missing stay so.
  expect(completed('S2C_WMMarchTime', { Ret: '1', Id: 7, ETime: '90' })).toEqual({
    Ret: 1,
    Id: '7',
    ETime: 90,
  });
  // Number('') is 0, not NaN, so the empty text in Time becomes 0.
  const unit = { Id: 7, Type: '1', CId: '1001', Pos: { X: '3', Y: 4 }, Time: '' };
  expect(completed('S2C_MCUp', { List: [unit] })).toMatchObject({
    List: [{ Id: '7', Type: 1, CId: 1001, Pos: { X: 3, Y: 4 }, Time: 0 }],
  });
  // In lists and maps, and in fields that may be missing.
  const user = { Tokens: { 1: '30' }, Bags: { 2: { ProData: ['7', 3], EData: { Lock: '1' } } } };
  expect(completed('S2C_User', { User: user })).toMatchObject({
    User: { Tokens: { 1: 30 }, Bags: { 2: { ProData: [7, 3], EData: { Lock: 1 } } } },
  });
});
