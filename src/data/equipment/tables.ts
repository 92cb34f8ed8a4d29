// Columns of the tables about equipment.

declare module '#core/tables/Tables' {
  interface Tables {
    /** `DropItem`: list of [item, amount, weight]. `CollegeId`: research that it needs. */
    EquipMould: { Id: string; Type: string; CollegeId: string; Cost: string; DropItem: string };
    /** By the item of the finished piece; `Split`: what taking it apart gives. */
    EquipMake: { Id: string; CollegeId: string; Cost: string; Split: string };
    EquipCollege: EquipCollegeRow;
    EquipSkillLv: EquipSkillRow;
  }
}

/** One level of one node of the smiths' research. */
export interface EquipCollegeRow {
  Id: string;
  /** The node's place in the tree. */
  UIType: string;
  Level: string;
  /** Text keys. */
  Name: string;
  Desc: string;
  Quality: string;
  Icon: string;
  /** Rows one of which must be learned first; an empty list and 0 leave it open. */
  OpenLimit: string;
}

export interface EquipSkillRow {
  Id: string;
  SkillId: string;
  Level: string;
  /** Text keys. */
  Name: string;
  Desc: string;
  Quality: string;
  /** Chance that training works, in ten-thousandths. */
  Odds: string;
}
