// Tells the developer once what is missing, however often it is asked for.
const told = new Set<string>();

export function warnOnce(text: string): void {
  if (told.has(text)) return;
  told.add(text);
  console.warn(text);
}
