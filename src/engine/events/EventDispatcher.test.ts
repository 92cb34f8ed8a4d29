/*
 * Checks who hears an event and in what order. Each test makes a fresh dispatcher, lets listeners
 * write into an array or a mock, and compares that record once the events are over. Events run
 * within `emit`, so nothing has to be awaited.
 */
import { expect, test, vi } from 'vitest';
import { EventDispatcher } from './EventDispatcher';

const make = () => new EventDispatcher<{ hit: [number]; miss: [] }>();

test('a listener is its function and owner: it runs once, in the order added, until both are removed', () => {
  const events = make();
  const heard: string[] = [];
  class Owner {
    constructor(readonly name: string) {}
    hear(power: number): void {
      heard.push(`${this.name}${power}`);
    }
  }
  const [a, b] = [new Owner('a'), new Owner('b')];
  events.on('hit', b.hear, b).on('hit', a.hear, a).on('hit', b.hear, b);
  events.emit('hit', 1);
  // Without its owner `a.hear` matches no entry, so this first `off` changes nothing and `a2` is
  // still heard.
  events.off('hit', a.hear).off('hit', b.hear, b);
  events.emit('hit', 2);
  events.offAll(a);
  expect(heard).toEqual(['b1', 'a1', 'a2']);
  expect(events.has('hit')).toBe(false);
});

test('listeners that change the list: one removed still runs, one added waits for the next event', () => {
  const events = make();
  const heard: string[] = [];
  const late = () => heard.push('late');
  const last = () => heard.push('last');
  events.once('miss', () => {
    heard.push('first');
    events.off('miss', last).on('miss', late);
    // Removing `last` emptied the list, so `late` began a new one: this inner event reaches `late`
    // alone, then the outer run goes on to `last`.
    if (heard.length === 1) events.emit('miss');
  });
  events.on('miss', last);
  events.emit('miss');
  expect(heard).toEqual(['first', 'late', 'last']);
});

test('a listener that fails stops nobody else', () => {
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
  const events = make();
  const hear = vi.fn();
  events.on('miss', () => {
    throw new Error('broken window');
  });
  events.on('miss', hear).emit('miss');
  expect(hear).toHaveBeenCalledOnce();
  expect(complain).toHaveBeenCalledOnce();
  complain.mockRestore();
});
