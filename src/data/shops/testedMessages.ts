// What the servers' messages change here, for `../messages.test.ts`.
import type { Names } from '../testingMessages';

/** Their rewards are shown. */
export const rewards: Names = ['S2C_SHeroGiftGet'];

/** Their requests cover the screen. */
export const covers: Names = ['S2C_NewShop'];
