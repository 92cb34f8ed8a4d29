// Mails: what is in them, taking it, deleting them.
import { randomUUID } from 'node:crypto';
import type { GameRequests } from '#protocol/catalogue';
import type { ItemPair } from '#protocol/common';
import {
  MailCapture,
  MailFlag,
  MailState,
  type MailText,
  type MailTitle,
  MailType,
} from '#protocol/records/mail';
import { ItemId } from '#protocol/samples/items';
import { SysMsgId } from '#protocol/supplement/numbers';
import type { Answers, Push } from '../answers';
import type { Done } from '../deeds';
import { kept, now, type Player } from '../players';
import { earn } from '../purse';
import { sampleReports } from '../world/samples/sampleReports';
import type { Services } from './index';

interface Mail {
  title: MailTitle;
  items: ItemPair[];
  /** A report. */
  text?: MailText;
  /** His alliance's chat leads there. */
  isShared?: true;
}

const letter = (title: string, text: string, flag: MailFlag, age: number, items: ItemPair[] = []): Mail => ({
  title: {
    Title: title,
    Text: text,
    Flag: flag,
    Type: MailType.Null,
    SType: 0,
    Time: now() - age,
    State: MailState.Unread,
    Num: items.length,
  },
  items,
});

export const mailsOf = (player: Player) =>
  kept(
    player,
    'mails',
    (): Record<string, Mail> => ({
      [randomUUID()]: letter('mail.welcome', 'mail.welcome.text', MailFlag.SYS, 60, [
        [ItemId.GranaryChest, 3],
        [ItemId.SpeedUp5Min, 2],
      ]),
    }),
  );

function add(player: Player, mail: Mail, push: Push): string {
  const Id = randomUUID();
  mailsOf(player)[Id] = mail;
  push('S2C_MailEvent', { Id, TitleD: mail.title });
  push('S2C_MailNew', { IsNew: 1 });
  return Id;
}

/** A ruler's or alliance's name in a letter, which may read like a text's key. */
export const literally = (name: string): string => `#${name.replaceAll('|', ' ')}`;

/** A letter of somebody else's. */
export const write = (player: Player, title: string, text: string, flag: MailFlag, push: Push): string =>
  add(player, letter(title, text, flag, 0), push);

/** Something that he has earned; the text is that of the title with ".text". */
export const reward = (player: Player, title: string, items: ItemPair[], push: Push): string =>
  add(player, letter(title, `${title}.text`, MailFlag.SYS, 0, items), push);

interface Letter {
  title: string;
  type: MailType;
  flag: MailFlag;
  text: MailText;
  /** Of a capture. */
  outcome?: MailCapture;
  words?: string;
}

/** Others still read what he has shown them and then deleted: the latest. */
const SHARED = 20;
const sharedBy = (player: Player) => kept(player, 'sharedMails', (): [id: string, mail: Mail][] => []);

export function follow(player: Player, { name, request }: Done): void {
  if (name !== 'C2S_ChatShare') return;
  const { SysMsgId: kind, Ex } = request as GameRequests['C2S_ChatShare'];
  if (kind !== SysMsgId.GangBInfo) return;
  for (const [id, mail] of Object.entries(mailsOf(player))) if (Ex[0]?.includes(id)) mail.isShared = true;
}

function remove(player: Player, id: string): void {
  const { [id]: mail } = mailsOf(player);
  const shared = sharedBy(player);
  if (mail?.isShared && shared.unshift([id, mail]) > SHARED) shared.pop();
  delete mailsOf(player)[id];
}

/** What was won is only told of: it comes with the army. Gives the mail's id, which no other mail of any player has. */
export function deliver(
  player: Player,
  { title, type, flag, text, outcome = MailCapture.Null, words = '' }: Letter,
  push: Push,
): string {
  const mail = letter(title, words, flag, 0);
  Object.assign(mail.title, { Type: type, SType: outcome });
  return add(player, { ...mail, text }, push);
}

