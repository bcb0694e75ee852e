import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { PlayModel } from '@/models/PlayModel';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';

/** The faces of those who had a part in the possession that led to a play. */
export const SoccerPossessionContributors = observer(function SoccerPossessionContributors({
  play,
}: {
  play: PlayModel;
}) {
  const contributors = play.additionalInfo?.possessionStats?.contributors;
  if (!contributors?.length) return null;
  return (
    <View style={styles.row}>
      {contributors.map(({ playerId, player, emojiId }) => (
        <View key={playerId}>
          <PlayerImage player={player} size={32} />
          {emojiId ? <KivoImage emojiId={emojiId} size={12} style={styles.emoji} /> : null}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch', columnGap: 12, rowGap: 8 },
  emoji: { position: 'absolute', right: -2, bottom: -2 },
});
