// Cuts what a player types or pastes to what an input takes.

export interface TypingLimits {
  /** In 16-bit units; 0 for any length. */
  maxChars: number;
  /** Allowed characters, such as "0-9"; empty for all. */
  restrict: string;
}

/** What is newest lies before the caret and gives way first, so that the text behind it stays. */
export function limitTyping(
  text: string,
  caret: number,
  { maxChars, restrict }: TypingLimits,
): { text: string; caret: number } {
  const allow = (part: string): string =>
    restrict ? part.replace(new RegExp(`[^${restrict}]`, 'g'), '') : part;
  let before = allow(text.slice(0, caret));
  let after = allow(text.slice(caret));
  if (maxChars > 0) {
    before = cut(before, Math.max(0, maxChars - after.length));
    after = cut(after, maxChars - before.length);
  }
  return { text: before + after, caret: before.length };
}

/** A character of two units goes as a whole. */
function cut(text: string, length: number): string {
  const kept = text.slice(0, length);
  return /[\ud800-\udbff]$/.test(kept) ? kept.slice(0, -1) : kept;
}
