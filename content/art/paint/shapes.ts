// Outlines that frames, buttons and slots are cut from: path data for any distance from the edge.

export type Shape = (inset: number) => string;

/** Corners are cut inwards in a quarter circle, as on carved boards. */
export function plate(w: number, h: number, cut: number): Shape {
  return (inset) => {
    const [l, t, r, b] = [inset, inset, w - inset, h - inset];
    const arc = `A${cut} ${cut} 0 0 0`;
    return `M${l + cut} ${t}H${r - cut}${arc} ${r} ${t + cut}V${b - cut}${arc} ${r - cut} ${b}H${l + cut}${arc} ${l} ${b - cut}V${t + cut}${arc} ${l + cut} ${t}Z`;
  };
}

export function round(w: number, h: number, radius: number): Shape {
  return (inset) => {
    const [l, t, r, b] = [inset, inset, w - inset, h - inset];
    const c = Math.max(1, Math.min(radius - inset, (r - l) / 2, (b - t) / 2));
    const arc = `A${c} ${c} 0 0 1`;
    return `M${l + c} ${t}H${r - c}${arc} ${r} ${t + c}V${b - c}${arc} ${r - c} ${b}H${l + c}${arc} ${l} ${b - c}V${t + c}${arc} ${l + c} ${t}Z`;
  };
}

export const disc = (size: number): Shape => round(size, size, size / 2);

/** What lies between two distances from the edge, to be filled by the even-odd rule. */
export const ring = (shape: Shape, outer: number, inner: number): string =>
  `<path fill-rule="evenodd" d="${shape(outer)}${shape(inner)}"`;

export const solid = (shape: Shape, inset: number): string => `<path d="${shape(inset)}"`;
