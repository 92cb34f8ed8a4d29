import { expect, test } from 'vitest';
import '#data/index';
import { Global } from '#core/config/Global';
import { useTables } from '#data/testing';
import { openCity, unit } from '#map/data/testing';
import { canWin } from './nextBattle';

const SOLDIERS = 2001;
const [FIRST_HERO, LATER] = [6, 7];
const battle = (CId: number) => ({ CId, Stage: 0, Pos: { X: 0, Y: 0 } });

test('nobody is sent into a battle that he would lose, but for the one in which his first hero comes to help', () => {
  openCity([unit('a', SOLDIERS, [4, 12])]);
  Global.it().setData({ Guide: { HeroChapter: FIRST_HERO } });
  useTables({
    Arms: [{ Id: SOLDIERS, Power: 100 }],
    Chapter: [FIRST_HERO, LATER].map((Id) => ({ Id, Stage: [1] })),
    ChapterStage: [{ Id: 1, Arms: 1 }],
    Monster: [{ Id: 1, Arms: [[SOLDIERS, 5]] }],
  });
  expect([FIRST_HERO, LATER].map((id) => canWin(battle(id)))).toEqual([true, false]);
});
