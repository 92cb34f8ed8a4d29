// Columns of the tutorial's table: each row is one step that a player is led through.
import type { GuideActType, GuideModel, GuideType } from '#types/guide';

declare module '#core/tables/Tables' {
  interface Tables {
    Guide: Record<keyof GuideStep, string>;
    ActivityTeamTaskDay: LedTask & { Award: string; Describe: string; Condition: string };
  }
}

/** What a task says of the way to it: `Jump` is a row of table NewJump, or 0. */
export interface LedTask {
  Id: string;
  Type: string;
  TarId: string;
  Jump?: string;
}

/** A row with its numbers read. */
export interface GuideStep {
  Id: number;
  /** Its place: steps of a node follow each other without gaps, from 1. */
  GuideType: GuideType;
  NodeIndex: number;
  Step: number;

  /** What is asked of the player, and where: windows by registered name, parts of them by name. */
  Type: GuideActType;
  PanelName: string;
  /** "name", or "container#name". */
  BtnName: string;
  /** A button over a building or an area. */
  BuildBtn: string;
  /** Type or row of a building or army, or an area. */
  BuildType: number;
  /** Story, task or area that it's about; ms that a tip stays. */
  Value: number;
  PlotTask: number;
  /** 1 only in the city, 2 only in the world. */
  MapType: number;

  /** 1: with it the node counts as done. */
  IsPrimary: number;
  /** 1: the map can't be dragged. */
  LockDrag: number;
  Model: GuideModel;
  /** 1: it can be skipped. */
  ShowJump: number;
  ShowHand: number;
  HandAngle: number;
  /** Darkness of what isn't meant, in percent less 1. */
  MaskAlpha: number;
  Sound: string;
  /** Keys of texts. */
  RoleName: string;
  TalkText: string;
  /** 1 talk box; 2, 3 and 5 a balloon at the target. */
  ShowTip: number;
  TipText: string;
  /** 1: closes all windows first. */
  ClearUI: number;
  /** 1: touches go through to what lies below. */
  IsCanAction: number;
}

export const TEXT_COLUMNS: ReadonlySet<string> = new Set<keyof GuideStep>([
  'PanelName',
  'BtnName',
  'BuildBtn',
  'Sound',
  'RoleName',
  'TalkText',
  'TipText',
]);
