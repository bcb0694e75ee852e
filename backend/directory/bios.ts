/*
 * Turns the bare teams and players of the directory into what their own pages show: origins,
 * draft, former teams, links and charities. Nothing of it is stored. It is worked out anew on each
 * call from generators seeded with ids and from today's date, so a player keeps his height and
 * birthplace while his years move along with the calendar. `yearsSinceDraft` is the root of the
 * dates: age, birth year, draft year and the year of a trade all follow from it.
 */
import type { PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { SportTypes } from '../../src/constants/SharedConstants';
import { briefRecord } from '../accounts/Account';
import { Fans } from '../comments/Fans';
import { sportsDayOf } from '../games/sportsDay';
import { hashOf, Random } from '../Random';
import { homeOf, seatsOf } from '../seasons/leagues';
import { seeded } from '../seeded';
import type { World } from '../World';
import { withCommas } from '../wording';
import type { Directory, Player, Team } from './Directory';

/**
 * Some lack a state or a city, so whoever shows a birthplace has to cope with either missing.
 */
const birthplaces = [
  { birthCity: 'Port Alder', birthState: 'OR', birthCountry: 'USA' },
  { birthCity: 'Mount Carrick', birthState: 'CO', birthCountry: 'USA' },
  { birthCity: 'Lyon', birthCountry: 'France' },
  { birthCountry: 'Canada' },
];
const colleges = ['Lakes State', 'Valley Tech', 'St. Brendan’s', 'Northern Plains'];

/**
 * Drops whatever is not a letter, digit or underscore: 'Ji-ho Yoon' becomes 'jihoyoon'. Without a
 * name the handle is empty.
 */
const handleOf = (name = '') => name.toLowerCase().replace(/\W/g, '');

/** The `experience` of those in their first year. */
export const rookie = 'rookie';
export const isRookie = (player: Player) => player.isRookie === true;

/** He was drafted this year, has come from another team since, and is out: he has yet to play. */
const isNewcomer = ({ injuryStatus }: Player) => injuryStatus === 'Out';

const ageAtDraft = 21;
/**
 * The number must be the first draw from a generator seeded with the player's id. `withBio` hands
 * in its own before using it otherwise; if it drew something else first, the bio would disagree
 * with `ageThisYear`.
 */
const yearsSinceDraft = (player: Player, random = new Random(player.id)) =>
  isRookie(player) || isNewcomer(player) ? 0 : random.between(4, 12);
export const ageThisYear = (player: Player) => ageAtDraft + yearsSinceDraft(player);

/** For whom he played first. */
export function draftTeamOf(player: Player, directory: Directory): Team {
  // A rookie is left with his own team alone, a newcomer with any but his own, and everybody else
  // with the whole sport, which may well give the present team.
  const teams = directory
    .teamsOf(player.sport)
    .filter(({ id }) =>
      isRookie(player) ? id === player.teamId : !isNewcomer(player) || id !== player.teamId,
    );
  return new Random(hashOf(`draft ${player.id}`)).pick(teams);
}

/** A team as its own page knows it. */
export function withTeamInfo(team: Team): TeamRecord {
  const seats = seatsOf(team);
  const handle = handleOf(team.name);
  return {
    ...team,
    ...homeOf(team),
    additionalInfo: {
      details: seats
        ? [
            `Founded in ${new Random(team.id).between(1946, 2002)}`,
            `Plays at home in front of up to ${withCommas(seats)} fans`,
          ]
        : undefined,
      instagram: handle,
      twitter: handle,
      youtube: handle,
      website: `https://${handle}.example`,
      charities: [{ website: `https://cares.${handle}.example` }],
      fanPages: [{ instagram: `${handle}fans`, tiktok: `${handle}fans` }],
    },
  };
}

/** A player as his own page knows him. Of every tenth nothing is known; one who bears a member's name is that member. */
export function withBio(player: Player, world: World): PlayerRecord {
  // The member is looked up before anything else, because his `user` goes into the short answer
  // too.
  const { directory } = world;
  const team = directory.teams.get(player.teamId);
  const member = world.of(Fans).all.find(({ user }) => user.name === player.displayName);
  const user = member && briefRecord(member);
  if (!team || player.id % 10 === 0) return { ...player, user };
  const random = new Random(player.id);
  const today = sportsDayOf(Date.now());
  // With 7 years behind him, a player in 2030 was drafted in 2023 and born in 2002, which makes
  // him 28, as `ageThisYear` says.
  const draftYear = Number(today.slice(0, 4)) - yearsSinceDraft(player, random);
  // A newcomer changes teams in the year of his draft. For others at least four years have passed,
  // so two years later still lies before the last season of one who has retired.
  const tradeYear = String(isNewcomer(player) ? draftYear : draftYear + 2);
  const draftTeam = draftTeamOf(player, directory);
  const height = random.between(68, 80);
  const handle = handleOf(player.displayName);
  // The news wishes him a happy one.
  const hasBirthday = player.id === seeded.playerId;
  // Month and day have two digits without padding, and no day is past the 28th, so the date exists
  // in every month: 4 and 17 give '04-17'.
  const birthday = hasBirthday ? today.slice(5) : `0${random.between(1, 9)}-${random.between(10, 28)}`;
  const person = {
    ...player,
    ...random.pick(birthplaces),
    user,
    showStatus: player.hasInjuryInfo,
    birthDate: `${draftYear - ageAtDraft}-${birthday}`,
    height,
    weight: height * 3 - random.between(5, 40),
    additionalInfo: { instagram: handle, tiktok: handle },
  };
  // Fighters and golfers have no college, draft or list of teams.
  if (player.sport === SportTypes.UFC || player.sport === SportTypes.Golf) return person;

  const first = { ...draftTeam, seasonStart: String(draftYear) };
  // Stays undefined for one who still plays, which leaves his last team open at the end.
  const seasonEnd = player.isRetired ? String(Number(today.slice(0, 4)) - 1) : undefined;
  // `draftTeam` can be compared by identity below, since both teams are the directory's own
  // objects. If they are the same there was no trade, and one entry covers all his years.
  return {
    ...person,
    college: random.pick(colleges),
    draftDisplay: `Drafted ${draftYear}, pick ${random.between(1, 60)}`,
    draftTeam,
    additionalInfo: {
      ...person.additionalInfo,
      details: [`Has worn #${player.jersey} since school`],
      teams:
        draftTeam === team
          ? [{ ...first, seasonEnd }]
          : [
              { ...first, seasonEnd: tradeYear },
              { ...team, seasonStart: tradeYear, seasonEnd },
            ],
      charities: [{ website: `https://foundation.${handle}.example` }],
    },
  };
}
