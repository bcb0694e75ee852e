/*
 * Draws a team's short name on a disc. With a colour it draws white text itself; without one it
 * leaves the disc to AvatarPlaceholder, which uses the theme's gray and default text colour.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { AvatarPlaceholder } from './AvatarPlaceholder';

interface TeamImagePlaceholderProps {
  team: Partial<Pick<TeamRecord, 'abbr' | 'key' | 'primaryColorKivo'>>;
  backgroundColor?: string | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A disc in the team's colour with its short name. */
export const TeamImagePlaceholder = memo(function TeamImagePlaceholder(props: TeamImagePlaceholderProps) {
  const { team, size = 24, style } = props;
  const backgroundColor = props.backgroundColor ?? team.primaryColorKivo;
  // An empty abbr falls through to the key, as with a team known only by the key OWL.
  const name = team.abbr || team.key;
  // White text on no colour could not be read in the light theme.
  if (!backgroundColor) {
    return (
      <AvatarPlaceholder size={size} style={style}>
        {name}
      </AvatarPlaceholder>
    );
  }
  // The text takes a third of the size, 8 at the default 24, where AvatarPlaceholder would use 10.
  // The caller's style comes last and can override the colour.
  return (
    <View style={[styles.disc, StyleCache.Get({ size, circle: true }), { backgroundColor }, style]}>
      <KivoText type="fine" color="white" centered bold style={{ fontSize: size / 3, lineHeight: size }}>
        {name}
      </KivoText>
    </View>
  );
});

const styles = StyleSheet.create({
  disc: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
