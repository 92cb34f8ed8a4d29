// An icon of the main screen is drawn by its number: its text, its picture and the page that shows it stand elsewhere.
import { expect, test } from 'vitest';
import '#data/index';
import { HUDMenuType } from '#types/cdef/screens';
import { pictures } from '../../../content/art/HudRes';
import { readTexts } from '../../../content/build/readTexts';
import { collect } from '../../../content/ui/collect';
import { describePackage } from '../../../content/ui/form/describe';
import { leftIcons } from './leftIcons';
import { rightIcons } from './rightIcons';

/** It shows the picture of the next feature. */
const OWN_PICTURE = HUDMenuType.Type_100;

test('each icon at the edges has a text and a picture', async () => {
  const { components } = describePackage('HudRes', (await collect()).get('HudRes') ?? []);
  const icon = components.find(({ name }) => name === 'HUDMenuIcon');
  const shown = icon?.children.find(({ name }) => name === 'imgIcon')?.pages?.[0]?.icon ?? {};
  const drawn = Object.keys(pictures).map((name) => `ui://HudRes/${name}`);
  const texts = readTexts().map(([key]) => key);
  for (const { type } of [...leftIcons, ...rightIcons]) {
    expect(texts, 'texts/hud.tsv').toContain(`hud.menu.${type}`);
    if (type === OWN_PICTURE) continue;
    expect(Object.keys(shown), 'pages of HUDMenuIcon').toContain(`${type}`);
    expect(drawn, 'art/HudRes').toContain(shown[type]);
  }
});
