/*
 * Draws a game in which the person ranked, with the label between the away and home teams and the
 * time after them.
 */
import { Navigation } from '@/navigation/Navigation';
import { TeamImage } from '@/ui/images/TeamImage';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { PlacingRow } from './PlacingRow';

export function RankedUserGameItem(props: FeedRowProps<'RankedUserGameItem'>) {
  // A press needs both gameId and sport, since games of different sports can share a gameId.
  const { rank, amount, label, awayTeam, homeTeam, addedAt, gameId, sport, style } = props;
  return (
    <PlacingRow
      rank={rank}
      amount={amount}
      onPress={() => Navigation.Game.Push({ gameId, sport })}
      style={style}
    >
      <TeamImage team={awayTeam} size={24} />
      <KivoText bold>{label}</KivoText>
      <TeamImage team={homeTeam} size={24} />
      <Timestamp timestamp={addedAt} shorthand />
    </PlacingRow>
  );
}
