// The native apps by the channel names that they give: their kits and logos.
import type { ChannelKit } from './ChannelKit';
import { Native_KRVAndroidSdk, Native_KRVIosSdk } from './Native_KRVAndroidSdk';
import { Native_KVXAndroidSdk } from './Native_KVXAndroidSdk';

export interface NativeChannel {
  /** Kits register with the app when they are made, so only the app's own is. */
  makeKit(): ChannelKit;
  logo?: string;
  /** Has rewarded videos. */
  playsVideos?: boolean;
  /** Wants to hear how logins and updates go. */
  hearsReports?: boolean;
  /** Phones with an older system can't draw full-screen effects. */
  firstSystemWithEffects?: number;
  /** Loads more resources while the player plays. */
  hasResourcePacks?: boolean;
}

const kvx = (agent: string, logo: string): NativeChannel => ({
  makeKit: () => new Native_KVXAndroidSdk(agent),
  logo,
  playsVideos: true,
});

const krvAndroid = (agent: string): NativeChannel => ({
  makeKit: () => new Native_KRVAndroidSdk(agent),
  logo: 'login_logo_3_png',
  hearsReports: true,
  firstSystemWithEffects: 28,
});

const CHANNELS: Record<string, NativeChannel> = {
  kvxAndroid_2: kvx('kvxAndroid_2', 'login_logo_2_png'),
  kvxAndroid_3: kvx('kvxAndroid_2', 'login_logo_1_png'),
  kvxAndroid_4: kvx('kvxAndroid_3', 'login_logo_1_png'),
  deraderEDI: { makeKit: () => new Native_KRVIosSdk('deraderEDI'), hearsReports: true },
  zarazerAdadura: { ...krvAndroid('zarazerAdadura'), hasResourcePacks: true },
  rududuzUdadizi_2: krvAndroid('zarazerAdadura_huawei'),
};

/** An app that isn't known, as the app store's, logs in as the second publisher's do, and has nothing else. */
class LoginOnly extends Native_KVXAndroidSdk {
  override Init(): void {}
  override Pay(): void {}
  override getC2SOrderExt(): Record<string, string> {
    return {};
  }
}

const UNKNOWN: NativeChannel = { makeKit: () => new LoginOnly('kvxAndroid_2') };

export const channelOf = (name: string): NativeChannel =>
  (Object.hasOwn(CHANNELS, name) && CHANNELS[name]) || UNKNOWN;
