/*
 * Shows a game's comments under its score, with a choice of team above them when the game is near
 * or running. The game is looked up in GameStore by id and sport, so the modal follows its
 * changes; it may be missing, and the comments are drawn all the same.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { showIntroOnce } from '@/core/stores/showIntroOnce';
import { TimeStore } from '@/core/stores/TimeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { GameScoreCondensedDisplay } from '@/features/game/header/GameScoreCondensedDisplay';
import type { GameModel } from '@/models/sports/GameModel';
import { GameStore } from '@/models/sports/GameStore';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { GameTeamSelector } from './GameTeamSelector';

interface GameChatModalProps extends ModalProps {
  gameId: Id;
  sport: SportTypes;
  groupId?: Id | null;
  autoFocus?: boolean;
}

/**
 * Two days in milliseconds: 2 × 24 × 3,600,000 = 172,800,000.
 */
const PickAheadMs = 2 * 24 * 3_600_000;

function canPickSide({ isTournament, isScheduled, isInProgress, dateTime }: GameModel) {
  // A tournament has no two sides to pick from, and a game neither scheduled nor in progress is
  // too late for it.
  if (isTournament || !(isScheduled || isInProgress)) return false;
  // A game on the 10th at 12:00 can be picked from just after 12:00 on the 8th. Without a date the
  // parse gives NaN, and comparing with that is false, so no choice is offered.
  return TimeStore.Present > Date.parse(dateTime ?? '') - PickAheadMs;
}

/** The talk about a game, under its score. */
export const GameChatModal = observer(function GameChatModal(props: GameChatModalProps) {
  const { gameId, sport, groupId, autoFocus, onClose } = props;
  // Kept in state and not in a ref object, so the modal is drawn again once the comments are
  // mounted and `hasLoaded` can be read from them.
  const [section, setSection] = useState<EntityCommentsWrapper | null>(null);
  const game = GameStore.GetGame({ gameId, sport });
  // `void` makes the effect return nothing, as React would take a returned value for a cleanup
  // function. The empty list runs it once per mounting.
  useEffect(() => void showIntroOnce('comments'), []);
  return (
    <View style={styles.sheet}>
      <View
        style={[
          ThemeStore.ScreenHeaderStyle,
          !AppConfig.IsWeb && WindowStore.TopInsetPaddingWithConditionalBuffer,
        ]}
      >
        <GameScoreCondensedDisplay game={game} sport={sport} hideTeamGameScores={game?.isTournament} />
      </View>
      <EntityCommentsWrapper
        ref={setSection}
        entityType={ActivityEntities.Game}
        entityId={gameId}
        sport={sport}
        content={game}
        groupId={groupId}
        autoFocus={autoFocus}
        viewSelectorPosition="top"
        onCloseWhenEmpty={onClose}
      >
        {game && section?.hasLoaded && canPickSide(game) && (
          <GameTeamSelector game={game} style={styles.teams} />
        )}
      </EntityCommentsWrapper>
    </View>
  );
});

const styles = StyleSheet.create({ sheet: { flex: 1 }, teams: { marginBottom: 12 } });
