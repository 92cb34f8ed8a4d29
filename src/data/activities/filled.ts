const evenly = (count: number): number[] =>
  Array.from({ length: count }, (_, i) => i / Math.max(1, count - 1));

/**
 * How far a bar is filled, from 0 to 1: up to a box when what it asks for is reached, evenly between two. Without `places`
 * the boxes stand at equal distances, the first where the bar begins and the last at its end.
 */
export function filled(
  reached: number,
  boxes: readonly number[],
  places: readonly number[] = evenly(boxes.length),
): number {
  const next = boxes.findIndex((needed) => needed >= reached);
  if (next < 0) return 1;
  const [before, from] = next === 0 ? [0, 0] : [boxes[next - 1] ?? 0, places[next - 1] ?? 0];
  const part = (reached - before) / ((boxes[next] ?? 1) - before);
  return from + ((places[next] ?? 1) - from) * part;
}
