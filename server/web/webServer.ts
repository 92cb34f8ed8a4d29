// One HTTP server for the services beside the game: each answers under a path of its own.
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface WebService {
  /** What a request is told: JSON, a picture as SVG, or nothing for "not found". `path` is what follows the service's own. */
  answer(request: { path: string; body: string }): object | string | undefined;
}

export interface WebServer {
  readonly port: number;
  /** While set, every request gets this status and no answer; for tests. */
  failWith: number;
  stop(): Promise<void>;
}

export async function serveWeb(port: number, services: Record<string, WebService>): Promise<WebServer> {
  const http = createServer((request, response) => void handle(request, response));

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const root = Object.keys(services).find((path) => pathname.startsWith(path)) ?? '';
    const body = await bodyOf(request);
    const answer = server.failWith
      ? undefined
      : services[root]?.answer({ path: pathname.slice(root.length), body });
    const status = server.failWith || (answer ? 200 : 404);
    const isPicture = typeof answer === 'string';
    response.writeHead(status, {
      'content-type': isPicture ? 'image/svg+xml' : 'application/json',
      'access-control-allow-origin': '*',
    });
    response.end(isPicture ? answer : answer && JSON.stringify(answer));
  }

  await new Promise<void>((done, failed) => http.once('error', failed).listen(port, done));
  const server: WebServer = {
    port: (http.address() as AddressInfo).port,
    failWith: 0,
    stop: () => new Promise((done) => http.close(() => done()).closeAllConnections()),
  };
  return server;
}

async function bodyOf(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks).toString();
}
