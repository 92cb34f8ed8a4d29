// The stand-in update server. What it publishes is chosen by the address: "/update/good", "/update/hostile" …
import type { Versions } from '#core/update/records';
import type { WebService } from './webServer';

const version = (text: string, update: string[]): Partial<Versions> => ({
  version: { version: text, update },
});

const PUBLISHED: Record<string, Partial<Versions>> = {
  /** Nothing new. */
  none: version('1.0.0', []),
  good: version('1.2.0', ['1.1.0/client.zip', '1.2.0/client.zip']),
  /** The first file never unpacks. */
  damaged: version('1.1.0', ['1.1.0/damaged.zip']),
  hostile: version('1.1.0', ['../../system.zip']),
  /** Something to load while the player plays, for the app that does so. */
  packs: { baseResVersion: { update: { zarazerAdadura: { '1.0': ['packs/summer.zip'] } } } },
  /** A new version, but no way to it. */
  stranded: version('2.0.0', []),
};

const FESTIVAL = { Title: 'Welcome back', Content: 'The river festival begins on Friday.' };
/** For most apps, and for those that have one in each language. */
const NOTICES = { 1: FESTIVAL, 2: FESTIVAL };

export const updates: WebService = {
  answer({ path }) {
    const [, kind = '', file = ''] = path.split('/');
    if (file === 'notic.json') return NOTICES;
    return file === 'allVersion.json' ? PUBLISHED[kind] : undefined;
  },
};
