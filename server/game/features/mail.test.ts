// Mails are paid once, and what they hold isn't thrown away with them.
import { expect, test } from 'vitest';
import { MailFlag, MailType } from '#protocol/records/mail';
import { sampleUser } from '#protocol/samples/user';
import { SysMsgId } from '#protocol/supplement/numbers';
import { now } from '../players';
import { owned } from '../purse';
import { playWith } from '../testing';
import * as mail from './mail';

/**
 * Plays the mail feature through its requests, with a player who starts with the welcome letter.
 * One test follows attachments from waiting to paid to deleted. The other follows two reports, one
 * shared and one not, to see which can still be opened after their owners delete them.
 */
const SCROLLS = 120_001;

test('attachments are paid once, and wait until then', () => {
  const { player, ask } = playWith([mail]);
  const ids = () => Object.keys(ask('C2S_MailList', {} as never).Titles);
  const [Id = ''] = ids();
  // Looking doesn't mark a mail with attachments as read, and clearing passes it by until they are
  // taken.
  ask('C2S_MailLook', { Id });
  ask('C2S_MailClear', { Flag: MailFlag.SYS, Id });
  expect(ids(), 'it still holds something').toEqual([Id]);

  const before = owned(player, SCROLLS);
  // The first takes them, the second finds them taken, and the third names no mail.
  const paid = [ask('C2S_MailGet', { Id }), ask('C2S_MailGet', { Id }), ask('C2S_MailGet', { Id: 'x' })];
  expect(paid.map(({ Ret }) => Ret)).toEqual([1, 0, 0]);
  expect(ask('C2S_MailGetByFlag', { Flag: MailFlag.SYS }).Items).toEqual([]);
  // Paid twice, it would be 6.
  expect(owned(player, SCROLLS) - before).toBe(3);
  // Id '0' stands for the whole folder.
  ask('C2S_MailClear', { Flag: MailFlag.SYS, Id: '0' });
  expect(ids()).toEqual([]);
});

test('a report that is shared opens as its owner has it', () => {
  const { player, ask, askAs, others, push } = playWith([mail], { UserID: 1 });
  const lin = { world: 1, user: sampleUser({ UserID: 2 }, now()), features: {}, lastSeen: 0 };
  // Requests for a mail's details search the players of the world, so he must be among them.
  others.push(lin);
  const reports = [player, lin].map((one, i) =>
    mail.deliver(
      one,
      {
        title: `report ${i}`,
        type: MailType.Collect,
        flag: MailFlag.Battle,
        text: { Collect: { CId: i + 1 } as never },
      },
      push,
    ),
  );
  expect(new Set(reports).size).toBe(2);
  const [Id = '', kept = ''] = reports;
  const isAsHeHasIt = { Ret: 1, Mail: { Title: 'report 0', Collect: { CId: 1 } } };
  expect(askAs(lin, 'C2S_MailDetail', { Id })).toMatchObject(isAsHeHasIt);
  // The id inside this text is what marks the report as shared.
  ask('C2S_ChatShare', { SysMsgId: SysMsgId.GangBInfo, Ex: [JSON.stringify({ mailId: Id })] });
  for (const [own, who] of [
    [Id, player],
    [kept, lin],
  ] as const) {
    // A report without attachments must be read before clearing removes it.
    askAs(who, 'C2S_MailLook', { Id: own });
    askAs(who, 'C2S_MailClear', { Flag: MailFlag.Battle, Id: own });
  }
  // Now it comes from the list of shared mails that its owner keeps.
  expect(askAs(lin, 'C2S_MailDetail', { Id }), 'he has deleted it').toMatchObject(isAsHeHasIt);
  expect(ask('C2S_MailDetail', { Id: kept }).Ret, 'he never shared it').toBe(0);
});
