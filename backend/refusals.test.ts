/** @jest-environment node */
import { seeded } from './seeded';
import { testBackend } from './testBackend';
import { TestClient } from './testing';

/**
 * `users` holds ids, which can go straight into a path, while `profiles` holds user names that
 * `idOf` must first turn into ids.
 */
const { users, groups, profiles, talk } = seeded;

/**
 * What a case changes is still there for those after it, such as the new address of ines, so
 * moving or adding cases can affect others.
 */
const backend = testBackend();

// biome-ignore lint/suspicious/noExplicitAny: a case names the fields that it needs
type Answer = any;
/**
 * Who sends it, then the method with the path, then the body if there is one. A guest sends
 * without an account.
 */
type Request = [by: keyof typeof users | 'guest', operation: string, body?: object];
/** One that needs what the request before it was answered. */
type Following = (answer: Answer) => Request;

async function send([by, operation, body]: Request): Promise<Answer> {
  // Each request gets a client of its own, so nothing that a client might remember passes from one
  // step to the next. What has to last must be in the backend or be taken from the answer.
  const client = by === 'guest' ? new TestClient(backend) : TestClient.as(backend, users[by]);
  const { status, body: answer } = await client.send(operation, body);
  // Puts the status beside the fields of the body, so that a case can expect either in one flat
  // object.
  return { status, ...answer };
}

const joinOwn = `/groups/${seeded.otherGroups.own}/join`;

/**
 * Expects the status alone and leaves the wording of the message free.
 */
const refused = (status: number) => ({ status });

/** The answer is that to the last request. All share one backend. */
test.each<[string, answer: object, ...(Request | Following)[]]>([
  // Whose account it is.
  [
    'more than an address with a new address',
    { accountInfo: { email: 'new@kivo.example', tfaType: null } },
    ['ines', 'POST /initializemanageauth', { email: 'new@kivo.example', twoFactorType: 'Email' }],
    ['ines', 'GET /_dev/codes'],
    ({ codes }) => {
      // The last two codes, the older first: it goes out as `code` and the newer as
      // `manageAuthCode`. The case therefore depends on the order in which the backend lists them.
      const [code, manageAuthCode] = codes.slice(-2).map((each: { code: string }) => each.code);
      return ['ines', `PUT /verifymanageauthcredential?${new URLSearchParams({ code, manageAuthCode })}`];
    },
    ['ines', 'GET /useraccount'],
  ],
  [
    'codes to a phone that is not known',
    { success: false, message: 'Add a phone number or email first.' },
    ['mara', 'POST /twofactorauthentication', { tfaType: 'Email' }],
    ['mara', 'GET /_dev/codes'],
    ({ codes }) => [
      'mara',
      'PUT /twofactorauthentication',
      { tfaAuthCode: codes.at(-1).code, tfaType: 'PhoneNumber' },
    ],
  ],
  ...[
    ...['victim@kivo.example', '3125550199', 'admin\u200b', '\u3164\u3164', 'sam?', 'sam#️⃣', 'a/b', '..'],
    // Nobody could mention the one, and the other would hear of every "@all".
    ...['sam.', 'All'],
  ].map((userName): [string, object, Request] => [
    `the user name ${JSON.stringify(userName)}`,
    refused(400),
    ['guest', 'POST /signup/email', { email: 'thief@kivo.example', userName }],
  ]),
  [
    'finding who has not finished signing up',
    { users: [] },
    ['guest', 'POST /signup/email', { email: 'halfway@kivo.example', userName: 'halfway' }],
    ['guest', 'GET /users/search?query=halfway'],
  ],
  [
    "guessing a group's code",
    refused(429),
    ...Array.from({ length: 5 }, (_, code): Request => ['ines', `PUT ${joinOwn}`, { code: `${code}` }]),
    ['ines', `PUT ${joinOwn}`, { code: 'rowf' }],
  ],
  // How much of it.
  ...(
    [
      [10_001, 400],
      [1_100_000, 413],
    ] as const
  ).map(([length, status]): [string, object, Request] => [
    `a comment of ${length} letters`,
    refused(status),
    ['mara', `POST /comments/plays/${seeded.playId}`, { text: 'x'.repeat(length) }],
  ]),
  // Who may read.
  ["another's offer", refused(403), ['ines', `GET /cardmarketplaceoffers/${seeded.offerId}`]],
  ...['pollrecords', 'gameviews', 'gameviewsactiveinfo', 'karmafeed', 'commentkarmafeed'].map(
    (what): [string, object, Following] => [
      `private stats: ${what}`,
      refused(403),
      () => ['mara', `GET /user/${idOf(profiles.private)}/${what}`],
    ],
  ),
  ['private stats: ranked days', refused(403), () => ['guest', `GET /rankeddays/${idOf(profiles.private)}`]],
  // Who may write.
  [
    'a former comment, changed by who has a timeout',
    refused(403),
    ['mara', `PUT /groups/${groups.moderated}/members/${users.theo}/moderate`, { type: 'ban' }],
    ['theo', 'PUT /comments/edit', { commentId: talk.moderated, text: 'Worse' }],
  ],
  ['31 February', refused(404), ['guest', `GET /games/${seeded.sport}/day/2026-02-31`]],
  ['a text as a reaction', refused(400), ['mara', `POST /plays/${seeded.playId}/emojis/nonsense`]],
  ['no rights named', refused(400), ['mara', `PUT /groups/${groups.moderated}/members/${users.ines}`]],
])('%s', async (_, expected, ...requests) => {
  let answer: Answer;
  // One after another, as a function in the list builds its request from the answer before it. The
  // first has no such answer and gets undefined, which the private stats cases ignore. Answers
  // before the last are not checked, so a step that fails shows only in what follows.
  for (const request of requests) answer = await send(Array.isArray(request) ? request : request(answer));
  // Only the named fields are compared, but arrays must agree in length: `users: []` fails as soon
  // as one user is found.
  expect(answer).toMatchObject(expected);
});

/**
 * The table calls this inside functions, so the name is looked up when the test runs and not while
 * the table is being built.
 */
function idOf(userName: string): string {
  // An unknown name gives the text "undefined" instead of throwing, and the request then asks for
  // a person of that id.
  return String(backend.world.accounts.findByName(userName)?.user.id);
}
