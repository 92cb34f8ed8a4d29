// The buttons of a result fade in, and take taps only then: fingers may still be busy with what was there before.
import type { Component, Transition } from '#kit/index';

export function bringUp(movie: Transition, buttons: readonly Component[]): void {
  const take = (taps: boolean): void => {
    for (const button of buttons) button.touchable = taps;
  };
  take(false);
  movie.play(() => take(true));
}
