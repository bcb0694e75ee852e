/** @jest-environment node */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { ServerHeaders } from '@/constants/SharedConstants';
import { getUserMessage } from '@/core/stores/ToastStore';
import { cancellable } from './cancellable';
import { DalBase } from './DalBase';
import { DalStore } from './DalStore';
import { queryString } from './HttpRequest';
import { path } from './path';
import { RequestError } from './RequestError';

/**
 * The echo as parsed from the server's JSON, so the tests can check what really went over the
 * wire.
 */
interface Seen {
  method: string;
  url: string;
  headers: Record<string, string>;
  body: string;
}

class EchoDal extends DalBase {}

let server: Server;
let store: DalStore;
let api: EchoDal;

/** Answers with what it was sent; `/answer/<status>/<text>` with just that, and `/begin/<text>` never gets further. */
beforeAll(async () => {
  server = createServer((request, response) => {
    let body = '';
    request.on('data', (chunk) => {
      body += chunk;
    });
    request.on('end', () => {
      // The path starts with a slash, so the first piece is empty and is skipped:
      // /answer/200/%7B%7D gives answer, 200 and %7B%7D. Slashes within the text arrive encoded
      // and don't split it.
      const [, answer, status, text] = request.url?.split('/') ?? [];
      // Here the text is the second piece, the one called `status`. Written without `end`, the
      // answer stays open until the client lets go.
      if (answer === 'begin') return response.write(decodeURIComponent(status));
      if (answer === 'answer') return response.writeHead(Number(status)).end(decodeURIComponent(text ?? ''));
      response.end(
        JSON.stringify({ method: request.method, url: request.url, headers: request.headers, body }),
      );
    });
  });
  // Port 0 lets the system pick a free one, so the address can be read only once the server
  // listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  store = new DalStore({ url: `http://127.0.0.1:${(server.address() as AddressInfo).port}` });
  api = new EchoDal(store);
});

afterAll(() => server.close());

// `encodeURIComponent` leaves ! ' ( ) and * as they are, so the last case fails if the query
// relies on it alone.
test.each([
  ['nothing to send', { a: null, b: '', c: undefined }, ''],
  ['sorted, with false and 0', { z: 0, a: false }, 'a=false&z=0'],
  ['lists as JSON', { ids: [1, 2] }, 'ids=%5B1%2C2%5D'],
  ['marks that URIs leave alone', { q: "it's (all)!*" }, 'q=it%27s%20%28all%29%21%2A'],
])('query: %s', (_, params, expected) => {
  expect(queryString(params)).toBe(expected);
});

test('a value fills one piece of a path and can never leave it', () => {
  expect(path`/games/${812}/view/${'a/../b?c#d'}`).toBe('/games/812/view/a%2F..%2Fb%3Fc%23d');
  expect(path`/season/${null}/team/${undefined}`).toBe('/season/null/team/null');
  // Encoding does not change dots, and a URL parser would resolve /games/.. to the folder above;
  // hence these throw.
  expect(() => path`/games/${'..'}`).toThrow();
  expect(() => path`/games/${'.'}`).toThrow();
});

// A DELETE with nothing but params still has the body {}, while a GET sends none even when it is
// given data.
test('bodies: null is sent, absent is not, a change without data carries {}', async () => {
  const sent = await api.Post<Seen>(path`/x`, { data: { a: null, b: undefined, c: 1 } });
  expect(sent.body).toBe('{"a":null,"c":1}');
  expect((await api.Delete<Seen>(path`/x`, { params: { q: 1 } })).body).toBe('{}');
  expect((await api.Get<Seen>(path`/x`, { data: { a: 1 } })).body).toBe('');
});

test('a request carries the account of the moment it was made', async () => {
  store.SetAuthInfo({ userId: 'first', deviceId: 'd', token: 't' });
  const request = api.Get<Seen>(path`/x`);
  // The account changes before the first request is awaited, so the header must have been taken
  // when `Get` was called.
  store.SetAuthInfo({ userId: 'second', deviceId: 'd', token: 't' });
  expect((await request).headers[ServerHeaders.KivoAuthInfo]).toBe('first!d!t');
  expect(() => store.SetAuthInfo({ userId: 'third', deviceId: 'd', token: '' })).toThrow('token is required');
  // The empty token throws before anything is assigned, so the second account stays whole.
  expect(store.UserId).toBe('second');
});

