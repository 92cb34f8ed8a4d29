// Columns of the tables about equipment.

declare module '#core/tables/Tables' {
  interface Tables {
    /** `DropItem`: list of [item, amount, weight]. `CollegeId`: research that it needs. */
    EquipMould: { Id: string; Type: string; CollegeId: string; Cost: string; DropItem: string };
    /** By the item of the finished piece; `Split`: what taking it apart gives. */
    EquipMake: { Id: string; CollegeId: string; Cost: string; Split: string };
    EquipCollege: EquipCollegeRow;
    EquipSkillLv: EquipSkillRow;
    /** Tiers of refining: the points that `TotalRatio` asks for, and a list of [item, amount, weight]. */
    EquipStone: { Id: string; Type: string; TotalRatio: string; Reward: string };
    /** By a slot's level: what it adds to a piece's own attributes in ten-thousandths, and what reaching it costs. */
    EquipEnhance: { Id: string; AttrAdd: string; Cost: string };
    /** By a slot's stars: the same for its further ones, and the chance of the next star in ten-thousandths. */
    EquipStar: { Id: string; AttrAdd: string; Cost: string; Odds: string };
    EquipAttr: { Id: string; AttrName: string; Type: string; Quality: string };
    /** Lines of the smiths' tree: cells by their places, the strokes between them, and the mould told of above. */
    EquipCollegeUI: { Id: string; ViewBox: string; LinePos: string; CollegePos: string };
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
