/*
 * Shows a person's comment karma in the header, with a ranking or that person's own events below
 * it. The selected tab is the only state here. Switching tabs unmounts the other body, so the
 * event list starts from its first page when it is opened again.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { StringTools } from '@/core/tools/StringTools';
import { RecordLeaderboard } from '@/features/karma/boards/RecordLeaderboard';
import { SheetTabs } from '@/features/karma/SheetTabs';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { UserUpvotesFeed } from './UserUpvotesFeed';

const Tabs = [
  { value: 'leaderboard', label: 'Leaderboard' },
  { value: 'feed', label: 'Feed' },
];

/** What a person's comments have earned, and whose have earned the most. */
export function UserUpvotesModal({ user, onClose }: ModalProps & { user: UserRecord }) {
  const [currentTab, setTab] = useState('leaderboard');
  // Missing karma is shown as 0.
  const header = `${StringTools.AddCommaToInteger(user.commentKarma ?? 0)} upvotes`;
  // The ranking request is passed as it is, because there is no sport to add to the page it
  // receives.
  return (
    <>
      <TextButtonBar header={header} headerDetail={user.userName} onConfirm={onClose} />
      <SheetTabs<string> tabs={Tabs} value={currentTab} onChange={setTab} />
      {currentTab === 'feed' ? (
        <UserUpvotesFeed user={user} />
      ) : (
        <RecordLeaderboard request={Api.User.GetUpvoteLeaderboard} />
      )}
    </>
  );
}
