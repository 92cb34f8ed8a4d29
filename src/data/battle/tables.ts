// Columns of the tables about troops and heroes' skills in battle.

declare module '#core/tables/Tables' {
  interface Tables {
    Arms: ArmsRow;
    /** `PlanNum`: how many troops may fight; `Arms`: row of table Monster; `Award`: list of [item, amount]. */
    ChapterStage: { Id: string; PlanNum: string; Arms: string; Award: string };
    ArmAttr: { Id: string; Hp: string; Att: string; Def: string; Speed: string };
    Expedition: ExpeditionRow;
    CircusTroupe: GameRow;
    /** `EffectId`: how the skill looks and whom it reaches; `AttrId`: what it adds. */
    HeroSkillBuff: { Id: string; EffectId: string; AttrId: string; BaseAttrId: string; NameIcon: string };
  }
}

/** One level of a kind of troops. */
export interface ArmsRow {
  Id: string;
  /** `ArmType` */
  Type: string;
  /** 1: soldiers whom everybody can train. */
  SType: string;
  Level: string;
  NextId: string;
  /** Text keys; `Talk` is what a leader says in battle. */
  Name: string;
  Desc: string;
  Talk: string;
  MapResId: string;
  ArmAttrId: string;
  /** For one: seconds, and a list of [item, amount]. */
  MakeTime: string;
  Cost: string;
  Power: string;
  /** What one carries home. */
  Weight: string;
}

/** A game of the game hall. */
export interface GameRow {
  Id: string;
  /** `MiniGameType` */
  Type: string;
  /** Text keys. */
  Name: string;
  Dsc: string;
  /** What each level asks for, and a list of awards for each. */
  Lev: string;
  Rewards: string;
  /** Free plays and paid ones of a period, which takes so many days. */
  Free: string;
  Play: string;
  Days: string;
}

/** A checkpoint of the expedition. */
export interface ExpeditionRow {
  Id: string;
  /** Both count from 1. */
  Chapter: string;
  Stage: string;
  /** Text keys. */
  Name: string;
  Desc: string;
  /** Lists of [item, amount]: for the first victory, for the whole chapter, for who passes first of all. */
  FirstAward: string;
  ChapterAward: string;
  MingAward: string;
  /** What must be reached before. */
  Limit: string;
  /** What waits here by the hour: items, rare ones, currencies. */
  GItem: string;
  GRare: string;
  GToken: string;
  /** Row of table Monster. */
  MonsterID: string;
  Arms: string;
  /** The expedition's own troops at most. */
  ArmMax: string;
  /** What the heroes who watch over the camp should be worth. */
  JianJun: string;
}
