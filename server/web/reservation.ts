// The stand-in reservation service: one post a message, answered by the request's own name.
// The game is open, so no client enters reservation mode; that feature adds its answers here.
import { openEnvelope } from '#protocol/frame';
import type { PosReplies, PosRequests } from '#protocol/reservation';
import { now } from '../game/players';
import { warnOnce } from '../warnings';
import type { WebService } from './webServer';

type Answers = { [Name in keyof PosRequests]?: (request: PosRequests[Name]) => PosReplies[Name] };

const answers: Answers = {
  C2S_Appoint: ({ Flag }) => ({ Flag, State: 0, SvrTime: now(), EndTime: 0 }),
};

export const reservation: WebService = {
  answer({ body }) {
    const reply = replyTo(body);
    return reply ? { success: true, data: JSON.stringify(reply) } : { success: false };
  },
};

function replyTo(body: string): object | null {
  const [name, request] = openEnvelope(decode(body)) ?? ['', null];
  if (Object.hasOwn(answers, name))
    return (answers[name as keyof Answers] as (request: unknown) => object)(request);
  warnOnce(`The reservation service has no answer to ${name || 'a post without a message'}`);
  return null;
}

function decode(body: string): string {
  try {
    return decodeURIComponent(body);
  } catch {
    return '';
  }
}
