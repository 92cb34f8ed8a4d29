/*
 * Runs a version table through a faked `http.getJson` and reads the results back from the hook
 * that `initVersion` sets on `resources`.
 */
import { expect, test, vi } from 'vitest';
import { http, resources } from '#engine/index';
import { ResVersionManager } from './ResVersionManager';

test('files have the version of the table, others a new one each time', () => {
  // Answers within the call, so the table is in place without awaiting.
  vi.spyOn(http, 'getJson').mockImplementation((_url, done) => done(200, { 'resource/a.json': '12' }));
  const start = vi.fn();
  ResVersionManager.it().loadConfig('versions.json', start, {});
  ResVersionManager.it().initVersion();
  expect(start).toHaveBeenCalledOnce();
  expect(resources.versionOf?.('resource/a.json')).toBe('12');
  expect(resources.versionOf?.('resource/b.json')).not.toBe(resources.versionOf?.('resource/b.json'));
});
