// The largest battle at double speed, beside the bare drawing library that moves as many pictures.
import { Container as PixiContainer, type Sprite as PixiSprite } from 'pixi.js';
import '#data/index';
import '#ui/utils/UIUtils';
import { Battlefield } from '#battle/field/Battlefield';
import { MapLayer } from '#battle/show/MapLayer';
import { useTables } from '#data/testing';
import { resources, stage, stepFrame } from '#engine/index';
import { packages } from '#kit/index';
import { ArmType, type BattleInfoEx } from '#protocol/index';
import '#ui/bindings/FightPVERes';
import { troopRow } from '../content/city/troops';
import { madeTables } from '../content/sets';
import { renderer } from '../src/engine/stage/renderer';
import { bareRenderer } from './bareLibrary';
import { build, picturesOf, rounds, wait } from './beside';
import { average, garbage, median } from './measure';
import { loadIndex, startOurs } from './ourStage';
import type { BenchRow } from './row';

const FRAME = 1000 / 60;
const FRAMES = 60;
/** Until all have met, and until the next two heroes use their skills. */
const OPENING = 700;
const SKILLS = 300;
/** Of each side, in turn: courage for all its soldiers, and a storm over the enemy's. */
const BUFFS = [19000110, 19000210];

/** Six squads that nobody beats. */
const army = (): BattleInfoEx => ({
  Info: {
    GodId: 0,
    Plan: [
      ArmType.Infantry,
      ArmType.Cavalry,
      ArmType.Infantry,
      ArmType.Cavalry,
      ArmType.Long,
      ArmType.Long,
    ].map((Type, i) => ({ CId: troopRow(Type, 1 + (i % 4)), Type, Num: 900, Hp: 0 })),
  },
  Attr: { AHp: 900_000_000 },
});

class Battle {
  readonly layer = new MapLayer({ attacker: army(), defender: army(), isHeroUnlock: false, onEnd: () => {} });
  private frame = 0;

  constructor() {
    this.layer.speed = 2;
    stage.addChild(this.layer);
  }

  readonly script = (): void => {
    const { attacker, defender } = this.layer.field;
    if (++this.frame % SKILLS === 0) {
      const turn = this.frame / SKILLS;
      (turn % 2 ? attacker : defender).addSkillBuff(BUFFS[(turn >> 1) % BUFFS.length] ?? 0);
    }
    this.layer.update(FRAME);
  };

  readonly show = (): void => {
    this.script();
    stepFrame(FRAME);
  };
}

async function measure(): Promise<BenchRow[]> {
  const battle = new Battle();
  for (let i = 0; i < OPENING; i++) {
    battle.show();
    if (i % 10 === 0) await new Promise((done) => setTimeout(done, 20));
  }
  const shown = picturesOf(battle.layer, battle.layer);
  const bareLibrary = await bareRenderer();
  const screen = new PixiContainer();
  const root = screen.addChild(build(shown));
  let step = 0;
  const moveBare = (): void => {
    const way = step++ % 80 < 40 ? 1 : -1;
    for (const sprite of root.children as PixiSprite[]) {
      sprite.x += way;
      sprite.y += way;
    }
    bareLibrary.render(screen);
  };
  let worst = 0;
  const frames = rounds(() => {
    const ours: number[] = [];
    const bare: number[] = [];
    for (let i = 0; i < FRAMES; i++) {
      ours.push(average(battle.show, 1));
      wait(renderer().gl);
      bare.push(average(moveBare, 1));
      wait(bareLibrary.gl);
    }
    worst = Math.max(worst, ours.sort((a, b) => b - a)[2] ?? 0);
    return [median(ours), median(bare)];
  });
  const soldiers = [battle.layer.field.attacker, battle.layer.field.defender]
    .flatMap(({ squads }) => [...squads.values()])
    .reduce((sum, squad) => sum + squad.soldiers.length + 1, 0);
  bareLibrary.destroy();
  const unseen = new Battlefield(army(), army());
  const fight = (): void => unseen.step();
  unseen.charge();
  for (let i = 0; i < 2 * OPENING; i++) fight();
  return [
    { label: `${soldiers} soldiers at double speed, one frame`, ours: frames.ours, limit: 2 },
    { label: 'the slowest, while skills work', ours: worst },
    { label: `the same ${shown.length} pictures moved`, ...frames },
    {
      label: 'thrown away by each, with arrows and blows',
      ours: await garbage(battle.script),
      unit: 'bytes',
    },
    { label: 'by the soldiers alone', ours: await garbage(fight), unit: 'bytes', limit: 10 * soldiers },
  ];
}

export default {
  async run(): Promise<BenchRow[]> {
    await startOurs();
    await loadIndex();
    useTables(madeTables() as never);
    for (const name of ['CommonRes', 'FightPVERes']) {
      await new Promise((done) => resources.loadGroup(name, done));
      packages.add(name);
    }
    return measure();
  },
};
