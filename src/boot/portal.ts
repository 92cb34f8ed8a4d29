// Brings the adapter of the game portal that opened the page, and gives it what it may ask of the page.
import type { BootLoader, Portal, ShareMessage } from '#core/channel/Portal';
import { getPostData } from '#core/channel/payRecord';
import { urlValue } from '#core/runtime/urlValue';
import { retry } from './retry';

/** The portals of this deployment, by the name that stands in the address. */
const TABLE = 'resource/config/adapters.json';

interface Adapter extends ShareMessage {
  /** Its file beside the table. */
  script: string;
  /** The global object that it defines. */
  object: string;
}

type PortalAdapter = Portal & { Init(ready: () => void): void };

const globals = globalThis as unknown as Record<string, unknown>;

const getURLValue = (name: string, text = location.search): string | null =>
  urlValue(name, text.slice(text.indexOf('?') + 1));

/** Some portals are known by what they put on the page. */
function channelName(): string | null {
  if (getURLValue('fmPid') === '237') return 'gorvaWanba';
  if (globals['tovrnChannel'] === 'gorvaIos') return 'gorvaIos';
  const isWanba = globals['OPEN_DATA'] !== undefined || getURLValue('app') === 'QZ';
  return getURLValue('mySdk') ?? (isWanba ? 'gorvaWanba' : null);
}

/** The page starts alone where the portal isn't known, and not at all where its adapter is broken. */
export async function openPortal(loader: BootLoader): Promise<void> {
  const name = channelName();
  if (!name) return;
  const table = await retry(async () => (await fetch(TABLE)).json() as Promise<Record<string, Adapter>>);
  if (!Object.hasOwn(table, name)) {
    console.warn('error: sdk没有定义路径');
    return;
  }
  const { script, object, shared, origin } = table[name] as Adapter;
  Object.assign(loader, { getURLValue, PostRequestAction });
  Object.assign(globals, { getPostData, PostServer, GetServer, setVibrate });
  await new Promise<void>((ready) => {
    loader.loadSdkFinish = () => {
      const portal = globals[object] as PortalAdapter | undefined;
      if (!portal) {
        console.error('error: sdk没有定义变量');
        return;
      }
      loader.portal = Object.assign(portal, { shared, origin });
      portal.Init(ready);
    };
    void retry(() => loadScript(`resource/adapters/${script}?v=${Date.now()}`));
  });
}

function loadScript(address: string): Promise<void> {
  return new Promise((done, failed) => {
    const element = document.createElement('script');
    element.src = address;
    element.onload = () => done();
    element.onerror = () => {
      element.remove();
      failed(new Error(`${address} didn't load`));
    };
    document.body.append(element);
  });
}

// ---- for adapters --------------------------------------------------------------------------------------------------

/** Leaves for a page of the portal's. */
function PostRequestAction(address: string): void {
  const form = document.getElementById('myForm') as HTMLFormElement | null;
  if (!form) return;
  form.action = address;
  form.submit();
}

function PostServer(address: string, body: object, done: (answer: unknown) => void): void {
  const init = { method: 'POST', body: JSON.stringify(body) };
  void retry(() => fetch(address, init)).then(async (response) => {
    if (response.ok) done(await response.json());
    else alert(`${response.status}:${response.statusText}:服务器没有响应`);
  });
}

const setVibrate = (): boolean => navigator.vibrate?.(500);

function GetServer(address: string, done: (answer: string) => void): void {
  void fetch(address).then(
    async (response) => (response.ok ? done(await response.text()) : alert('服务器没有响应')),
    () => alert('服务器没有响应'),
  );
}
