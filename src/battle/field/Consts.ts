// The numbers that a battle runs on. Times are ms of battle time, distances pixels of the battle map.
import { ArmType } from '#protocol/records/battle';

export const Consts = {
  MAP_W: 1000,
  MAP_H: 1500,

  /** One step of the battle, however long a frame takes: every phone fights the same battle. */
  STEP: 1000 / 60,
  BATTLE_COUNTDOWN: 180_000,
  /** Between two strikes of a squad, and between two arrows of an archer. */
  ATK_TIME: 2000,
  /** Advance of the back row while the front row charges. */
  RUN_TIME: 2000,
  DIE_TIME: 800,

  ATK_Infantry_DIS: 50,
  ATK_Cavalry_DIS: 50,
  ATK_Long_DIS: 300,

  AGENT_radius: 15,
  AGENT_maxNeighbors: 10,
} as const;

const REACH: Readonly<Record<number, number>> = {
  [ArmType.Infantry]: Consts.ATK_Infantry_DIS,
  [ArmType.Cavalry]: Consts.ATK_Cavalry_DIS,
  [ArmType.Long]: Consts.ATK_Long_DIS,
};

/** How far a soldier of this kind strikes. */
export const getAtkDis = (kind: ArmType): number => REACH[kind] ?? 0;

export const enum Strike {
  Normal = 1,
  Charge = 2,
  Skill = 3,
}

/** What a soldier is seen doing; also part of the names of his pictures. */
export type Action = 'attack' | 'run' | 'stand' | 'die';
