/*
 * Lists award winners under season headings that are part of the rows themselves. rowsOf turns the
 * winners into rows and marks those that open a season; the data provider, made once, hands them
 * to the list, and each new set of winners is passed on to it after the render.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AwardWinner } from '@/api/records/stats';
import { PlayerItem } from '@/shared/people/PlayerItem';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A player may have won in several seasons. */
export const keyOfWinner = ({ season, id }: AwardWinner) => `${season}-${id}`;

/**
 * Looks at the neighbour above alone: seasons 2023, 2023, 2022 give true, false, true, and the
 * first row has no neighbour, so it gets a heading. It runs over the whole list, so a season split
 * between two pages is headed once.
 */
const rowsOf = (winners: readonly AwardWinner[]) =>
  winners.map((winner, index) => ({
    id: keyOfWinner(winner),
    winner,
    beginsSeason: winners[index - 1]?.season !== winner.season,
  }));

/**
 * The key must match the layout type returned below. A row with a heading is taller than one
 * without, so 64 is no more than a first estimate.
 */
const measured = { winner: true };

function SeasonHeader({ label }: { label: string }) {
  return <KivoTextHeader style={styles.season}>{label}</KivoTextHeader>;
}

/** Each run of one season stands under its heading. */
export function AwardWinners({ winners, ...options }: ListOptions & { winners: readonly AwardWinner[] }) {
  const [providers] = useState(() => ({
    dataProvider: new ListDataProvider({ data: rowsOf(winners) }),
    layoutProvider: new ListLayoutProvider({
      getLayoutTypeForIndex: () => 'winner',
      setLayoutForType: ({ dimension }) => {
        dimension.height = 64;
      },
    }),
  }));
  useLayoutEffect(() => void providers.dataProvider.SetData(rowsOf(winners)), [providers, winners]);
  return (
    <RecyclerListView
      {...providers}
      {...options}
      nonDeterministicTypes={measured}
      rowRenderer={(_, { winner, beginsSeason }) => (
        <>
          {beginsSeason && <SeasonHeader label={winner.seasonLabel} />}
          <PlayerItem player={winner} hideFavorite numberType="none" />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  season: { paddingHorizontal: StyleConstants.ScreenPadding, paddingTop: 12, paddingBottom: 6 },
});
