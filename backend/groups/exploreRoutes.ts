/*
 * Answers the search for groups and fills the page of suggestions. A suggestion starts from the
 * groups that still exist, sorted by size, loses the private and hidden ones, passes through its
 * section's own choice, and finally loses the groups the viewer is already in. The ids hidden by
 * staff are kept in one set in memory, which the suggestion routes read on each request. What goes
 * out is the outsider's view of a group.
 */
import { orderBy } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { GroupExploreSection, GroupRecord } from '../../src/api/records/groups';
import { AllEmojis } from '../../src/constants/Emojis';
import { GroupTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { contains, mostFound } from '../search';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { asOutsider, type Group } from './Group';
import { Groups } from './Groups';
import { membershipOf } from './rights';

/**
 * `key` goes out in `moreParams` and comes back as `query.section`, so it has to be unique among
 * the sections.
 */
interface Section {
  key: string;
  header: string;
  emojiId: string;
  /** From the public groups, the largest first. */
  choose(groups: Group[], sport?: string): Group[];
}

/**
 * The page shows the sections in this order.
 */
const sections: Section[] = [
  {
    key: 'sport',
    header: 'For this sport',
    emojiId: AllEmojis.TV,
    // Without a sport in the query nothing passes, and the page then leaves this section out.
    choose: (groups, sport) => groups.filter((group) => sport && group.sport === sport),
  },
  { key: 'popular', header: 'Popular', emojiId: AllEmojis.Fire, choose: (groups) => groups },
  {
    key: 'new',
    header: 'New',
    emojiId: AllEmojis.Rocket,
    // Ids are given out in rising order, so the highest id is the newest group.
    choose: (groups) => orderBy(groups, ['id'], ['desc']),
  },
  {
    key: 'karma',
    header: 'Earn your way in',
    emojiId: AllEmojis.Star,
    // A group that asks for 0 karma is left out just like one with no such setting.
    choose: (groups) => groups.filter(({ joinKarma }) => joinKarma),
  },
];

const previewSize = 6;
const pageSize = 30;

const canHide = (viewer?: Account) => Boolean(viewer?.user.flags.canBan);

/** Finding groups. A private one is found by its name only; the staff can take any off the suggestions. */
export function exploreRoutes(route: Route, world: World): void {
  const groups = world.of(Groups);
  const hiddenIds = new Set<number>();
  // A function and not a stored list, because groups and their sizes change between requests.
  const largestFirst = () => orderBy(groups.all, ['numMembers'], ['desc']);

  // Hidden and private groups go before the section chooses, so no `choose` has to think of them.
  const offered = (section: Section, sport?: string) =>
    section.choose(
      largestFirst().filter(({ id, isPublic }) => isPublic && !hiddenIds.has(id)),
      sport,
    );
  // The product's own group is offered again to whoever has left it.
  const isNewTo = (viewer: Account | undefined) => (group: Group) =>
    viewer ? !membershipOf(viewer, group.id) : group.type !== GroupTypes.Kivo;

  // Looks through all existing groups by name, including those the suggestions leave out. The cut
  // comes after sorting, so the largest matches are the ones kept.
  route('GET /groupsearch', ({ query }): { groups: GroupRecord[] } => ({
    groups: largestFirst()
      .filter(({ name }) => contains(name, query.query))
      .slice(0, mostFound)
      .map(asOutsider),
  }));

  route(
    'GET /exploregroups',
    ({ viewer, query }): { items: GroupExploreSection[]; canHideGroups: boolean } => {
      const items = sections.map((section) => {
        const { key, header, emojiId } = section;
        const all = offered(section, query.sport).filter(isNewTo(viewer));
        // Seven groups give six in the preview and a way to more; exactly six give no
        // `moreParams`, as there would be nothing further to load.
        const moreParams = all.length > previewSize ? { section: key } : undefined;
        return { header, emojiId, moreParams, groups: all.slice(0, previewSize).map(asOutsider) };
      });
      return { items: items.filter((item) => item.groups.length > 0), canHideGroups: canHide(viewer) };
    },
  );

  route('GET /exploremoregroups', ({ viewer, query }): { groups: GroupRecord[]; canHideGroups: boolean } => {
    const section = sections.find(({ key }) => key === query.section);
    if (!section) throw new Refusal(404, 'There is no such section.');
    const all = offered(section, query.sport);
    // The cursor is looked for among all of them: the person may have joined that one since.
    const rest = all.slice(all.findIndex(({ id }) => id === Number(query.before)) + 1);
    // With no cursor, or one that is not in the list, `findIndex` gives -1 and the rest starts at
    // 0, the first page. With ids 8, 5, 3 and `before` 5, the rest is just 3. Joined groups are
    // dropped before the cut, so that a page is still filled up to its size.
    const page = rest.filter(isNewTo(viewer)).slice(0, pageSize);
    return { groups: page.map(asOutsider), canHideGroups: canHide(viewer) };
  });

  route('PUT /exploregroups/:groupId/hide', ({ account, params }): SuccessAnswer => {
    if (!canHide(account)) throw new Refusal(403, 'You cannot hide groups.');
    // `asked` throws for an unknown or deleted group before anything is added. Hiding the same
    // group twice changes nothing.
    hiddenIds.add(groups.asked(params.groupId).id);
    return { success: true };
  });
}
