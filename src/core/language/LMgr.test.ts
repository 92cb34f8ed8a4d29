/*
 * Runs the language code on small tables held in memory, from number to key to text with its
 * arguments, and checks what the chosen language changes. The modules keep their state between
 * tests: the texts go in once beforehand, and `LMgr.init()` runs inside the first test. Later
 * lookups by number need that call, so the order of tests matters.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { AFTools, storage } from '#engine/index';
import { GameConfig } from '../config/GameConfig';
import { App } from '../hub/App';
import { CMath } from '../runtime/CMath';
import { csvMgr } from '../tables/csvMgr';
import { GameMultilingual } from './GameMultilingual';
import { LMgr } from './LMgr';
import { inItsDirection } from './playerText';

/**
 * 4 is missing from the default list and 9 has no row, so `vuzevazA5` ends up offering only `ar`.
 */
const SETTINGS = {
  DefaultLanguageList: [0, 2],
  LanguageList: [
    [0, '简体中文', 'cn', 0, 0],
    [2, 'English', 'en', 0, 1],
    [4, 'عربية', 'ar', 1, 1],
  ] as [number, string, string, number, number][],
  ChannelLanguages: [{ name: 'vuzevazA5', default: 4, list: [4, 9] }],
};

function choose(language: string | null): void {
  vi.spyOn(storage, 'get').mockReturnValue(language);
  GameMultilingual.initConfig(SETTINGS);
}

beforeAll(() => {
  const texts = [
    'Key,Value',
    'greet,"Hello {0},<br>you have {1} of {0}"',
    'gold,Gold',
    'mail.title,{0} gave you {1}',
    '10102,fine',
    'cries,"[""Charge!<br>Now!"",""Hold!""]"',
  ];
  GameMultilingual.initLanguageData(texts.join('\r\n'));
  // 10102 has an empty value, so `keyOf` falls back to the number itself, which is also a key
  // among the texts: `fine`.
  csvMgr.txt['clientlanguage_txt'] = 'Id,Value\r\n10101,greet\r\n10102,\r\n10103,cries\r\n';
});
afterEach(() => vi.restoreAllMocks());

test('a text is found by its number or key; what is missing shows as itself', () => {
  // No ids are read yet, so 10101 is taken as a key, has no text and comes back as itself.
  expect(LMgr.TN(10101)).toBe('10101');
  LMgr.init();
  expect(LMgr.TN(10101)).toBe('Hello {0},\nyou have {1} of {0}');
  expect([LMgr.TN(10102), LMgr.TN(10105), LMgr.TC('no.<br>key')]).toEqual(['fine', '10105', 'no.\nkey']);
});

test('a list is read before its breaks become lines', () => {
  expect(LMgr.list(LMgr.keyOf(10103))).toEqual(['Charge!\nNow!', 'Hold!']);
});

test('arguments stand where the text wants them, letter by letter', () => {
  // In a plain replacement string `$&` would mean the matched text; `fill` passes a function, so
  // it stays as typed.
  expect(LMgr.Targs(10101, '$&', 5)).toBe('Hello $&,\nyou have 5 of $&');
  // Arguments go in one after another: `a{0}b` becomes `a{1}b`, then `axb`.
  expect(LMgr.TargsStr('a{0}b', '{1}', 'x')).toBe('axb');
  expect(LMgr.TargsStr('a{0}b')).toBe('a{0}b');
  expect(LMgr.TargsStr_2('{who} in {where}', { who: 'Lin', where: 'town' })).toBe('Lin in town');
  expect(LMgr.getComText('mail.title|#12|gold')).toBe('12 gave you Gold');
});

test('the chosen language sets the direction of texts and the form of numbers', () => {
  choose('4');
  expect([AFTools.textRTL, App.isRTFModel, CMath.IsEnNumber]).toEqual([true, true, true]);
  choose('0');
  expect([AFTools.textRTL, App.isRTFModel, CMath.IsEnNumber]).toEqual([false, false, false]);
  expect(GameMultilingual.getCurrentResConfigPath()).toBe('language_cn.res.json');
  // 7 has no row: `initConfig` returns before it touches the direction, but `current` is already
  // 7, so no name is found.
  choose('7');
  expect(GameMultilingual.getCurrentResConfigPath()).toBe('');
});

test('a channel offers its own languages, others the common ones', () => {
  choose(null);
  const offered = (channel?: string): string[] =>
    GameMultilingual.getLanguageList(channel).map(({ exName }) => exName);
  expect([offered(), offered('vuzevazA5'), offered('other')]).toEqual([['cn', 'en'], ['ar'], ['cn', 'en']]);
});

test('texts of failures come in the chosen language where there is one, before any table', () => {
  expect(GameConfig.getError(10014)).toBe('');
  GameConfig.config = { errorCode: { 0: { 10014: '服务器维护中', 10019: '断线' }, 2: { 10014: 'Repair' } } };
  choose('2');
  expect([GameConfig.getError(10014), GameConfig.getError(10019)]).toEqual(['Repair', '断线']);
  choose('1');
  expect(GameConfig.getError(10014)).toBe('服务器维护中');
});

test('sentences of players run in their own direction', () => {
  const marked = (text: string): string => inItsDirection(text).replace('\u200e', '>').replace('\u200f', '<');
  const texts = ['Well done!', '(مرحبًا!)', '哈哈！', '12, 34'];
  expect(texts.map(marked).map((text) => text[0])).toEqual(['W', '<', '哈', '1']);
  AFTools.textRTL = true;
  expect(texts.map(marked).map((text) => text[0])).toEqual(['>', '(', '>', '1']);
  const wrapped = inItsDirection('On we go. (Now!)').replaceAll('\u200e', '>');
  expect(wrapped, 'wherever a line ends').toBe('>On we go.> >(Now!)>');
  // `restoreAllMocks` undoes spies only; this flag was assigned directly and would stay set.
  AFTools.textRTL = false;
});
