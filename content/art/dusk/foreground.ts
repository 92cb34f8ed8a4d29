// What lies before the city: the moat that mirrors it, the bridge to the gate, and pines on the near bank.
import { blurred, definitions, gradient, inside, newId } from '../paint';
import { lantern } from './city';
import { dice, times } from './dice';

/** Turns what stands above the water upside down and lets it tremble. `world` is the id of a group. */
export function moat(width: number, top: number, bottom: number, world: string): string {
  const ripple = newId();
  const depth = gradient([
    [0, '#2b1a2e', 0.3],
    [0.35, '#1a1830', 0.62],
    [1, '#0b1020', 0.95],
  ]);
  const roll = dice(19);
  const glints = times(70, () => {
    // The power pulls glints towards the far shore: a roll of 0.5 becomes 0.33 of the way down.
    const y = top + 10 + roll() ** 1.6 * (bottom - top);
    const length = roll(14, 70);
    return `<rect x="${roll(0, width).toFixed(0)}" y="${y.toFixed(0)}" width="${length.toFixed(0)}" height="1.600" rx="0.800" opacity="${roll(0.06, 0.3).toFixed(2)}"/>`;
  });
  // The mirror maps y to 1.82 * top - 0.82 * y, so the waterline stays in place and a point 100
  // above it lands 82 below. The translation must stay one plus the scale, or the image tears off
  // the shore. What the group holds below top would flip above it, hence the outline that starts
  // at top. The dark tint goes over the image and the glints over the tint.
  return [
    definitions(depth),
    `<defs><filter id="${ripple}" filterUnits="userSpaceOnUse" x="0" y="${top}" width="${width}" height="${bottom - top}"><feTurbulence type="fractalNoise" baseFrequency="0.004 0.07" numOctaves="3" seed="6" result="waves"/><feDisplacementMap in="SourceGraphic" in2="waves" scale="34" xChannelSelector="R" yChannelSelector="G" result="moved"/><feGaussianBlur in="moved" stdDeviation="3.500 0.700"/></filter></defs>`,
    `<rect y="${top}" width="${width}" height="${bottom - top}" fill="#5a3446"/>`,
    inside(
      `M0 ${top}H${width}V${bottom}H0Z`,
      `<g filter="url(#${ripple})"><use href="#${world}" transform="translate(0 ${top * 1.82}) scale(1 -0.82)"/></g>`,
    ),
    `<rect y="${top}" width="${width}" height="${bottom - top}" fill="${depth[1]}"/><g fill="#ffcf94">${glints}</g>`,
    `<rect y="${top - 1}" width="${width}" height="4" fill="#120b18" opacity="0.7"/>`,
  ].join('');
}

