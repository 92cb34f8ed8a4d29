// Hears what is played through a loudspeaker that only takes notes.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { resources, type Sound, type SoundChannel, stage, stepFrame, stopClock } from '#engine/index';
import { SceneConsts } from '#types/screens';
import { CGame } from '../hub/CGame';
import { SceneManager } from '../scenes/SceneManager';
import { csvMgr } from '../tables/csvMgr';
import { SoundControl } from './SoundControl';
import { SoundManager } from './SoundManager';

type Load = (sound: unknown, key: string) => void;
type Played = Pick<SoundChannel, 'stop' | 'volume'> & { key: string; loops: number };

/**
 * The channels that play now, in the order they started: stop takes a channel out, so the length
 * counts only what can still be heard.
 */
const heard: Played[] = [];
/**
 * Loads under way, by key. Nothing arrives until a test calls finishLoad, which lets it ask for
 * sounds in between.
 */
const loads = new Map<string, () => void>();
const loaded = new Set<string>();
const playing = (): string[] => heard.map(({ key }) => key);

const soundOf = (key: string): Pick<Sound, 'play'> => ({
  play(_position, loops = 1) {
    const channel = { key, loops, volume: 1, stop: () => heard.splice(heard.indexOf(channel), 1) };
    heard.push(channel);
    return channel as unknown as SoundChannel;
  },
});

const finishLoad = (key: string): void => loads.get(key)?.();

let sound: SoundManager;

beforeEach(() => {
  stopClock();
  // keyOf joins Name and File, so row 3 becomes click_mp3.
  csvMgr.txt.sound_txt = ['Id,Name,File', '1,city,mp3', '2,battle,mp3', '3,click,mp3', '11,start,mp3'].join(
    '\r\n',
  );
  vi.spyOn(resources, 'has').mockImplementation((key) => key.endsWith('_mp3'));
  vi.spyOn(resources, 'get').mockImplementation((key) => (loaded.has(key) ? soundOf(key) : null) as never);
  vi.spyOn(resources, 'release').mockImplementation((key) => void loaded.delete(key));
  vi.spyOn(resources, 'load').mockImplementation((key, done, owner) => {
    // The key counts as loaded before the callback runs, since loadedPlay fetches the sound
    // through resources.get again and plays nothing on null.
    loads.set(key, () => {
      loads.delete(key);
      loaded.add(key);
      (done as Load).call(owner, null, key);
    });
  });
  vi.spyOn(SceneManager.it(), 'getCurSceneConst').mockReturnValue(SceneConsts.City);
  sound = new SoundManager();
  // SoundControl reaches its manager through it(), which would otherwise keep one manager, with
  // its caches and switches, for all tests.
  vi.spyOn(SoundManager, 'it').mockReturnValue(sound);
});

afterEach(() => {
  vi.restoreAllMocks();
  // CGame is shared by the tests, and restoreAllMocks doesn't reset a plain field.
  CGame.IsOpenSound = true;
  for (const list of [heard, loaded, loads]) Array.isArray(list) ? list.splice(0) : list.clear();
});

// First: the managers of earlier tests would let go of their sounds, too.
test('what nobody has heard for three minutes is let go, but not the current music', () => {
  SoundControl.playBgm(SoundControl.music_default);
  SoundControl.playSoundE(SoundControl.sound_clientBtn);
  finishLoad('city_mp3');
  finishLoad('click_mp3');
  const minutes = (count: number): void => {
    for (let i = 0; i < count * 60; i++) stepFrame(1000);
  };
  minutes(2);
  // Renews the last use at minute 2. At minute 4 the click is 2 minutes old and stays; by minute 6
  // it has passed the 3 minutes and goes. The music, last used at the start, stays because it is
  // the current one.
  SoundControl.playSoundE(SoundControl.sound_clientBtn);
  minutes(2);
  expect(loaded.has('click_mp3')).toBe(true);
  minutes(2);
  expect([...loaded]).toEqual(['city_mp3']);
});

