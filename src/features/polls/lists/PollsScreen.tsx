/*
 * Holds the chosen sport and tab of the polls screen and mounts the matching list. Both lists are
 * keyed by sport, so switching sport builds a new one, while the tab stays as it was.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import type { SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { showIntroOnce } from '@/core/stores/showIntroOnce';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { PollsScreenGames } from './PollsScreenGames';
import { PollsScreenGeneral } from './PollsScreenGeneral';

type Tab = 'games' | 'general';

/** One sport's polls: those about its games, or the general ones. */
export const PollsScreen = observer(function PollsScreen({ route, navigation }: ScreenProps<'Polls'>) {
  // The route's sport counts at mounting, before the one of the home screen. Later changes to
  // either do not move the switcher.
  const [sport, setSport] = useState<SportTypes>(route.params?.sport ?? HomeStore.Sport);
  const [tab, setTab] = useState<Tab>('games');
  // Runs once per mount. The void keeps the call's result from React, which would take it for a
  // cleanup function.
  useEffect(() => void showIntroOnce('polls'), []);
  return (
    <>
      <SportSwitcher selectedSport={sport} onChange={setSport} />
      <PillToggle<Tab>
        tabs={[
          { id: 'games', label: 'Games' },
          { id: 'general', label: 'General', isBadged: HomeStore.generalPollsUnseenMap[sport] },
        ]}
        value={tab}
        onChange={setTab}
      />
      {tab === 'games' ? (
        <PollsScreenGames key={sport} sport={sport} navigation={navigation} />
      ) : (
        <PollsScreenGeneral key={sport} sport={sport} />
      )}
    </>
  );
});
