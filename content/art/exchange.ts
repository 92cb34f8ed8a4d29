// The merchants of the exchange shops.
import { stage } from './heroes/grounds';
import type { Picture } from './Picture';

const shop = (quality: number, hero: number) => (): Picture =>
  stage({ w: 624, h: 174, shade: 0.6, quality, heroes: [hero] });

/** By the number of the shop. */
export const exchangeScenes: Record<string, () => Picture> = {
  exchange_9_png: shop(4, 1011),
  exchange_10_png: shop(1, 1015),
  exchange_11_png: shop(3, 1016),
};