/** Attachments that wait, in a folder or of one mail. */
function claim(mails: readonly Mail[]): ItemPair[] {
  const waiting = mails.filter(({ title, items }) => items.length > 0 && title.State < MailState.Get);
  for (const { title } of waiting) title.State = MailState.Get;
  return waiting.flatMap(({ items }) => items);
}

const inFolder = (player: Player, folder: MailFlag): [string, Mail][] =>
  Object.entries(mailsOf(player)).filter(([, { title }]) => title.Flag === folder);

export const answers = (services: Services): Answers => ({
  C2S_MailList: (player) => ({
    Titles: Object.fromEntries(Object.entries(mailsOf(player)).map(([id, { title }]) => [id, title])),
  }),
  C2S_MailLook(player, { Id }) {
    const mail = mailsOf(player)[Id];
    if (mail?.title.State === MailState.Unread && mail.items.length === 0) mail.title.State = MailState.Read;
    return { Id: mail ? Id : '', TextD: { ...mail?.text, Items: mail?.items ?? [] } };
  },
  C2S_MailGet(player, { Id }, push) {
    const mail = mailsOf(player)[Id];
    const Items = mail ? claim([mail]) : [];
    earn(player, Items, push);
    return { Ret: Items.length > 0 ? 1 : 0, Id, Items };
  },
  /** None of the folder calls any more, also not those without attachments. */
  C2S_MailGetByFlag(player, { Flag }, push) {
    const mails = inFolder(player, Flag).map(([, mail]) => mail);
    const Items = claim(mails);
    for (const { title } of mails) title.State = MailState.Get;
    earn(player, Items, push);
    return { Ret: 1, Flag, Items };
  },
  /** What was never read, and what still holds something, stays. */
  C2S_MailClear(player, { Flag, Id }) {
    const mails = mailsOf(player);
    const chosen = Id === '0' ? inFolder(player, Flag).map(([id]) => id) : [Id];
    for (const id of chosen) {
      const { title, items } = mails[id] ?? {};
      const isDone =
        title?.State === MailState.Get || (title?.State === MailState.Read && items?.length === 0);
      if (isDone) remove(player, id);
    }
    return { Ret: 1, Flag, Id };
  },
  C2S_MailSave(player, { Id }) {
    const mail = mailsOf(player)[Id];
    if (mail) mail.title.Flag = MailFlag.Save;
    return { Ret: mail ? 1 : 0, Id };
  },
  /** Shared by whoever has it: its id is known to nobody else. */
  C2S_MailDetail(player, { Id }) {
    for (const owner of services.players.inWorld(player.world)) {
      const mail = mailsOf(owner)[Id] ?? sharedBy(owner).find(([id]) => id === Id)?.[1];
      if (mail) return { Ret: 1, Id, Mail: { ...mail.title, ...mail.text, Items: mail.items } };
    }
    return { Ret: 0, Id };
  },
});

export function enrich(player: Player): void {
  const mails = mailsOf(player);
  const long = 'The governor of the northern islands and of all the harbours between them thanks you'.repeat(
    2,
  );
  mails[2] = letter(long, long, MailFlag.Battle, 5);
  mails[3] = letter('Victory at the old bridge', '', MailFlag.Battle, 4000, [
    [ItemId.GranaryChest, 1_234_567_890],
  ]);
  for (const [id, type, text, outcome = 0] of sampleReports(player)) {
    const report = letter(`captive.title.1|#${id}`, 'captive.text.2|#Bo|#12|#34', MailFlag.Battle, 9000);
    Object.assign(report.title, { Type: type, SType: outcome, State: MailState.Read });
    mails[id] = { ...report, text };
  }
  for (let id = 10; id < 40; id++) {
    const report = letter(`Scouts report from field ${id}`, '', MailFlag.Battle, id * 5000);
    report.title.State = MailState.Read;
    mails[id] = report;
  }
}
