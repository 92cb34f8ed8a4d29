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
