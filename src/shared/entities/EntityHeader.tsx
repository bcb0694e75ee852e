/*
 * Lays out the head that player and team pictures share: an image beside rankings and a line of
 * details that the caller passes as children. The form decides where the name goes. A shared
 * picture has a row on top with the name, the season of the stats and the branding; an embed drops
 * that row, puts the name above the rankings and the entity's own season under the image.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Rankings } from './Rankings';

export interface EntityHeaderForm {
  /** The card of a link. Otherwise it heads a shared picture of stats, and is branded. */
  isEmbed?: boolean;
  /** Which season the shared stats are of. */
  statsInfo?: { seasonLabel?: string } | null;
}

interface EntityHeaderProps extends EntityHeaderForm {
  /**
   * Just these two fields are read, which is why a team's record fits here as well as a player's.
   */
  entity: Pick<PlayerRecord, 'seasonLabel' | 'rankings'>;
  name?: string;
  image: ReactNode;
  titleStyle?: StyleProp<ViewStyle>;
  /** The line of details. */
  children: ReactNode;
}

/** What the headers of a player and of a team have in common. */
export function EntityHeader({
  entity,
  name,
  image,
  isEmbed,
  statsInfo,
  titleStyle,
  children,
}: EntityHeaderProps) {
  // Built once and placed in one of two spots below, depending on isEmbed, so the name never shows
  // twice.
  const title = (
    <KivoText type="bigBody" bold style={isEmbed ? styles.embedName : styles.name}>
      {name}
    </KivoText>
  );
  return (
    <View style={[styles.header, isEmbed && styles.embed]}>
      {!isEmbed && (
        <View style={[styles.title, titleStyle]}>
          <View style={styles.names}>
            {title}
            {statsInfo && (
              <KivoText color="secondary" bold>
                {statsInfo.seasonLabel}
              </KivoText>
            )}
          </View>
          <ScreenshotBranding />
        </View>
      )}
      <View style={styles.body}>
        <View style={styles.image}>
          {image}
          {isEmbed && entity.seasonLabel ? (
            <KivoText type="timestamp" color="secondary" bold>
              {entity.seasonLabel}
            </KivoText>
          ) : null}
        </View>
        <View style={styles.texts}>
          {isEmbed && title}
          <Rankings rankings={entity.rankings} type={isEmbed ? 'label' : 'heading4'} hideEmpty />
          <View style={styles.details}>{children}</View>
        </View>
      </View>
    </View>
  );
}

/**
 * The names take the free width, which keeps the branding at the far end, and a long name shrinks
 * before it pushes the season out. The minimum height of the details holds their line open even
 * when the children render nothing.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: StyleConstants.ScreenPadding, paddingBottom: 12 },
  embed: { paddingTop: 12 },
  title: { ...StyleConstants.Row, gap: 16, paddingTop: 4, paddingBottom: 8 },
  names: { ...StyleConstants.Row, flex: 1, gap: 8 },
  name: { flexShrink: 1 },
  embedName: { marginBottom: 2 },
  body: { ...StyleConstants.Row, gap: 8 },
  image: { alignItems: 'center', gap: 4 },
  texts: { flex: 1 },
  details: { ...StyleConstants.Row, minHeight: 20, marginTop: 4 },
});
