// Columns of the tables that say what can be done on a day.

declare module '#core/tables/Tables' {
  interface Tables {
    TodayFunUI: { Id: string; View: string };
    TodayFunList: FunctionRow;
    Calendar: CalendarRow;
  }
}

/** A function for one of the first seven days. */
export interface FunctionRow {
  Id: string;
  /** Picture, without its ending. */
  Image: string;
  /** `TodayFunType` */
  Type: string;
  /** Text key: what it is, or its name where rewards are shown. */
  Desc: string;
  /** Items. */
  Awards: string;
  JumpID: string;
  /** Feature that must be open. */
  FunOpenID: string;
}

/** A kind of event that isn't an activity of the week. */
export interface CalendarRow {
  Id: string;
  Name: string;
  InfoDes: string;
  ViewImage: string;
  ShowAward: string;
  /** 0 goes on every day, 1 is large. */
  TabType: string;
}
