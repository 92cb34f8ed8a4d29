// The workshop's rules: what is spent is gone, and each step is one step.
import { afterEach, expect, test, vi } from 'vitest';
import { TokenType } from '#protocol/records/item';
import { sampleBag } from '#protocol/samples/user';
import settings from '../../../../content/settings/limits/equipment.json' with { type: 'json' };
import { makePiece } from '../../equipment';
import { playWith } from '../../testing';
import * as armoury from './armoury';
import * as forge from './forge';
import * as smiths from './smiths';

/**
 * Plays requests against the armoury, forge and smiths together and checks both the answers and
 * what is left in the user's data. Luck is fixed through Math.random where a roll matters.
 */
const workshop = [armoury, forge, smiths];

const [SOUL, JADE_STONE] = [110_099, 110_069];
const HELMET = 211_002;

// Without this, a fixed roll from one test would decide the luck of the next.
afterEach(() => void vi.restoreAllMocks());

test('points that are spent on the smiths’ research can’t be spent again', () => {
  const { user, ask } = playWith(workshop);
  // Value and points agree here, because teaching works the points out anew from the value.
  Object.assign(user.EquipMod, { TalentVal: 3 * settings.Equip.SkillPointRatio, TalentPoint: 3 });
  const learn = (CId: number, Type = 2) => ask('C2S_EquipCollegeLearn', { CId, Type });
  expect([learn(1000)?.UsePoint, learn(1001)?.UsePoint]).toEqual([1, 2]);
  // All that is left: one.
  expect(learn(2000, 1)).toMatchObject({ Ret: 1, UsePoint: 3, Obj: { Lv: 1 } });
  // Three points are earned and three used, so none is free.
  expect(learn(2001)?.Ret).toBe(0);
});

test('a ruler of long ago, who has learned before there was anything to gain, can cast moulds', () => {
  const { player, user, ask, push } = playWith(workshop, { Bags: sampleBag({}) });
  user.Tokens[TokenType.Iron] = 90_000;
  user.EquipEnergy = { Value: 100, Max: 100, Time: 0 };
  // This Attr lacks MouldEnergy, and casting is refused without it. The newDay calls below rebuild
  // it from List.
  user.EquipMod.College = {
    UsePoint: 1,
    List: { 1: { UIType: 1, CId: 1001, Lv: 1 } },
    Attr: { StoneLock: 0 },
  };
  for (const { newDay } of [forge, smiths]) newDay(player, push);
  expect([ask('C2S_EquipMould', { CId: 1 })?.Ret, ask('C2S_EquipMould', { CId: 3 })?.Ret]).toEqual([1, 1]);
});

test('luck brings a slot one star, and bad luck none; both are paid', () => {
  const { user, ask } = playWith(workshop, { Bags: sampleBag({ [JADE_STONE]: 100 }) });
  const dice = vi.spyOn(Math, 'random');
  const attempt = (luck: number) => {
    dice.mockReturnValue(luck);
    return ask('C2S_EquipSlotStar', { Arm: 1, Slot: 2 });
  };
  // A roll of 0 wins with any odds above 0; 0.999 becomes 9,990 and loses unless the odds are
  // higher. The middle answer keeps the star won before.
  expect([attempt(0), attempt(0.999), attempt(0)]).toMatchObject([
    { Ret: 1, Star: 1 },
    { Ret: 0, Star: 1 },
    { Ret: 1, Star: 2 },
  ]);
  expect(user.EquipMod.Equips?.[1]?.[2]?.Star).toBe(2);
  // The bound is 88, and the stack must fall below it after three attempts, the unlucky one
  // included.
  expect(Object.values(user.Bags)[0]?.ProData[1]).toBeLessThan(100 - 2 * 6);
});

test('a piece can’t teach itself, and what teaches is gone', () => {
  const { user, ask } = playWith(workshop, { Bags: sampleBag({ [SOUL]: 900 }) });
  // The lowest roll leaves the rules, not luck, to decide the outcome.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  for (const id of ['pupil', 'teacher']) {
    const piece = makePiece(HELMET, []);
    Object.assign(piece.EData ?? {}, { SId: 1, SLv: 1, SJd: 1 });
    user.Bags[id] = piece;
  }
  const teach = (TId: string) => ask('C2S_EquipSkillLv', { Id: 'pupil', TId })?.Ret;
  // The refused lesson must leave the level at 1, or the next line would start from the wrong
  // level.
  expect([teach('pupil'), user.Bags.pupil?.EData?.SLv]).toEqual([0, 1]);
  expect([teach('teacher'), user.Bags.pupil?.EData?.SLv, user.Bags.teacher]).toEqual([1, 2, undefined]);
});
