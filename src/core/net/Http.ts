// The reservation service, which is asked over HTTP: one post at a time, so that answers keep the order of questions.
import { http } from '#engine/index';
import { envelope } from '#protocol/frame';
import type { PosReplies, PosRequests } from '#protocol/reservation';
import { ChannelMgr } from '../channel/ChannelMgr';
import { GameConfig } from '../config/GameConfig';
import { CGame } from '../hub/CGame';
import { parseJson } from '../runtime/parseJson';
import { logMessage } from './messageLog';
import { completePost } from './typedMessages';

export type PostName = keyof PosRequests & keyof PosReplies;

/** The service gives the token with the answer to this one. */
const LOGIN = 'C2S_Login';
/** ms after which a post counts as lost. */
const PATIENCE = 15_000;

interface Post {
  name: PostName;
  message: object;
  lost?: (() => void) | undefined;
}

export class Http {
  private static readonly instance = new Http();
  private readonly waiting: Post[] = [];
  private underWay = false;
  private address = '';

  static it(): Http {
    return Http.instance;
  }

  /** `lost`: no answer came, or a refusal, or one that says nothing. */
  send<Name extends PostName>(name: Name, message: PosRequests[Name], lost?: () => void): void {
    this.waiting.push({ name, message, lost });
    this.next();
  }

  private next(): void {
    const post = this.underWay ? undefined : this.waiting.shift();
    if (!post) return;
    this.underWay = true;
    const token = post.name === LOGIN ? '' : ChannelMgr.it().getPostTokey();
    const message = { ...post.message, ...(token && { Token: token }), timestamp: Date.now() };
    const body = encodeURIComponent(envelope(post.name, message));
    logMessage('sendMsg', post.name, message, body.length);
    this.address ||= serviceAddress();
    const done = (status: number, text: string): void => this.onAnswer(post, status, text);
    http.postText(this.address, body, 'text/plain;charset=utf-8', done, PATIENCE);
  }

  /** Lost and refused posts are given up: who needs an answer asks again. */
  private onAnswer({ name, lost }: Post, status: number, text: string): void {
    this.underWay = false;
    const { success = false, data = '' } = (parseJson(text) ?? {}) as { success?: boolean; data?: string };
    const reply = success === true ? parseJson(data) : undefined;
    if (success !== true) console.warn(`Post Msg Fail:${text}`, name, status);
    if (reply === undefined) lost?.();
    else {
      logMessage('getMsg', name, reply, data.length);
      completePost(name, reply);
      CGame.posmsg.dispatch(name, reply);
    }
    this.next();
  }
}

const serviceAddress = (): string =>
  GameConfig.getHttpUrl(ChannelMgr.it().isWxGameAc() || globalThis.location?.protocol === 'https:');
