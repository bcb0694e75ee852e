/*
 * Shows both benches as two columns with a line between them, at first only the players who came
 * on. One button widens both columns to the full benches at once. How a player looks is left to
 * the render function of each bench, so this component deals only with choosing, pairing and
 * layout.
 */
import { chunk } from 'es-toolkit';
import { type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SoccerLineupPlayer } from '@/api/records/content';
import type { TeamRecord } from '@/api/records/stats';
import { TextButton } from '@/ui/buttons/TextButton';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface Bench {
  team?: TeamRecord | null;
  players?: readonly SoccerLineupPlayer[];
  /**
   * Comes with the bench because a player's marks depend on the side. It must return an element
   * with a key, since the results are put straight into an array.
   */
  renderPlayer: (player: SoccerLineupPlayer) => ReactNode;
}

interface LineupSubstitutesProps {
  away: Bench;
  home: Bench;
  isScreenshotting: boolean;
}

/** Who came on, side by side; on request the whole benches. */
export function LineupSubstitutes({ away, home, isScreenshotting }: LineupSubstitutesProps) {
  const { gray1 } = useContext(ThemeContext);
  // Goes from false to true and never back while mounted; the button disappears with the change.
  const [viewFullBench, setViewFullBench] = useState(false);
  // Has to stay below the hooks, which must run on every render. One bench with players is enough
  // to go on, and the other column is then left empty.
  if (!away.players?.length && !home.players?.length) return null;

  // A player without a minute of coming on is listed only in the full view. The list is cut into
  // twos, so five players make rows of 2, 2 and 1. No chunk is empty, so `pair[0]` exists and its
  // id can be the row's key.
  function renderColumn({ team, players, renderPlayer }: Bench) {
    const listed = players?.filter(({ subOnMinute }) => viewFullBench || subOnMinute) ?? [];
    return (
      <View style={styles.column}>
        {listed.length > 0 && (
          <View style={styles.header}>
            <TeamImage team={team} size={24} />
            <KivoTextHeader>Subs</KivoTextHeader>
          </View>
        )}
        {chunk(listed, 2).map((pair) => (
          <View key={pair[0].id} style={styles.pair}>
            {pair.map((player) => renderPlayer(player))}
          </View>
        ))}
      </View>
    );
  }

  return (
    <>
      <View style={styles.columns}>
        {renderColumn(away)}
        <View style={[styles.divider, { backgroundColor: gray1 }]} />
        {renderColumn(home)}
      </View>
      {!viewFullBench && !isScreenshotting && (
        <TextButton text="View all" onPress={() => setViewFullBench(true)} />
      )}
    </>
  );
}

/**
 * Both columns have `flex: 1`, which keeps the divider in the middle even when one side lists
 * nobody.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', marginTop: 12 },
  column: { flex: 1 },
  divider: { width: 1 },
  header: { ...StyleConstants.Row, gap: 6, marginLeft: 12, marginBottom: 8 },
  pair: { flexDirection: 'row', justifyContent: 'center', marginTop: 12, marginBottom: 8 },
});
