/*
 * Draws a sideways strip of team logos with the years under them, and a hint when the strip is
 * wider than the window. The scroll view reports its content width into state, and the next render
 * compares that width with the window to decide on the hint. A press on a logo opens that team in
 * the player's sport.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import { WindowStore } from '@/core/stores/WindowStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { TeamImage } from '@/ui/images/TeamImage';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { yearsOf } from './bioTexts';
import { infoStyles } from './infoStyles';

/** The teams that a player has been with, the earliest first. */
export const PlayerTeams = observer(function PlayerTeams({ player }: { player: PlayerRecord }) {
  const { secondaryTextColor } = useContext(ThemeContext);
  // Starts at 0, so the hint stays away until a width has been reported. The setter is handed
  // straight to the size callback and keeps just its first argument, the width.
  const [contentWidth, setContentWidth] = useState(0);
  const teams = player.additionalInfo?.teams;
  // The hooks stand above this return, since React needs them called in the same order whether or
  // not there are teams.
  if (!teams?.length) return null;

  // The padding counts on both sides. With a padding of 16 and a window of 390, the hint would
  // appear for content wider than 358. In the strip below, a key joins team id and first season,
  // so a second stint with a team stays distinct. "Now" needs both the last place in the list and
  // the player's present team.
  const showScrollHelper = contentWidth + 2 * StyleConstants.ScreenPadding > WindowStore.Width;
  return (
    <>
      <View style={[StyleConstants.Row, infoStyles.heading]}>
        <KivoTextHeader style={infoStyles.name}>Teams</KivoTextHeader>
        {showScrollHelper && (
          <>
            <KivoText type="timestamp" color="secondary">
              Scroll for more
            </KivoText>
            <Icon name="caretRight" size={12} fill={secondaryTextColor} />
          </>
        )}
      </View>
      <HorizontalScrollView onContentSizeChange={setContentWidth} style={styles.strip}>
        {teams.map((team, index) => (
          <KivoTouchable
            key={`${team.id}_${team.seasonStart}`}
            hitSlop={null}
            onPress={() => Navigation.Team.Push({ teamId: team.id, sport: player.sport })}
            style={styles.team}
          >
            <TeamImage team={team} size={32} />
            <KivoText type="timestamp" color="secondary" centered numberOfLines={2}>
              {yearsOf(team, index === teams.length - 1 && team.id === player.teamId)}
            </KivoText>
          </KivoTouchable>
        ))}
      </HorizontalScrollView>
    </>
  );
});

/**
 * A React Native scroll view grows by default; flexGrow 0 holds the strip to the height of its
 * content.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginBottom: 8 },
  team: { alignItems: 'center', gap: 4, marginRight: 16 },
});