/** A stone bridge that widens towards the viewer. */
export function bridge(x: number, top: number, bottom: number): string {
  // Half the width at t, with 0 at the gate and 1 at the viewer: 52, which matches the arch of the
  // gatehouse, then 99.5 halfway and 242 at the end.
  const half = (t: number): number => 52 + t * t * 190;
  const y = (t: number): number => top + (bottom - top) * t;
  const stone = gradient(['#8a5a52', '#4d3244', '#1d1628']);
  const edge = (side: number): string => {
    const points = Array.from({ length: 13 }, (_, i) => `${x + side * half(i / 12)} ${y(i / 12)}`);
    return points.join('L');
  };
  // Down the left side and back up the right, so the outline doesn't cross itself. Splitting at L
  // works since the points hold nothing but numbers.
  const deck = `M${edge(-1)}L${edge(1).split('L').reverse().join('L')}Z`;
  const slabs = times(15, (i) => {
    // A power above 1 crowds the slabs near the gate: the second lies at 0.017, the last at 0.90.
    const t = (i / 15) ** 1.5;
    return `M${x - half(t)} ${y(t)}H${x + half(t)}`;
  });
  const posts = times(7, (i) => {
    const t = ((i + 0.4) / 7) ** 1.35;
    const size = 5 + t * 20;
    return [-1, 1]
      .map((side) => {
        // Set outwards by 0.3 of the post. The rail repeats this formula and that of size, so
        // change them together or the rails leave the posts.
        const at = x + side * (half(t) + size * 0.3);
        return `<rect x="${at - size * 0.5}" y="${y(t) - size * 2.6}" width="${size}" height="${size * 2.7}" rx="${size * 0.15}"/><circle cx="${at}" cy="${y(t) - size * 2.9}" r="${size * 0.55}"/>`;
      })
      .join('');
  });
  const rail = (lift: number): string =>
    [-1, 1]
      .map((side) => {
        const points = Array.from({ length: 13 }, (_, i) => {
          const t = i / 12;
          const size = 5 + t * 20;
          return `${x + side * (half(t) + size * 0.3)} ${y(t) - size * lift}`;
        });
        return `M${points.join('L')}`;
      })
      .join('');
  return [
    definitions(stone),
    `<path d="${deck}" fill="${stone[1]}"/>`,
    inside(
      deck,
      `<path d="${slabs}" stroke="#150d1a" stroke-opacity="0.5" stroke-width="2" fill="none"/>${blurred(`<path d="M${x} ${top}V${(top + bottom) / 2}" stroke="#ffb070" stroke-opacity="0.45" stroke-width="60"/>`, 22)}`,
    ),
    `<path d="${rail(1.9)}${rail(0.7)}" fill="none" stroke="#5f3d48" stroke-width="5"/><path d="${rail(2.05)}" fill="none" stroke="#c98a6c" stroke-width="1.600" opacity="0.7"/>`,
    `<g fill="#6f4850">${posts}</g>`,
  ].join('');
}

/** Needles that grow in flat clouds, dark below and touched by the sun above. */
function needles(x: number, y: number, reach: number, seed: number): string {
  const roll = dice(seed);
  // The three fans share one roll and run in the order of the string, dark needles first; a new
  // count for one changes those after it.
  const fan = (count: number, length: number, lift: number): string =>
    times(count, () => {
      const along = roll(-1, 1);
      const rootX = x + along * reach * 0.86;
      // Roots fill the upper half of a flat ellipse: no lift at its two ends, up to reach * lift
      // in the middle. The square root is real because along stays between -1 and 1.
      const rootY = y - Math.sqrt(1 - along * along) * reach * lift * roll(0.1, 1);
      // Minus a quarter turn points up, as y grows downwards; along then tips the needles outwards
      // on both sides.
      const turn = -Math.PI / 2 + along * 1.15 + roll(-0.5, 0.5);
      const size = length * roll(0.6, 1.1);
      return `M${rootX.toFixed(1)} ${rootY.toFixed(1)}l${(Math.cos(turn) * size).toFixed(1)} ${(Math.sin(turn) * size).toFixed(1)}`;
    });
  return `<ellipse cx="${x}" cy="${y - reach * 0.1}" rx="${reach * 0.88}" ry="${reach * 0.17}" fill="#0c1220"/><path d="${fan(Math.round(reach * 2.2), 15, 0.26)}" stroke="#0e1626" stroke-width="2.400"/><path d="${fan(Math.round(reach * 0.8), 13, 0.34)}" stroke="#3d3046" stroke-width="1.500"/><path d="${fan(Math.round(reach * 0.3), 11, 0.38)}" stroke="#a8604e" stroke-width="1.100" opacity="0.7"/>`;
}

