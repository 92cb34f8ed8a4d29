// Head pictures as platforms keep them of their players: "/heads/Lin.svg". Each name has its own colour.
import type { WebService } from './webServer';

export const heads: WebService = {
  answer({ path }) {
    const hue = [...path].reduce((sum, letter) => sum + letter.charCodeAt(0) * 37, 0) % 360;
    return `<svg xmlns="http://www.w3.org/2000/svg" width="132" height="132" viewBox="0 0 132 132">
      <rect width="132" height="132" fill="hsl(${hue} 45% 38%)"/>
      <path d="M14 132a52 52 0 0 1 104 0z" fill="hsl(${hue} 60% 70%)"/>
      <circle cx="66" cy="54" r="27" fill="#f2cfa6"/>
      <path d="M37 52a29 29 0 0 1 58 0q-29-18-58 0z" fill="#2b2024"/>
    </svg>`;
  },
};
