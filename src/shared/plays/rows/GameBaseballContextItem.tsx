/*
 * Draws the state of a baseball game from the `additionalInfo` of the game in `GameStore`. The
 * players due up stand in a column beside the field, which gets the `playerMap`, and a line of
 * text may follow below. The caller passes only the game's key, so the row reads the game afresh
 * whenever it renders.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameAdditionalInfo } from '@/api/records/gameDetails';
import type { GameKey } from '@/api/records/games';
import { GameStore } from '@/models/sports/GameStore';
import { BaseballFieldDisplay, openRunner } from '@/shared/visuals/baseball/BaseballFieldDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * The type of one entry in the list; `NonNullable` is needed because the list itself may be
 * missing.
 */
type DueUpEntry = NonNullable<GameAdditionalInfo['playersDueUp']>[number];

/** Who pitches, who bats and who is on base. */
export const GameBaseballContextItem = observer(function GameBaseballContextItem(
  props: GameKey & { style?: StyleProp<ViewStyle> },
) {
  const { gameId, sport, style } = props;
  const { gray0Border } = useContext(ThemeContext);
  // The empty object stands in for a game that is not in the store or has no additional info. The
  // column is then empty, the band is left out, and the box keeps its minimum height.
  const { playersDueUp, playerMap, display } = GameStore.GetGame({ sport, gameId })?.additionalInfo ?? {};
  // The keys join label and player id, so one player under two labels still gives two distinct
  // entries.
  return (
    <View style={[styles.box, style]}>
      <View style={styles.row}>
        <View style={styles.dueUp}>
          {playersDueUp?.map((entry) => (
            <DueUp key={`${entry.label}_${entry.player.id}`} entry={entry} />
          ))}
        </View>
        <BaseballFieldDisplay playerMap={playerMap} />
      </View>
      {display ? (
        <View style={[styles.band, gray0Border]}>
          <KivoText centered numberOfLines={null}>
            {display}
          </KivoText>
        </View>
      ) : null}
    </View>
  );
});

/**
 * One player due up, with the label above the picture and name. A press goes to `openRunner`, and
 * is disabled where the entry has no `playerBoxScoreId`.
 */
function DueUp({ entry }: { entry: DueUpEntry }) {
  const { label, player, detail, playerBoxScoreId } = entry;
  return (
    <KivoTouchable role="link" hitSlop={null} disabled={!playerBoxScoreId} onPress={() => openRunner(entry)}>
      <KivoText type="fine" bold color="secondary" style={styles.label}>
        {label}
      </KivoText>
      <View style={styles.player}>
        <PlayerImage player={player} size={32} />
        <View style={styles.texts}>
          <KivoText type="label">{player.displayName}</KivoText>
          {detail ? (
            <KivoText type="timestamp" numberOfLines={2}>
              {detail}
            </KivoText>
          ) : null}
        </View>
      </View>
    </KivoTouchable>
  );
}

const { Row, ScreenPadding, VerticalItemPadding } = StyleConstants;

/**
 * The side padding sits on `row` and `band` rather than on `box`, so that the band's top border
 * runs across the full width. The fixed width of `dueUp` keeps the field in place whatever the
 * length of the names.
 */
const styles = StyleSheet.create({
  box: { minHeight: 132, justifyContent: 'center', paddingVertical: VerticalItemPadding },
  row: { ...Row, justifyContent: 'center', paddingHorizontal: ScreenPadding },
  dueUp: { width: 132, marginRight: 24, gap: 8 },
  label: { marginBottom: 2 },
  player: { ...Row, gap: 8 },
  texts: { flex: 1 },
  band: { marginTop: 12, paddingTop: 8, paddingHorizontal: ScreenPadding, borderTopWidth: 1 },
});
