// The hosts that the page can be tried in: "?host=ads". They stand on the page before the client starts.
import type { HostPage } from '../../src/core/channel/page';
import { installMiniGame } from './miniGame';
import { installShell } from './nativeShell';
import { installPortal } from './portal';
import { installQuickGame } from './quickGame';

const page = globalThis as HostPage;
const app =
  (channel: string, name = 'com.example.game') =>
  (): void =>
    installShell(page, { package: name, channel });

const HOSTS: Record<string, () => void> = {
  /** The main publisher's apps, the second one's with videos, and the build of the app store. */
  native: app('rududuzUdadizi_2'),
  packs: app('zarazerAdadura'),
  ads: app('kvxAndroid_2'),
  store: app('store', 'com.mirtashen.quorvalen.gp'),
  chat: () => installMiniGame(page),
  shortVideo: () => installMiniGame(page, true),
  quick: () => installQuickGame(page),
  portal: installPortal,
};

const name = new URLSearchParams(location.search).get('host') ?? '';
const install = HOSTS[name];
if (install) install();
else console.error(`No host "${name}". There are: ${Object.keys(HOSTS).join(', ')}`);