// The nulls lie at two depths, within a list and within a record, so the whole answer has to be
// walked. `toEqual` treats a key that is undefined like one that is absent.
test('a list or record that is null counts as missing, and the null of a plain value gets through', async () => {
  const sent = '{"sections":[{"players":null,"nickname":null,"details":{"items":null,"flairId":null}}]}';
  const { sections } = await api.Get<{ sections: object[] }>(path`/answer/200/${sent}`);
  expect(sections).toEqual([{ nickname: null, details: { flairId: null } }]);
});

// The status code of the error comes from the body, not from the HTTP status: a 500 with {} leaves
// it undefined.
test.each([
  [403, '{"statusCode":403,"message":"No."}', { statusCode: 403, message: 'No.' }],
  [500, '{}', { statusCode: undefined, message: '' }],
])('a refusal with status %i becomes a RequestError', async (status, text, expected) => {
  // The `catch` turns the error into a value. Should the request succeed, its answer lands here
  // instead and fails the check below.
  const error = await api.Get(path`/answer/${status}/${text}`).catch((caught) => caught);
  expect(error).toBeInstanceOf(RequestError);
  expect(error).toMatchObject(expected);
});

// An empty body is no JSON either, so even a 200 fails here.
test.each([
  [200, ''],
  [502, '<html>'],
])('an answer with status %i that is no JSON fails without one', async (status, text) => {
  const error = await api.Get(path`/answer/${status}/${text}`).catch((caught) => caught);
  expect(error).toMatchObject({ name: 'SyntaxError' });
});

// Only a refusal with a message settles that the payment failed. A bare 502 or half an answer
// leaves it open, and the user has to be told so.
test.each([
  ['a refusal', path`/answer/${400}/${'{"statusCode":400,"message":"Outbid"}'}`, 'Outbid'],
  ["a gateway's error", path`/answer/${502}/${'{"statusCode":502}'}`, 'may have gone through'],
  ['an answer that is cut off', path`/answer/${200}/${'{"success":'}`, 'may have gone through'],
])('of a payment, %s is told as what it is', async (_, address, message) => {
  const error = await api.Put(address, { isPayment: true }).catch((caught) => caught);
  expect(getUserMessage(error)).toContain(message);
});

test.each([
  ['before the answer', path`/begin/${''}`],
  ['in the middle of it', path`/begin/${'{"half":'}`],
])('a request whose connection dies without a word ends, and lets go of it: %s', async (_, address) => {
  // Takes the place of the real timeout, so the test decides when time is up: 50 ms after the
  // server has received the request.
  const limit = new AbortController();
  jest.spyOn(AbortSignal, 'timeout').mockReturnValue(limit.signal);
  // Has to listen before the request is sent, or its event would be missed. This listener runs
  // beside the server's own handler.
  const closed = new Promise((resolve) => {
    server.once('request', (_request, response) => {
      response.once('close', resolve);
      setTimeout(() => limit.abort(new DOMException('', 'TimeoutError')), 50);
    });
  });
  await expect(api.Get(address)).rejects.toMatchObject({ name: 'TimeoutError' });
  // The rejection alone would not show that the connection was dropped; this waits for the server
  // to see it close.
  await closed;
});

test('a read that is called off lets go of its connection and answers nobody, a change goes through', async () => {
  const closed = new Promise((resolve) => {
    server.once('request', (_request, response) => response.once('close', resolve));
  });
  // `finally` runs on success and on failure alike, so a mock that is never called shows that the
  // cancelled read did not settle at all for the code inside.
  const handleRead = jest.fn();
  const read = cancellable(() => api.Get(path`/begin/${''}`).finally(handleRead));
  // Cancelled any sooner, the request might not have reached the server, and there would be no
  // connection to see closing.
  await new Promise((resolve) => server.once('request', resolve));
  read.cancel();
  await expect(read.answer).rejects.toMatchObject({ name: 'AbortError' });
  await closed;

  // The promise resolves only when the POST has been answered in spite of the cancel; if it were
  // aborted, the test would run into its time limit.
  await new Promise((resolve) => {
    const change = cancellable(() => api.Post(path`/answer/${200}/${'{}'}`).then(resolve));
    // Keeps a rejection caused by the cancel from counting as unhandled.
    change.answer.catch(() => {});
    change.cancel();
  });
  // Checked last, so that a late call from the read has had a whole further request in which to
  // show up.
  expect(handleRead).not.toHaveBeenCalled();
});
