// The old war, told as a battle: who stood there, who fell, and what was said. The words are in `texts/guide.tsv`.

import type { TalkLine } from '../../src/data/guide/StoryPlayer';
import type { HeroSkill, Script } from '../../src/features/guideBattle/script';
import { ArmType } from '../../src/protocol/records/battle';
import { strengthOf, troopRow, troops } from '../city/troops';

/**
 * For each speaker the arrow and the picture of his talk, in the order in which say takes them
 * apart.
 */
const PEOPLE = {
  captain: [1, 'talk_102'],
  bandit: [2, 'talk_103'],
  stranger: [1, 'HeroImage_1019'],
} as const;

/**
 * say('captain', 'middle') is named by guide.captain and speaks guide.war.middle, so a new line
 * needs its words under guide.war.
 */
const say = (who: keyof typeof PEOPLE, text: string): TalkLine => {
  const [arrow, icon] = PEOPLE[who];
  return { arrow, icon, name: `guide.${who}`, info: `guide.war.${text}`, sound: '', delay: 0 };
};

/**
 * Short names for the rows of soldiers below; troopRow turns each with a level into an id.
 */
const [FOOT, HORSE, BOWS] = [ArmType.Infantry, ArmType.Cavalry, ArmType.Long];
/** Soldiers who are nowhere else: the old guard, and those who come to help. Nobody can train them. */
const GUARDS = 10_004;
/**
 * Neither number is made by troopRow: the rows of both are built at the end of this file.
 */
const HELPERS = 30_050;

/**
 * The names of effects stay empty unless more gives them; it is spread last, so it wins over what
 * stands before it.
 */
const hero = (
  heroId: number,
  skillId: number,
  skillName: string,
  more: Partial<HeroSkill> = {},
): HeroSkill => ({ heroId, skillId, nameUrl: '', skillName, hitSkillName: '', loopSkillName: '', ...more });
/**
 * The first number is also in the stranger's portrait above: change both together.
 */
const [STRANGER, FRIEND] = [1019, 1012];

/** Places are the field's offset from the corner of the screen. */
export const battle: Script = {
  armInfo: {
    atkRow: [
      [GUARDS, 68],
      [troopRow(HORSE, 4), 34],
      [troopRow(BOWS, 4), 85],
    ],
    defRow: [
      [troopRow(FOOT, 3), 85],
      [troopRow(HORSE, 3), 34],
      [troopRow(BOWS, 3), 68],
    ],
    atkIcon: 5,
    defIcon: 8,
    atkName: 'guide.war.own',
    defName: 'guide.war.enemy',
  },
  deadInfo: {
    atk: [
      [GUARDS, 40],
      [troopRow(HORSE, 4), 28],
      [troopRow(BOWS, 4), 50],
    ],
    def: [
      [troopRow(FOOT, 3), 42],
      [troopRow(HORSE, 3), 20],
      [troopRow(BOWS, 3), 12],
    ],
  },
  openTalk1: { ...say('bandit', 'open.1'), movePos: [-330, 230, 900] },
  openTalk2: { ...say('captain', 'open.2'), movePos: [300, -260, 900] },
  centerTalk: say('captain', 'middle'),
  heroTalk: {
    movePos: [240, -200, 700],
    talkList: [say('stranger', 'help.1'), say('captain', 'help.2'), say('stranger', 'help.3')],
  },
  endTalk: [say('bandit', 'end.1'), say('captain', 'end.2')],
  heroInfo: {
    addArms: [[HELPERS, 102]],
    deadArms: [[GUARDS, 4]],
    newDead: [[HELPERS, 6]],
    killArms: [
      [troopRow(FOOT, 3), 38],
      [troopRow(HORSE, 3), 12],
      [troopRow(BOWS, 3), 52],
    ],
    heroCfgID: [STRANGER, FRIEND],
    heroLevel: 30,
    heroStar: 3,
    heroSkill_1: hero(STRANGER, 190002, 'heroStorm'),
    heroSkill_2: hero(FRIEND, 190001, 'heroCourage', { targetArm: [FOOT, HORSE, BOWS] }),
  },
};

/**
 * Guests share one level, that of the horsemen and archers who fight beside the old guard.
 */
const LEVEL = 4;
/**
 * The kind each guest resembles: his type, looks and strength are taken from it.
 */
const GUESTS: Readonly<Record<number, ArmType>> = { [GUARDS]: FOOT, [HELPERS]: BOWS };

/**
 * Keys of an object are text, so ids are turned back into numbers. Guests come in the order of
 * troops, and a kind that no guest resembles, such as cavalry, adds no row.
 */
const guests = troops.flatMap((kind) =>
  Object.entries(GUESTS)
    .filter(([, type]) => type === kind.type)
    .map(([id]) => ({ Id: Number(id), kind })),
);

/**
 * Both tables are made from the same guests, so each ArmAttrId finds its row. At level 4 the
 * guards get Hp 2557, Att 946, Def 642 and Speed 11. With NextId 0 they can't grow into another
 * row.
 */
export const battleTables = {
  Arms: guests.map(({ Id, kind: { type, look } }) => ({
    Id,
    Name: `guide.war.${Id}`,
    Type: type,
    SType: 2,
    Level: LEVEL,
    NextId: 0,
    Desc: `troops.about.${type}`,
    Talk: `troops.talk.${type}.1`,
    MapResId: look,
    ArmAttrId: Id,
    MakeTime: 0,
    Cost: [],
    Power: 0,
    Weight: 0,
  })),
  ArmAttr: guests.map(({ Id, kind }) => ({ Id, ...strengthOf(kind, LEVEL) })),
};
