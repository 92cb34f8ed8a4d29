// Columns of the tables about progress.

declare module '#core/tables/Tables' {
  interface Tables {
    FunOpen: FunOpenRow;
    /** `Exp`: what the next level takes. */
    Identity: { Id: string; Exp: string; PlayerCollegePoint: string };
    Vip: {
      Id: string;
      /** In all, to reach the level. */
      Exp: string;
      /** Text key: a list of privileges. */
      Desc: string;
      /** Gifts of the level and of the day; the price of the day's, and what both are worth. */
      Award: string;
      DayAward: string;
      Cost: string;
      ShowCost: string;
      /** How often the travelling merchant renews his goods. */
      ShopUpdate: string;
      PlayerCollegeNum: string;
      /** Meals of the best food a day. */
      GodBeastHighEat: string;
      /** Hires that are sold a day. */
      RentHeroBuy: string;
      /** Red packets of the game from which he may take a day. */
      RedBagRNum: string;
    };
  }
}

/** A feature and what opens it; 0 asks nothing. */
export interface FunOpenRow {
  Id: string;
  /** Text keys. */
  Name: string;
  Desc: string;
  PLevel: string;
  MLevel: string;
  Vip: string;
  /** This VIP level opens it whatever else is missing. */
  VipExtend: string;
  /** Areas of the city. */
  TileCount: string;
  /** Milestone of the server. */
  WorldProcess: string;
  OpenServerDay: string;
  /** Place among the features that give an award; 0 gives none. */
  ViewSort: string;
  IsShow: string;
  JumpUI: string;
  /** Icon, or skin of the animation. */
  Res: string;
  UIAward: string;
}
