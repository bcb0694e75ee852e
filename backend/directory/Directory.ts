/*
 * Builds the teams and players once, in the constructor, and from then on answers lookups over the
 * maps that hold them. However a player comes about, he passes through `addPlayer`, which works
 * out his id, finds a first name that is free in the sport and enters him both by id and in his
 * team's roster. Random choices are seeded with team and player ids, so people keep their names
 * and numbers as long as ids, name lists and the order of the draws stay as they are. Retired
 * players share the rosters with the others and are filtered out unless asked for.
 */
import { range } from 'es-toolkit';
import type { PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { SportTypes } from '../../src/constants/SharedConstants';
import type { Glyph } from '../media/svg';
import { Random } from '../Random';
import { golferColors, golferNames } from './seedGolfers';
import { lastNames, mensNames, rosterPositions, womensNames } from './seedPlayers';
import { fighterColors, firstTeamIds, type TeamRow, type TeamSport, teamRows } from './seedTeams';

export interface Team extends TeamRecord {
  id: number;
  key: string;
  primaryColorKivo: string;
}

export interface Player extends PlayerRecord {
  id: number;
  teamId: number;
  position: string;
  lastName: string;
  jersey: number;
  backgroundColor: string;
  /** Drafted this year. */
  isRookie?: boolean;
  /** Played until the last season. */
  isRetired?: boolean;
}

/**
 * What a caller of `addPlayer` decides itself. A first name may be left out and is then drawn.
 */
type Identity = Pick<Player, 'position' | 'firstName' | 'lastName' | 'jersey'>;

/** A team with those who can play. */
export interface Side {
  team: Team;
  players: readonly Player[];
}

/** In these sports every third team is without its last player. */
const withSpares: readonly SportTypes[] = [SportTypes.NBA, SportTypes.WNBA, SportTypes.NCAAM, SportTypes.NHL];

/** Teams and players. They never change while the backend runs. */
export class Directory {
  readonly teams = new Map<number, Team>();
  readonly players = new Map<number, Player>();
  /**
   * By team id, in the order of joining: an index here is the `place` from which the player's id
   * was made.
   */
  private readonly rosters = new Map<number, Player[]>();
  /** By sport: nobody plays in two teams at once. */
  private readonly takenNames = new Set<string>();
  /** Who had a rookie's place in past seasons, by the rookie's id. */
  private readonly predecessors = new Map<number, Player>();
  /** What each team's crest shows. */
  readonly emblems = new Map<number, Glyph>();

  /**
   * The order matters. Golfers are dealt out to tours that must already be among the teams, and
   * the retired come last because they follow players on finished rosters and take the ids after
   * theirs.
   */
  constructor() {
    for (const sport of Object.keys(teamRows) as TeamSport[]) {
      teamRows[sport].forEach((row, index) => {
        this.addTeam(sport, row, index);
      });
    }
    this.addFighters();
    this.addGolfers();
    this.addRetired();
  }

  teamsOf(sport: string): Team[] {
    return [...this.teams.values()].filter((team) => team.sport === sport);
  }

  teamByKey(sport: string, key: string): Team | undefined {
    return this.teamsOf(sport).find((team) => team.key === key);
  }

  rosterOf(team: Team, { withRetired = false } = {}): Player[] {
    return (this.rosters.get(team.id) ?? []).filter(({ isRetired }) => withRetired || !isRetired);
  }

  /** The roster of all seasons before this one. */
  formerRosterOf(team: Team): Player[] {
    // The length and order of the present roster stay. A player with a predecessor is swapped for
    // him, and the others are taken to have been there before.
    return this.rosterOf(team).map((player) => this.predecessors.get(player.id) ?? player);
  }

  /**
   * Those who are 'Questionable' or 'Probable' still play; only 'Out' keeps a player away. A
   * predecessor has no injury status, so a former side can be one larger than today's.
   */
  sideOf(team: Team, { isFormer = false } = {}): Side {
    const roster = isFormer ? this.formerRosterOf(team) : this.rosterOf(team);
    return { team, players: roster.filter(({ injuryStatus }) => injuryStatus !== 'Out') };
  }

  private addTeam(sport: TeamSport, [key, place, name, color, emblem]: TeamRow, index: number): void {
    const team: Team = {
      id: firstTeamIds[sport] + index,
      sport,
      key,
      abbr: key,
      name: `${place} ${name}`,
      shortName: name,
      avatar: `${sport}${key}`.toLowerCase(),
      primaryColorKivo: color,
      secondaryColorKivo: '#9aa5b1',
    };
    this.teams.set(team.id, team);
    this.emblems.set(team.id, emblem);
    // One generator serves the whole team: names first, then jerseys, then injuries place by
    // place. Another draw in between would change what comes after it.
    const random = new Random(team.id);
    const names = random.shuffled(lastNames);
    // Gives 1 to 55, since the end of a range is left out. Higher numbers are kept for the
    // retired, so theirs never meet one of the present roster.
    const jerseys = random.shuffled(range(1, 56));
    rosterPositions[sport]?.forEach((position, place, roster) => {
      const player = this.addPlayer(team, place, {
        position,
        lastName: names[place],
        jersey: jerseys[place],
      });
      // The object is already in both maps, so what is set here is seen there too. Team 12 has ids
      // 1201, 1202 and so on; 1204 leaves 4 when divided by 6, so the fourth player is its first
      // rookie.
      player.isRookie = player.id % 6 === 4;
      const isOut = withSpares.includes(sport) && index % 3 === 0 && place === roster.length - 1;
      // Most players end here, without injury fields. For one who is out no chance is drawn, as
      // the first half already decides.
      if (!isOut && !random.chance(0.08)) return;
      player.hasInjuryInfo = true;
      player.injuryStatus = isOut ? 'Out' : random.pick(['Questionable', 'Probable']);
      player.injuryBodyPart = random.pick(['Knee', 'Ankle', 'Shoulder']);
    });
  }

  /**
   * A fighter is a team of one. The player is made first, because the team takes its name and
   * avatar from him.
   */
  private addFighters(): void {
    const sport = SportTypes.UFC;
    fighterColors.forEach((primaryColorKivo, index) => {
      // Takes every fifth name from the third on: 'Barrow', 'Dahl', 'Fontaine'. The 50 last names
      // suffice for ten fighters; an eleventh would ask for index 52, where there is no name to
      // cut a key from.
      const lastName = lastNames[index * 5 + 2];
      const key = lastName.slice(0, 3).toUpperCase();
      const team: Team = { id: firstTeamIds[sport] + index, sport, key, abbr: key, primaryColorKivo };
      const { displayName, avatar } = this.addPlayer(team, 0, {
        position: 'Lightweight',
        lastName,
        jersey: 0,
      });
      // A new object with the names filled in. The one given to `addPlayer` lacked them, which did
      // no harm, as only its id, sport and colour are read there.
      this.teams.set(team.id, { ...team, name: displayName, shortName: lastName, avatar });
    });
  }

  private addGolfers(): void {
    const tours = this.teamsOf(SportTypes.Golf);
    golferNames.forEach((name, index) => {
      // Everything after the first space is the last name: 'Pieter van Rensdal' becomes 'Pieter'
      // and 'van Rensdal'.
      const [firstName, ...rest] = name.split(' ');
      // Dealt out in turn: with two tours, index 5 goes to the second one, at place 2.
      const player = this.addPlayer(tours[index % tours.length], Math.floor(index / tours.length), {
        position: 'Pro',
        firstName,
        lastName: rest.join(' '),
        jersey: 0,
      });
      player.backgroundColor = golferColors[index % golferColors.length];
    });
  }

  private addRetired(): void {
    // The place of one who is out now. She comes first, and so has a fixed id.
    const [tide] = this.teamsOf(SportTypes.WNBA);
    // The first team has index 0, which the rule of every third team covers, so the last one on
    // this roster is out.
    const roster = this.rosterOf(tide);
    const bea = { firstName: 'Bea', lastName: 'Okafor', jersey: 56 };
    this.addPredecessor(tide, roster[roster.length - 1], bea);
    for (const team of this.teams.values()) {
      for (const rookie of this.rosterOf(team).filter(({ isRookie }) => isRookie)) {
        // Not the rookie's own id: that seed has already given him his first name.
        const random = new Random(rookie.id + 1);
        const own = { lastName: random.pick(lastNames), jersey: random.between(57, 99) };
        this.addPredecessor(team, rookie, own);
      }
    }
  }

  private addPredecessor(team: Team, player: Player, own: Omit<Identity, 'position'>): void {
    // Counts the retired too, or the second one of a team would get the first one's id. After nine
    // players of team 12 they become 1210 and 1211.
    const place = this.rosterOf(team, { withRetired: true }).length;
    const retired = this.addPlayer(team, place, { ...own, position: player.position });
    retired.isRetired = true;
    this.predecessors.set(player.id, retired);
  }

  private addPlayer(team: Team, place: number, own: Identity): Player {
    // Place 0 of team 12 is 1201. A team has room for a hundred places; the next one would take
    // the first id of the following team.
    const id = team.id * 100 + place + 1;
    const random = new Random(id);
    const pickName = () => random.pick(team.sport === SportTypes.WNBA ? womensNames : mensNames);
    const keyOf = (name: string) => `${team.sport} ${name} ${own.lastName}`;
    let firstName = own.firstName ?? pickName();
    // Draws until the full name is new in this sport. It ends only if some first name is still
    // free beside this last name, so the lists must be long enough for the number of teams.
    while (this.takenNames.has(keyOf(firstName))) firstName = pickName();
    this.takenNames.add(keyOf(firstName));
    const player: Player = {
      ...own,
      id,
      sport: team.sport,
      teamId: team.id,
      firstName,
      displayName: `${firstName} ${own.lastName}`,
      avatar: `player${id}`,
      backgroundColor: team.primaryColorKivo,
      hasInjuryInfo: false,
    };
    this.players.set(id, player);
    this.rosters.set(team.id, [...(this.rosters.get(team.id) ?? []), player]);
    return player;
  }
}
