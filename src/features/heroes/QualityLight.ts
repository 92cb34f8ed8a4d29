// Light behind and in front of the best heroes.
import { Armature } from '#core/movie/Armature';
import type { Component } from '#kit/index';

/** By quality: purple and orange. */
const LIGHTS: { readonly [quality: number]: string } = { 3: 'zi', 4: 'cheng' };

export class QualityLight {
  private quality = 0;
  private lights: readonly Armature[] = [];

  constructor(
    private readonly behind: Component,
    private readonly before: Component,
  ) {}

  show(quality: number): void {
    // The same quality again keeps the running effects instead of restarting them.
    if (quality === this.quality) return;
    this.onDestroy();
    // Set after onDestroy, which puts it back to 0. It is kept even for a quality without light,
    // so that repeating it does nothing.
    this.quality = quality;
    const name = LIGHTS[quality];
    if (!name) return;
    this.lights = [
      Armature.create(this.behind.displayObject, name, 'xia', 0, 0, 0),
      Armature.create(this.before.displayObject, name, 'shang', 0, 0, 0),
    ];
  }

  onDestroy(): void {
    for (const light of this.lights) light.destroy();
    this.lights = [];
    // Forgetting the quality lets a later show with the same one build the lights anew.
    this.quality = 0;
  }
}
