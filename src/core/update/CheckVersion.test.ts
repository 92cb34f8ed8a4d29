/*
 * Runs the update check against a fake app, from the first question about the server up to the
 * start of the game or a download. The fake writes down what it is asked in `calls` and keeps the
 * registered callbacks in `answers`, through which a test replies as the app would. What the
 * update server offers must stand in `published` before `check` is called. Local records and
 * server answers arrive synchronously, so the outcome can be read as soon as `check` returns.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { http, resources } from '#engine/index';
import { ChannelMgr } from '../channel/ChannelMgr';
import { Host } from '../channel/Host';
import { page } from '../channel/page';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { LoadAsync } from '../resources/LoadAsync';
import { CheckVersion } from './CheckVersion';
import type { Versions } from './records';

const CHANNEL = 'zarazerAdadura';
const packs = (files: string[]) => ({ update: { [CHANNEL]: { '1.0': files } } });

let calls: string[];
let answers: Map<string, (text: string) => void>;
let published: Partial<Versions>;

beforeEach(() => {
  calls = [];
  answers = new Map();
  page.nativeBridge = {
    call: (name, text) => calls.push(text ? `${name} ${text}` : name),
    addCallback: (name, answer) => answers.set(name, answer),
  };
  // Already set, so that bringing up the update page doesn't register the game's listeners and
  // panels.
  CGame.initRegistered = true;
  vi.spyOn(CGame, 'ui', 'get').mockReturnValue({ hidePanelByName: () => {} } as unknown as typeof CGame.ui);
  vi.spyOn(LoadAsync.it(), 'loadList').mockImplementation((_, done, owner) => done.call(owner));
  vi.spyOn(http, 'getJson').mockImplementation((url, done) =>
    url.includes('allVersion') ? done(200, published) : done(404, undefined),
  );
  resources.put('version_json', { version: '1.0.0', limitDownTime: 1000, limitDownTimeAdds: 0.5 });
  resources.put('baseResversion_json', packs([]));
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  ChannelMgr.it().host = new Host();
  GameConfig.config = null;
  delete page.nativeBridge;
});

/** Begins a check in an app; tells whether the start has gone on. */
function check(root = 'https://updates', net = 'hasNet'): () => boolean {
  const started = vi.fn();
  new CheckVersion().init(started);
  answers.get('n2c_url')?.(root);
  // A root without https ends the check before the network is asked about; then there is no
  // question to answer.
  if (calls.at(-1) === 'c2n_checknet') answers.get('n2c_checknet')?.(net);
  return () => started.mock.calls.length > 0;
}

const asked = (): boolean => vi.mocked(http.getJson).mock.calls.length > 0;

test('without a network, without https or under review the installed client starts', () => {
  published = { version: { version: '2.0.0', update: ['2.zip'], tiShenVersion: { store: { '1.0': true } } } };
  expect(check('https://updates', 'none')()).toBe(true);
  expect(check('http://updates')()).toBe(true);
  expect(asked()).toBe(false);
  Object.assign(ChannelMgr.it().host, { channelName: 'store', packageVersion: '1.0' });
  expect(check()()).toBe(true);
  expect(asked()).toBe(true);
  // The prefix also covers the limit and speed calls, so nothing about a download may have been
  // said.
  expect(calls.filter((call) => call.startsWith('c2n_loadgame'))).toEqual([]);
});

test('what is missing loads before the start; what can wait loads behind the game, with a part of the line', () => {
  vi.useFakeTimers();
  Object.assign(ChannelMgr.it().host, {
    channelName: CHANNEL,
    packageVersion: '1.0',
    hasResourcePacks: true,
  });
  published = { version: { version: '1.1.0', update: ['1.zip', '2.zip'] } };
  expect(check()()).toBe(false);
  expect(calls.at(-1)).toBe('c2n_loadgame 1.zip&2.zip&');
  published = { baseResVersion: packs(['summer.zip']) };
  expect(check()()).toBe(true);
  expect(calls.slice(-2)).toEqual([
    'c2n_loadgameLimit {"downLimit":0,"downType":2}',
    'c2n_loadgame summer.zip&',
  ]);
  // The first report at 0 ms opens the window of 1000 ms and isn't counted itself. 300 at 600 ms
  // becomes the greatest value. 900 at 1200 ms closes the window without counting, so the limit is
  // 300 * 0.5 = 150.
  for (const loaded of [100, 300, 900]) {
    answers.get('n2c_loadprogress')?.(`${loaded}&1000`);
    vi.advanceTimersByTime(600);
  }
  expect(calls.at(-1)).toBe('c2n_loadgameSpeed {"downLimit":150}');
});
