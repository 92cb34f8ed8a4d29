// The battle under a player's fingers: it lies under the buttons of the battle screen, and takes what they don't.
import { expect } from 'vitest';
import { ArmType, type BattleInfoEx } from '#protocol/records/battle';
import { ConstFightOpenType as Kind } from '#types/ConstFightOpenType';
import { troopRow } from '../../../content/city/troops';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import type { BattleMgr } from '../BattleMgr';
import type { FightPVEWnd } from './FightPVEWnd';

const AREA = 3;
/** Rows of HeroSkillLevel: courage and armour. */
const SKILLS = [19000110, 19000310];

/** Two armies that nobody beats. */
const army = (heroes: number[] = []): BattleInfoEx => ({
  Info: {
    GodId: 0,
    Hero: heroes.map((skill, i) => ({ CId: 1001 + i, Lv: 1, Star: 1, Skills: [skill] })),
    Plan: [{ CId: troopRow(ArmType.Infantry, 1), Type: ArmType.Infantry, Num: 5, Hp: 0 }],
  },
  Attr: { AHp: 900_000_000 },
});

/** At ten times its speed, past the leaders' words. */
async function begin(game: GamePage, own: BattleInfoEx): Promise<void> {
  await game.ask(
    ({ classOf }, [attacker, defender, kind, area]) => {
      const battles = (classOf('BattleMgr') as unknown as typeof BattleMgr).it();
      battles.enterBattle(attacker, defender, kind, area);
    },
    [own, army(), Kind.Type_2_Chapter, AREA] as const,
  );
  // The tests look the window up by name right afterwards, so it has to be there first.
  await game.waitFor('FightPVEWnd');
}

gameTest('a finger moves the map, chooses squads, and closes what lies open over them', async ({ enter }) => {
  const game = await enter();
  // Heroes are left out, so no skill film gets in the way of the finger.
  await begin(game, army());
  // Looks at the battle and also drives it: each call sets the speed to 10 until the layer is
  // open, then to 1. Polling it therefore hurries through the opening and slows down once the
  // player may act.
  const look = () =>
    game.ask(({ classOf, CGame, onPage }) => {
      const layer = (classOf('BattleMgr') as unknown as typeof BattleMgr).it().getMapLayer()!;
      layer.speed = layer.isOpen ? 1 : 10;
      const { x, y } = layer.field.attacker.squads.get(0)!.hero;
      // The squad's place on the map is turned into a place on the page, where the mouse can click
      // it.
      const leader = onPage(layer.localToGlobal(x, y));
      const window = CGame.ui.getPanelByName('FightPVEWnd') as FightPVEWnd;
      return {
        isFree: layer.isOpen,
        map: [layer.camera.x, layer.camera.y],
        leader: [leader.x, leader.y] as [number, number],
        isChosen: layer.choice.own !== null,
        isSaying: window.view.subtitleCmp.y < window.view.height,
      };
    });
  // Touches before this moment would come while the layer is not open yet.
  await expect.poll(async () => (await look()).isFree).toBe(true);
  await game.tap('FightPVEWnd', 'chatBtn');
  await expect.poll(async () => (await look()).isSaying).toBe(true);

  const { mouse } = game.page;
  const before = (await look()).map;
  await mouse.move(250, 200);
  await mouse.down();
  // Drags 50 pixels left and up, in steps so that the game sees a movement and not one jump. The
  // camera goes the other way, towards larger x and y.
  await mouse.move(200, 150, { steps: 5 });
  await mouse.up();
  // The same drag has to close the input, with no button touched.
  await expect.poll(async () => (await look()).isSaying).toBe(false);
  const after = (await look()).map;
  // More than 50, so a pixel of the page has to move the map by more than one of its own units.
  expect(after[0]).toBeGreaterThan(before[0]! + 50);
  expect(after[1]).toBeGreaterThan(before[1]! + 50);
  // Looks again because the drag has moved the map, and the leader with it on the page.
  await mouse.click(...(await look()).leader);
  await expect.poll(async () => (await look()).isChosen).toBe(true);
});

gameTest('heroes whose films meet while the player hurries lose no skill', async ({ enter }) => {
  const game = await enter();
  // Two heroes with one skill each; their moments lie 10 seconds of battle apart, close enough to
  // meet when time is hurried.
  await begin(game, army(SKILLS));
  await game.ask(({ classOf, CGame }) => {
    const battles = (classOf('BattleMgr') as unknown as typeof BattleMgr).it();
    const layer = battles.getMapLayer()!;
    const { view } = CGame.ui.getPanelByName('FightPVEWnd') as FightPVEWnd;
    // He skips the rest when the first film has just begun.
    const watch = setInterval(() => {
      // Fast while more than 172 000 is left on the field's clock, then at normal speed, so that a
      // check each 5 ms catches the first film soon after it begins.
      if (view.ShowSkill.selectedIndex === 0) layer.speed = layer.field.timeLeft > 172_000 ? 10 : 1;
      else {
        // Jumps while the film is showing, then ends the watch so that it neither jumps twice nor
        // sets the speed again.
        battles.setJumpModel(true);
        clearInterval(watch);
      }
    }, 5);
  });
  // Reads the buffs of the first squad, where the skills of both heroes have to arrive.
  const used = () =>
    game.ask(({ classOf }) => {
      const { field } = (classOf('BattleMgr') as unknown as typeof BattleMgr).it().getMapLayer()!;
      return field.attacker.squads.get(0)!.buffs;
    });
  // The order counts as well: the first hero's skill has to come before the second's.
  await expect.poll(used).toEqual(SKILLS);
});
