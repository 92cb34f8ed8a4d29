/*
 * Runs the socket and the HTTP questions against a real server on this machine. One HTTP server
 * echoes requests as text and also carries the WebSocket server, which sends each message back.
 * Socket tests collect events as strings in the order they come and poll that list, since the
 * network answers later. The server has to listen before a test reads `port`.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { http } from './http';
import { Socket } from './Socket';

/** Echoes messages over a socket, and requests as text: method, content type, body. */
const server = createServer((request, response) => {
  // Left without an answer, so that the question's own time limit has to end it.
  if (request.url === '/silent') return;
  let body = '';
  request.on('data', (part) => (body += part));
  request.on('end', () => {
    response.statusCode = request.url === '/lost' ? 404 : 200;
    const { method, headers } = request;
    response.end(request.url === '/json' ? body : [method, headers['content-type'], body].join(' '));
  });
});
const sockets = new WebSocketServer({ server });
sockets.on('connection', (client) => client.on('message', (data) => client.send(data)));
let port = 0;

beforeAll(async () => {
  // `Socket` looks up the global `WebSocket` when it connects, so the one from `ws` must be in
  // place before that.
  vi.stubGlobal('WebSocket', WebSocket);
  // Port 0 lets the system choose a free one, which is read back below.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  port = (server.address() as AddressInfo).port;
});
afterAll(() => {
  // The unanswered request may still hold a connection, and `close` alone would wait for it.
  server.closeAllConnections();
  server.close();
});

const opened: Socket[] = [];
afterEach(() => {
  for (const socket of opened.splice(0)) socket.close();
});

/** A socket that writes down what happens to it. */
function listen(): { socket: Socket; events: string[] } {
  const socket = new Socket();
  const events: string[] = [];
  opened.push(socket);
  socket.onOpen(() => events.push('open'));
  socket.onData((bytes) => events.push(`data ${bytes}`));
  socket.onError(() => events.push('error'));
  socket.onClose(() => events.push('close'));
  return { socket, events };
}

test('who closes a socket that isn’t open yet hears of no failure', async () => {
  const { socket, events } = listen();
  socket.connect('127.0.0.1', port);
  // `close` silences the error handler first, so breaking off the handshake leaves only the close
  // event.
  socket.close();
  await expect.poll(() => events).toEqual(['close']);
});

test('what was written goes out as one message, and the socket serves for the next server', async () => {
  const { socket, events } = listen();
  // With nothing written, `flush` returns before it needs a connection.
  socket.flush();
  for (const round of [1, 2]) {
    socket.connect('127.0.0.1', port);
    await expect.poll(() => events).toEqual(['open']);
    expect(socket.connected).toBe(true);
    socket.write(Uint8Array.of(round, 2));
    socket.write(Uint8Array.of(3));
    socket.flush();
    // The first flush emptied the list, so this one sends nothing; an empty message would come
    // back as a further data event.
    socket.flush();
    await expect.poll(() => events).toEqual(['open', `data ${round},2,3`]);
    socket.close();
    await expect.poll(() => events).toEqual(['open', `data ${round},2,3`, 'close']);
    events.length = 0;
    expect(socket.connected).toBe(false);
  }
});

test('a connection that another replaces is closed and heard no more', async () => {
  const { socket, events } = listen();
  socket.connect('127.0.0.1', port);
  await expect.poll(() => events).toEqual(['open']);
  socket.connect('127.0.0.1', port);
  await expect.poll(() => events).toEqual(['open', 'open']);
  // The server sees the old connection go a little later, hence the poll. Its close must not show
  // up in `events`.
  await expect.poll(() => sockets.clients.size).toBe(1);
  expect(events).toEqual(['open', 'open']);
});

test.each([
  ['nobody listens', 'ws://127.0.0.1:1'],
  ['the address is none', 'ws://no one:x'],
])('when %s, an error comes and then a close', async (_, address) => {
  const { socket, events } = listen();
  socket.connectUrl(address);
  // Even an address that makes the constructor throw is reported only after the call, so callers
  // see one order for both failures.
  expect(events).toEqual([]);
  await expect.poll(() => events).toEqual(['error', 'close']);
});

test('a close is told soon, also when the other side never agrees to it', async () => {
  const { socket, events } = listen();
  socket.connect('127.0.0.1', port);
  await expect.poll(() => events).toEqual(['open']);
  // A paused client doesn't read the request to close and so never agrees; the timer in `close`
  // has to report it.
  for (const client of sockets.clients) client.pause();
  socket.close();
  await expect.poll(() => events).toEqual(['open', 'close']);
  for (const client of sockets.clients) client.terminate();
});

test('questions over HTTP: what is sent, and what comes back', async () => {
  const url = `http://127.0.0.1:${port}`;
  const answers = await Promise.all([
    new Promise((done) => http.postText(`${url}/`, 'a=1', 'text/x', (...answer) => done(answer))),
    new Promise((done) => http.postJson(`${url}/json`, { a: 1 }, (...answer) => done(answer))),
    new Promise((done) => http.getText(`${url}/lost`, (...answer) => done(answer))),
    new Promise((done) => http.getJson(`${url}/`, (...answer) => done(answer))),
    new Promise((done) => http.getText(`${url}/silent`, (...answer) => done(answer), 50)),
  ]);
  // A 404 is still an answer and keeps its text, where the absent content type joins as nothing
  // between two spaces. That same kind of text is no JSON, hence `undefined` with status 200.
  expect(answers).toEqual([
    [200, 'POST text/x a=1'],
    [200, { a: 1 }],
    [404, 'GET  '],
    [200, undefined],
    [0, ''],
  ]);
});
