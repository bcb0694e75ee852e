/*
 * Shows a person's poll wins in the header, and below it either a ranking or that person's own
 * records. One sport choice serves both tabs and outlives a switch between them. Each body is
 * keyed by the sport, so a new choice mounts it afresh and starts a new request.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { RecordLeaderboard } from '@/features/karma/boards/RecordLeaderboard';
import { SheetTabs } from '@/features/karma/SheetTabs';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { UserPollRecordFeed } from './UserPollRecordFeed';

const Tabs = [
  { value: 'leaderboard', label: 'Leaderboard' },
  { value: 'polls', label: 'Polls' },
];

/** How a person has done in polls, and who has won the most. */
export function UserPollRecordModal({ user, onClose }: ModalProps & { user: UserRecord }) {
  const [currentTab, setTab] = useState('leaderboard');
  // Null stands for all sports. Both tabs accept it, so the switcher offers that choice
  // throughout.
  const [sport, setSport] = useState<SportTypes | null>(null);
  // A user without a poll record is shown with 0 wins.
  const header = `${StringTools.AddCommaToInteger(user.pollRecord?.wins ?? 0)} Polls Won`;
  return (
    <>
      <TextButtonBar header={header} headerDetail={user.userName} onConfirm={onClose} />
      <SheetTabs<string> tabs={Tabs} value={currentTab} onChange={setTab} />
      <SportSwitcher includeAll selectedSport={sport} onChange={setSport} />
      {currentTab === 'polls' ? (
        <UserPollRecordFeed key={sport} user={user} sport={sport} />
      ) : (
        <RecordLeaderboard key={sport} request={(page) => Api.User.GetPollLeaderboard({ ...page, sport })} />
      )}
    </>
  );
}
