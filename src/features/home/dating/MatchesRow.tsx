/*
 * Lists the matched games as full-width tiles under a heading, or a hint on how to get one while
 * there are none. It draws the array in the order given.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import { GameItemHeight } from '@/constants/LayoutSizes';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { HomeGameItem } from '@/shared/games/grid/HomeGameItem';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { modelOf } from './modelOf';

export const MatchesRow = observer(function MatchesRow({ matches }: { matches: readonly GameRecord[] }) {
  // Every tile receives the whole list as well as its own index in it, so the two must keep the
  // same order.
  const allGameInfos = matches.map(({ id, sport }) => ({ gameId: id, sport }));
  // Describes the list to the tiles as one single column: three matches give a chunk of 3, which
  // is number 0 of 1 and also the last.
  const column = { chunkSize: matches.length, lastChunkSize: matches.length, chunkIndex: 0, numChunks: 1 };
  return (
    <View style={styles.row}>
      <KivoText type="heading4" color="secondary" bold style={styles.title}>
        Your Matches
      </KivoText>
      {matches.map((game, index) => (
        <HomeGameItem
          key={gameKeyOf(game)}
          game={modelOf(game)}
          allGameInfos={allGameInfos}
          index={index}
          {...column}
          alignment={null}
          isFullWidth
        />
      ))}
      {matches.length === 0 && (
        <View style={styles.empty}>
          <KivoText type="label" color="secondary" centered>
            Swipe right to match with games
          </KivoText>
        </View>
      )}
    </View>
  );
});

/**
 * The hint is as high as GameItemHeight, so the section does not collapse while it is empty.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: StyleConstants.ScreenPadding },
  title: { marginBottom: 8 },
  empty: { height: GameItemHeight, justifyContent: 'center' },
});
