/*
 * Checks what a MailInfoData makes of the title and text given to it, namely its state, its awards
 * and the strings shown, and how the mail store's red flag follows gifts being taken. Each test
 * logs in as user 7 first, and the battle test needs that id to find the player's side. Titles
 * come from one helper that fills in a plain unread system mail, so a test names just the fields
 * it is about.
 */
import { beforeEach, expect, test } from 'vitest';
import '#data/index';
import { App } from '#core/hub/App';
import { takeLogin } from '#data/player/newRecord';
import { MailFlag, MailState, type MailTitle, MailType } from '#protocol/index';
import { sampleUser } from '#protocol/samples/user';
import { MailInfoData } from './MailInfoData';

const title = (changes: Partial<MailTitle> = {}): MailTitle => ({
  Title: 'Hello',
  Text: 'Text',
  Flag: MailFlag.SYS,
  Type: MailType.Null,
  SType: 0,
  Time: 5,
  State: MailState.Unread,
  Num: 0,
  ...changes,
});

beforeEach(() => takeLogin(sampleUser({ UserID: 7 })));

// The awards come from Items, so all three rows list one, while the gift depends on Num and State.
// With Num 2 an unread mail stays Unread until the gift is taken.
test.each([
  [title(), MailState.Read, false],
  [title({ Num: 2 }), MailState.Unread, true],
  [title({ Num: 2, State: MailState.Get }), MailState.Get, false],
])('opening a mail reads it, unless attachments wait: %#', (TitleD, state, hasGift) => {
  const mail = new MailInfoData('m1');
  mail.initData({ TitleD, TextD: { Items: [[1, 2]] } });
  expect([mail.nState, mail.HasGift(), mail.getAwardList().length]).toEqual([state, hasGift, 1]);
});

test('the red point of a mail goes with its gift', () => {
  const mails = App.P.getMailData();
  mails.updateMails({ m1: title({ Num: 1 }), m2: title({ Num: 1 }) });
  // Taking one of two gifts must leave the flag up, since m2 still has its own.
  mails.getMailGiftByID('m1');
  expect(mails.getMailRedFlag()).toBe(true);
  mails.getMailGiftByID('m2');
  expect(mails.getMailRedFlag()).toBe(false);
});

test('the report of a battle has its own rewards, and knows on which side the player fought', () => {
  const side = (UId: number) => [{ Base: { UId, Name: '', Head: '', Lv: 1, Code: '' } }];
  // User 7 stands in DefInfo, so the player defended. First holds the battle's rewards, and Items
  // must not show up in the award list.
  const Report = {
    Pos: { X: 0, Y: 0 },
    Time: 0,
    Win: true,
    AttInfo: side(3),
    DefInfo: side(7),
    First: [[9, 1]],
  };
  const mail = new MailInfoData();
  mail.initData({
    TitleD: title({ Type: MailType.Battle }),
    TextD: { Items: [[1, 2]], Report: Report as never },
  });
  expect([mail.getAwardList(), mail.getFirstAwards().length]).toEqual([[], 1]);
  expect([mail.IsSelfAtkModel(), mail.IsSelfDefModel(), mail.dragonInfo]).toEqual([false, true, null]);
});

test('what players wrote shows as it was written', () => {
  const mail = new MailInfoData();
  mail.updateTitle(title({ Title: '{0} is here|#[b]Lin<br>x', Text: '[b]bold', Flag: MailFlag.Gang }));
  expect([mail.strTitle, mail.strText].some((text) => /\[b\]|\n/.test(text))).toBe(false);
  // In a player's text the bar is ordinary writing, not the start of arguments.
  for (const Flag of [MailFlag.Gang, MailFlag.Save]) {
    mail.updateTitle(title({ Text: 'Meet at 8 | bring wood', Flag }));
    expect(mail.strText).toBe('Meet at 8 | bring wood');
  }
  // With this text known, a title that was wrongly looked up would read "Bag".
  App.texts.set('20501', 'Bag');
  mail.updateTitle(title({ Title: '20501|x', Text: 'Meet at 8', Flag: MailFlag.Gang }));
  expect(mail.strTitle).toBe('20501|x');
});

// A saved mail counts as the server's once it has a gift or is a report; then the part after the
// bar fills {0} and the [b] tags stay.
test.each([
  ['news', {}],
  ['a saved gift', { Flag: MailFlag.Save, Num: 1 }],
  ['a saved report', { Flag: MailFlag.Save, Type: MailType.Battle }],
])('what the server writes keeps its form and gets its names: %s', (_, changes) => {
  const mail = new MailInfoData();
  mail.updateTitle(title({ Text: '[b]From us[/b] to {0}|#Lin', ...changes }));
  expect(mail.strText).toBe('[b]From us[/b] to Lin');
});
