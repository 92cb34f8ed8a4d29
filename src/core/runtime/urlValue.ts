// Reads a value of an address. It imports nothing: the boot code needs it before the game is there.

/** Of "a=1&b=2"; the last one found, where a pair that directly follows another found one isn't seen. */
export function urlValue(name: string, query: string): string | null {
  const escaped = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const last = [...query.matchAll(new RegExp(`(?:^|&)${escaped}=([^&]*)(?:&|$)`, 'g'))].at(-1);
  return last ? decoded(last[1] ?? '') : null;
}

/** Portals and players don't always encode what they add: such a text stays as it is. */
function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
