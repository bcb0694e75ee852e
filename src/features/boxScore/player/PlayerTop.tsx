/*
 * Heads the page with the performance's card, a row of interactions and the views and tags. The
 * card and the row are siblings, so an emoji added in the row reaches the card through a ref.
 * Earnings come with the page's load and are absent until then, and sharing is offered only once
 * the load is in.
 */
import { observer } from 'mobx-react';
import { useContext, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { PlayerBoxScorePage } from '@/api/records/boxScores';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { openValueBreakdown } from '@/features/boxScore/openValueBreakdown';
import { ViewsAndTags } from '@/features/boxScore/ViewsAndTags';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { PerformanceHandle } from '@/shared/performances/PerformanceCard';
import { PlayerPerformance } from '@/shared/performances/PlayerPerformance';
import { PlayerPerformanceInteractionRow } from '@/shared/performances/PlayerPerformanceInteractionRow';
import { ScreenFireDisplay } from '@/shared/performances/ScreenFireDisplay';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** What the page's load brings beside the shared models. */
export type PlayerPageInfo = Omit<
  PlayerBoxScorePage,
  'playerBoxScore' | 'emojiUsages' | 'plays' | 'recentInfo' | 'pulse'
>;

interface PlayerTopProps {
  playerBoxScore: PlayerBoxScoreModel;
  page: PlayerPageInfo;
  /**
   * False while the box score comes from the store alone; it holds back sharing and the branding
   * in screenshots.
   */
  hasLoaded: boolean;
  taker: ScreenshotTaker;
}

/** The performance's card, with its reactions, views and tags. */
export const PlayerTop = observer(function PlayerTop({
  playerBoxScore,
  page,
  hasLoaded,
  taker,
}: PlayerTopProps) {
  const { id, sport, season, player, playerId, display } = playerBoxScore;
  // With no advanced stats both are undefined, and the row below then gets no earnings to show.
  const { zibEarnings, earningsConfirmed } = page.advancedStats ?? {};
  const { primaryColor } = useContext(ThemeContext);
  // Null until the card is mounted, hence the optional call where the row reports an emoji.
  const card = useRef<PerformanceHandle>(null);

  // Without a player id the && ends here and no modal opens. The label is null when the box score
  // carries no player.
  const openEarnings = () =>
    playerId &&
    ModalStore.Modals.UserPassEntityEarnings({
      ...{ sport, season, zibEarnings, earningsConfirmed },
      playerBoxScoreId: id,
      entityType: ActivityEntities.Player,
      entityId: playerId,
      entityLabel: player ? PlayerDisplayTools.GetDisplayName(player) : null,
    });

  // The card's own interaction row is hidden because the separate one takes its place. That row is
  // keyed by the box score's id, so another box score starts a fresh row without the old one's
  // state. Earnings of 0 count as none: the handler is left out and 0 || undefined gives no
  // amount. Branding shows while the taker is at work.
  return (
    <>
      <PlayerPerformance
        ref={card}
        playerBoxScore={playerBoxScore}
        canNavigate={false}
        canNavigateToPlayer
        hideInteractionRow
        hideLabel
        hideDetailInfo
        onKivoValuePress={() => openValueBreakdown(playerBoxScore)}
        kivoValueIconFill={primaryColor}
        style={[styles.card, ThemeStore.ItemBorderedStyle]}
      />
      {display?.isOnFire && <ScreenFireDisplay isBlazing={display.isBlazing} style={styles.fire} />}
      <PlayerPerformanceInteractionRow
        key={id}
        playerBoxScore={playerBoxScore}
        cardCount={playerBoxScore.cardCount}
        showComments={false}
        showVault={AppConfig.IsWeb}
        showShare={hasLoaded}
        onRetrieveScreenshot={taker.Take}
        onZib={zibEarnings ? openEarnings : undefined}
        zibAmount={zibEarnings || undefined}
        showBranding={taker.isScreenshotting}
        showBrandingInScreenshots={hasLoaded}
        onEmojiAdded={(emojiId) => card.current?.onEmojiAdded(emojiId)}
        isDynamic
        isPadded
      />
      <ViewsAndTags boxScore={playerBoxScore} hasLoaded={hasLoaded} maxDisplayTags={page.maxDisplayTags} />
    </>
  );
});

// The flames hang from the card's lower edge.
const styles = StyleSheet.create({ card: { minHeight: 84 }, fire: { top: 84 } });
