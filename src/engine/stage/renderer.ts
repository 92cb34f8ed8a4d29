// The drawing library's renderer, there from the start of the engine.
import type { WebGLRenderer } from 'pixi.js';

let current: WebGLRenderer | null = null;

export function setRenderer(renderer: WebGLRenderer): void {
  current = renderer;
}

export function renderer(): WebGLRenderer {
  if (!current) throw new Error('the engine has not started');
  return current;
}

export const hasRenderer = (): boolean => current !== null;
