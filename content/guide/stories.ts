// What happens and is said in the stories of the tutorial. The words stand in `texts/guide.tsv`.
import { BuildType } from '../../src/protocol/records/city';
import { AppEventKey, StoryActType, type StoryMovie, type StoryStep } from '../../src/types/guide';

interface Line {
  arrow: 0 | 1 | 2;
  icon: string;
  name: string;
  info: string;
  sound: string;
  delay: number;
}

/** Where they stand while they talk, and their portraits. */
const PEOPLE = {
  steward: [1, 'talk_101'],
  captain: [2, 'talk_102'],
  bandit: [2, 'talk_103'],
  /** The hero who comes to help: he says himself who he is. */
  stranger: [1, 'HeroImage_1019'],
} as const;

const say = (who: keyof typeof PEOPLE, text: string): Line => {
  const [arrow, icon] = PEOPLE[who];
  return { arrow, icon, name: `guide.${who}`, info: `guide.story.${text}`, sound: '', delay: 0 };
};

const tell = (text: string): Line => ({
  arrow: 0,
  icon: '',
  name: '',
  info: `guide.story.${text}`,
  sound: '',
  delay: 0,
});

const talk = (number: number): StoryStep => ({
  actType: StoryActType.SHOW_TALK,
  actData: [number],
  blockModel: 1,
});

export const stories = {
  /** A new ruler comes to his city. */
  story_1: {
    actStep: [
      talk(1),
      { actType: StoryActType.PLAY_MOVIE, actData: [1, 900], blockModel: 1 },
      { actType: StoryActType.PLAY_APP_EVENT, actData: [AppEventKey.PlayArmyLogin], blockModel: 1 },
      talk(2),
    ] satisfies StoryStep[],
  },
  /** The palace, until now in ruins, stands again. */
  mov_1: { showBuild: [[BuildType.MainCity, 0]] } satisfies StoryMovie,
  talk_1: [
    say('steward', 'arrival.1'),
    say('steward', 'arrival.2'),
    say('captain', 'arrival.3'),
    say('steward', 'arrival.4'),
  ],
  talk_2: [say('captain', 'army.1'), say('steward', 'army.2')],

  /** A battle turns bad, and somebody helps; then it's won. */
  talk_2001: [say('stranger', 'help.1'), say('captain', 'help.2'), say('stranger', 'help.3')],
  talk_2002: [say('captain', 'won.1'), say('stranger', 'won.2'), say('steward', 'won.3')],

  /** What alliances come upon in the world. */
  talk_3001: [tell('caravan.1'), say('captain', 'caravan.2'), say('steward', 'caravan.3')],
  talk_3002: [tell('well.1'), say('steward', 'well.2'), say('captain', 'well.3')],
  talk_3003: [tell('crane.1'), say('captain', 'crane.2'), say('steward', 'crane.3')],
};
