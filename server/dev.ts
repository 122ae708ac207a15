/*
 * Runs the app's server for development and passes on to the bundler what the app leaves to its
 * fallback. Plain requests are forwarded over HTTP, upgrades over a raw connection.
 */
import { type IncomingMessage, request as forward, type ServerResponse } from 'node:http';
import { connect, type Socket } from 'node:net';

import { createAppServer } from './app';
import { listen } from './http/listen';

const bundlerPort = Number(process.env.BUNDLER_PORT ?? 8081);

function toBundler(request: IncomingMessage, response: ServerResponse): void {
  const { url: path, method, headers } = request;
  const passed = forward({ port: bundlerPort, path, method, headers }, (reply) => {
    response.writeHead(reply.statusCode ?? 502, reply.headers);
    reply.pipe(response);
  });
  passed.on('error', () => response.writeHead(502).end('The bundler is not ready yet.'));
  request.pipe(passed);
}

const server = createAppServer({ webFolder: 'dist/web', testHooks: true, fallback: toBundler });

/** Live reload speaks over web sockets, which pass through as they are. */
server.on('upgrade', (request: IncomingMessage, socket: Socket, head: Buffer) => {
  const target = connect(bundlerPort, 'localhost', () => {
    // rawHeaders alternates names and values, so even parts get a colon and odd ones a line end.
    // Order, case and repeated headers survive.
    const headers = request.rawHeaders.reduce(
      (text, part, index) => text + part + (index % 2 ? '\r\n' : ': '),
      '',
    );
    // Node has already taken the request's head off the socket, so it is written anew before the
    // two sides are joined.
    target.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers}\r\n`);
    target.write(head);
    target.pipe(socket).pipe(target);
  });
  // Closes both sides when either fails; an error event without a listener would end the process.
  const end = () => {
    target.destroy();
    socket.destroy();
  };
  target.on('error', end);
  socket.on('error', end);
});

listen(server);
