// Mails with their attachments, and the reports inside them.
import type { Flag, ItemPair, Point, Time } from '../common';
import type { GangLandObj, GangPagodaObj } from './alliance';
import type { AttributeConf } from './battle';
import type { CapturePlayer } from './city';
import type { SkillObj } from './hero';
import type { MapObjType, MonsterStatus } from './world';

/** What the list shows of a mail. `Title` and `Text` are language texts with their arguments. */
export interface MailTitle {
  Title: string;
  Text: string;
  Flag: MailFlag;
  Type: MailType;
  /** Of a capture report: `MailCapture`. */
  SType: number;
  Time: Time;
  State: MailState;
  /** Attachments. */
  Num: number;
}

export interface MailText {
  Items?: ItemPair[];
  /** Id of the battle log that can be replayed. */
  BReport?: string;
  Report?: PVPMailReport;
  Look?: MailLook;
  Collect?: MailCollect;
  Capture?: MailCapturePart;
}

/** A whole mail, shared with others. */
export interface MailDB extends MailText {
  Title: string;
  Text: string;
  Flag: MailFlag;
  Type: MailType;
  Time: Time;
  State: MailState;
}

/** Folders. */
export const enum MailFlag {
  SYS = 0,
  Battle = 1,
  Gang = 2,
  Save = 3,
}

export const enum MailType {
  /** Text. */
  Null = 0,
  Battle = 1,
  /** Scouting. */
  Look = 2,
  /** Gathering. */
  Collect = 3,
  Capture = 4,
}

export const enum MailState {
  Unread = 0,
  Read = 1,
  /** Attachments taken. */
  Get = 2,
  Del = 3,
}

/** How a capture went. */
export const enum MailCapture {
  Null = 0,
  Win = 1,
  Hit = 2,
  Loss = 3,
  TLoss = 4,
}

export interface PVPMailReport {
  Pos: Point;
  Time: Time;
  /** The attacker won. */
  Win: boolean;
  /** Participants; the first leads. */
  AttInfo?: PVPMailReportInfo[];
  DefInfo?: PVPMailReportInfo[];
  AttPower?: PVPMailReportPower;
  DefPower?: PVPMailReportPower;
  /** The target when nobody defended it. */
  Tar?: PVPBase;
  Items?: ItemPair[];
  /** Rewards of the first kill. */
  First?: ItemPair[];
  /** The loser may be captured until `Time`. */
  Capture?: CapturePlayer;
  DragonComing?: PVPMailDragonComing;
  /** Row of table CrossWar for a battle there, with both sides' scores. */
  CWCId?: number;
  CWAtt?: MailCrossWar;
  CWDef?: MailCrossWar;
}

export interface PVPMailReportInfo {
  Base: PVPBase;
  Hero?: { Id: number; Lv: number; Star: number; Skills?: SkillObj[]; Attr?: number[] }[];
  Arms?: PVPMailReportArm[];
  Attr?: AttributeConf;
}

/** A player, or with `CId` above 0 something on the map. `Name` may be a language key. */
export interface PVPBase {
  UId: number;
  Name: string;
  Head: string;
  Lv: number;
  /** Alliance tag. */
  Code: string;
  Pos?: Point;
  CId?: number;
  Type?: MapObjType;
}

export interface PVPMailReportArm {
  CId: number;
  /** Sent, still alive, enemies killed, lost, wounded. */
  Num: number;
  Alive: number;
  Kill: number;
  Loss: number;
  Hurt: number;
}

export interface PVPMailReportPower {
  Power: number;
  Num: number;
  Loss: number;
  Hurt: number;
  Alive: number;
  L2H: number;
  H2A: number;
}

export interface MailCrossWar {
  HitKill: number;
  HitCity: number;
  HitFly: number;
}

export interface PVPMailDragonComing {
  /** Damage by the reader and by all. */
  SelfAtt: number;
  AllAtt: number;
  MonsterStatus?: MonsterStatus;
}

export interface MailLook {
  /** 1: the troops were seen. */
  Sta: number;
  Name: string;
  Head: string;
  Lv: number;
  Pos: Point;
  /** The target's own force first, then the reinforcements. */
  DefInfo?: PVPMailReportInfo[];
  CWCId?: number;
  Items?: ItemPair[];
  /** An alliance building that was scouted. */
  Type?: MapObjType;
  Gang?: { Land?: GangLandObj; Pagoda?: GangPagodaObj };
}

export interface MailCollect {
  Type?: MailCollectType;
  CId: number;
  Pos: Point;
  Items?: ItemPair[];
}

/** Where things were gathered. */
export const enum MailCollectType {
  /** Table WorldMapResource. */
  _0 = 0,
  /** Table WorldMapRuins. */
  _1 = 1,
  /** Table GangBuild. */
  _2 = 2,
  /** Table WorldMapDarkFortress. */
  _3 = 3,
  /** Table WorldMapMonster. */
  _4 = 4,
}

export interface MailCapturePart {
  Pos: Point;
  /** The other player and the alliance. */
  UName: string;
  UHead: string;
  GId: number;
  GCode: string;
}

/** Questions to the player. */
export interface QuestionnaireText {
  /** `Type` 0: one answer, else several. */
  Arr?: { Title: string; Type: Flag; Texts: string[] }[];
  Items?: ItemPair[];
}
