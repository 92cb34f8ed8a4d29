// Small pictures of a battle: shadows, the ring around a chosen leader, speech bubbles, marks of fear.
import { edges, type Pictures } from '../Picture';
import { DARK, definitions, glow, gradient, RAMPS } from '../paint';

/**
 * Falls slowly to 0.34 and then to nothing at the rim, so the shadow is dense below the feet and
 * has no hard border.
 */
const shadow = glow([
  [0, DARK, 0.5],
  [0.6, DARK, 0.34],
  [1, DARK, 0],
]);
/**
 * Clear up to 0.62, so the leader and the ground inside the ring stay visible. The light is
 * strongest at 0.88 and gone again at 1, which makes a ring out of a filled ellipse.
 */
const halo = glow([
  [0.62, '#fff2b0', 0],
  [0.8, '#ffd65c', 0.9],
  [0.88, '#fff8d8', 1],
  [1, '#ffb52e', 0],
]);
/**
 * Its last colour, #f4e3bd, is also the fill of dialogBox_head_png. The bubble's tail is meant to
 * run into the lower edge, so change both together.
 */
const paper = gradient(['#fffaf0', '#f4e3bd']);

/**
 * In dialogBox_png the rounding ends at 2 + 14 = 16, within the 20 handed to edges(); a larger
 * radius needs a larger number there.
 */
export const battlePieces: Pictures = {
  army_shadow_png: {
    w: 44,
    h: 24,
    svg: `${definitions(shadow)}<ellipse cx="22" cy="12" rx="22" ry="12" fill="${shadow[1]}"/>`,
  },
  select_png: {
    w: 92,
    h: 50,
    svg: `${definitions(halo)}<ellipse cx="46" cy="25" rx="46" ry="25" fill="${halo[1]}"/>`,
  },
  pve_fear_png: {
    w: 34,
    h: 40,
    svg: `<g stroke="${DARK}" stroke-width="2" stroke-linejoin="round"><path d="M17 2C26 14 31 21 31 27A14 12 0 0 1 3 27C3 21 8 14 17 2Z" fill="${RAMPS.blue[1]}"/><path d="M11 25Q11 32 17 34" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/></g>`,
  },
  qte_bar_png: {
    w: 130,
    h: 130,
    svg: `<circle cx="65" cy="65" r="56" fill="none" stroke="${DARK}" stroke-width="16"/><circle cx="65" cy="65" r="56" fill="none" stroke="#ffd65c" stroke-width="10"/>`,
  },
  qte_line_png: {
    w: 65,
    h: 38,
    svg: `<path d="M4 19L30 13H35L61 19L35 25H30Z" fill="#ffb52e"/><path d="M12 19L30 16.5H35L53 19L35 21.5H30Z" fill="#fff8d8"/>`,
  },
  dialogBox_png: {
    w: 60,
    h: 44,
    svg: `${definitions(paper)}<rect x="2" y="2" width="56" height="40" rx="14" fill="${paper[1]}" stroke="${RAMPS.bronze[3]}" stroke-width="3"/>`,
    grid: edges(60, 44, 20),
  },
  dialogBox_head_png: {
    w: 26,
    h: 18,
    svg: `<path d="M3 0Q11 8 13 16Q15 8 23 0Z" fill="#f4e3bd" stroke="${RAMPS.bronze[3]}" stroke-width="3"/><rect x="1" width="24" height="3" fill="#f4e3bd"/>`,
  },
};
