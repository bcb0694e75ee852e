/*
 * Shows trophies in two forms: tiles in rows by kind, and a feed that mixes the kinds. Both are
 * built from the same base records, with rank, id and value spread over them. In the feed, each
 * item's `type` says which kind of trophy it carries.
 */
import { StyleSheet, View } from 'react-native';
import { KarmaLeaderboardTypes, SportTypes } from '@/constants/SharedConstants';
import { Samples } from '@/gallery/Sample';
import { player, team } from '@/gallery/sampleData';
import { UserBrawlTrophyRow } from '@/shared/trophies/UserBrawlTrophyRow';
import { UserLeaderboardTrophyRow } from '@/shared/trophies/UserLeaderboardTrophyRow';
import { UserPlayerTrophyRow } from '@/shared/trophies/UserPlayerTrophyRow';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';

const sport = SportTypes.NBA;
const { Weekly, Season } = KarmaLeaderboardTypes;
const board = { sport, season: 2025 };
/**
 * Both teams are copies of one sample team, told apart by `key`.
 */
const brawl = {
  id: 3,
  rank: 2,
  sport,
  gameId: 5001,
  awayTeam: { ...team, key: 'MRL' },
  homeTeam: { ...team, key: 'ALD' },
  label: 'Mar 4',
};
const statline = {
  playerBoxScoreId: 5001_51,
  sport,
  player: { ...player, displayName: 'I. Chen-Reyes' },
  team,
  addedAt: '2025-03-04T20:00:00Z',
};

/**
 * Includes 4 so that a place outside the first three is seen as well. Each rank doubles as the
 * trophy's id, which keeps the ids distinct within a row.
 */
const places = [1, 2, 3, 4];

/**
 * Ids are unique across the kinds, since they share one list. The season trophy goes without a
 * `typeValue`, and the two player items differ in rank, in value and in whether the player is
 * passed along.
 */
const rows: FeedItem[] = [
  {
    type: 'LeaderboardTrophyListItem',
    id: 1,
    trophy: { ...board, id: 1, rank: 1, type: Weekly, typeValue: 12 },
  },
  { type: 'LeaderboardTrophyListItem', id: 2, trophy: { ...board, id: 2, rank: 4, type: Season } },
  { type: 'BrawlTrophyListItem', id: 3, trophy: brawl },
  { type: 'PlayerTrophyListItem', id: 4, trophy: { ...statline, rank: 0, value: 12.34 } },
  { type: 'PlayerTrophyCaseItem', id: 5, trophy: { ...statline, rank: 2, value: 12 }, player },
];

/**
 * Player tiles start from rank 0. Adding the rank to the box score id gives 500151, 500152 and
 * 500153, so no two tiles share one, and the values fall from 12.34 to 10.34.
 */
export function TrophySamples() {
  return (
    <Samples>
      <View style={styles.tiles}>
        <UserBrawlTrophyRow trophies={places.map((rank) => ({ ...brawl, id: rank, rank }))} />
        <UserLeaderboardTrophyRow
          trophies={places.map((rank) => ({ ...board, id: rank, rank, type: Weekly, typeValue: 12 }))}
        />
        <UserPlayerTrophyRow
          trophies={[0, 1, 2].map((rank) => ({
            ...statline,
            playerBoxScoreId: statline.playerBoxScoreId + rank,
            rank,
            value: 12.34 - rank,
          }))}
        />
      </View>
      <View style={styles.list}>
        <Feed items={rows} />
      </View>
    </Samples>
  );
}

/**
 * The fixed height bounds the feed, which sits inside a longer page.
 */
const styles = StyleSheet.create({ tiles: { marginHorizontal: -16 }, list: { height: 280 } });
