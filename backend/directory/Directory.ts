import type { PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { SportTypes } from '../../src/constants/SharedConstants';
import { Random } from '../Random';
import { firstNames, lastNames, rosterPositions } from './seedPlayers';
import { teamRows } from './seedTeams';

export interface Team extends TeamRecord {
  id: number;
}

export interface Player extends PlayerRecord {
  id: number;
  teamId: number;
  position: string;
}

/** A team with those who can play. */
export interface Side {
  team: Team;
  players: readonly Player[];
}

const sportOrder = Object.values(SportTypes);

/** Teams and players. They never change while the backend runs. */
export class Directory {
  readonly teams = new Map<number, Team>();
  readonly players = new Map<number, Player>();

  constructor() {
    for (const sport of Object.keys(teamRows) as SportTypes[]) {
      teamRows[sport]?.forEach(([key, place, name, color], index) => {
        // Ids stay the same from run to run, so that a saved link or follow keeps its target.
        const id = (sportOrder.indexOf(sport) + 1) * 100 + index + 1;
        this.teams.set(id, {
          id,
          sport,
          key,
          abbr: key,
          name: `${place} ${name}`,
          shortName: name,
          avatar: `${sport}${key}`.toLowerCase(),
          primaryColorKivo: color,
        });
        this.addRoster(id, sport);
      });
    }
  }

  teamsOf(sport: string): Team[] {
    return [...this.teams.values()].filter((team) => team.sport === sport);
  }

  teamByKey(sport: string, key: string): Team | undefined {
    return this.teamsOf(sport).find((team) => team.key === key);
  }

  sideOf(team: Team): Side {
    const roster = [...this.players.values()].filter(({ teamId }) => teamId === team.id);
    return { team, players: roster.filter(({ injuryStatus }) => injuryStatus !== 'Out') };
  }

  private addRoster(teamId: number, sport: SportTypes): void {
    const random = new Random(teamId);
    const taken = new Set<string>();
    rosterPositions[sport]?.forEach((position, index) => {
      let firstName: string;
      let lastName: string;
      do {
        firstName = random.pick(firstNames);
        lastName = random.pick(lastNames);
      } while (taken.has(lastName));
      taken.add(lastName);
      // The first two are the ones a team cannot play without: the goalkeeper, the pitchers.
      const isInjured = index > 1 && random.chance(0.1);
      const id = teamId * 100 + index + 1;
      this.players.set(id, {
        id,
        sport,
        teamId,
        firstName,
        lastName,
        displayName: `${firstName} ${lastName}`,
        position,
        avatar: `player${id}`,
        hasInjuryInfo: isInjured,
        injuryStatus: isInjured ? random.pick(['Questionable', 'Probable', 'Out']) : undefined,
        injuryBodyPart: isInjured ? random.pick(['Knee', 'Ankle', 'Shoulder']) : undefined,
      });
    });
  }
}
