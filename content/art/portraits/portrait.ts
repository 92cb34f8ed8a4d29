// A ruler from the chest up: face, robe, hair and the evening behind.
import type { Picture } from '../Picture';
import { blurred, definitions, glow, gradient, inside, newId, raised } from '../paint';
import { stroke } from './strokes';

/**
 * Paints a head and shoulders into a square of 128 and returns it as a picture. The look brings
 * hair, beard and headwear as finished strings, and the code here adds the sky, the robe and the
 * face between them. The face is exported as well, so that the large figures can use it on another
 * body; it brings its own gradients but no background.
 */
const SIZE = 128;
/**
 * Serves twice, as the filled shape of the face and as the edge that holds its shading in.
 */
const FACE = 'M38 52Q37 27 64 27Q91 27 90 52Q90 70 81 82Q72 93 64 93Q56 93 47 82Q38 70 38 52Z';

/**
 * The strings must be drawn for the 128 square, as nothing moves or scales them here.
 */
export interface Look {
  /** Behind the head. */
  back?: string;
  /** Over the face. */
  front: string;
  skin?: [light: string, shade: string];
  robe: [color: string, trim: string];
  woman?: boolean;
  beard?: string;
  dusk?: [near: string, far: string];
  eyes?: string;
}

/** Without hair. */
export function face({ woman, skin = ['#f8d6b4', '#d59572'], eyes = '#4a2c1c' }: Look): string {
  const tone = gradient([skin[0], skin[0], skin[1]]);
  const blush = glow([
    [0, '#e0654a', 0.35],
    [1, '#e0654a', 0],
  ]);
  const eye = (side: number): string => {
    // Puts the eyes at 52.5 and 75.5. They're shifted, not mirrored, so the glint is on the same
    // side in both.
    const x = 64 + side * 11.5;
    const outline = woman
      ? `M${x - 6.5} 61Q${x} 54.500 ${x + 6.5} 60Q${x + 1} 65 ${x - 6.5} 61Z`
      : `M${x - 6} 60.500Q${x} 56 ${x + 6} 60Q${x} 63.500 ${x - 6} 60.500Z`;
    // The iris is cut off by the outline of the eye. It reaches from 56.3 to 63.7, more than a
    // man's eye is open, so the lids cover its top and bottom.
    return `<path d="${outline}" fill="#fff8ee"/>${inside(outline, `<circle cx="${x}" cy="60" r="3.700" fill="${eyes}"/><circle cx="${x}" cy="60" r="1.800" fill="#120a0a"/><circle cx="${x + 1.3}" cy="58.600" r="1" fill="#fff"/>`)}${stroke(
      woman ? `M${x - 7} 61Q${x} 53.500 ${x + 7} 59.500` : `M${x - 6.5} 60.500Q${x} 55.500 ${x + 6.5} 59.800`,
      woman ? 2 : 1.7,
    )}`;
  };
  const brows = woman
    ? stroke('M45 51.500Q52 47 59 50M69 50Q76 47 83 51.500', 1.8)
    : stroke('M44 52Q52 46.500 59.500 51.500M68.500 51.500Q76 46.500 84 52', 3.2);
  // Neck and ears come before the face, which hides their inner edges. Shadow and blush are
  // clipped to it, then the features follow.
  return [
    definitions(tone, blush),
    `<path d="M55 80H73V104Q64 112 55 104Z" fill="${skin[1]}"/>`,
    `<ellipse cx="38" cy="61" rx="5" ry="8" fill="${skin[1]}"/><ellipse cx="90" cy="61" rx="5" ry="8" fill="${skin[1]}"/>`,
    `<path d="${FACE}" fill="${tone[1]}"/>`,
    inside(
      FACE,
      `${blurred(`<path d="M30 20H50Q42 50 50 84L64 98H30Z" fill="${skin[1]}" opacity="0.55"/><path d="M36 24H92V42Q64 34 36 42Z" fill="#5a2a1c" opacity="0.35"/>`, 3)}<circle cx="48" cy="71" r="9" fill="${blush[1]}"/><circle cx="80" cy="71" r="9" fill="${blush[1]}"/>`,
    ),
    eye(-1),
    eye(1),
    brows,
    stroke('M66 62Q68.500 70 65 72.500Q63 73.500 61.500 72.500', 1.5, skin[1]),
    woman
      ? '<path d="M58 80.500Q61.500 77.500 64 79Q66.500 77.500 70 80.500Q64 86 58 80.500Z" fill="#c2402f"/><path d="M58 80.500Q64 82 70 80.500" stroke="#7a1a18" stroke-width="0.900" fill="none"/>'
      : stroke('M57.500 81Q64 83.500 70.500 80.500', 2, '#9a4a38'),
  ].join('');
}

function robe([color, trim]: [string, string]): string {
  const cloth = gradient([color, '#1a0f16']);
  const outline = 'M2 128Q4 106 44 98L64 116L84 98Q124 106 126 128Z';
  const band = (path: string): string =>
    raised(`<path d="${path}" fill="${trim}"/>`, { edge: 1, height: 2.5, shine: 0.3 });
  // The cloth leaves a notch down to 64, 116 where the pale collar shows, and the second band
  // crosses over the first.
  return `${definitions(cloth)}<path d="M50 94H78L64 124Z" fill="#f4ead6"/><path d="${outline}" fill="${cloth[1]}"/>${band('M85 97L76 95L54 128H66Z')}${band('M43 97L52 95L76 128H64Z')}`;
}

export function portrait(look: Look): Picture {
  const [near, far] = look.dusk ?? ['#e8945a', '#3a2a4c'];
  const air = glow(
    [
      [0, near],
      [1, far],
    ],
    { y: 0.4, r: 0.75 },
  );
  // Hats and robes may reach past the square, so everything is clipped to it, under an id that no
  // other portrait shares.
  const clip = newId();
  return {
    w: SIZE,
    h: SIZE,
    svg: `${definitions(air)}<defs><clipPath id="${clip}"><rect width="${SIZE}" height="${SIZE}"/></clipPath></defs><g clip-path="url(#${clip})"><rect width="${SIZE}" height="${SIZE}" fill="${air[1]}"/>${look.back ?? ''}${robe(look.robe)}${face(look)}${look.beard ?? ''}${look.front}</g>`,
  };
}
