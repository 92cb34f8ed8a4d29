// A ruler who plays by himself, in the page. He takes what invites him most, and each time that he has tried it something
// else a little more.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { questions } from '#core/net/questions';
import { SceneManager } from '#core/scenes/SceneManager';
import { getTotalAmount } from '#data/items/amounts';
import { stepFrame } from '#engine/index';
import { touchBegin, touchEnd, touchMove } from '#engine/stage/touches';
import { ItemId } from '#protocol/samples/items';
import type { GuideManage } from '../../src/features/guide/GuideManage';
import { isServerLate } from '../lateServer';
import { isFetching } from './files';
import { clocks, isOverMap, type Offer, offers, type Spot, storyLine } from './offers';

/** ms, and the browser's number for his finger. */
const FRAME = 100;
const LONGEST_LOAD = 30_000;
const LOOK = 500;
const FINGER = 77;
/** Pixels that it moves in a frame, and frames after which it's lifted wherever it is. */
const STRIDE = 150;
const LONGEST_WAY = 60;

export interface Deed {
  did: string;
  /** What tells him that he gets on: the story's line, what he has learnt, his power, rewards
   * that he has claimed, armies in battle, and what he has saved. */
  sees: string;
  /** Seconds on the clocks before him. */
  clocks: readonly number[];
}

/** How often he has tried something: where he is led since he saw anything new, the rest since the story went on. */
const tries = { led: new Map<string, number>(), free: new Map<string, number>() };
let goal = '';
let seen = '';
let saved = '';
let strongest = 0;
let looked = 0;
/** What he did before: a window's main button may work after another one, such as "To battle" after "Fill". */
let before = '';

export async function turn(seconds: number): Promise<Deed> {
  await untilLoaded();
  const current = `"${storyLine()}", ${lessons()} lessons`;
  const sees = `${current}, ${strength()}`;
  const time = CGame.time.serverTime;
  if (current !== goal || time - looked > AWAY) {
    tries.free.clear();
    most = [];
  }
  looked = time;
  const richer = savings();
  const power = App.P.getPowerData().getPower()?.Sum ?? 0;
  // What has brought him something is worth doing once more, and what was too dear may not be any longer.
  if (richer !== saved || power > strongest) tries.free.clear();
  strongest = Math.max(strongest, power);
  if (sees !== seen || richer !== saved) tries.led.clear();
  [goal, seen, saved] = [current, sees, richer];
  const offer = offers().reduce((best, other) => (weigh(other) < weigh(best) ? other : best));
  const memory = memoryOf(offer);
  for (const key of new Set(keysOf(offer))) memory.set(key, (memory.get(key) ?? 0) + 1);
  if (!offer.isMain) before = offer.name;
  await take(offer);
  await pass(seconds * 1000);
  return { did: offer.name, sees: `${sees}, ${savings()}`, clocks: clocks() };
}

const memoryOf = ({ leads }: Offer) => (leads ? tries.led : tries.free);
const keysOf = ({ name, isMain }: Offer): string[] =>
  isMain ? [name, `${name} after ${before}`] : [name, name];
/** A second try is less inviting than something else that invites, unless something else came before it. */
const weigh = (offer: Offer): number =>
  keysOf(offer).reduce((sum, key) => sum + (memoryOf(offer).get(key) ?? 0), offer.rank);

const lessons = (): number => (CGame.guild as GuideManage).position.finished.size;

function strength(): string {
  const battle = CGame.ui.getPanel('FightPVEWnd')?.view;
  return battle
    ? `${battle.txtSelfForce.text} against ${battle.txtEnemyForce.text}`
    : `power ${App.P.getPowerData().getPower()?.Sum}, main task ${App.P.getTaskMData().getFirstMainTask()?.Id}`;
}

/** Gold, grain, wood and iron, as at the top of the screen. */
const RESOURCES = [ItemId.Gold, ItemId.Food, ItemId.Wood, ItemId.Iron];
/** A twentieth more counts: what the palace costs is saved in many small parts. */
const STEP = 1.05;
/** Seconds: who was away for so long sees with fresh eyes what he has earned meanwhile. */
const AWAY = 600;
/** What he has had of each since then, or since the story went on: what he spends and earns again is nothing new. */
let most: number[] = [];

const rounded = (amount: number): number =>
  Math.round(STEP ** Math.round(Math.log(amount + 1) / Math.log(STEP)));

function savings(): string {
  most = RESOURCES.map((item, i) => Math.max(most[i] ?? 0, getTotalAmount(item)));
  return `some ${most.map(rounded).join(', ')} saved`;
}

async function take({ from, to }: Offer): Promise<void> {
  touchBegin(FINGER, ...from);
  touchEnd(FINGER, ...(to ? await draw(from, to) : from));
}

/** Answers where he ends: there, or at the edge of the screen when the map hasn't moved along. */
async function draw([x, y]: Spot, to: () => Spot): Promise<Spot> {
  for (let step = 0; step < LONGEST_WAY; step++) {
    const [goalX, goalY] = to();
    const left = Math.hypot(goalX - x, goalY - y);
    // At the edge the map moves along, until the place comes out from under the buttons there.
    if (left < 1 && isOverMap([x, y])) break;
    const share = Math.min(1, STRIDE / Math.max(1, left));
    x = clamp(x + (goalX - x) * share, CGame.stageWidth);
    y = clamp(y + (goalY - y) * share, CGame.stageHeight);
    touchMove(FINGER, x, y);
    await pass(FRAME);
  }
  return [x, y];
}

const clamp = (place: number, size: number): number => Math.min(size, Math.max(0, place));

const isLoading = (): boolean =>
  questions.isPlayerWaiting ||
  SceneManager.it().isCovered ||
  CGame.ui.isCovered ||
  isFetching() ||
  isServerLate();

/** Files and answers take their real time, however fast his clock runs. Then he looks what has come. */
async function untilLoaded(): Promise<void> {
  if (!isLoading()) return;
  for (let waited = 0; waited < LONGEST_LOAD && isLoading(); waited += FRAME) {
    await new Promise((done) => setTimeout(done, FRAME));
    await pass(FRAME);
  }
  await pass(LOOK);
}

async function pass(ms: number): Promise<void> {
  for (let passed = 0; passed < ms; passed += FRAME) {
    stepFrame(FRAME);
    await messagesIn();
  }
}

/** Lets the page hear what has come over the line. */
const messagesIn = (): Promise<unknown> =>
  new Promise((done) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = done;
    port2.postMessage(null);
  });
