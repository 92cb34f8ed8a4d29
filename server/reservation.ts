// The stand-in reservation service: one HTTP post a message, answered by the request's own name.
// The game is open, so no client enters reservation mode; that feature adds its answers here.
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { openEnvelope } from '#protocol/frame';
import type { PosReplies, PosRequests } from '#protocol/reservation';
import { now } from './game/players';
import { warnOnce } from './warnings';

/**
 * Every entry is optional, so a request without one still compiles and ends in the warning of
 * `answer`.
 */
type Answers = { [Name in keyof PosRequests]?: (request: PosRequests[Name]) => PosReplies[Name] };

const answers: Answers = {
  C2S_Appoint: ({ Flag }) => ({ Flag, State: 0, SvrTime: now(), EndTime: 0 }),
};

export async function startReservationService(
  port: number,
): Promise<{ port: number; stop(): Promise<void> }> {
  // A request without an answer also gets status 200; only `success` tells the difference. `data`
  // is JSON inside JSON, so the receiver has to parse twice.
  const http = createServer(async (request, response) => {
    const reply = answer(await bodyOf(request));
    const content = reply ? { success: true, data: JSON.stringify(reply) } : { success: false };
    response.writeHead(200, { 'content-type': 'application/json', 'access-control-allow-origin': '*' });
    response.end(JSON.stringify(content));
  });
  // Without the `error` handler a port already in use would leave the start waiting instead of
  // rejecting.
  await new Promise<void>((done, failed) => http.once('error', failed).listen(port, done));
  return {
    port: (http.address() as AddressInfo).port,
    // `close` takes no new connections and calls back once the open ones have ended, so `stop` can
    // wait for them.
    stop: () => new Promise((done) => http.close(() => done())),
  };
}

function answer(body: string): object | null {
  const [name, request] = openEnvelope(decode(body)) ?? ['', null];
  // An own entry is required, because a plain lookup would also find inherited names such as
  // `toString`.
  if (Object.hasOwn(answers, name))
    return (answers[name as keyof Answers] as (request: unknown) => object)(request);
  warnOnce(`The reservation service has no answer to ${name || 'a post without a message'}`);
  return null;
}

function decode(body: string): string {
  try {
    // Malformed escapes such as `%zz` make this throw.
    return decodeURIComponent(body);
  } catch {
    return '';
  }
}

async function bodyOf(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  // Joined before decoding, since a character of several bytes may be split between two chunks.
  return Buffer.concat(chunks).toString();
}
