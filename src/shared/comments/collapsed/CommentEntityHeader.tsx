/*
 * Draws the line that names a comment's subject, using a table with one drawing function for each
 * kind of entity. The same table answers `hasEntityHeader`, so adding a kind here also lets its
 * comments through wherever that check is made. The functions are called directly and are not
 * components, which is why the play, needing a hook, has a component of its own.
 */
import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CommentEntityRecord, CommentEntitySummary } from '@/api/records/comments';
import type { PlayRecord } from '@/api/records/content';
import { ActivityEntities } from '@/constants/SharedConstants';
import { PlayStore } from '@/models/sports/PlayStore';
import { PlayCollapsed } from '@/shared/plays/PlayCollapsed';
import { AvatarPlaceholder } from '@/ui/images/AvatarPlaceholder';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface CommentEntityHeaderProps {
  entityType: ActivityEntities;
  entity: CommentEntityRecord;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by the pictures and the height of the play line, so that headers of different kinds line
 * up.
 */
const Size = 24;

/**
 * Returns null itself when there is no source, which lets the news line fall back with `??`. An
 * element that merely drew nothing would not trigger that.
 */
const picture = (source?: string | null) => (source ? <KivoImage source={source} size={Size} /> : null);

const title = (text?: string | null) => (
  <KivoText bold color="primary" style={styles.title}>
    {text}
  </KivoText>
);

function PlayLine({ record }: { record: PlayRecord }) {
  // Copied again only when a different record object comes in, so a plain redraw keeps the same
  // play.
  const play = useMemo(() => PlayStore.Copy(record), [record]);
  return (
    <PlayCollapsed
      play={play}
      showScore={false}
      canNavigate={false}
      color="primary"
      bold
      style={styles.play}
    />
  );
}

const lines: Partial<Record<ActivityEntities, (entity: CommentEntitySummary) => ReactNode>> = {
  // An empty name gets the fallback too, because of `||`.
  [ActivityEntities.PlayerBoxScore]: ({ player, name }) => (
    <>
      <PlayerImage player={player} size={Size} />
      {title(name || 'Performance')}
    </>
  ),
  // The closing word "post" appears only between a label and a second picture: picture, "Ada",
  // picture, "post". Without a label the title is already "Post", and the word would be doubled.
  [ActivityEntities.Post]: ({ avatarSource, label, afterAvatarSource }) => (
    <>
      {picture(avatarSource)}
      {title(label || 'Post')}
      {picture(afterAvatarSource)}
      {label && afterAvatarSource ? title('post') : null}
    </>
  ),
  [ActivityEntities.Play]: (entity) => <PlayLine record={entity as PlayRecord} />,
  // Without a picture, the first letter of the label stands in for it.
  [ActivityEntities.News]: ({ avatarSource, label }) => (
    <>
      {picture(avatarSource) ?? <AvatarPlaceholder size={Size}>{label?.charAt(0)}</AvatarPlaceholder>}
      {title(label)}
    </>
  ),
  // Away team first, home team last; a side that is missing is left out.
  [ActivityEntities.Game]: ({ awayTeam, label, homeTeam }) => (
    <>
      {awayTeam && <TeamImage team={awayTeam} size={Size} />}
      {title(label || 'Game')}
      {homeTeam && <TeamImage team={homeTeam} size={Size} />}
    </>
  ),
};

/** Comments on any other kind are not shown away from it. */
export const hasEntityHeader = (entityType?: ActivityEntities | null): entityType is ActivityEntities =>
  Boolean(entityType && Object.hasOwn(lines, entityType));

/** Names, in one line, what the comments under it are about. */
export function CommentEntityHeader({ entityType, entity, style }: CommentEntityHeaderProps) {
  // Callers may pass any kind, and one without an entry in the table draws nothing.
  if (!hasEntityHeader(entityType)) return null;
  return <View style={[styles.line, style]}>{lines[entityType]?.(entity as CommentEntitySummary)}</View>;
}

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, gap: 6 },
  title: { flexShrink: 1 },
  play: { flex: 1, height: Size, paddingHorizontal: 0 },
});
