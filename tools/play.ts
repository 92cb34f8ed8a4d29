// Lets a new ruler play by himself, and writes a film of it to .shots/, eight pictures in a row.
//   npm run play                          until he is stuck, for an hour of play at most
//   npm run play -- --chapter 4           until that chapter begins
//   npm run play -- --on                  goes on where he was the last time
//   npm run play -- --minutes 12 --film 10-12     pictures of each turn between these minutes, else three a minute
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { now, pass } from '../server/clock';
import { startServers } from '../server/main';
import { ensureBrowser } from './browser';
import { GamePage } from './GamePage';
import { buildTestPage, serveTestPage } from './testPage';
import { Film } from './walk/Film';
import { walk } from './walk/walk';

const { values } = parseArgs({
  options: {
    chapter: { type: 'string', default: '99' },
    minutes: { type: 'string', default: '60' },
    film: { type: 'string', default: '' },
    lang: { type: 'string', default: '2' },
    on: { type: 'boolean', default: false },
  },
});
const [from = 0, to = 0] = values.film.split('-').map((minute) => Number(minute) * 60);
/** Seconds of play between two pictures. */
const PAUSE = 20;

await ensureBrowser();
const dataFolder = '.shots/played';
if (!values.on) rmSync(dataFolder, { recursive: true, force: true });
mkdirSync(dataFolder, { recursive: true });

/** Who played the last time, and how many seconds his clock was ahead. */
const MEMORY = `${dataFolder}/ruler.json`;
const last = values.on ? JSON.parse(readFileSync(MEMORY, 'utf8')) : null;
const realNow = (): number => Math.floor(Date.now() / 1000);
if (last) pass(last.ahead);

const servers = await startServers({ port: 0, dataFolder });
const page = await buildTestPage();
const site = await serveTestPage(page, `localhost:${servers.loginPort}`, servers.httpPort);
const game = await GamePage.open(site.url, { language: values.lang, draws: false });
const guest = last ? servers.knownPlayer(last) : servers.newPlayer({ isNew: true });
const { name, password } = guest;
const film = new Film('.shots/play');
await game.enterAs(guest);
try {
  await walk(game, guest, {
    until: ({ user }) => user.Plot >= Number(values.chapter),
    minutes: Number(values.minutes),
    async watch(line, second) {
      console.log(line);
      writeFileSync(MEMORY, JSON.stringify({ name, password, ahead: now() - realNow() }));
      if (to > 0 ? second >= from && second <= to : second % PAUSE === 0)
        await film.add(await game.picture());
    },
  });
} catch (error) {
  console.error(String(error));
  process.exitCode = 1;
}
await film.add(await game.picture());
for (const strip of await film.end()) console.log(strip);
for (const error of new Set(game.errors)) console.error(error);
await game.close();
await site.close();
await servers.stop();
rmSync(page, { recursive: true });
process.exit();
