/*
 * Shows one tab of a sport's leaderboard: a choice of season if there are several, a choice of
 * period if the tab has any, and the rows. All of it is read from `BoardChoice`, and the selectors
 * write back to it, which draws the tab again.
 */
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { type KarmaLeaderboardTypes, LeaderboardVisibilityTypes } from '@/constants/SharedConstants';
import { Selector } from '@/ui/inputs/Selector';
import type { BoardRequest } from './Board';
import type { BoardChoice } from './BoardChoice';
import { PagedBoard } from './PagedBoard';

interface KarmaLeaderboardDisplayProps {
  choice: BoardChoice;
  type: KarmaLeaderboardTypes;
}

/** One tab: its season and its period over their board. */
export const KarmaLeaderboardDisplay = observer(function KarmaLeaderboardDisplay(
  props: KarmaLeaderboardDisplayProps,
) {
  const { choice, type } = props;
  const { Sport: sport, Season: season, SeasonOptions: seasons } = choice;
  // Asks for this tab's own period, not that of `choice.Type`, so each tab keeps its own.
  const { typeValue, hasEnded, label, options } = choice.PeriodOf(type);
  const board = { sport, season, type, typeValue, visibility: LeaderboardVisibilityTypes.All };
  const request: BoardRequest = ({ pagedRank }) =>
    Api.Leaderboard.GetLeaderboard({ ...board, before: pagedRank });
  // `PagedBoard` keeps the first `request` it gets, so the period is its key and another one
  // mounts a new board. The season is part of the key of the screen's `Tabs`.
  return (
    <>
      {seasons.length > 1 && (
        <Selector options={seasons} selectedValue={season} onChange={choice.SetSeason} />
      )}
      {options.length > 0 && (
        <Selector
          options={options}
          selectedValue={typeValue}
          label={label}
          onChange={({ value }) => choice.SetPeriod(type, value)}
        />
      )}
      <PagedBoard key={typeValue} request={request} hasEnded={hasEnded} hasEmptyState />
    </>
  );
});
