/*
 * Lays out one news item as a row, with the avatar on the left and, on the right, a header with
 * the caller's children under it. An interactive item that carries a box score id also gets a
 * titled embed of that box score below the row. It keeps no state, so the props alone decide what
 * appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { RichContentEmbed } from '@/shared/richText/RichContentEmbed';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { NewsAvatar } from './NewsAvatar';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsHeader } from './NewsHeader';

interface NewsLayoutProps extends NewsDisplayProps {
  /**
   * Only the header receives it.
   */
  emojiId?: string;
  /** The player's best game, which the full form shows below. */
  playerBoxScoreId?: Id | null;
  /** What the kind of news has to say. */
  children?: ReactNode;
}

/** What all kinds of news have in common. */
export function NewsLayout(props: NewsLayoutProps) {
  // The performance block needs both `interactive` and an id: a display that is not interactive
  // drops it even when an id is given. The id is also the embed's key, so another box score mounts
  // a fresh embed instead of updating the old one.
  const { news, interactive, isCompact, emojiId, playerBoxScoreId, style, children } = props;
  return (
    <View style={style}>
      <View style={styles.row}>
        <NewsAvatar news={news} interactive={interactive} isCompact={isCompact} />
        <View style={styles.column}>
          <NewsHeader news={news} interactive={interactive} emojiId={emojiId} style={styles.header} />
          {children}
        </View>
      </View>
      {interactive && playerBoxScoreId ? (
        <>
          <KivoTextHeader style={styles.performance}>Top performance</KivoTextHeader>
          <RichContentEmbed key={playerBoxScoreId} type={RoutingTypes.PlayerBoxScore} id={playerBoxScoreId} />
        </>
      ) : null}
    </View>
  );
}

/**
 * `column` takes the width that the avatar leaves, so long text wraps beside the picture and not
 * under it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  column: { flex: 1 },
  header: { marginBottom: 2 },
  performance: { marginTop: StyleConstants.ScreenPadding, marginBottom: 8 },
});
