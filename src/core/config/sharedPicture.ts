import { GameConfig } from './GameConfig';

/** Pictures that the platform shows itself, so it needs their whole address. */
export const sharedPicture = (name: string): string =>
  new URL(`${GameConfig.getRoot()}shareIcon/${name}`, globalThis.location?.href).href;
