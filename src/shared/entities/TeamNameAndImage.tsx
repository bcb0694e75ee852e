/*
 * Sets a team's logo beside its name, as a link to the team's page or as plain content. Both forms
 * share the same content and row style, so switching canNavigate changes the colour and the press
 * but not the layout.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Season } from '@/api/records/common';
import type { TeamRecord } from '@/api/records/stats';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText, type KivoTextProps, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface TeamNameAndImageProps extends Pick<KivoTextProps, 'color'> {
  team: TeamRecord;
  /**
   * On unless turned off; pictures made for sharing have no use for a link.
   */
  canNavigate?: boolean;
  size?: number;
  nameType?: TextType;
  /** The short key in place of the name. */
  useTeamKey?: boolean;
  /** The season at which the team's page opens. */
  season?: Season;
  style?: StyleProp<ViewStyle>;
}

export const TeamNameAndImage = memo(function TeamNameAndImage(props: TeamNameAndImageProps) {
  // A given colour always wins. Without one the name is primary when it can be pressed and default
  // when it cannot, so the colour tells a link from plain text.
  const { team, canNavigate = true, size = 18, nameType, color, useTeamKey, season, style } = props;
  const content = (
    <>
      <TeamImage team={team} size={size} />
      <KivoText
        type={nameType}
        color={color || (canNavigate ? 'primary' : 'default')}
        bold
        style={styles.name}
      >
        {useTeamKey ? team.key : team.name}
      </KivoText>
    </>
  );
  if (!canNavigate) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <KivoTouchable
      onPress={() => Navigation.Team.Push({ sport: team.sport, teamId: team.id, season })}
      style={[styles.row, style]}
    >
      {content}
    </KivoTouchable>
  );
});

/**
 * Both the row and the name may shrink, so a long name gives way inside a narrow parent instead of
 * pushing its neighbours out.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, flexShrink: 1, gap: 4 },
  name: { flexShrink: 1 },
});
