/** @jest-environment node */
import { CardMarketplaceListingTypes } from '../../src/constants/SharedConstants';
import { Comments } from '../comments/Comments';
import { Reader } from '../comments/Reader';
import { Lots } from '../marketplace/Lots';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Passes } from './Passes';

const backend = testBackend();
const client = TestClient.as(backend, seeded.users.mara);

const mara = () => backend.world.accounts.asked(seeded.users.mara);
/**
 * Leaving out the season lets the server choose it, as for a normal purchase.
 */
const mint = (teamId: number, season?: number) =>
  client.send(`POST /userpasses/NBA/type/Team/entity/${teamId}/mint`, { season });

it('charges a mint once and pays a resale once, however often they are asked for', async () => {
  // A past season is refused with a message and no pass, and must cost nothing, or the balances
  // below would not add up.
  expect((await mint(seeded.teamId + 1, backend.world.schedule.archive.years[1])).body.pass).toBeUndefined();
  // Sent together on purpose: both answers must carry the same pass, and one charge of 400 is
  // made.
  const [first, second] = await Promise.all([mint(seeded.teamId + 1), mint(seeded.teamId + 1)]);
  expect(second.body.pass.id).toBe(first.body.pass.id);
  // With 100 left, a second team card at 400 cannot be paid for, and the failed booking must leave
  // the balance as it was.
  expect((await mint(seeded.teamId + 2)).status).toBe(400);
  expect(mara().user.virtualCurrencyBalance).toBe(100);

  const resell = () => client.send(`PUT /userpasses/${first.body.pass.id}/resell`);
  // The first resale brings back 200, half of 400. The second finds no pass, so it gives 404 and
  // pays nothing.
  expect([(await resell()).status, (await resell()).status]).toEqual([200, 404]);
  expect(mara().user.virtualCurrencyBalance).toBe(300);
});

it("resells no pass that is untouchable, on auction or somebody else's", async () => {
  const { world } = backend;
  const pass = world.of(Passes).asked(seeded.passes.fighter);
  // Holding the pass in a lot by hand puts it on the marketplace without going through a listing
  // request.
  world.of(Lots).hold(mara(), { listingType: CardMarketplaceListingTypes.UserPassSerial, pass });
  const [foreign] = world.of(Passes).of(world.accounts.asked(seeded.users.theo));
  for (const id of [seeded.passes.untouchable, pass.id, foreign.id]) {
    // Falsy covers both a refusal with success false and an error answer that has no such field.
    // The next check makes sure that the pass was not destroyed on the way.
    expect((await client.send(`PUT /userpasses/${id}/resell`)).body.success).toBeFalsy();
    expect(world.of(Passes).asked(id)).toBeDefined();
  }
});

it("a comment shows its author's pass as it is now, and no private picture", () => {
  const { world } = backend;
  const passes = world.of(Passes);
  const [game] = world.schedule.gamesToday(seeded.sport);
  const ines = world.accounts.asked(seeded.users.ines);
  const subject = { entityType: 'Game', entityId: String(game.id) } as const;
  const comment = world.of(Comments).add(subject, ines, { text: 'Go!' });
  const read = () => new Reader(world, mara()).recordOf(comment);
  // ines starts without passes, so the comment has nothing to show at first.
  expect(read().attributionInfo).toBeUndefined();

  const [team] = world.directory.teamsOf(seeded.sport).filter(({ id }) => id === game.homeTeam.id);
  const fields = { cost: 0, entityAvatar: 'mine', commentAvatarEnabled: true };
  // Minted after the comment was written, for the home team and the current season, so that it
  // bears on the game.
  const pass = passes.mint(ines, team, world.schedule.archive.years[0], fields);
  expect(read()).toMatchObject({
    entityAvatar: 'mine',
    attributionInfo: { attributions: [{ id: pass.id }] },
  });
  // Privacy hides entityAvatar, and with no userAvatar to fall back on the picture is gone.
  passes.change(pass, { isPrivate: true });
  expect(read().entityAvatar).toBeUndefined();
});

it("lists a person's passes by season, as clients take the last nickname", () => {
  const passes = backend.world.of(Passes);
  const { who, season, id } = passes.asked(seeded.passes.player);
  // The older season is minted last, so order by time of minting would put it at the end and fail
  // the check.
  passes.mint(mara(), who, season - 9, { cost: 0 });
  expect(mara().user.passes?.findLast(({ entityId }) => entityId === who.id)?.id).toBe(id);
});
