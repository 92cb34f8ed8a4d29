// What the servers' messages change here, for `../messages.test.ts`.
import { App } from '#core/hub/App';
import { sampleHero } from '#protocol/samples/user';
import { e } from '#types/events';
import type { Change, Names } from '../testingMessages';

/**
 * Each row holds a message's name, a payload, a function that reads the player's state, the value
 * it must give, and a list of events. The readers are functions because they look `App.P` up when
 * called, not while this list is being built. The two skill rows read hero 1001: the skill learnt
 * with `Idx` 1 is looked for in `lstSkills[1]`, the deleted one in slot 0, where a `cfgID` of 0
 * stands for an emptied slot.
 */
export const changes: readonly Change[] = [
  ['S2C_Hero', { HeroObj: sampleHero(5, { Lv: 9 }) }, () => App.P.getHeroData().getDataByID(5)?.level, 9, []],
  [
    'S2C_SkillLearn',
    { Ret: 1, CId: 1001, Idx: 1, SkillObj: { Id: 190002, Lv: 1, Exp: 0 } },
    () => App.P.getHeroData().getDataByID(1001)?.lstSkills[1]?.cfgID,
    190002,
    [e.e31011, e.e31014],
  ],
  [
    'S2C_SkillDel',
    { Ret: 1, CId: 1001, SkillObj: { Id: 0, Lv: 0, Exp: 0 } },
    () => App.P.getHeroData().getDataByID(1001)?.lstSkills[0]?.cfgID,
    0,
    [e.e31011, e.e31016],
  ],
  [
    'S2C_HeroLook',
    { Ret: 1, Type: 2, CId: 4 },
    () => App.P.getHeroData().getSpecialSearchHeroID(),
    4,
    [e.e31001],
  ],
  [
    'S2C_NHeroGiftTime',
    { HeroGiftTime: 900 },
    () => [App.P.getHeroData().heroGiftTime, App.P.getHeroData().isShowHeroGiftTip],
    [900, true],
    [e.e31018],
  ],
  [
    'S2C_HeroTJBuy',
    { Ret: 1, Tag: { 2: 1 } },
    () => App.P.getHeroTJ()?.Tag,
    { 2: 1 },
    [e.e61000, e.e61001, e.e31019],
  ],
];

/** Their rewards are shown. */
export const rewards: Names = ['S2C_SkillSplit'];

/** Their requests cover the screen. */
export const covers: Names = ['S2C_HeroGet', 'S2C_SkillGet'];
