// Who holds which place in the oracle's ranking.

/** These need a number of rounds. */
const TOP = 3;

/** The first places stay free until somebody has enough rounds; who has fewer stands behind them. */
export function placesOf<Entry extends { readonly V: number }>(
  ranked: readonly Entry[],
  least: number,
): (Entry | null)[] {
  if (ranked.length === 0) return [];
  const top = Array.from({ length: TOP }, (_, i) => {
    const entry = ranked[i];
    return entry && entry.V >= least ? entry : null;
  });
  return [...top, ...ranked.filter((entry) => !top.includes(entry))];
}
