/*
 * Lays out the controls, picture, name, details, counts and rankings shared by player and team
 * pages. The caller supplies the parts that differ, and the page supplies the record. Two
 * conditions steer the drawing: without a record the texts are left out and the header takes a
 * fixed height, while a record of another season stays but has its details and rankings hidden. A
 * failed load puts its message where the rankings stood.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityEntities, RankingEntities, type RankingTypes } from '@/constants/SharedConstants';
import type { LoadState } from '@/core/screens/LoadState';
import type { EntityPage } from '@/features/entities/EntityPage';
import { Navigation } from '@/navigation/Navigation';
import { Rankings } from '@/shared/entities/Rankings';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { EntityControls } from './EntityControls';
import { type HeaderCount, ScreenHeaderCounts } from './ScreenHeaderCounts';

interface EntityScreenHeaderProps {
  page: EntityPage;
  /** Of the record for the season shown. Until it has loaded, the one held is another season's. */
  load: LoadState;
  picture: ReactNode;
  name?: string;
  shortName?: string;
  /** The line under the name. */
  children?: ReactNode;
  /** After "View bio". */
  badges?: ReactNode;
  /**
   * Can be pressed once a record is held, since the link is drawn with the texts.
   */
  onViewBio: () => void;
  /**
   * Spread into the "Followers" count. Its iconName must differ from 'pass', because the counts
   * use the icon's name as their React key.
   */
  followIcon: Pick<HeaderCount, 'iconName' | 'iconSize'>;
}

/**
 * Exported because the caller draws the picture. The fixed height in styles.awaited does not
 * follow this number, so check it when the size changes.
 */
export const PictureSize = 78;

/** The head of a player's or a team's page. While the record loads there is only the picture's place. */
export const EntityScreenHeader = observer(function EntityScreenHeader(props: EntityScreenHeaderProps) {
  const { page, load, name, shortName } = props;
  const { entity } = page;
  const { primaryColor } = useContext(ThemeContext);
  // Hides by opacity and not by leaving out, so the old details keep their space and the layout
  // does not jump when the new season arrives. It also takes no presses in the meantime.
  const outdated = !load.HasLoaded && styles.outdated;
  // Opens the rankings for the season selected on the page, with a type other than Team treated as
  // a player.
  const openRankings = (ranking: RankingTypes) =>
    Navigation.Rankings.Push({
      ranking,
      entity: page.entityType === ActivityEntities.Team ? RankingEntities.Team : RankingEntities.Player,
      sport: page.sport,
      season: page.selectedSeason,
    });
  return (
    <View style={[styles.header, !entity && styles.awaited]} testID="entity-header">
      <EntityControls page={page} label={shortName || name} />
      <View style={styles.content}>
        {props.picture}
        {entity && (
          <View style={styles.texts}>
            <KivoText type="heading3" bold numberOfLines={2}>
              {name}
            </KivoText>
            <View style={[styles.details, outdated]}>{props.children}</View>
            <View style={styles.counts}>
              <KivoTouchable
                onPress={props.onViewBio}
                hitSlop={StyleConstants.DefaultSmallHitSlop}
                style={styles.bio}
              >
                <Icon name="user" size={12} fill={primaryColor} />
                <KivoText type="label" color="primary" bold>
                  View bio
                </KivoText>
                {props.badges}
              </KivoTouchable>
              <ScreenHeaderCounts
                items={[
                  { label: 'Passes', iconName: 'pass', value: entity.passCount },
                  { label: 'Followers', ...props.followIcon, value: entity.followCount },
                ]}
              />
            </View>
          </View>
        )}
      </View>
      {load.HasFailed ? (
        <LoadFailed load={load} isInline />
      ) : (
        <Rankings
          rankings={entity?.rankings}
          panel
          hideEmpty
          onRankingPress={openRankings}
          style={outdated}
        />
      )}
    </View>
  );
});

/**
 * In awaited, the top padding of 52 is the header's own 8, a gap of 12 and 32 for the controls,
 * which draw nothing without a record. A picture of 78 then ends at 130 of the 202, and 72 remain
 * below it.
 */
const styles = StyleSheet.create({
  header: { gap: 12, paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  // With the controls above the picture and the rankings below it: what stands under the header keeps its place.
  awaited: { height: 202, paddingTop: 52 },
  content: { ...StyleConstants.Row, gap: 12 },
  texts: { flex: 1, gap: 4 },
  details: { ...StyleConstants.Row, flexWrap: 'wrap', columnGap: 6 },
  counts: { ...StyleConstants.Row, gap: 12 },
  bio: { ...StyleConstants.Row, gap: 4 },
  outdated: { opacity: 0, pointerEvents: 'none' },
});
