/*
 * Shows the down with its distance and, beneath, where the ball lies. Both records may be missing,
 * and the box then still renders with empty text. The first line comes from `additionalInfo`
 * alone, while the second also looks to `expandedInfo` for a team to picture.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DownInfo } from '@/api/records/playDetails';
import type { TeamRecord } from '@/api/records/stats';
import { StringTools } from '@/core/tools/StringTools';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface FootballDownAndDistanceProps {
  additionalInfo?: DownInfo | null;
  expandedInfo?: { yardlineTerritoryTeam?: TeamRecord | null } | null;
  /** Off, a change of down or distance rolls into place. */
  isStatic?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** 3rd & 7, and where the ball lies. */
export const FootballDownAndDistance = memo(function FootballDownAndDistance(
  props: FootballDownAndDistanceProps,
) {
  const { additionalInfo, expandedInfo, isStatic = true, style } = props;
  const { down, distanceToGo, yardline, yardlineTerritory } = additionalInfo ?? {};
  // With a team, its image replaces the written territory. Without one, the territory goes before
  // the yardline, and `trim` removes the space left when either is missing.
  const team = expandedInfo?.yardlineTerritoryTeam;
  // A missing or zero down gives an empty text, and a missing distance reads as 0: down 3 alone is
  // "3rd & 0".
  const text = down ? `${StringTools.GetNumberWithOrdinal(down)} & ${distanceToGo ?? 0}` : '';
  return (
    <View style={[styles.box, style]}>
      {isStatic ? (
        <KivoText bold color="secondary">
          {text}
        </KivoText>
      ) : (
        <RotatingText text={text} bold color="secondary" />
      )}
      <View style={[StyleConstants.Row, styles.place]}>
        <TeamImage team={team} size={14} />
        <KivoText type="timestamp" bold color="secondary">
          {team ? yardline : [yardlineTerritory, yardline].join(' ').trim()}
        </KivoText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ box: { width: 80 }, place: { gap: 6 } });
