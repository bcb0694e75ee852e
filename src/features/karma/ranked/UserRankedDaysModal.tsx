/*
 * Puts two views of ranked days under one header: a leaderboard of people and the feed of one
 * person's days.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { RecordLeaderboard } from '@/features/karma/boards/RecordLeaderboard';
import { SheetTabs } from '@/features/karma/SheetTabs';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { UserRankedDaysFeed } from './UserRankedDaysFeed';

const Tabs = [
  { value: 'leaderboard', label: 'Leaderboard' },
  { value: 'feed', label: 'Feed' },
];

/** The days on whose boards a person came in among the first, and who has the most of them. */
export function UserRankedDaysModal({
  userId,
  userName,
  onClose,
}: ModalProps & { userId: Id; userName?: string }) {
  // Opens on the leaderboard. Only the chosen tab is mounted, so a return to the feed makes a new
  // RankedDays, which starts again from "latest" without its earlier pages.
  const [currentTab, setTab] = useState('leaderboard');
  // The user's own figure on this board is read from the score field of the answer, not from
  // karma.
  return (
    <>
      <TextButtonBar header="Ranked Days" headerDetail={userName} onConfirm={onClose} />
      <SheetTabs<string> tabs={Tabs} value={currentTab} onChange={setTab} />
      {currentTab === 'feed' ? (
        <UserRankedDaysFeed userId={userId} />
      ) : (
        <RecordLeaderboard request={Api.User.GetUserRankedDaysLeaderboard} ownFigure="score" />
      )}
    </>
  );
}
