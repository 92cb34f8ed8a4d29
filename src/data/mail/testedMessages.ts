// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { MailFlag, MailState, MailType } from '#protocol/index';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';

/**
 * State is left out for the entry to add. Num 1 together with Unread is what raises the red flag.
 */
const title = { Title: '', Text: '', Flag: MailFlag.SYS, Type: MailType.Null, SType: 0, Time: 5, Num: 1 };

/**
 * An entry holds the message's name, its content, a question to the store, the answer expected
 * afterwards and the events raised. The numeric key 4 comes back as the text '4', because object
 * keys are strings.
 */
export const changes: readonly Change[] = [
  [
    'S2C_MailList',
    { Titles: { 4: { ...title, State: MailState.Unread } } },
    () => [App.P.getMailData().getMailsByType(MailFlag.SYS), App.P.getMailData().getMailRedFlag()],
    [['4'], true],
    [e.e13001],
  ],
  [
    'S2C_QuestionnaireQuery',
    { Ret: 1, Id: 'q', Text: { Arr: [{ Title: 'Tea?', Type: 0, Texts: ['Yes'] }] } },
    () => App.P.getMailData().getFirstQuestionID(),
    'q',
    [e.e13007],
  ],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_MailGet', 'S2C_MailGetByFlag'];
