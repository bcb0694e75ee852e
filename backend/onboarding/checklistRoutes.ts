/*
 * Tells how far an account has come with its first tasks. Nothing about them is stored: each
 * request works the tasks out from the account, so one that is undone, such as by unfollowing the
 * only team, is open again. One route sums up the checklists and the other gives a single one in
 * full by its key.
 */
import type { ChecklistRecord, ChecklistSummary } from '../../src/api/records/users';
import { AllEmojis } from '../../src/constants/Emojis';
import { FollowTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';

/** By key. A task is done when the account shows it. */
function checklistsOf({ user, twoFactorType }: Account): Map<string, ChecklistRecord> {
  const follows = (type: FollowTypes) => user.following.some((follow) => follow.type === type);
  // The order counts, because the summary shows the first open task as its subtitle. With only a
  // team followed it reads "Follow a player", with 1 of 4 done.
  const items = [
    {
      key: 'team',
      label: 'Follow a team',
      detail: 'Its games come first on Home.',
      completed: follows(FollowTypes.Team),
    },
    { key: 'player', label: 'Follow a player', completed: follows(FollowTypes.Player) },
    { key: 'avatar', label: 'Add a profile picture', completed: Boolean(user.avatarKey) },
    {
      key: 'tfa',
      label: 'Turn on two-factor authentication',
      detail: 'You find it in the account settings.',
      completed: twoFactorType !== null,
    },
  ];
  // The map's key goes out as checklistKey in the summary and comes back in the query of the
  // second route, so both have to agree on it.
  return new Map([['welcome', { title: 'Getting started', completionDisplay: 'Bragging rights', items }]]);
}

export function checklistRoutes(route: Route): void {
  route('GET /getchecklistsandinfo', ({ account }): { checklists: ChecklistSummary[] } => ({
    checklists: [...checklistsOf(account)].map(([checklistKey, { title, items }]) => ({
      checklistKey,
      title,
      subtitle: items.find(({ completed }) => !completed)?.label ?? 'All done',
      avatarSource: `assets/emoji/default/medium/${AllEmojis.Rocket}.webp`,
      numCompleted: items.filter(({ completed }) => completed).length,
      totalItems: items.length,
    })),
  }));

  route('GET /getchecklist', ({ account, query }): { checklist: ChecklistRecord } => {
    const checklist = checklistsOf(account).get(query.checklistKey ?? '');
    // The map holds only 'welcome', so any other key ends here.
    if (!checklist) throw new Refusal(404, 'There is no such checklist');
    return { checklist };
  });
}
