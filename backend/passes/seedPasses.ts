/*
 * Fills a new world with passes for two named accounts and for every fan, then records how things
 * stood. All go through one helper that mints them in order, each younger than the one before. The
 * draws come from a generator with a fixed seed, while the dates are counted back from the
 * present.
 */
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import type { Player, Team } from '../directory/Directory';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { levelOf, type Pass } from './Pass';
import { Passes } from './Passes';

const { NBA, NFL, MLB, NHL, UFC } = SportTypes;
const hourMs = 3_600_000;
const dayMs = 24 * hourMs;

/** mara's twelve come first, in the order of `seeded.passes`. ines has none. */
export function seedPasses(world: World): void {
  const { directory, accounts, schedule } = world;
  const passes = world.of(Passes);
  const [season, lastSeason] = schedule.archive.years;
  // One generator serves all draws in sequence, so an added or moved give changes the random
  // values of those after it.
  const random = new Random(hashOf('passes'));
  const team = (sport: SportTypes, place: number) => directory.teamsOf(sport)[place];
  const player = (sport: SportTypes, ofTeam: number, place: number) =>
    directory.rosterOf(team(sport, ofTeam))[place];
  // The first to be given is the oldest, as the serial numbers say.
  let age = 40 * dayMs;
  const give = (owner: Account, who: Player | Team, fields: Partial<Pass> = {}) => {
    // Each give takes one to nine hours off the age. At nine hours each, 106 gives use 954 of the
    // 960 hours, so a much longer list needs an older start.
    age -= random.between(1, 9) * hourMs;
    // Drawn only when the caller sets no points, so that earned below rests on the same points as
    // the pass.
    const { boostPoints = random.between(5, 330) } = fields;
    // The given fields are spread last and win over the defaults, as with earned: 0 for the card
    // without points.
    passes.mint(owner, who, fields.season ?? season, {
      cost: 'position' in who ? 200 : 400,
      createdAt: new Date(Date.now() - age).toISOString(),
      boostPoints,
      earned: Math.round(random.between(120, 320) * levelOf({ boostPoints }).multiplier),
      ...fields,
    });
  };

  const mara = accounts.asked(seeded.users.mara);
  give(mara, player(NBA, 0, 0), { boostPoints: 415 });
  give(mara, team(NBA, 0), { boostPoints: 760 });
  give(mara, player(NBA, 2, 0), { booster: { rarity: 3, statBoostKey: 'pts' } });
  give(mara, player(NBA, 7, 3), { untouchable: true });
  give(mara, player(MLB, 7, 6), { isPrivate: true, nickname: 'The Professor' });
  give(mara, player(NBA, 4, 1), { boostPoints: 0, earned: 0 });
  give(mara, team(UFC, 0));
  // The same player as the first pass, one season back. Its own createdAt replaces the computed
  // one, which would date it weeks ago.
  give(mara, player(NBA, 0, 0), {
    season: lastSeason,
    createdAt: new Date(Date.now() - 400 * dayMs).toISOString(),
  });
  for (const who of [player(NBA, 1, 0), player(NBA, 3, 2), player(NFL, 0, 0), team(MLB, 0)]) give(mara, who);

  const theo = accounts.asked(seeded.users.theo);
  for (const who of [team(NHL, 0), player(NHL, 0, 0), player(NHL, 2, 1), player(NBA, 0, 0)]) give(theo, who);

  // Every fan is for the team of the busy play, whose comments say so.
  const stars = [NBA, NFL, MLB, NHL].flatMap((sport) => [0, 1, 2, 3].map((place) => player(sport, place, 0)));
  // Each fan gets the first NBA team and a few of sixteen stars: the first on the roster of four
  // teams in four sports. Shuffling before the cut keeps a fan from getting the same star twice.
  for (const fan of world.of(Fans).all) {
    for (const who of [team(NBA, 0), ...random.shuffled(stars).slice(0, random.between(2, 7))])
      give(fan, who);
  }
  // Must stay last to cover every pass. Owner and earned are written down as they are now, since
  // the pass itself is a live object that changes later.
  passes.atStart = passes.all.map((pass) => ({ pass, owner: pass.owner, earned: pass.earned }));
}
