// What players do, as tasks count it: read from their requests and the answers, so that no feature needs to tell.
import type { GameReplies, GameRequests } from '#protocol/catalogue';
import { MapObjType } from '#protocol/records/world';
import type { Deed } from '../../content/rules/tasks';
import { isGivenAgain } from './battle/fights';
import { THANKS_FOR_HELP } from './world/alliances/contributions';

/** A request that was answered, or a deed that came about without one. */
export interface Done {
  name: string;
  request: unknown;
  reply: unknown;
  deed?: readonly [deed: Deed, count: number];
}

export const withoutRequest = (deed: Deed, count: number): Done => ({
  name: '',
  request: {},
  reply: {},
  deed: [deed, count],
});

type Counter<Name extends keyof GameRequests> = (
  request: GameRequests[Name],
  reply: `S2C_${Rest<Name>}` extends keyof GameReplies ? GameReplies[`S2C_${Rest<Name>}`] : never,
) => number;
type Rest<Name> = Name extends `C2S_${infer Text}` ? Text : never;

/** `Type` of `C2S_ArmEnhance`: with items. */
const HURRY_RESEARCH = 2;

const DEEDS: { readonly [Name in keyof GameRequests]?: readonly [deed: Deed, count: Counter<Name>] } = {
  C2S_ArmMakeEx: ['train', () => 1],
  C2S_MCMerge: ['merge', (_, { Objs = [] }) => Objs.filter(({ Type }) => Type === MapObjType.Arm).length],
  C2S_HouseGet: ['collect', (_, { Gold }) => Gold],
  C2S_Harveste: ['collect', (_, { Gold }) => Gold],
  C2S_HeroGet: ['recruit', ({ Ten }) => (Ten ? 10 : 1)],
  C2S_CollegeLevel: ['research', () => 1],
  C2S_NewShop: ['buy', ({ Num }) => Num],
  C2S_ArmFastEx: ['hurry', () => 1],
  C2S_HospitalFast: ['hurry', () => 1],
  C2S_ArmEnhance: ['hurry', ({ Type }) => (Type === HURRY_RESEARCH ? 1 : 0)],
  C2S_HospitalRepair: ['heal', () => 1],
  C2S_Tax: ['tax', () => 1],
  C2S_Chat: ['chat', () => 1],
  C2S_JoinGame: ['login', () => 1],
  C2S_ExpeditionBattleRet: ['advance', (_, { Win }) => (Win ? 1 : 0)],
  C2S_ExpeditionFast: ['sweep', () => 1],
  C2S_ArenaBattleRet: ['duel', () => 1],
  C2S_GangSkillNew: ['donate', () => 1],
  // Many at once count as much as one by one.
  C2S_GangSupplyHelp: ['aid', (_, { Award }) => (Award[0]?.[1] ?? 0) / THANKS_FOR_HELP],
};

/** Nothing for a request that was refused, or that no task asks for. */
export function deedOf({ name, request, reply, deed }: Done): Done['deed'] {
  if (deed) return deed;
  const row = DEEDS[name as keyof typeof DEEDS] as
    | readonly [Deed, (...args: unknown[]) => number]
    | undefined;
  const { Ret = 1 } = (reply ?? {}) as { Ret?: number };
  if (!row || Ret !== 1 || isGivenAgain(reply)) return undefined;
  const count = row[1](request, reply);
  return count > 0 ? [row[0], count] : undefined;
}
