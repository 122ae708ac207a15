/*
 * Runs the real server on a local port and checks its raw answers, headers included. Requests are
 * written by hand to a socket, because ordinary clients tidy up or reject the odd addresses tried
 * here. All tests share one server, so each also relies on the earlier ones having left it
 * running.
 */
import { once } from 'node:events';
import { type AddressInfo, connect } from 'node:net';

import { createAppServer } from './app';
import { sampleAccounts } from './users/accounts';

// The pictures are drawn by a native module, which takes long to load and is not asked for here.
jest.mock('sharp', () => ({}));

const server = createAppServer({ webFolder: '/nowhere', testHooks: false });
const port = () => (server.address() as AddressInfo).port;

// Port 0 lets the system pick a free one, which port() can read only once the server listens.
beforeAll(async () => {
  server.listen(0, '127.0.0.1');
  await once(server, 'listening');
});
afterAll(() => server.close());

/** Sends a request word by word, as clients that mean no good do, and gives the whole answer. */
async function send(line: string, body = '', headers = ''): Promise<string> {
  const socket = connect(port(), '127.0.0.1');
  socket.end(`${line} HTTP/1.1\r\nHost: a\r\nConnection: close\r\nContent-Length: ${Buffer.byteLength(body)}\r\n${headers}\r\n${body}`);
  let answer = '';
  for await (const part of socket) answer += String(part);
  return answer;
}

const post = (action: string, fields: object = {}, headers = '') => send(`POST /data2/${action}`, JSON.stringify(fields), headers);

// Each address makes pathOf throw inside its try: a lone percent sign, an empty host, and a
// character cut off in the middle. The second request shows that the server still answers.
test.each(['/%', '//', '/data2/%E0%A4%A'])('refuses the address %s and goes on', async (address) => {
  expect(await send(`GET ${address}`)).toMatch(/^HTTP\/1.1 400/);
  expect(await post('index/indexNew.do')).toContain('"ok":true');
});

// The first three are names that every plain object inherits, so a careless lookup would find
// something under them.
test.each(['constructor', '__proto__', 'toString', ''])('knows no action "%s"', async (action) => {
  expect(await post(action)).toContain('"code":404');
});

test('leaves out what is null for a request that wants it so', async () => {
  expect(await post('none.do')).toContain('"returnValue":null');
  expect(await post('none.do', {}, 'nulls: left out\r\n')).not.toContain('returnValue');
});

test('tells nobody the value of the cookie, and takes uploads only after a login', async () => {
  expect(await post('business/uploadPhoto.do')).toContain('"code":-1');
  const { sms, password } = sampleAccounts.member;
  const answer = await post('mobile/login.do', { sms, password });
  const cookie = /zelvo_session=([^;]+)/.exec(answer)![1];
  // Two pieces mean that the value occurs exactly once, in the Set-Cookie header, and not in the
  // body.
  expect(answer.split(cookie)).toHaveLength(2);
  expect(await post('business/uploadPhoto.do', {}, `Cookie: zelvo_session=${cookie}\r\n`)).toContain('请选择要上传的文件');
  const { sessionID } = JSON.parse(answer.slice(answer.indexOf('\r\n\r\n')).match(/\{.*\}/s)![0]).returnValue;
  // The sessionID in the reply is no substitute for the cookie: sent as one, it counts as not
  // logged in.
  expect(await post('business/uploadPhoto.do', {}, `Cookie: zelvo_session=${sessionID}\r\n`)).toContain('"code":-1');
});
