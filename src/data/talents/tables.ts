// Columns of the tables of talents and player skills.
import { fromTable } from '#core/tables/fromTable';

declare module '#core/tables/Tables' {
  interface Tables {
    PlayerCollege: TalentRow;
    /** `UIType` 3: a skill for battles. */
    PlayerBuff: {
      Id: string;
      UIType: string;
      Type: string;
      KeepTime: string;
      Name: string;
      Desc: string;
      /** Row of `Attribute`: what it gives while it lasts. */
      AttrId: string;
      Icon: string;
    };
  }
}

export interface TalentRow {
  Id: string;
  /** Branch of the tree: 1 to 3. */
  Type: string;
  /** The highest one. */
  Level: string;
  Name: string;
  Desc: string;
  Icon: string;
  /** What one level gives: a row of table Attribute. */
  AttrId: string;
  /** Above 0: the talent is a skill that the player uses, by row of table PlayerBuff. */
  PlayerBuff: string;
  /** Talents of which one must be at its highest level before. */
  OpenLimit: string;
}

/** Talents that are skills, by their buff. */
export const skillTalents = fromTable('PlayerCollege', new Map<number, TalentRow>(), ({ list }) => {
  return new Map(list.flatMap((row) => (Number(row.PlayerBuff) > 0 ? [[Number(row.PlayerBuff), row]] : [])));
});