test('effects are heard in the city, and forced ones before it; their own switch silences all', () => {
  loaded.add('click_mp3').add('start_mp3');
  const tap = (force = false): void => SoundControl.playSoundE(SoundControl.sound_clientBtn, false, force);
  tap();
  expect(playing()).toEqual(['click_mp3']);
  CGame.IsOpenSound = false;
  tap();
  // From here on the player is outside the city, where the switch in CGame no longer matters and
  // only force lets an effect through.
  vi.mocked(SceneManager.it().getCurSceneConst).mockReturnValue(SceneConsts.Login);
  CGame.IsOpenSound = true;
  tap();
  expect(heard).toHaveLength(1);
  SoundControl.playSoundE(SoundControl.sound_initMusic, false, true);
  expect(playing()).toEqual(['click_mp3', 'start_mp3']);
  sound.setEffectOn(false);
  tap(true);
  expect(heard).toHaveLength(2);
});

test('taps while the first click loads give one click', () => {
  // The first request starts the load; the others find the key in _loadingCache and start nothing.
  for (let i = 0; i < 3; i++) SoundControl.playSoundE(SoundControl.sound_clientBtn);
  expect(heard).toHaveLength(0);
  finishLoad('click_mp3');
  expect(playing()).toEqual(['click_mp3']);
});

test('of two pieces of music only the last is heard, without end', () => {
  SoundControl.playBgm(SoundControl.music_default);
  SoundControl.playBgm(SoundControl.music_fight);
  // Battle is the current music by now, so loadedPlay passes the city's over.
  finishLoad('city_mp3');
  expect(heard).toHaveLength(0);
  finishLoad('battle_mp3');
  expect(heard.map(({ key, loops }) => [key, loops])).toEqual([['battle_mp3', 0]]);
});

test('music asked for while it is off plays when it is switched on, at the volume that was set', () => {
  loaded.add('city_mp3');
  sound.setBgOn(true);
  sound.setBgOn(false);
  SoundControl.playBgm(SoundControl.music_default);
  expect(heard).toHaveLength(0);
  // No channel is there to take the volume yet: start applies it when the music begins.
  sound.setBgVolume(0.3);
  sound.setBgOn(true);
  expect(heard).toMatchObject([{ key: 'city_mp3', volume: 0.3 }]);
  sound.setBgVolume(1.7);
  expect([heard[0]?.volume, sound.getBgVolume()]).toEqual([1, 1]);
  sound.setBgVolume(-2);
  expect(sound.getBgVolume()).toBe(0);
});

test('music asked for in the background is heard once the page is in front again', () => {
  loaded.add('battle_mp3');
  stage.tellActive(false);
  SoundControl.playBgm(SoundControl.music_fight);
  expect(heard).toHaveLength(0);
  stage.tellActive(true);
  // SoundManager kept the key in currBg; setBgOn plays it again, now that the stage is active.
  sound.setBgOn(true);
  expect(playing()).toEqual(['battle_mp3']);
});

test('what rings many times at once is heard as one', () => {
  loaded.add('click_mp3');
  const ring = (): void => SoundControl.playSoundE(SoundControl.sound_clientBtn);
  for (let mail = 0; mail < 20; mail++) ring();
  expect(heard).toHaveLength(1);
  // Exactly ECHO: 50 is not less than 50, so the next ring is heard. The 19 after the first came 0
  // ms after it and were dropped.
  stepFrame(50);
  ring();
  expect(heard).toHaveLength(2);
});

test('an exclusive effect ends the one before, the others play beside each other', () => {
  loaded.add('click_mp3').add('start_mp3');
  sound.playEffect('click_mp3', true);
  // Past ECHO, or the second click would be dropped.
  stepFrame(100);
  sound.playEffect('click_mp3');
  // Ends the first click, the one kept as exclusive; the second, begun without that, plays on.
  sound.playEffect('start_mp3', true);
  expect(playing()).toEqual(['click_mp3', 'start_mp3']);
  sound.stopEffect();
  expect(playing()).toEqual(['click_mp3']);
});
