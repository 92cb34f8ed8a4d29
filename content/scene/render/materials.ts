// What things are made of: colour, roughness and light of their own at each place of a surface.
import { type Light, lightOf } from './color';
import { noise, random, rough } from './noise';

/** What a material tells about one place. It's written anew for each, so keep nothing of it. */
export class Spot {
  red = 0;
  green = 0;
  blue = 0;
  /** How much the surface leans back along its pattern and up it. */
  leanU = 0;
  leanV = 0;
  /** How much of the colour is light of its own. */
  glow = 0;
  /** 0 is cloth, 1 is polished metal. */
  shine = 0;

  paint([red, green, blue]: Light, light = 1): void {
    this.red = red * light;
    this.green = green * light;
    this.blue = blue * light;
  }

  clean(): void {
    this.leanU = this.leanV = this.glow = this.shine = 0;
  }
}

/** `u` runs along the surface and `v` up it, both in pixels. */
export type Material = (spot: Spot, u: number, v: number) => void;

const share = (value: number, every: number): number => value / every - Math.floor(value / every);

export const plain = (color: string, { shine = 0, grain = 0.12 } = {}): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    spot.paint(light, 1 - grain + 2 * grain * noise(u / 3, v / 3));
    spot.shine = shine;
  };
};

/** Still water with a breath of wind on it. */
export const water = (color: string): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    const ripple = noise(u / 16, v / 2.4);
    spot.paint(light, 0.94 + 0.1 * ripple + (ripple > 0.82 ? 0.12 : 0));
    spot.shine = 0.3;
  };
};

/** Light of its own: lanterns, fires, paper windows. */
export const glowing = (color: string, strength = 1): Material => {
  const light = lightOf(color);
  return (spot) => {
    spot.paint(light);
    spot.glow = strength;
  };
};

/** Boards beside each other. */
export const boards = (color: string, width = 5, across = false): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    const [over, along] = across ? [v, u] : [u, v];
    const board = Math.floor(over / width);
    const edge = share(over, width);
    const gap = edge < 0.14 ? 0.45 : 1;
    spot.paint(light, gap * (0.78 + 0.3 * random(board, 7) + 0.18 * noise(along / 9, board * 5)));
    spot.leanU = across ? 0 : (edge - 0.5) * 0.35;
    spot.leanV = across ? (edge - 0.5) * 0.35 : 0;
  };
};

/** Cut blocks in rows, each a little different. */
export const blocks = (color: string, { w = 15, h = 8, joint = 0.1 } = {}): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    const row = Math.floor(v / h);
    const along = u + (row & 1 ? w / 2 : 0) + random(row, 5) * 3;
    const [x, y] = [share(along, w), share(v, h)];
    const isJoint = x < joint * 0.6 || y < joint;
    const tone = 0.74 + 0.34 * random(Math.floor(along / w), row) + 0.16 * rough(u / 5, v / 5, 2);
    spot.paint(light, isJoint ? 0.42 : tone);
    spot.leanV = y > 0.86 ? 0.4 : 0;
    spot.leanU = x > 0.9 ? 0.3 : x < 0.14 ? -0.3 : 0;
  };
};

/** Half-round tiles in lines that run down the roof. */
export const tiles = (color: string, { glaze = 0.25, width = 5.6 } = {}): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    const x = share(u, width);
    const isGutter = x < 0.3;
    const row = share(v, 6);
    const tone = 0.78 + 0.3 * random(Math.floor(u / width), Math.floor(v / 6)) + 0.12 * noise(u / 20, v / 20);
    spot.paint(light, tone * (isGutter ? 0.5 : 1) * (row < 0.16 ? 0.72 : 1));
    spot.leanU = isGutter ? 0 : (x - 0.65) * 2.2;
    spot.shine = glaze * (isGutter ? 0.2 : 1);
  };
};

/** Bundles of straw. */
export const thatch = (color: string): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    const layer = share(v + 1.5 * noise(u / 4, 1), 9);
    const straw = noise(u * 1.1, v / 8);
    spot.paint(light, (0.55 + 0.6 * straw) * (layer < 0.2 ? 0.55 : 0.85 + 0.25 * layer));
    spot.leanU = (straw - 0.5) * 0.8;
    spot.leanV = layer < 0.2 ? 0.5 : 0;
  };
};

export interface Facade {
  /** Of what fills the frames. */
  wall: string;
  /** Posts and beams. */
  wood: string;
  /** From post to post. */
  bay: number;
  /** Height of the storey. */
  height: number;
  /** What shines through the paper; absent where there are no windows. */
  window?: string;
  /** Bays that hold a window: each by default. */
  every?: number;
}

/** A storey of timber frames with lit lattice windows. */
export const facade = ({ wall, wood, bay, height, window, every = 1 }: Facade): Material => {
  const [fill, frame, light] = [lightOf(wall), lightOf(wood), lightOf(window ?? wall)];
  return (spot, u, v) => {
    const x = share(u, bay) * bay;
    const post = Math.min(3, bay * 0.16);
    const level = v / height;
    const isPost = x < post / 2 || x > bay - post / 2;
    const isBeam = level < 0.07 || level > 0.88;
    if (isPost || isBeam) {
      spot.paint(frame, 0.85 + 0.3 * noise(u / 2, v / 6));
      spot.leanU = isPost ? (x < bay / 2 ? 0.5 : -0.5) : 0;
      return;
    }
    const isWindow = window && Math.floor(u / bay) % every === 0 && level > 0.3 && level < 0.84;
    if (!isWindow) {
      const dirt = 0.25 * Math.exp(-v / 6);
      spot.paint(fill, (0.85 + 0.25 * noise(u / 8, v / 8)) * (1 - dirt));
      return;
    }
    const pane = (bay - post) / 3;
    const inPane = share(x - post / 2, pane) * pane;
    const inRow = share((level - 0.3) * height, height * 0.27) * height * 0.27;
    if (inPane < 0.8 || inRow < 0.8) {
      spot.paint(frame, 0.6);
      return;
    }
    // Brighter where the lamp stands.
    const lamp = 0.72 + 0.4 * random(Math.floor(u / bay), 11) - 0.3 * Math.abs(level - 0.5);
    spot.paint(light, lamp);
    spot.glow = 1.05;
  };
};

/** Trodden earth with some grass. */
export const earth = (color: string): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    spot.paint(light, 0.7 + 0.5 * rough(u / 12, v / 12, 4));
  };
};

/** Leaves in the light, more or less dense. */
export const leaves = (color: string, size = 3): Material => {
  const light = lightOf(color);
  return (spot, u, v) => {
    const tuft = rough(u / size, v / size, 3);
    spot.paint(light, 0.35 + 1.2 * tuft * tuft * 1.6);
    spot.leanU = (noise(u / size + 40, v / size) - 0.5) * 2.4;
    spot.leanV = (noise(u / size, v / size + 40) - 0.5) * 2.4;
  };
};
