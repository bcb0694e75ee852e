/** @jest-environment node */
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * Both tests share this backend, so the ties and the block made in the first are still there in
 * the second.
 */
const backend = testBackend();

test('asking back makes friends, and a block ends it for good', async () => {
  const { ines: inesId, theo: theoId } = seeded.users;
  const [ines, theo] = [inesId, theoId].map((id) => TestClient.as(backend, id));
  const namesOf = async (client: TestClient, list: string) =>
    (await client.send(`GET /connections/${list}`)).body.users.map(
      ({ userName }: { userName: string }) => userName,
    );

  const asked = await theo.send(`POST /connections/${inesId}/friend`);
  expect(asked.body.connectionInfo).toMatchObject({ isFriendRequested: true, isFriends: false });
  expect(await namesOf(ines, 'friendrequests')).toEqual(['theo']);

  await ines.send(`POST /connections/${theoId}/friend`);
  // Agreeing uses up the request. The new friend comes before mara, whose tie was seeded earlier,
  // as the page starts with the latest.
  expect([await namesOf(ines, 'friendrequests'), await namesOf(theo, 'friends')]).toEqual([
    [],
    ['ines', 'mara'],
  ]);

  await ines.send(`PUT /user/${theoId}/block`);
  expect(await namesOf(theo, 'friends')).toEqual(['mara']);
  // Neither call may return quietly as a repeat, which shows that the block also removed the old
  // ties.
  for (const tie of ['friend', 'follow']) {
    expect((await theo.send(`POST /connections/${inesId}/${tie}`)).status).toBe(403);
  }
});

// The owner passes whatever the setting says; ines is refused by the seeded one.
test('followers are shown only to those whom their owner lets see them', async () => {
  const { mara, ines } = seeded.users;
  const ask = (id: string) => TestClient.as(backend, id).send(`GET /connections/followers?userId=${mara}`);
  expect([(await ask(mara)).status, (await ask(ines)).status]).toEqual([200, 403]);
});
