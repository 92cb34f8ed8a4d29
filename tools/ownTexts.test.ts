import { expect, test } from 'vitest';
import { namesIn } from './ownTexts';

test('texts that code and layouts name by a key are found, also by its beginning', () => {
  const isNamed = namesIn([
    "// It isn't there\ntell('mail.sent', name); title: '@mail.help',",
    "const BOUND = 'It is bound!';",
    `LMgr.TC(\`menu.\${type}\`) + LMgr.TC(\`chest\${tier}\`)`,
  ]);
  const named = ['mail.sent', 'mail.help', 'menu.4', 'menu.award', 'chest3', 'It is bound!'];
  expect([...named, 'mail.sent.text', 'menu.other.1', 'It is'].filter(isNamed)).toEqual(named);
});
