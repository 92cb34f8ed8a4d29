/*
 * Checks the numbers and names that `aboutItem` fills into a description.
 */
import { expect, test, vi } from 'vitest';
import '../index';
import { LMgr } from '#core/language/LMgr';
import { useTables } from '../testing';
import { itemInfo } from './itemInfo';
import { aboutItem } from './names';

test('chests tell what is in them, books how much they teach', () => {
  // Joins a text and its arguments with blanks, so the result shows what was passed.
  vi.spyOn(LMgr, 'TargsStr').mockImplementation((text, ...args) => [text, ...args].join(' '));
  useTables({
    Item: [
      { Id: 1, Name: 'chest', Description: 'brings', UseGain: 1 },
      { Id: 2, Name: 'timber', Description: 'builds', UseGain: 0 },
      { Id: 3, Name: 'book', Description: 'teaches', UseGain: 300 },
    ],
    dropItem: [{ Id: 1, Reward: [[2, 5000]] }],
  } as never);
  const about = (id: number): string => {
    const row = itemInfo(id)?.row;
    return row ? aboutItem(row) : '';
  };
  // The chest's `UseGain` leads to drop 1; the book's 300 leads to no drop and is the amount
  // itself. Its item name is empty, which leaves a blank to trim.
  expect([about(1), about(3).trim()]).toEqual(['brings 5000 timber', 'teaches 300']);
});
