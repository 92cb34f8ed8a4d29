import { expect, test } from 'vitest';
import { AttributeData } from './AttributeData';
import { AttributeValue } from './AttributeValue';

test('a push changes only the attributes that it names', () => {
  const attributes = new AttributeData({ MarchNum: 200, Hospital: 50_000, BAtt: 1500 });
  attributes.formatFromData({ MarchNum: 300 });
  attributes.addAttr({ BAtt: '500' }, 2);
  expect(attributes.getAttr('MarchNum')).toBe(300);
  expect([attributes.getData('Hospital', false), attributes.getData('BAtt', false)]).toEqual([5, 0.25]);
  expect(attributes.getFirstValue()).toMatchObject({ key: 'BAtt', value: 2500 });
});

test.each([
  ['MarchNum', 30, '30'],
  ['Hospital', 50_000, '5'],
  ['Hospital', 999, '0.09'],
  ['BAtt', 1234, '12.34%'],
  ['BAtt', 57, '0.57%'],
  ['BAtt', -250, '-2.5%'],
])('%s %i is written %s', (key, value, text) => {
  expect(new AttributeValue(key, value).getValueString()).toBe(text);
});