/** `lean` 1 bends to the right, -1 to the left. */
export function pine(x: number, foot: number, size: number, lean: number, seed: number): string {
  // Middle and reach of a crown, with the foot of the trunk at 0. They run from lowest to highest,
  // so upper crowns paint over lower ones.
  const crowns = [
    [54, -148, 74],
    [-38, -196, 62],
    [92, -232, 66],
    [8, -268, 70],
    [62, -318, 54],
    [30, -352, 36],
  ] as const;
  const trunk =
    'M-20 8C-8 -50 -6 -90 14 -130C34 -170 10 -210 22 -256C30 -290 40 -310 34 -344L42 -344C52 -310 44 -286 38 -254C30 -206 56 -170 36 -122C18 -84 18 -46 26 8Z';
  const boughs =
    'M26 -132Q52 -150 70 -146M22 -178Q-8 -186 -40 -192M34 -214Q66 -224 96 -228M30 -250Q22 -262 6 -266';
  // A negative lean mirrors the tree, its lit edge included. The six crowns use seed to seed + 5,
  // so trees whose seeds lie closer than 6 would repeat rolls.
  return `<g transform="translate(${x} ${foot}) scale(${lean * size} ${size})" stroke-linecap="round"><path d="${trunk}" fill="#0d1120"/><path d="M38 -254C30 -206 56 -170 36 -122C18 -84 18 -46 26 8" fill="none" stroke="#8a4c44" stroke-width="2" opacity="0.6"/><path d="${boughs}" fill="none" stroke="#0d1120" stroke-width="8"/>${crowns.map(([cx, cy, reach], i) => needles(cx, cy, reach, seed + i)).join('')}</g>`;
}

/** The near bank, rising at both sides of the bridge. */
export function bank(width: number, x: number, top: number, bottom: number): string {
  const earth = gradient(['#171526', '#070a14']);
  // Here from is the outer edge of the picture and to the end beside the bridge; the signed
  // distance lets one formula draw both banks.
  const side = (from: number, to: number): string =>
    `M${from} ${bottom}V${top}Q${from + (to - from) * 0.45} ${top + 8} ${to} ${bottom}Z`;
  const roll = dice(57);
  const grass = times(240, (i) => {
    const t = roll();
    const left = i % 2 === 0;
    const reach = x - 215;
    // Assumes that x is half the width, since the right side reuses reach. With width 2000 and t
    // 0.5, blades stand at 392.5 and 1607.5 before rounding, a quarter of the way down plus 6.
    const at = left ? t * reach : width - t * reach;
    const y = top + t * t * (bottom - top) + 6;
    return `M${at.toFixed(0)} ${y.toFixed(0)}q${roll(-6, 6).toFixed(0)} -12 ${roll(-14, 14).toFixed(0)} ${roll(-34, -16).toFixed(0)}`;
  });
  return `${definitions(earth)}<path d="${side(0, x - 170)}${side(width, x + 170)}" fill="${earth[1]}"/><path d="${grass}" fill="none" stroke="#0c101d" stroke-width="3" stroke-linecap="round"/>`;
}

/** Lamps in the pines, and petals of late blossom on the wind. */
export function air(width: number, x: number, bottom: number): string {
  const roll = dice(29);
  const petals = times(46, () => {
    const size = roll(0.5, 1.3).toFixed(2);
    const place = `translate(${roll(0, width).toFixed(0)} ${roll(bottom * 0.4, bottom).toFixed(0)})`;
    return `<path d="M-6 0Q-3 -5 3 -3Q7 -1 6 1Q2 5 -6 0Z" transform="${place} rotate(${roll(0, 360).toFixed(0)}) scale(${size})" opacity="${roll(0.4, 0.95).toFixed(2)}"/>`;
  });
  const lamps = [x - 274, x + 270];
  // Glow first, then lanterns, then petals, which therefore drift in front.
  return [
    blurred(
      lamps
        .map((at) => `<circle cx="${at}" cy="${bottom - 232}" r="80" fill="#ffa552" opacity="0.5"/>`)
        .join(''),
      24,
    ),
    lamps.map((at) => lantern(at, bottom - 232, 24)).join(''),
    `<g fill="#ffc2b0">${petals}</g>`,
  ].join('');
}
