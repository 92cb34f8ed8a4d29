// A ruler who plays by himself, in the page. He takes what he is offered; what has brought nothing waits until he has
// tried the rest.
import { App } from '#core/hub/App';
import { CGame } from '#core/hub/CGame';
import { stepFrame } from '#engine/index';
import { touchBegin, touchEnd, touchMove } from '#engine/stage/touches';
import type { GuideManage } from '../../src/features/guide/GuideManage';
import { type Offer, offers, storyLine } from './offers';

/** ms, and the browser's number for his finger. */
const FRAME = 100;
const FINGER = 77;

export interface Deed {
  did: string;
  /** What tells him that he gets on: the story's line, what he has learnt, his power, and armies in battle. */
  sees: string;
}

/** How often he has tried something: where he is led since he saw anything new, the rest since the story went on. */
const tries = { led: new Map<string, number>(), free: new Map<string, number>() };
let goal = '';
let seen = '';

export async function turn(seconds: number): Promise<Deed> {
  const current = `"${storyLine()}", ${lessons()} lessons`;
  const sees = `${current}, ${strength()}`;
  if (current !== goal) tries.free.clear();
  if (sees !== seen) tries.led.clear();
  [goal, seen] = [current, sees];
  const offer = offers().reduce((best, other) => (triesOf(other) < triesOf(best) ? other : best));
  memoryOf(offer).set(offer.name, triesOf(offer) + 1);
  await take(offer);
  await pass(seconds * 1000);
  return { did: offer.name, sees };
}

const memoryOf = ({ leads }: Offer) => (leads ? tries.led : tries.free);
const triesOf = (offer: Offer): number => memoryOf(offer).get(offer.name) ?? 0;

const lessons = (): number => (CGame.guild as GuideManage).position.finished.size;

function strength(): string {
  const battle = CGame.ui.getPanel('FightPVEWnd')?.view;
  return battle
    ? `${battle.txtSelfForce.text} against ${battle.txtEnemyForce.text}`
    : `power ${App.P.getPowerData().getPower()?.Sum}`;
}

async function take({ from, to = from }: Offer): Promise<void> {
  touchBegin(FINGER, ...from);
  for (const share of to === from ? [] : [0.1, 0.4, 0.7, 1]) {
    touchMove(FINGER, from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share);
    await pass(FRAME);
  }
  touchEnd(FINGER, ...to);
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
