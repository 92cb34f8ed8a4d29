// The city in a player's hand: he drags, drops and taps, and finds it all again.
import { expect } from 'vitest';
import { BuildType } from '#protocol/records/city';
import { TokenType } from '#protocol/records/item';
import { MapObjType } from '#protocol/records/world';
import { itemOf, owned } from '../../../server/game/purse';
import type { GamePage } from '../../../tools/GamePage';
import { gameTest } from '../../../tools/gameTest';
import { holdRequests } from '../../../tools/heldRequests';

type Spot = [x: number, y: number];

/** Where something is on the page: the middle of a unit, or a tile. */
const placeOf = (game: GamePage, what: string | Spot): Promise<Spot> =>
  game.ask(({ CGame, city }, target) => {
    const cell = typeof target === 'string' ? city().board.cellOf(target) : null;
    const [column, row] = cell ? [cell.xTile, cell.yTile] : (target as Spot);
    const x = column * 120 + (row % 2 === 0 ? 60 : 120);
    const { camera } = city();
    const { scale, left, top } = CGame.stageMain.layout;
    return [
      ((x - camera.x) * camera.scale + camera.stageWidth / 2) * scale + left,
      ((row * 30 + 30 - camera.y) * camera.scale + camera.stageHeight / 2) * scale + top,
    ];
  }, what);

/** Over a building, or without one over the area that comes next. */
const buttonOf = (game: GamePage, name: string, building?: BuildType): Promise<Spot> =>
  game.ask(
    ({ CGame, city }, [button, type]) => {
      const { x, y } = (type
        ? city().getBuildButtonGlobalPosByType(type, button)
        : city().getMapUnlockTileButtonGlobalPos(0, button)) ?? { x: 0, y: 0 };
      const { scale, left, top } = CGame.stageMain.layout;
      return [x * scale + left, y * scale + top];
    },
    [name, building] as const,
  );

/** News about what a new player may do lies over the city, one after the other. */
async function clearView(game: GamePage): Promise<void> {
  const isFree = async (): Promise<boolean> => {
    await game.closeWindows();
    return game.ask(({ CGame, city }) => {
      const { stageWidth, stageHeight } = city().camera;
      return CGame.stageMain.hitTest(stageWidth / 2, stageHeight / 2) === city();
    });
  };
  await expect.poll(isFree).toBe(true);
}

async function drag(game: GamePage, from: string | Spot, to: string | Spot): Promise<void> {
  const { mouse } = game.page;
  const [start, end] = [await placeOf(game, from), await placeOf(game, to)];
  await clearView(game);
  // While somebody flies to his new tile the city takes no touch.
  await expect.poll(() => game.ask(({ city }) => city().selection.isFlying)).toBe(false);
  await mouse.move(...start);
  await mouse.down();
  await mouse.move((start[0] + end[0]) / 2, (start[1] + end[1]) / 2, { steps: 3 });
  await mouse.move(...end, { steps: 3 });
  // Until the finger's last place has been drawn.
  await game.pass(300);
  await mouse.up();
}

/** Level row and tile of each unit, as the player's own game knows it. */
const units = (game: GamePage): Promise<Record<string, string>> =>
  game.ask(({ CMapData }) =>
    Object.fromEntries(
      [...CMapData.it().getAllUnit().values()].map(({ objId, cfgID, xTile, yTile }) => [
        objId,
        `${cfgID} at ${xTile},${yTile}`,
      ]),
    ),
  );

/** What the eye sees: unit by unit, its tile on the board. */
const shown = (game: GamePage): Promise<Record<string, string>> =>
  game.ask(({ city }) => {
    return Object.fromEntries(
      [...city().board.units].map(({ cellData, x, y }) => {
        const row = Math.round(y / 30);
        return [cellData.unitID, `${cellData.cfgID} at ${Math.floor(x / 120)},${row}`];
      }),
    );
  });

