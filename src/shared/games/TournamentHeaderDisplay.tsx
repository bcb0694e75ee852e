/*
 * Draws a centred header from the metadata of a tournament's game: title, dates, two lines of
 * details and the game's status. Everything hangs on the title; without one nothing is rendered,
 * not even the status. Each line between title and status is left out when it has nothing to show.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MomentTools } from '@/core/tools/MomentTools';
import type { GameModel } from '@/models/sports/GameModel';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GameStatusDisplay } from './status/GameStatusDisplay';

interface TournamentHeaderDisplayProps {
  game: GameModel;
  /**
   * Only handed on to the status.
   */
  impressionToggle?: boolean;
  /** Draws the title as a link; the press is the caller's. */
  isTouchable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a tournament has in place of a scoreboard. */
export const TournamentHeaderDisplay = observer(function TournamentHeaderDisplay(
  props: TournamentHeaderDisplayProps,
) {
  const { game, impressionToggle, isTouchable, style } = props;
  const { metadata, dateTime, day } = game;
  if (!metadata?.title) return null;

  // A missing list gives undefined and an empty one joins to an empty text. Both are falsy, so the
  // conditions below drop the whole line, which would otherwise still take up a gap in the header.
  const subtitle = metadata.subtitleFragments?.join(StyleConstants.BulletAfterWord);
  const infos = metadata.additionalInfos?.join(StyleConstants.BulletAfterWord);
  return (
    <View style={[styles.header, style]}>
      <KivoText type="heading4" color={isTouchable ? 'primary' : 'default'} bold centered numberOfLines={2}>
        {metadata.title}
      </KivoText>
      {dateTime ? <KivoText type="label">{MomentTools.GetDisplayDateRange(dateTime, day)}</KivoText> : null}
      {subtitle ? (
        <KivoText type="label" color="secondary" centered numberOfLines={2}>
          {subtitle}
        </KivoText>
      ) : null}
      {infos ? (
        <KivoText type="timestamp" color="secondary" centered numberOfLines={2} style={styles.infos}>
          {infos}
        </KivoText>
      ) : null}
      <GameStatusDisplay
        game={game}
        impressionToggle={impressionToggle}
        showChannel={false}
        isCompact
        isFullWidth
        style={styles.status}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 2, paddingHorizontal: StyleConstants.ScreenPadding },
  infos: { marginTop: 4 },
  status: { flexDirection: 'row', gap: 10 },
});
