/*
 * Draws one row with a picture, a name and an optional checkmark for an owned pass. When both a
 * player and a team are given, the picture is the team's and the name is the player's. The
 * secondary form shrinks the picture and the text but keeps the same column for the picture, so
 * names in stacked rows still line up.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerRecord, TeamRecord } from '@/api/records/stats';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { readAsOne } from '@/platform/input/readingOrder';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CardText } from './CardText';
import { cardStyles } from './cardStyles';

interface EntityCardNameAvatarDisplayProps {
  player?: PlayerRecord;
  team?: TeamRecord;
  isSecondary?: boolean;
  showPlayerPassOwnedIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A player or a team on a card; nothing without either. */
export function EntityCardNameAvatarDisplay(props: EntityCardNameAvatarDisplayProps) {
  const { player, team, isSecondary, showPlayerPassOwnedIcon, style } = props;
  // The context is read before the early return, because React needs the same hooks to be called
  // on each render, including those that draw nothing.
  const { primaryBackground, textOnPrimaryColor } = useContext(ThemeContext);
  if (!player && !team) return null;
  // Both image kinds share this look. A secondary picture of 20 is centred in the 28 wide column,
  // which leaves 4 on either side.
  const look = { size: isSecondary ? 20 : 28, defaultBackgroundColor: DefaultColors.TransparentWhiteBright };
  return (
    <View style={[styles.line, style]}>
      <View style={styles.picture}>
        {team ? (
          <TeamImage team={team} {...look} />
        ) : (
          <PlayerImage player={player} abbreviation={player?.position} {...look} />
        )}
      </View>
      <CardText type="fine" bold uppercase style={[cardStyles.wide, isSecondary && styles.secondary]}>
        {player ? PlayerDisplayTools.GetDisplayName(player) : team?.name}
      </CardText>
      {showPlayerPassOwnedIcon && (
        <View {...readAsOne} role="img" aria-label="Pass owned" style={[styles.owned, primaryBackground]}>
          <Icon name="checkmark" size={8} fill={textOnPrimaryColor} />
        </View>
      )}
    </View>
  );
}

/**
 * The column's width equals the larger picture size, so the two have to change together. The owned
 * mark is a circle, with a radius of half its 14.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, gap: 6 },
  picture: { width: 28, alignItems: 'center' },
  secondary: { fontSize: 9 },
  owned: { width: 14, height: 14, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
});
