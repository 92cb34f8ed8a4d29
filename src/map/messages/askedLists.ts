// Which question a list of the world answers. Its middle may be another tile than was asked for: the server keeps away from
// the edge of the world, and chooses the place of who asks for tile 0, 0.
import { beforeRecord } from '#core/start/beforeRecord';
import type { Place } from '../data/worldObjects';

/** The oldest first. */
let questions: Place[] = [];

beforeRecord(() => {
  questions = [];
});

export const isSame = (one: Place, other?: Place): boolean => one.x === other?.x && one.y === other.y;

export const askedLists = {
  add(place: Place): void {
    questions.push(place);
  },

  /** The tile that was asked for. Answers keep their order; a list that nobody has asked for stands for its own middle. */
  answered(middle?: Place): Place | undefined {
    const match = questions.findIndex((question) => isSame(question, middle));
    const [question = middle] = questions.splice(0, Math.max(match, 0) + 1).slice(-1);
    return question;
  },
};
