/*
 * Shows a person's watched games under three tabs, with one sport choice shared between them. The
 * tab and the sport are local state, and a tab change may also change the sport. The body mounts
 * one tab at a time and keys it by sport, so choosing another sport builds that tab anew and it
 * loads again.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { HomeStore } from '@/core/stores/HomeStore';
import { StringTools } from '@/core/tools/StringTools';
import { RecordLeaderboard } from '@/features/karma/boards/RecordLeaderboard';
import { SheetTabs } from '@/features/karma/SheetTabs';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { UserGameViewActive } from './UserGameViewActive';
import { UserGameViewFeed } from './UserGameViewFeed';

const Tabs = [
  { value: 'active', label: 'Active' },
  { value: 'leaderboard', label: 'Leaderboard' },
  { value: 'games', label: 'Games' },
];

/**
 * Used both for the first choice and as the switcher's filter. The two must agree, or the modal
 * could open on a sport that the switcher leaves out.
 */
const hasPill = (sport: SportTypes) => sport !== SportTypes.UFC;
/**
 * Null when no available sport passes the filter, so callers must cope with having no sport.
 */
const firstSport = () => HomeStore.AvailableSports.find(hasPill) ?? null;

/** What a person has watched live, and who has watched the most. */
export const UserGameViewModal = observer(function UserGameViewModal(
  props: ModalProps & { user: UserRecord },
) {
  const { user, onClose } = props;
  const [currentTab, setTab] = useState('active');
  // The function itself is handed over, so React runs it for the first render and not again on
  // later ones.
  const [sport, setSport] = useState<SportTypes | null>(firstSport);
  // With no sport, or one without a display word, this falls back to "game", which becomes
  // "Games".
  const word = StringTools.Capitalize(`${(sport && SportTypeDisplay[sport]?.gameDisplay) || 'game'}s`);
  const header = `${StringTools.AddCommaToInteger(user.gameViews ?? 0)} ${word} Watched`;

  // Only the leaderboard knows all sports together.
  const handleTabChange = (tab: string) => {
    // Entering the leaderboard drops the chosen sport. Moving between the other two tabs keeps it,
    // and leaving the leaderboard with null picks the first sport again, while a sport chosen
    // there is carried along.
    setTab(tab);
    setSport(tab === 'leaderboard' ? null : (sport ?? firstSport()));
  };

  return (
    <>
      <TextButtonBar header={header} headerDetail={user.userName} onConfirm={onClose} />
      <SheetTabs<string> tabs={Tabs} value={currentTab} onChange={handleTabChange} />
      <SportSwitcher
        includeAll={currentTab === 'leaderboard'}
        sportFilter={hasPill}
        selectedSport={sport}
        onChange={setSport}
      />
      {currentTab === 'active' && <UserGameViewActive key={sport} user={user} sport={sport} />}
      {currentTab === 'games' && <UserGameViewFeed key={sport} user={user} sport={sport} />}
      {currentTab === 'leaderboard' && (
        <RecordLeaderboard
          key={sport}
          request={(page) => Api.User.GetGameViewLeaderboard({ ...page, sport })}
        />
      )}
    </>
  );
});
