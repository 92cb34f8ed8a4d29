/**
 * How far the bar of boxes is filled, from 0 to 1: it reaches each box just when the count does, and runs straight
 * between two of them. Boxes stand in the middle of their share, but the last one ends the bar.
 */
export function fillTo(count: number, steps: readonly number[]): number {
  const anchor = (place: number): number =>
    place < 0 ? 0 : place === steps.length - 1 ? 1 : (2 * place + 1) / (2 * steps.length);
  const next = steps.findIndex((step) => step >= count);
  if (next < 0) return 1;
  const [from, to] = [steps[next - 1] ?? 0, steps[next] ?? 0];
  const share = to > from ? (count - from) / (to - from) : 0;
  return anchor(next - 1) + (anchor(next) - anchor(next - 1)) * share;
}
