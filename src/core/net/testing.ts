// The far end of the one connection, for tests and measurements: it takes the place of the browser's WebSocket.
import { stepFrame, utf8Decode, utf8Encode } from '#engine/index';
import { envelope, scramble } from '#protocol/frame';
import { Net } from './Net';

/** Bytes as they travel. */
export function frameOf(name: string, message: object): ArrayBuffer {
  const bytes = utf8Encode(envelope(name, message));
  scramble(bytes);
  return bytes.buffer as ArrayBuffer;
}

export class FarEnd {
  /** One for each dial, the latest last. */
  static readonly dialled: FarEnd[] = [];
  readonly OPEN = 1;
  readyState = 0;
  /** Envelopes that the client sent. */
  readonly received: string[] = [];
  onopen: () => void = () => {};
  onclose: () => void = () => {};
  onerror: () => void = () => {};
  onmessage: (event: { data: ArrayBuffer }) => void = () => {};

  constructor(readonly url: string) {
    FarEnd.dialled.push(this);
  }

  static get latest(): FarEnd {
    return FarEnd.dialled.at(-1) as FarEnd;
  }

  open(): void {
    this.readyState = 1;
    this.onopen();
  }

  say(name: string, message: object): void {
    this.onmessage({ data: frameOf(name, message) });
  }

  /** The client's bytes. */
  send(bytes: Uint8Array): void {
    const text = bytes.slice();
    scramble(text);
    this.received.push(utf8Decode(text));
  }

  /** The client hangs up; the far end agrees with `drop`. */
  close(): void {
    this.readyState = 2;
  }

  drop(): void {
    this.readyState = 3;
    this.onclose();
  }
}

/** A fresh line of the game's own connection, as after a login: questions asked from here on wait for their answers. */
export function openLine(): FarEnd {
  globalThis.WebSocket = FarEnd as never;
  const connection = Net.getConnection();
  if (connection.getIsConnect()) {
    connection.closeSocket(false);
    FarEnd.latest.drop();
    stepFrame();
  }
  connection.connect('game.example', 1);
  stepFrame();
  FarEnd.latest.open();
  return FarEnd.latest;
}
