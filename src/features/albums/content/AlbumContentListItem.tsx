/*
 * Draws one saved album item as a single draggable line. What the item holds decides the line: a
 * play comes first, then a game, and box scores and news share the last branch. The exported
 * component is an observer and calls the line builder as a plain function while it renders, so
 * observable data read there redraws the row.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { NewsTypeDisplay } from '@/constants/EntityDisplay';
import { MomentTools } from '@/core/tools/MomentTools';
import { PlayCollapsed } from '@/shared/plays/PlayCollapsed';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { DraggableListItem } from '@/ui/lists/draggable/DraggableListItem';
import type { AlbumContentFields } from '@/ui/lists/feed/FeedItem';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const size = 24;

/**
 * The text may shrink and wrap to two lines, so a long one does not push the pictures beside it
 * out of the row.
 */
const words = (text: string) => (
  <KivoText bold numberOfLines={2} style={styles.words}>
    {text}
  </KivoText>
);

function lineOf({ play, playerBoxScore, teamBoxScore, game, news }: AlbumContentFields) {
  if (play)
    return (
      <PlayCollapsed
        play={play}
        canNavigate={false}
        showScore={false}
        showVideoIcon={false}
        hideTeamImage
        bold
        style={styles.play}
      />
    );
  // Away teams with key AAA and home teams with key BBB read "AAA @ BBB"; a missing team leaves
  // its side blank.
  if (game)
    return (
      <>
        <TeamImage team={game.awayTeam} size={size} />
        {words(`${game.awayTeam?.key ?? ''} @ ${game.homeTeam?.key ?? ''}`)}
        <TeamImage team={game.homeTeam} size={size} />
        {words(`on ${MomentTools.GetDisplayDate(game.dateTime)}`)}
      </>
    );
  // A player's box score wins over a team's. Without a player in it or in the news, the team's
  // picture is shown instead.
  const boxScore = playerBoxScore ?? teamBoxScore;
  const player = playerBoxScore?.player ?? news?.player;
  const team = boxScore?.team ?? news?.team;
  // News without a type shows just its day, because the filter drops the missing half before the
  // join.
  return (
    <>
      {player ? (
        <PlayerImage player={player} team={team} size={size} />
      ) : (
        team && <TeamImage team={team} size={size} />
      )}
      {boxScore && words(`Performance on ${MomentTools.GetDisplayDate(boxScore.dateTime)}`)}
      {news &&
        words(
          [news.type && NewsTypeDisplay[news.type], MomentTools.GetDisplayDate(news.day)]
            .filter(Boolean)
            .join(' on '),
        )}
    </>
  );
}

/** A saved item in one line, to be dragged. */
export const AlbumContentListItem = observer(function AlbumContentListItem(
  props: FeedRowProps<'AlbumContentList'>,
) {
  return (
    <DraggableListItem {...props}>
      <View style={styles.line}>{lineOf(props)}</View>
    </DraggableListItem>
  );
});

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, flex: 1, gap: 8 },
  words: { flexShrink: 1 },
  play: { flex: 1, paddingHorizontal: 0 },
});
