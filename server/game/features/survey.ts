// Questions to the player, which stand among his mails.
import type { ItemPair } from '#protocol/common';
import type { QuestionnaireText } from '#protocol/records/mail';
import { ItemId } from '#protocol/samples/items';
import type { Answers } from '../answers';
import { kept, type Player } from '../players';
import { earn } from '../purse';

/** Asked once, and only of rulers who know the game. */
const SURVEY = 'survey_1';
/**
 * The lowest IdentityLv that is shown the questions: at 7 the query answers with an empty text, at
 * 8 with the survey.
 */
const KNOWS_THE_GAME = 8;
const THANKS: ItemPair[] = [
  [ItemId.Jade, 50],
  [ItemId.SpeedUp5Min, 2],
];

const questions: QuestionnaireText = {
  Arr: [
    {
      Title: 'survey.city',
      Type: 0,
      Texts: ['survey.city.build', 'survey.city.train', 'survey.city.adorn'],
    },
    {
      Title: 'survey.more',
      Type: 1,
      Texts: ['survey.more.heroes', 'survey.more.wars', 'survey.more.stories', 'survey.more.games'],
    },
  ],
  Items: THANKS,
};

/**
 * The submission sets isDone on the object that comes from here, so it has to be the kept record
 * itself and not a copy.
 */
const survey = (player: Player) => kept(player, 'survey', () => ({ isDone: false }));

export const answers: Answers = {
  C2S_QuestionnaireQuery: (player) =>
    survey(player).isDone || player.user.IdentityLv < KNOWS_THE_GAME
      ? { Ret: 0, Id: '', Text: {} }
      : { Ret: 1, Id: SURVEY, Text: questions },
  C2S_QuestionnaireSubmit(player, { Id, Answer }, push) {
    // With the two questions above, [[0], [1, 2]] is complete; [[0]] lacks an answer and [[0], []]
    // has an empty one, so both are refused.
    const isComplete = Answer.length === questions.Arr?.length && Answer.every((chosen) => chosen.length > 0);
    const isAsked = Id === SURVEY && !survey(player).isDone;
    if (!isAsked || !isComplete) return { Ret: 0, Items: [] };
    // Marked before he is paid: a second submission finds isDone set and gets nothing.
    survey(player).isDone = true;
    earn(player, THANKS, push);
    return { Ret: 1, Items: THANKS };
  },
};
