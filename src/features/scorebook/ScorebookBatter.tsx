/*
 * Draws the left end of a batter's row: slot number, pictures and names. The last in the list of
 * players is taken as the one batting now and the first as the starter, so the list must be in
 * order of appearance. Text and pictures are derived from that one list, and the count of those in
 * between is worked out once and shown in both.
 */
import { compact } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import type { ScorebookBatterLine } from '@/api/records/scorebook';
import type { PlayerRecord } from '@/api/records/stats';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { PaperText } from './PaperText';
import { Paper } from './paper';

/** Who bats in a slot of the order now, and who began there. */
export function ScorebookBatter({ batter }: { batter: ScorebookBatterLine }) {
  // Empty entries go first, since the places and counts below rely on real players. With A, B, C
  // and D, D is current, A is the starter and two are left between, giving "A · +2 more".
  const players = compact(batter.players ?? []);
  const currentPlayer = players.at(-1);
  const starter = players.length > 1 ? players[0] : undefined;
  const extraSubsBetween = Math.max(0, players.length - 2);
  const more = extraSubsBetween > 0 ? ` · +${extraSubsBetween} more` : '';
  // Someone not replaced shows a position here instead, and with no player at all the line is left
  // out.
  const detail = starter
    ? `${starter.displayName || 'Starter'}${more}`
    : currentPlayer?.position?.toUpperCase();
  return (
    <>
      <PaperText bold style={styles.slot}>
        {batter.lineupSlot}
      </PaperText>
      <ScorebookBatterAvatars
        starter={starter}
        currentPlayer={currentPlayer}
        extraSubsBetween={extraSubsBetween}
      />
      <View style={styles.names}>
        <PaperText bold>{currentPlayer?.displayName || 'Player'}</PaperText>
        {detail ? (
          <PaperText type="fine" ink={Paper.brown}>
            {detail}
          </PaperText>
        ) : null}
      </View>
    </>
  );
}

interface ScorebookBatterAvatarsProps {
  /** Only one who has been replaced. */
  starter?: PlayerRecord;
  currentPlayer?: PlayerRecord;
  extraSubsBetween: number;
}

function ScorebookBatterAvatars({ starter, currentPlayer, extraSubsBetween }: ScorebookBatterAvatarsProps) {
  // The starter's picture begins 12 in and is 24 wide, hence 36. Drawn first, it lies partly under
  // the current player's.
  return (
    <View style={[styles.avatars, { width: starter ? 36 : 24 }]}>
      {starter && (
        <View style={styles.behind}>
          <PlayerImage player={starter} size={24} />
          {extraSubsBetween > 0 && (
            <View style={styles.badge}>
              <PaperText type="ultraFine" bold ink={Paper.cream}>{`+${extraSubsBetween}`}</PaperText>
            </View>
          )}
        </View>
      )}
      {currentPlayer && (
        <View style={styles.disc}>
          <PlayerImage player={currentPlayer} size={24} />
        </View>
      )}
    </View>
  );
}

/**
 * The disc measures 24 plus 1 of padding on each side, so a radius of 13 makes it round and leaves
 * a cream rim over the picture behind.
 */
const styles = StyleSheet.create({
  slot: { width: 16, marginRight: 2 },
  names: { flex: 1 },
  avatars: { height: 24, marginRight: 8 },
  behind: { position: 'absolute', left: 12 },
  disc: { position: 'absolute', top: -1, padding: 1, borderRadius: 13, backgroundColor: Paper.cream },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 14,
    height: 14,
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 7,
    borderWidth: 1,
    borderColor: Paper.cream,
    backgroundColor: Paper.ink,
  },
});
