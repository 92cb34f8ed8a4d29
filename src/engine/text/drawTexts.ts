// Brings the drawn texts up to date before each frame, once however often they have changed. Hidden ones wait.
import { DisplayObject } from '../display/DisplayObject';
import { beforeDrawing } from '../stage/beforeDrawing';
import { stage } from '../stage/Stage';
import { dropIdlePages, uploadTexts } from './TextAtlas';

interface Text extends DisplayObject {
  discard(): void;
}

const MAX_SHARPNESS = 4;
/** Frames between two looks at texts whose scale on the screen has changed since they were drawn. */
const LOOK_EVERY = 30;

const waiting = new Set<Text>();
/** A text has joined those that wait since they were last looked at. */
let hasNew = false;
let seenAppearances = 0;
/** Drawn texts, and how sharp. */
const drawn = new Map<Text, number>();
/** Texts drawn for a picture of objects that aren't on the stage; needed until that is taken. */
let guests: Text[] = [];
let leaving: Text[] = [];
let frames = 0;

export function drawSoon(text: Text): void {
  waiting.add(text);
  hasNew = true;
}

export function forgetDrawing(text: Text): void {
  waiting.delete(text);
  drawn.delete(text);
  text.discard();
}

/** Pixels per unit that a text needs to be sharp at its place; in steps, so that equal texts share a picture. */
function neededBy(text: DisplayObject): number {
  let scale = 1;
  for (let object: DisplayObject | null = text; object; object = object.parent)
    scale *= Math.max(Math.abs(object.scaleX), Math.abs(object.scaleY));
  // Windows open from small to large, and are read when they are large.
  const pixels = stage.layout.scale * (globalThis.devicePixelRatio || 1) * Math.max(1, scale);
  return Math.min(MAX_SHARPNESS, Math.ceil(pixels * 4 - 0.01) / 4);
}

/** How sharp a text is to be drawn now. */
export function sharpnessOf(text: Text): number {
  const needed = neededBy(text);
  if (text.stage) drawn.set(text, needed);
  else guests.push(text);
  return needed;
}

const isUnfit = (sharpness: number, needed: number): boolean => needed > sharpness || needed * 2 < sharpness;

function isSeen(text: DisplayObject): boolean {
  for (let object: DisplayObject | null = text; object; object = object.parent)
    if (!object.visible) return false;
  return true;
}

function drawWaiting(): void {
  hasNew = false;
  seenAppearances = DisplayObject.appearances;
  for (const text of waiting) {
    if (!isSeen(text)) continue;
    waiting.delete(text);
    text.prepare();
  }
}

function drawTexts(): void {
  if (++frames % LOOK_EVERY === 0) {
    for (const [text, sharpness] of drawn) if (isUnfit(sharpness, neededBy(text))) drawSoon(text);
    dropIdlePages();
  }
  if (hasNew || seenAppearances !== DisplayObject.appearances) drawWaiting();
  if (leaving.length + guests.length > 0) {
    for (const text of leaving) if (!text.stage) text.discard();
    leaving = guests;
    guests = [];
  }
  uploadTexts();
}
beforeDrawing.push(drawTexts);
