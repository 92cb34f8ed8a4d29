// A binary WebSocket that can be closed and opened again. One data event per message, with all its bytes.
import { joinBytes } from '../codec/index';
import { CallList } from '../time/CallList';

/** ms that the other side has to agree to a close; without a network it never would. */
const PATIENCE = 1000;

export class Socket {
  private socket: WebSocket | null = null;
  private readonly data = new CallList<[bytes: Uint8Array]>();
  private readonly opened = new CallList();
  private readonly closed = new CallList();
  private readonly failed = new CallList();
  private waiting: Uint8Array<ArrayBuffer>[] = [];

  get connected(): boolean {
    return this.socket !== null && this.socket.readyState === this.socket.OPEN;
  }

  onData(fn: (bytes: Uint8Array) => void, owner?: object): void {
    this.data.add(fn, owner);
  }

  onOpen(fn: () => void, owner?: object): void {
    this.opened.add(fn, owner);
  }

  onClose(fn: () => void, owner?: object): void {
    this.closed.add(fn, owner);
  }

  /** A close follows. */
  onError(fn: () => void, owner?: object): void {
    this.failed.add(fn, owner);
  }

  connect(host: string, port: number): void {
    this.connectUrl(`${globalThis.location?.protocol === 'https:' ? 'wss' : 'ws'}://${host}:${port}`);
  }

  /** Takes the place of a connection that is open. */
  connectUrl(url: string): void {
    this.socket?.close();
    this.socket = null;
    this.waiting = [];
    let socket: WebSocket;
    try {
      socket = new WebSocket(url);
    } catch {
      // Not an address at all: told like any failure, after this call.
      queueMicrotask(() => {
        this.failed.run();
        this.closed.run();
      });
      return;
    }
    this.socket = socket;
    socket.binaryType = 'arraybuffer';
    // What a replaced connection still has to say counts no more.
    socket.onopen = () => {
      if (this.socket === socket) this.opened.run();
    };
    socket.onerror = () => {
      if (this.socket === socket) this.failed.run();
    };
    socket.onclose = () => this.forget(socket);
    socket.onmessage = ({ data }: MessageEvent<ArrayBuffer | string>) => {
      if (this.socket === socket && data instanceof ArrayBuffer) this.data.run(new Uint8Array(data));
    };
  }

  private forget(socket: WebSocket): void {
    if (this.socket !== socket) return;
    this.socket = null;
    this.closed.run();
  }

  write(bytes: Uint8Array<ArrayBuffer>): void {
    this.waiting.push(bytes);
  }

  /** Sends what was written as exactly one message. */
  flush(): void {
    if (this.waiting.length === 0) return;
    const message = joinBytes(this.waiting);
    this.waiting = [];
    if (this.connected) this.socket?.send(message);
  }

  close(): void {
    const { socket } = this;
    if (!socket) return;
    // Browsers call it a failure when one is closed that isn't open yet.
    socket.onerror = () => {};
    socket.close();
    setTimeout(() => this.forget(socket), PATIENCE);
  }
}
