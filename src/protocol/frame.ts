// How a message travels: one binary WebSocket message holds one JSON object, its bytes scrambled.

/** Scrambles or unscrambles the first `length` bytes in place: both are the same. */
export function scramble(bytes: Uint8Array, length = bytes.length): void {
  for (let i = 0; i < length; i++) bytes[i]! ^= (length - i) & 255;
}

/** The text of a message: an object whose only key is the message's name. */
export function envelope(name: string, message: object): string {
  return `{${JSON.stringify(name)}:${JSON.stringify(message)}}`;
}

/** Name and message of an envelope; null if the text is none. */
export function openEnvelope(text: string): [name: string, message: unknown] | null {
  let content: unknown;
  try {
    content = JSON.parse(text);
  } catch {
    return null;
  }
  if (typeof content !== 'object' || content === null) return null;
  return Object.entries(content)[0] ?? null;
}
