// The one socket to the login server and then to the game server.
import { delay, Socket, utf8Decode, utf8Encode } from '#engine/index';
import { envelope, openEnvelope, scramble } from '#protocol/frame';
import type { S2C_Close } from '#protocol/index';
import { CGame } from '../hub/CGame';
import { logMessage } from './messageLog';
import { questions } from './questions';
import { completeMessage } from './typedMessages';

/** About 15 seconds. */
const MOST_UNANSWERED = 8;

type Callback = (() => void) | null;
interface Address {
  host: string;
  port: number;
}

/** Who knows what a lost line means for the player. */
export interface LineWatcher {
  onClose(): void;
  /** Nobody asked for this close. `mayReturn`: the server didn't throw the player out. */
  onLost(mayReturn: boolean): void;
  onError(): void;
}

function dial(socket: Socket, { host, port }: Address): void {
  if (/wss?:\/\//.test(host)) socket.connectUrl(`${host}/${port}`);
  else socket.connect(host, port);
}

export class Connection {
  private socket = new Socket();
  /** A line that was dialled ahead; null once it's taken or has failed. */
  private spare: { socket: Socket; address: Address } | null = null;
  private open = false;
  private closing = false;
  /** Someone asked for a connection while the last one was still closing. */
  private dialsAfterClose = false;
  /** When off, a close shows nothing and reconnects nowhere. */
  private active = true;
  private actOnClose = false;
  private mayReturn = true;
  /** Heartbeats since the last word from the server. */
  private unanswered = 0;
  private address: Address | null = null;
  private onOpen: Callback = null;
  private onClosed: Callback = null;
  private watcher: LineWatcher | null = null;

  constructor() {
    this.listen();
  }

  private listen(): void {
    this.socket.onData(this.onReceiveMessage, this);
    this.socket.onOpen(this.onSocketOpen, this);
    this.socket.onClose(() => CGame.msg.afterMessages(() => this.onSocketClose()), this);
    this.socket.onError(this.onSocketError, this);
  }

  /** Dials before anyone needs the line: the next `connect` to this address takes it over. */
  prepare(host: string, port: number): void {
    const spare = { socket: new Socket(), address: { host, port } };
    spare.socket.onClose(() => {
      if (this.spare === spare) this.spare = null;
    });
    this.spare = spare;
    dial(spare.socket, spare.address);
  }

  /** Dials on the next tick, so also from inside a close callback; a close under way comes first. */
  connect(host: string, port: number, onOpen: Callback = null, owner?: object): void {
    this.address = { host, port };
    this.onOpen = onOpen && (() => onOpen.call(owner));
    if (this.closing) this.dialsAfterClose = true;
    else if (!this.open) delay(0, this.dial, this);
  }

  private dial(): void {
    const { address, spare } = this;
    if (this.open || !address) return;
    this.spare = null;
    if (spare?.address.host !== address.host || spare.address.port !== address.port) {
      spare?.socket.close();
      dial(this.socket, address);
      return;
    }
    this.socket = spare.socket;
    this.listen();
    if (this.socket.connected) this.onSocketOpen();
  }

  closeSocket(showTip = true, onClosed: Callback = null, owner?: object): void {
    this.actOnClose = showTip;
    this.onClosed = onClosed && (() => onClosed.call(owner));
    this.closing = this.open;
    this.socket.close();
  }

  /** Dropped while there is no connection. */
  sendMsg(name: string, message: object): void {
    if (!this.open) return;
    const text = envelope(name, message);
    const bytes = utf8Encode(text);
    scramble(bytes);
    this.socket.write(bytes);
    this.socket.flush();
    logMessage('sendMsg', name, message, text.length);
  }

  getIsConnect(): boolean {
    return this.open;
  }

  watch(watcher: LineWatcher): void {
    this.watcher = watcher;
  }

  setActivate(active: boolean): void {
    this.active = active;
  }

  /** A heartbeat is due. False when the last ones went unanswered: the line is dead, though it looks open. */
  beat(): boolean {
    return ++this.unanswered <= MOST_UNANSWERED;
  }

  private onReceiveMessage(bytes: Uint8Array): void {
    if (!this.open) return;
    this.unanswered = 0;
    scramble(bytes);
    const text = utf8Decode(bytes);
    const content = openEnvelope(text);
    if (!content) {
      console.warn('a message of the server can’t be read');
      return;
    }
    const [name, message] = content;
    if (name === 'S2C_Close' && ((message as { Err?: S2C_Close } | null)?.Err ?? 0) > 0)
      this.mayReturn = false;
    completeMessage(name, message);
    CGame.msg.dispatch(name, message);
    logMessage('getMsg', name, message, text.length);
  }

  private onSocketOpen(): void {
    this.open = true;
    this.actOnClose = true;
    this.unanswered = 0;
    const call = this.onOpen;
    this.onOpen = null;
    call?.();
  }

  private onSocketClose(): void {
    const dialAgain = this.dialsAfterClose;
    this.open = this.closing = this.dialsAfterClose = false;
    questions.forget();
    this.watcher?.onClose();
    const call = this.onClosed;
    this.onClosed = null;
    call?.();
    if (dialAgain) delay(0, this.dial, this);
    else if (this.actOnClose && this.active) this.watcher?.onLost(this.mayReturn);
    this.mayReturn = true;
  }

  private onSocketError(): void {
    this.watcher?.onError();
  }
}
