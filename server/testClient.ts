// A bare client for tests of the servers: sends messages and collects what comes back, in order and as
// the game's client understands it.
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { completeMessage } from '#core/net/typedMessages';
import { envelope, openEnvelope, scramble } from '#protocol/frame';

type Messages = object;

export class TestClient<Requests extends Messages, Replies extends Messages> {
  readonly #socket: WebSocket;
  readonly #received: [name: string, message: unknown][] = [];
  /** Ends the wait for news, if there is one. */
  #wake = () => {};
  closed = false;

  private constructor(port: number) {
    this.#socket = new WebSocket(`ws://localhost:${port}`);
    this.#socket.on('message', (data: Buffer) => {
      scramble(data);
      const [name, message] = openEnvelope(data.toString())!;
      completeMessage(name, message);
      this.#received.push([name, message]);
      this.#wake();
    });
    this.#socket.on('close', () => {
      this.closed = true;
      this.#wake();
    });
  }

  static async connect<Requests extends Messages, Replies extends Messages>(port: number) {
    const client = new TestClient<Requests, Replies>(port);
    await once(client.#socket, 'open');
    return client;
  }

  /** Sends a request and waits for a reply; what came before it is dropped. */
  async ask<Request extends keyof Requests & string, Reply extends keyof Replies & string>(
    name: Request,
    message: Requests[Request] & object,
    reply: Reply,
  ): Promise<Replies[Reply]> {
    this.send(name, message);
    return this.receive(reply);
  }

  send<Request extends keyof Requests & string>(name: Request, message: Requests[Request] & object): void {
    this.sendBytes(Buffer.from(envelope(name, message)));
  }

  sendBytes(bytes: Buffer): void {
    scramble(bytes);
    this.#socket.send(bytes);
  }

  async receive<Reply extends keyof Replies & string>(name: Reply): Promise<Replies[Reply]> {
    for (;;) {
      const next = this.#received.shift();
      if (next?.[0] === name) return next[1] as Replies[Reply];
      if (next) continue;
      if (this.closed) throw new Error(`Closed before ${name} came`);
      await new Promise<void>((done) => {
        this.#wake = done;
      });
    }
  }

  /** Names of the messages that wait to be read. */
  get waiting(): string[] {
    return this.#received.map(([name]) => name);
  }

  async untilClosed(): Promise<void> {
    if (!this.closed) await once(this.#socket, 'close');
  }

  close(): void {
    this.#socket.close();
  }
}
