// Each thing has one name in each language: see "Words" in docs/style.md.
import { expect, test } from 'vitest';
import { readTexts } from './build/readTexts';

/** What things were called before, by the order of the languages. */
const FORMER_NAMES = [
  /君主|主城|帝都|公会|监狱|自动狩猎|黑暗堡垒/,
  /君主|主城|帝都|公會|監獄|自動狩獵|黑暗堡壘|服務器/,
  /\b(city hall|main city|guilds?|diamonds?|gift shop|barracks|automatic hunting)\b/i,
  /君主|主城|城主府|皇城|元宝|連盟|ギルド|ダイヤ|兵舎|サーバー(間|対抗)/,
  /سبائك|الصيد الكبير|حرب العوالم/,
];

test('things are called by their one name', () => {
  const others = readTexts().flatMap(([key, ...versions]) =>
    versions.filter((text, language) => FORMER_NAMES[language]?.test(text)).map((text) => `${key}: ${text}`),
  );
  expect(others).toEqual([]);
});

/** The sign of a building, and the title of its window. */
const TITLES = {
  'build.1': '21115',
  'build.2': '21116',
  'build.3': '21117',
  'build.5': '20111',
  'build.9': '20204',
  'build.10': 'tax.title',
  'build.12': '20133',
  'build.13': '30027',
  'build.14': '20132',
  'build.15': '30075',
  'build.17': '52601',
  'build.18': '20978',
  'build.19': '20600',
  'build.21': '20131',
  'build.22': '21061',
  'build.23': '52521',
  'build.24': '21342',
  'build.25': '21445',
};

test('a building is called what its sign says in its own window', () => {
  const texts = new Map(readTexts().map(([key, ...versions]) => [key, versions]));
  for (const [sign, title] of Object.entries(TITLES)) expect(texts.get(title)).toEqual(texts.get(sign));
});
