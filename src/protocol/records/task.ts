// A task and what it counts.

export interface TaskData {
  /** Row of the task's table. */
  Id: number;
  /**
   * Its meaning depends on the list that holds the task: 23 is `GodBeastEat` among main tasks but
   * `HeroGJGet` among daily ones, where `GodBeastEat` is 19.
   */
  Type: number;
  CurC: number;
  Tar: number;
  /**
   * Held as a field of its own, so changing `CurC` alone doesn't move it.
   */
  Do: TaskState;
}

export const enum TaskState {
  /**
   * Being 0 it is falsy, while `Done` and `Rewarded` are both truthy: a bare truth test can't tell
   * a waiting reward from a taken one.
   */
  Running = 0,
  /** Done, its reward still waits. */
  Done = 1,
  Rewarded = 2,
}

/** Story tasks (1 to 58): numbers without names. */
export type PTaskType = number;

/** Main tasks. */
export const enum MTaskType {
  MBuild = 1,
  MArms = 2,
  MonsterNum = 3,
  Gold = 4,
  Food = 5,
  Wood = 6,
  BuildM = 7,
  ArmsM = 8,
  HaveBuild = 9,
  HaveArms = 10,
  CollegeLevel = 11,
  MCUnlock = 12,
  BuildUp = 13,
  MonsterId = 14,
  MonsterLev = 15,
  MonsterType = 16,
  MArmsNum = 17,
  HospitalNum = 18,
  GangSkillNum = 19,
  HeroGetNum = 20,
  KillArmNum = 21,
  AttPlayerNum = 22,
  GodBeastEat = 23,
  Expedition = 24,
  GangGift = 25,
  GangChat = 26,
  GangWish = 27,
  GangGod = 28,
  GangHunt = 29,
  GangBuildGo = 30,
  GangIn = 31,
}

/** Daily tasks. */
export const enum DTaskType {
  MBuild = 1,
  MArms = 2,
  MonsterNum = 3,
  GoldNum = 4,
  FoodNum = 5,
  WoodNum = 6,
  /**
   * From here on the names part from those of `MTaskType`, where 7 is `BuildM`.
   */
  GoldCount = 7,
  FoodCount = 8,
  WoodCount = 9,
  ResCount = 10,
  TaxNum = 11,
  ShopCount = 12,
  CircusTroupCount = 13,
  WorldChat = 14,
  HeroJNYJ = 15,
  GANGHELP = 16,
  GANGWISH = 17,
  GANGHUNT = 18,
  GodBeastEat = 19,
  ExpeditionFast = 20,
  ARENA = 21,
  Harvester = 22,
  HeroGJGet = 23,
  DayLogin = 24,
  /**
   * 18 in `MTaskType`, where 25 is `GangGift`.
   */
  HospitalNum = 25,
  College = 26,
  IronNum = 27,
  IronCount = 28,
  QZBL = 29,
  CZG = 30,
  GSkill = 31,
  Ruins = 32,
  AddSpeed = 33,
  GangBuild = 34,
  GangProbe = 35,
}