gameTest(
  'soldiers merge and move, a house is built; the city stands after a reload',
  async ({ borrow, servers }) => {
    const player = servers.newPlayer();
    const game = await borrow();
    await game.enterAs(player);
    await drag(game, '7', '8');
    await expect.poll(() => units(game)).not.toHaveProperty('8');
    await expect
      .poll(async () => (await units(game))['7'], { message: 'a level higher, in the other one’s place' })
      .toBe('1002 at 11,55');

    await drag(game, '9', [11, 59]);
    await expect.poll(async () => (await units(game))['9']).toBe('1001 at 11,59');
    await drag(game, '9', '10');
    await expect.poll(async () => (await units(game))['10']).toBe('1002 at 11,59');

    await game.ask(({ CGame }) => CGame.dispatchEvent(20004, 4001));
    const build = await game.until(
      'The button that builds',
      ({ CGame, city }) => {
        const button = city().getSpecialMenuPos('mapTileOption', 'btnYes');
        const { scale, left, top } = CGame.stageMain.layout;
        return button && ([button.x * scale + left, button.y * scale + top] as [number, number]);
      },
      null,
      2,
    );
    await game.page.mouse.click(...build);
    await expect
      .poll(async () => Object.values(await units(game)).filter((unit) => unit.startsWith('4001')))
      .toHaveLength(3);

    const before = await units(game);
    await expect.poll(() => shown(game)).toEqual(before);
    expect(game.errors).toEqual([]);
    const again = await borrow();
    await again.enterAs(player);
    expect(await units(again)).toEqual(before);
  },
);

gameTest(
  'a held button trains on; ruins are repaired and the mist goes for its price',
  async ({ borrow, servers }) => {
    const guest = servers.newPlayer();
    const { user } = guest.player;
    const game = await borrow();
    await game.enterAs(guest);
    await clearView(game);
    const { mouse } = game.page;

    const recruits = async (): Promise<number> =>
      Object.values(await units(game)).filter((unit) => unit.startsWith('1001')).length;
    const before = await recruits();
    await mouse.move(...(await buttonOf(game, 'btnTwo', BuildType.InfantryCamp)));
    await mouse.down();
    await expect.poll(recruits).toBeGreaterThan(before + 1);
    await mouse.up();

    const ruins = () => Object.values(user.MainCity.List ?? {}).filter(({ State }) => State === 1).length;
    expect(ruins()).toBe(1);
    /** News that comes just then takes the tap. */
    const repair = async (): Promise<number> => {
      await clearView(game);
      await mouse.click(...(await buttonOf(game, 'btnOne', BuildType.Harvester)));
      await game.hearAnswers();
      return ruins();
    };
    await expect.poll(repair).toBe(0);
    // His first building of the kind is shown to him.
    await game.waitFor('CommonNewBuildPanel');
    await clearView(game);

    const gold = () => owned(guest.player, itemOf(TokenType.Gold));
    const [areas, saved] = [user.MainCity.Unlock?.length ?? 0, gold()];
    const price = await game.ask(({ CMapData }) => {
      const city = CMapData.it();
      return city.getMapUnlockCost(city.getMapCurrentUnlockConfig());
    });
    // A hint in passing may have come meanwhile.
    await clearView(game);
    await mouse.dblclick(...(await buttonOf(game, 'btnUnlock')));
    await expect.poll(() => user.MainCity.Unlock?.length).toBe(areas + 1);
    expect(gold()).toBe(saved - price);
    expect(game.errors).toEqual([]);
  },
);

gameTest('an answer tears no other unit from the finger', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer());
  const merges = holdRequests(servers, 'C2S_MCMerge');
  await drag(game, '7', '8');
  const { mouse } = game.page;
  const held = () => game.ask(({ city }) => city().touch.isCarrying && city().selection.unit?.objId);
  // The board rests for a moment after each request.
  await game.pass(700);
  await clearView(game);
  await mouse.move(...(await placeOf(game, '9')));
  await mouse.down();
  await mouse.move(...(await placeOf(game, [11, 59])), { steps: 6 });
  await expect.poll(held).toBe('9');
  expect(await units(game), 'the answer is still to come').toHaveProperty('8');
  merges.letGo();
  await expect.poll(() => units(game)).not.toHaveProperty('8');
  expect(await held()).toBe('9');
  await mouse.up();
  await expect.poll(async () => (await units(game))['9']).toBe('1001 at 11,59');
  expect(game.errors).toEqual([]);
});

