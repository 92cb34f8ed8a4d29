// What a hero is worth who watches over the expedition's camp.

interface Watcher {
  Lv: number;
  Star: number;
}

/** So much for every so many levels, and so many percent for every so many stars. */
interface Gains {
  readonly HeroLvAdd: readonly number[];
  readonly HeroStarAdd: readonly number[];
}

/** `base`: by his quality. `bonus`: percent, for those whom the week recommends. */
export function watchValue(base: number, { Lv, Star }: Watcher, gains: Gains, bonus: number): number {
  const [stars = 1, percent = 0] = gains.HeroStarAdd;
  const [levels = 1, value = 0] = gains.HeroLvAdd;
  // In whole percents, so that no fraction is lost on the way.
  const factor = 100 + Math.floor(Star / stars) * percent + bonus;
  return Math.floor((base * factor) / 100) + Math.floor(Lv / levels) * value;
}
