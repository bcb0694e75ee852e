/*
 * Remembers for each person which team they back in a game, turns that pick into the crest for
 * their comments, and counts the backers of both sides. Picks are kept by account and then by game
 * id, and the badge, the viewer's own choice and the counts all read them through teamOf.
 */
import type { TeamSelectInfo } from '../../src/api/records/games';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import type { Team } from '../directory/Directory';
import type { Game } from '../games/simulator/played';
import { Random } from '../Random';
import type { World } from '../World';

export const crestOf = ({ avatar }: Pick<Team, 'avatar'>) => `assets/teams/default/small/${avatar}.webp`;

/** Which side people have picked in each game. */
export class Supporters {
  private readonly world: World;
  private readonly picks = new PerAccount(() => new Map<number, Team>());

  constructor(world: World) {
    this.world = world;
  }

  /**
   * A later pick for the same game replaces the earlier one.
   */
  pick(account: Account, game: Game, team: Team): void {
    this.picks.of(account).set(game.id, team);
  }

  /** The crest on the comments that the person writes about this game. */
  badgeOf(account: Account, game: Game | undefined): string | undefined {
    const team = game && this.teamOf(account, game);
    return team && crestOf(team);
  }

  infoOf(viewer: Account | undefined, game: Game): TeamSelectInfo {
    const count = ({ id }: Team) => {
      // Seeded with game and team, the invented crowd is the same on each request, so that real
      // picks alone move the count: a crowd of 300 with two picks shows 302.
      const crowd = new Random(game.id + id).between(40, 740);
      return crowd + this.world.accounts.all.filter((each) => this.teamOf(each, game)?.id === id).length;
    };
    return {
      selectedTeamId: (viewer && this.teamOf(viewer, game)?.id) ?? null,
      awayCount: count(game.awayTeam),
      homeCount: count(game.homeTeam),
    };
  }

  private teamOf(account: Account, game: Game): Team | undefined {
    return this.picks.of(account).get(game.id);
  }
}
