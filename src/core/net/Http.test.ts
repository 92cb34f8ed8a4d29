/*
 * Runs Http and `askReservation` against a real HTTP server on this machine. The server notes each
 * post in `posts` and takes its reply from the front of `answers`, so a test lists the replies in
 * the order in which it expects the posts. Network answers need real time while the engine's clock
 * is stopped, so `until` polls and steps frames in turn.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { stepFrame, stopClock } from '#engine/index';
import { openEnvelope } from '#protocol/frame';
import { ChannelMgr } from '../channel/ChannelMgr';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { askReservation } from './askReservation';
import { Http } from './Http';

const posts: [name: string, message: Record<string, unknown>][] = [];
/** Answers by turn; null: the connection breaks. */
const answers: (object | null)[] = [];
let service: Server;

beforeAll(async () => {
  stopClock();
  service = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    // Undoes what Http does to a body: the envelope is encoded as a URI component.
    posts.push(openEnvelope(decodeURIComponent(Buffer.concat(chunks).toString())) as (typeof posts)[number]);
    const answer = answers.shift();
    // The answer is JSON inside JSON, as Http parses the reply first and then its `data`.
    if (answer) response.end(JSON.stringify({ success: true, data: JSON.stringify(answer) }));
    else request.socket.destroy();
  });
  // Port 0 lets the system choose a free one, which the address then tells.
  await new Promise<void>((done) => service.listen(0, done));
  GameConfig.config = { httpUrl: `http://localhost:${(service.address() as AddressInfo).port}` };
});

afterAll(() => service.close());

async function until(condition: () => boolean): Promise<void> {
  await expect
    .poll(() => {
      // Half a second of game time per poll brings waiting timers due.
      stepFrame(500);
      return condition();
    })
    .toBe(true);
}

test('one post at a time, with the token once there is one; a lost one lets the next go', async () => {
  const replies: number[] = [];
  CGame.posmsg.on('C2S_Share', ({ ShareNum = 0 }) => replies.push(ShareNum), replies);
  ChannelMgr.it().setPostTokey('t7');
  // The second share meets the null and is lost, so the handler hears 1 and 3; the last answer is
  // for the login, which goes without the token although one is set.
  answers.push({ Ret: 1, ShareNum: 1 }, null, { Ret: 1, ShareNum: 3 }, { Ret: 1 });
  const lost = vi.fn();
  for (let i = 0; i < 3; i++) Http.it().send('C2S_Share', {}, lost);
  Http.it().send('C2S_Login', { OpenId: 'o', UId: 'u', InviteId: '' });
  await until(() => posts.length === 4 && replies.length === 2);
  expect(replies).toEqual([1, 3]);
  expect(lost).toHaveBeenCalledOnce();
  expect(posts.map(([name, message]) => [name, message['Token']])).toEqual([
    ['C2S_Share', 't7'],
    ['C2S_Share', 't7'],
    ['C2S_Share', 't7'],
    ['C2S_Login', undefined],
  ]);
});

test('a start that waits for the reservation service asks again until it answers', async () => {
  const done = vi.fn();
  // Each try uses up one entry, so the third is the first to get an answer.
  answers.push(null, null, { State: 2, SvrTime: 1_700_000_000 });
  askReservation(done);
  await until(() => done.mock.calls.length === 1);
  expect(ChannelMgr.it().getServerYuYue()).toBe(2);
});
