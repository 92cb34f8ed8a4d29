// For lists whose rows hold several entries: `this.showLines(inLines(heroes, PER_LINE))`.
export const inLines = <Entry>(entries: readonly Entry[], perLine: number): Entry[][] =>
  Array.from({ length: Math.ceil(entries.length / perLine) }, (_, line) =>
    entries.slice(line * perLine, (line + 1) * perLine),
  );
