// Columns of the tables of tasks.

declare module '#core/tables/Tables' {
  interface Tables {
    /** Main tasks. */
    Task: TaskRow;
    TaskDay: TaskRow & JumpCell;
    /** Awards for the number of daily tasks done. */
    TaskBox: { Id: string; Num: string; Award: string };
    TaskPlot: TaskPlotRow;
    /** Experience road. */
    /** `PlotName`: text key of the chapter. */
    TaskRoad: StepRow & { PlotName: string };
    GangTask: TaskRow;
    /** Levels of the alliance's pass, and the points for each. */
    GangTaskForbes: PassLevelRow;
    GangTaskDay: TaskRow;
    /** `SumCondition`: what all members do together. */
    GangTaskWeek: Omit<TaskRow, 'Describe' | 'Condition'> & { Desc: string; SumCondition: string };
  }
}

export interface PassLevelRow {
  Id: string;
  /** Its place, from 1. */
  AwardLevel: string;
  Lev: string;
  /** Of the common and the special track. */
  CAward: string;
  GAward: string;
}

export interface TaskRow {
  Id: string;
  /** Text key. */
  Describe: string;
  /** What is counted, of what, and how many. */
  Type: string;
  TarId: string;
  Condition: string;
  Award: string;
}

interface JumpCell {
  /** Row of table NewJump that leads there; 0 asks the tutorial. */
  Jump: string;
}

/** A step of a chapter. */
interface StepRow extends TaskRow, JumpCell {
  /** Chapter, and its place in it. */
  PlotB: string;
  PlotS: string;
  /** "1": the chapter's own reward. */
  PlotOk: string;
  /** Level of the main city. */
  LimitLv: string;
}

export interface TaskPlotRow extends StepRow {
  /** Of the chapter's own row: name and story (text keys), and what the chapter gives for good. */
  ZJName: string;
  ZJContent: string;
  AttrId: string;
}
