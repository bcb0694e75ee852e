/*
 * Shows a drawer with one page of players per game and a strip to switch between games. Each page
 * reports a pressed player to handlePick, which checks the login, may ask for confirmation, and
 * only then passes the pick to onConfirm. The type decides the icon on the rows and whether a
 * warning is considered at all. The time threshold comes in with the props and goes on to
 * warningOf.
 */
import { observer } from 'mobx-react';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { GameSwitcherSelector } from '@/features/game/switcher/GameSwitcherSelector';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Switcher } from '@/shared/switcher/Switcher';
import { EmptyState } from '@/ui/feedback/EmptyState';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { GamesPlayerVisualizerGame } from './GamesPlayerVisualizerGame';
import type { PlayerPick } from './GameVisualizerPlayer';
import { type TimeThreshold, warningOf } from './warningOf';

interface GamesPlayerVisualizerModalProps extends ModalProps<PlayerPick>, TimeThreshold {
  gameIds: readonly Id[];
  sport: SportTypes;
  /** What the player is picked for. */
  type?: 'challenges' | 'statTracker';
}

/** Picks a player out of some games, with a page for each game. */
export const GamesPlayerVisualizerModal = observer(function GamesPlayerVisualizerModal(
  props: GamesPlayerVisualizerModalProps,
) {
  const { gameIds, sport, type = 'challenges', onConfirm } = props;
  // Keeps the same item objects between renders as long as gameIds and sport keep their identity.
  // A caller that builds a new array on each render undoes this.
  const gameInfos = useMemo(() => gameIds.map((gameId) => ({ gameId, sport })), [gameIds, sport]);
  const isChallenge = type === 'challenges';

  // The login check comes first, so a user who is not logged in never sees the warning.
  const handlePick = async (pick: PlayerPick) => {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    // False for a stat tracker and null for a player with nothing to warn of; either way the pick
    // is confirmed without a question.
    const warning = isChallenge && warningOf(pick.player, props);
    // Declining the question just ends the handler, so the drawer stays and another player can be
    // picked.
    if (!warning || (await ModalStore.Modals.Confirmation(warning)).confirmed) onConfirm(pick);
  };

  // The empty case is handled first, so gameInfos[0] exists when the Switcher is drawn. With a
  // single game there is nothing to switch and the strip is left out.
  return (
    <View style={WindowStore.LargeDrawerHeightStyle}>
      {gameInfos.length === 0 ? (
        <EmptyState displayPhrase="No games" />
      ) : (
        <Switcher
          isEager
          items={gameInfos}
          initialItem={gameInfos[0]}
          keyOf={gameKeyOf}
          renderStrip={({ marked, pick }) =>
            gameInfos.length > 1 && (
              <GameSwitcherSelector
                gameInfos={gameInfos}
                selectedGameInfo={marked}
                hasBackButton={false}
                onChange={pick}
                style={styles.strip}
              />
            )
          }
          renderPage={(gameInfo) => (
            <GamesPlayerVisualizerGame
              {...gameInfo}
              type={type}
              icon={isChallenge ? 'swords' : 'unselectedCircle'}
              onPlayerPress={handlePick}
            />
          )}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ strip: { marginTop: 8 } });
