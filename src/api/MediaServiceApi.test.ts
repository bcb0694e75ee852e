/** @jest-environment node */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { MediaServiceDalStore } from './MediaServiceApi';

let server: Server;
let store: MediaServiceDalStore;
/**
 * Holds the latest request only: each new one overwrites it, so a test looks at it before it sends
 * the next.
 */
let seen: { url: string; parts: [name: string, file: File][] };
/**
 * Shared by the tests: the second sets it to 403 and leaves it so, and a test added after that one
 * meets refusals.
 */
let status = 200;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    // The form's boundary stands in this header; without it `formData` could not split the body
    // into parts.
    const headers = { 'Content-Type': request.headers['content-type'] ?? '' };
    const form: unknown = await new Response(Buffer.concat(chunks), { headers }).formData();
    seen = { url: request.url ?? '', parts: [...(form as typeof seen.parts)] };
    // One body serves every case: the uploads pick their own field, and a refusal takes its text
    // from `message`.
    response.writeHead(status).end('{"avatar":"a1","background":"b1","message":"No."}');
  });
  // Port 0 lets the system choose a free one, which `address` knows only once the server listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  store = new MediaServiceDalStore(`http://127.0.0.1:${(server.address() as AddressInfo).port}`);
});

afterAll(() => server.close());

const image = { blob: new Blob(['pixels'], { type: 'image/png' }) };

test('an image arrives as the one part of a form that the server can read', async () => {
  const answer = await store.User.UploadUserPassEntityAvatar({
    userPassId: 7,
    type: 'comment',
    avatar: image,
  });
  expect(answer).toEqual({ avatar: 'a1' });
  expect(seen.url).toBe('/userpasses/7/entityavatar?type=comment');
  const [[partName, file], ...others] = seen.parts;
  expect([partName, others]).toEqual(['avatar', []]);
  expect(file).toMatchObject({ name: 'picture', type: 'image/png' });
  expect(await file.text()).toBe('pixels');

  // The argument is called `avatar` here too, but the part must arrive as `background`.
  const { background } = await store.User.UploadCardAlbumBackground({ cardAlbumId: 3, avatar: image });
  expect(background).toBe('b1');
  expect(seen.parts).toEqual([['background', expect.anything()]]);
});

test('a refused picture fails, but a refused link preview disturbs nobody', async () => {
  status = 403;
  await expect(store.User.UploadAvatar({ avatar: image, skinId: null })).rejects.toThrow('No.');
  expect(seen.url).toBe('/user/avatar');
  // The status is still 403: this line passes only because the call does not reject.
  await store.User.UploadMetaImage({ path: '/p/rules', image });
  expect(seen.url).toBe('/metaimage?path=%2Fp%2Frules');
});
