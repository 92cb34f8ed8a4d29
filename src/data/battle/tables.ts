// Columns of the tables about troops and heroes' skills in battle.

declare module '#core/tables/Tables' {
  interface Tables {
    Arms: ArmsRow;
    ArmAttr: { Id: string; Hp: string; Att: string; Def: string; Speed: string };
    /** `EffectId`: how the skill looks and whom it reaches; `AttrId`: what it adds. */
    HeroSkillBuff: { Id: string; EffectId: string; AttrId: string; BaseAttrId: string; NameIcon: string };
  }
}

/** One level of a kind of troops. */
export interface ArmsRow {
  Id: string;
  /** `ArmType` */
  Type: string;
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