gameTest('a chest opens at a tap on its lid', async ({ borrow, servers }) => {
  const game = await borrow();
  const guest = servers.newPlayer();
  const boxes = () =>
    Object.values(guest.player.user.MainCity.List ?? {}).filter(({ Type }) => Type === MapObjType.MapBox);
  expect(boxes()).toHaveLength(1);
  await game.enterAs(guest);
  await game.closeWindows();
  await game.tapFound(
    'The lid',
    ({ city, onPage }, id) => {
      const { board, camera } = city();
      const chest = board.cellOf(id);
      if (!chest) return null;
      camera.lookAt(chest.centerX, chest.centerY);
      return onPage({ x: camera.stageWidth / 2, y: camera.stageHeight / 2 - 45 });
    },
    boxes()[0]?.Id ?? '',
    4,
  );
  await expect.poll(boxes).toEqual([]);
  expect(game.errors).toEqual([]);
});

gameTest('the hand of a lesson finds the palace behind a house', async ({ borrow, servers }) => {
  const game = await borrow();
  const guest = servers.newPlayer();
  const house = guest.player.user.MainCity.List?.['3'];
  if (house) house.Pos = { X: 11, Y: 51 };
  await game.enterAs(guest);
  await game.closeWindows();
  await game.pass(500);
  await game.page.mouse.click(...(await buttonOf(game, 'none', BuildType.MainCity)));
  await expect.poll(() => game.ask(({ city }) => city().selection.unit?.buildType)).toBe(BuildType.MainCity);
});

gameTest('who grabs the next soldier at once gets him, not the map', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer());
  const merges = holdRequests(servers, 'C2S_MCMerge');
  const { mouse } = game.page;
  const [next, goal] = [await placeOf(game, '9'), await placeOf(game, [11, 59])];
  await drag(game, '7', '8');
  await mouse.move(...next);
  await mouse.down();
  await mouse.move(...goal, { steps: 6 });
  const held = () => game.ask(({ city }) => city().touch.isCarrying && city().selection.unit?.objId);
  await expect.poll(held).toBe('9');
  await mouse.up();
  await expect.poll(async () => (await units(game))['9']).toBe('1001 at 11,59');
  merges.letGo();
  await expect.poll(() => units(game)).not.toHaveProperty('8');
  expect(game.errors).toEqual([]);
});

gameTest('who is let go over a button flies home', async ({ borrow, servers }) => {
  const game = await borrow();
  await game.enterAs(servers.newPlayer());
  const asked: string[] = [];
  servers.game.delayOf = (request) => {
    asked.push(request);
    return 0;
  };
  await clearView(game);
  const button = await game.see('HudWnd', 'btnBuild');
  const [x, y] = await placeOf(game, [11, 59]);
  await game.ask(
    ({ CGame, city }, [dx, dy]) => {
      const { scale } = CGame.stageMain.layout;
      city().camera.pan(dx / scale, dy / scale);
    },
    [button.x - x, button.y - y] as const,
  );
  await game.pass(100);
  const { mouse } = game.page;
  await mouse.move(...(await placeOf(game, '9')));
  await mouse.down();
  // Near the edge of the screen the map would soon move along.
  await mouse.move(button.x, button.y);
  await mouse.up();
  const isHome = () =>
    game.ask(({ city }) => !city().selection.isFlying && `${city().selection.cell.tileBelow}`);
  await expect.poll(isHome).toBe('10,55');
  expect(asked).not.toContain('C2S_MCMove');
  expect(game.errors).toEqual([]);
});

gameTest(
  'a unit comes back when the server refuses, is late or never answers',
  async ({ borrow, servers }) => {
    const game = await borrow();
    await game.enterAs(servers.newPlayer());
    const before = await units(game);
    const isHome = async (): Promise<void> => {
      await expect
        .poll(async () => {
          await game.pass(500);
          return units(game);
        })
        .toEqual(before);
      await expect
        .poll(() =>
          game.ask(({ city }) => {
            const { cell, unit } = city().selection;
            return unit && `${cell.tileBelow}` === `${unit.xTile},${unit.yTile}`;
          }),
        )
        .toBe(true);
    };
    servers.game.delayOf = (request) => (request === 'C2S_MCMove' ? Number.POSITIVE_INFINITY : 0);
    await drag(game, '9', [11, 59]);
    await isHome();
    servers.game.delayOf = () => 0;
    await drag(game, '9', [11, 59]);
    await expect.poll(async () => (await units(game))['9']).toBe('1001 at 11,59');
    expect(game.errors).toEqual([]);
  },
);
