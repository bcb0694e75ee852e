/*
 * Holds the groups the world starts with, in two sets. The shared ones get the seed's admin here
 * and have everybody in the seed as a member, while the further ones leave their admin and members
 * to seedMembers. Short rows become full groups through complete, and asMember turns a group into
 * the record that an account carries.
 */
import type { GroupRecord } from '../../src/api/records/groups';
import {
  DefaultGroupMemberPermissions,
  GroupPermissions,
  GroupTypes,
  SportTypes,
} from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { asMember, type Group } from './Group';

const { groups, otherGroups, users } = seeded;
const { NBA, WNBA, MLB, NFL, NHL, Soccer, UFC, Golf } = SportTypes;

/**
 * A row must bring its id, name and size; complete has a default for whatever else it needs.
 */
type Row = Partial<Group> & Pick<Group, 'id' | 'name' | 'numMembers'>;

/**
 * The row is spread last, so its own values win over the defaults. The avatar comes from the name
 * in lower case without spaces or punctuation: "Night Owls" gives "nightowls", whereas "League
 * Office" names its own, "office".
 */
const complete = (row: Row): Group => ({
  type: GroupTypes.Default,
  avatar: row.name.toLowerCase().replace(/\W/g, ''),
  isPublic: true,
  hasComments: true,
  defaultPermissions: DefaultGroupMemberPermissions,
  ...row,
});

/**
 * The first row has to stay first, because firstGroups takes it by position for new accounts.
 */
const sharedRows: Row[] = [
  { id: groups.kivo, name: 'Kivo', type: GroupTypes.Kivo, numMembers: 48210, hideMemberCount: true },
  { id: groups.moderated, name: 'Night Owls', numMembers: 316 },
  { id: groups.slow, name: 'Film Room', numMembers: 1204, slowmode: 30 },
  { id: groups.byKarma, name: 'Old Guard', numMembers: 88, karma: 1000, replyKarma: 300 },
  {
    id: groups.viewOnly,
    name: 'League Office',
    avatar: 'office',
    numMembers: 20750,
    defaultPermissions: 0,
    hasComments: false,
    isManaged: true,
    description: 'Schedules, rulings and corrections, straight from the people who make them.',
  },
  { id: groups.keyed, name: 'Hardwood Heads', avatar: 'hardwood', numMembers: 2931, keys: [NBA] },
];

/** Those that all the people of the seed are in. The staff run them. */
export const sharedGroups: readonly Group[] = sharedRows.map((row) =>
  complete({ ...row, adminUserId: users.admin, adminUserName: 'admin' }),
);

// biome-ignore format: a table
const toBeFound: [name: string, numMembers: number, sport?: SportTypes][] = [
  ['Corner Three Club', 5120, NBA], ['Bench Mob', 1877, NBA], ['Trade Machine Addicts', 940, NBA],
  ['Midrange Preservation Society of Greater Alder Bay', 211, NBA], ['Full Court Press', 3306, WNBA],
  ['Seventh Inning Stretch', 4410, MLB], ['Bullpen Anxiety', 1290, MLB], ['Small Ball', 388, MLB],
  ['Red Zone Regulars', 12840, NFL], ['Fourth and Long', 2675, NFL], ['Punt Appreciation', 154, NFL],
  ['Top Shelf', 3021, NHL], ['The Penalty Box', 1466, NHL], ['Goalie Union', 502, NHL],
  ['Away End', 8733, Soccer], ['False Nines', 1108, Soccer], ['Stoppage Time', 2240, Soccer],
  ['Cageside', 6019, UFC], ['Split Decision', 731, UFC], ['Nineteenth Hole', 1953, Golf], ['Three Putts', 264, Golf],
  ['Couch Coaches', 15402], ['Stat Nerds', 7266], ['Card Traders', 9981], ['Hot Takes Only', 4788], ['Tailgate Kitchen', 1342],
  ['Uniform Watch', 866], ['Underdogs', 2019], ['Draft Season', 3570], ['Referee Defenders', 47], ['Early Kickoffs', 619],
  ['Mascot Fan Club', 333], ['Bad Beats', 2804],
];

/**
 * The groups to be found are numbered by their place in the table: the first gets id 20, and the
 * last of the 33 gets 52. Adding one in the middle shifts the ids of those behind it, and with
 * them the draw of members that seedMembers makes from the id. The fixed ids above must stay out
 * of that range, or two groups would share one.
 */
const otherRows: Row[] = [
  { id: otherGroups.open, name: 'Buzzer Beaters', numMembers: 18930, sport: NBA, emblemIds: ['verified'] },
  { id: otherGroups.locked, name: 'The Back Room', numMembers: 24, isPublic: false, code: 'knockknock' },
  { id: otherGroups.gated, name: 'Hall of Famers', numMembers: 140, joinKarma: 1000 },
  { id: otherGroups.deleted, name: 'Last Season', numMembers: 0, deletedAt: '2025-01-01T00:00:00Z' },
  { id: otherGroups.own, name: 'Section 114', numMembers: 0, isPublic: false, code: 'rowf' },
  ...toBeFound.map(([name, numMembers, sport], index) => ({ id: 20 + index, name, numMembers, sport })),
];

/** Those that `seedMembers` gives an admin. `numMembers` also counts people who have no account here. */
export const furtherGroups: readonly Group[] = otherRows.map(complete);

/** What a new account begins with. */
export const firstGroups = (): GroupRecord[] => [asMember(sharedGroups[0], {})];

/** mara moderates one of them. */
export function seededGroupsOf(userName: string): GroupRecord[] {
  return sharedGroups.map((group) => {
    // Needs both the person and the group to match, so the same account stays an ordinary member
    // of the other shared groups. The extra right is added to the default bits with a bitwise or,
    // which keeps the defaults.
    const isModerator = userName === 'mara' && group.id === groups.moderated;
    return asMember(group, {
      isAdmin: userName === group.adminUserName,
      permissions: isModerator ? DefaultGroupMemberPermissions | GroupPermissions.Moderate : undefined,
    });
  });
}
