/*
 * Shows a game's polls and its leaderboard as two tabs in a large drawer, passing the same game
 * key to both.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { View } from 'react-native';
import type { GameKey } from '@/api/records/games';
import { WindowStore } from '@/core/stores/WindowStore';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { Tabs } from '@/ui/tabs/Tabs';
import { GameCompeteTab } from './GameCompeteTab';
import { GamePollsTab } from './GamePollsTab';

/**
 * The children of Tabs carry no id of their own, so keep these entries in the same order as the
 * children below.
 */
const tabs = [
  { id: 'polls', label: 'Polls' },
  { id: 'leaderboard', label: 'Leaderboard' },
];

/** What there is to win in a game. */
export const GameCompeteModal = observer(function GameCompeteModal({ gameId, sport }: ModalProps & GameKey) {
  // Holds the id of a tab, not its index, and starts on the polls.
  const [tab, setTab] = useState(tabs[0].id);
  return (
    <View style={WindowStore.LargeDrawerHeightStyle}>
      <Tabs tabs={tabs} value={tab} onChange={setTab}>
        <GamePollsTab gameId={gameId} sport={sport} />
        <GameCompeteTab gameId={gameId} sport={sport} />
      </Tabs>
    </View>
  );
});
