// Short pictures of a battle live in its own time: they halt when it pauses, and hurry when it does.

export interface Effect {
  /** False when it is over. */
  play(ms: number): boolean;
  /** Back to where it came from. */
  end(): void;
}

export class Effects {
  private readonly running: Effect[] = [];

  add<E extends Effect>(effect: E): E {
    this.running.push(effect);
    return effect;
  }

  play(ms: number): void {
    let kept = 0;
    // Who joins meanwhile plays from the next frame on.
    const count = this.running.length;
    for (let i = 0; i < count; i++) {
      const effect = this.running[i]!;
      if (effect.play(ms)) this.running[kept++] = effect;
      else effect.end();
    }
    for (let i = count; i < this.running.length; i++) this.running[kept++] = this.running[i]!;
    this.running.length = kept;
  }

  clear(): void {
    for (const effect of this.running.splice(0)) effect.end();
  }
}
