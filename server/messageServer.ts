// A WebSocket server that speaks the servers' frames: one binary message holds one scrambled JSON object.
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { envelope, openEnvelope, scramble } from '#protocol/frame';
import type { S2C_Close } from '#protocol/login';
import { sparse } from './sparse';

/** Large enough for an alliance's picture. */
const LARGEST_MESSAGE = 4 << 20;

/** The client's side of a connection. `Replies`: the messages that this server may send. */
export interface Connection<Replies> {
  send<Name extends keyof Replies & string>(name: Name, message: Replies[Name] & object): void;
  close(): void;
  /** The host name under which the client reached the server. */
  readonly host: string;
}

/** What a server does with one connection. */
export interface Session {
  receive(name: string, message: unknown): void;
  closed?(): void;
}

/** A running server, with hooks for tests. */
export interface MessageServer {
  readonly port: number;
  /** While true, new connections are turned away. */
  refuse: boolean;
  /** While true, connections stay open and nothing is answered. */
  silent: boolean;
  /** The line breaks once at this request: it's done, and the client never hears of it. */
  breaksAt: string;
  /** ms that every message takes on its way to the client. */
  lag: number;
  /** Connections that are open. */
  readonly connections: number;
  /** Closes all connections now. With a reason the clients are told before. */
  closeSockets(reason?: S2C_Close): void;
  stop(): Promise<void>;
}

export async function serveMessages<Replies extends { S2C_Close: { Err: S2C_Close } }>(
  port: number,
  openSession: (connection: Connection<Replies>) => Session,
): Promise<MessageServer> {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });
  const http = createServer((_, response) => response.writeHead(426).end());
  http.on('upgrade', (request, socket, head) => {
    if (server.refuse) socket.destroy();
    else sockets.handleUpgrade(request, socket, head, (client) => attend(client, request));
  });

  function attend(client: WebSocket, request: IncomingMessage): void {
    const session = openSession({
      send(name, message) {
        const frame = writeFrame(name, message);
        if (server.lag > 0) setTimeout(() => client.send(frame), server.lag);
        else client.send(frame);
      },
      close: () => client.close(),
      host: new URL(`ws://${request.headers.host ?? 'localhost'}`).hostname,
    });
    client.on('message', (data: Buffer, isBinary) => {
      const content = isBinary && !server.silent ? readFrame(data) : null;
      if (!content) return;
      if (content[0] === server.breaksAt) {
        server.breaksAt = '';
        client.terminate();
      }
      try {
        session.receive(...content);
      } catch (error) {
        console.error(`${content[0]} failed:`, error);
      }
    });
    client.on('close', () => session.closed?.());
    client.on('error', (error) => console.warn(`Connection lost: ${error.message}`));
  }

  await new Promise<void>((done, failed) => http.once('error', failed).listen(port, done));
  const server: MessageServer = {
    port: (http.address() as AddressInfo).port,
    refuse: false,
    silent: false,
    breaksAt: '',
    lag: 0,
    get connections() {
      return sockets.clients.size;
    },
    closeSockets(reason) {
      for (const client of sockets.clients) {
        if (reason !== undefined) client.send(writeFrame('S2C_Close', { Err: reason }));
        client.close();
      }
    },
    stop() {
      for (const client of sockets.clients) client.terminate();
      return new Promise((done) => http.close(() => done()));
    },
  };
  return server;
}

function readFrame(data: Buffer): [name: string, message: unknown] | null {
  scramble(data);
  return openEnvelope(data.toString());
}

function writeFrame(name: string, message: object): Buffer {
  const frame = Buffer.from(envelope(name, sparse(name, message)));
  scramble(frame);
  return frame;
}
