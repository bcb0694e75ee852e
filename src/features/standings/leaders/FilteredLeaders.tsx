/*
 * Turns a LeaderFilters object into a column of menus with the leaders below. The menus read their
 * options and choice from it and write back through its choose methods; as an observer, the
 * component then renders again and mounts a new leader list for the new choice. Which menus appear
 * depends on what the options hold.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { RankingEntities, type SportTypes, type StatsModes } from '@/constants/SharedConstants';
import { PositionSelector } from '@/shared/stats/PositionSelector';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Selector } from '@/ui/inputs/Selector';
import type { LeaderFilters } from './LeaderFilters';
import { StatLeaderDisplay } from './StatLeaderDisplay';

interface FilteredLeadersProps {
  filters: LeaderFilters;
  sport: SportTypes;
  type: RankingEntities;
  mode?: StatsModes;
}

/**
 * sport, type and mode travel on in scope to StatLeaderDisplay.
 */
export const FilteredLeaders = observer(function FilteredLeaders({
  filters,
  ...scope
}: FilteredLeadersProps) {
  const { season, seasonType, stat, teamId, conference, position } = filters;
  const { seasonOptions, conferenceOptions, conferenceTeamOptions, teamAndConferenceOptions } = filters;
  const { statOptions, categories, positionOptions, emptyMessage } = filters.options;
  const hasSeasons = seasonOptions.length > 0;
  const hasStats = statOptions.length > 0;
  // Decides between two layouts: a conference menu followed by a menu of its teams, or one
  // combined menu. Both write teamId and conference, so they are not shown together.
  const showConferenceAndTeamSelector = conferenceOptions.length > 0;
  // Stays null until season, season type and stat are all known, and until then no leaders are
  // drawn. Its values also form the key below, so a change to one of them remounts
  // StatLeaderDisplay, which builds its list once and would otherwise keep the old rows.
  const chosen =
    season && seasonType && stat ? { season, seasonType, stat, teamId, conference, position } : null;
  return (
    <>
      {hasSeasons && (
        <Selector
          options={seasonOptions}
          selectedValue={`${season}_${seasonType}`}
          onChange={filters.chooseSeason}
        />
      )}
      {showConferenceAndTeamSelector && (
        <Selector
          options={conferenceOptions}
          selectedValue={conference}
          onChange={filters.chooseConference}
        />
      )}
      {conferenceTeamOptions.length > 1 && (
        <Selector
          options={conferenceTeamOptions}
          selectedValue={filters.team}
          onChange={filters.chooseTeam}
        />
      )}
      {!showConferenceAndTeamSelector && teamAndConferenceOptions.length > 1 && (
        <Selector
          options={teamAndConferenceOptions}
          selectedValue={filters.teamOrConference}
          onChange={filters.chooseTeamOrConference}
        />
      )}
      {scope.type === RankingEntities.Player && positionOptions?.length ? (
        <PositionSelector
          position={position}
          positionOptions={positionOptions}
          onChange={filters.choosePosition}
        />
      ) : null}
      {hasSeasons && hasStats && (
        <Selector
          options={statOptions}
          categories={categories}
          selectedValue={stat}
          onChange={filters.chooseStat}
        />
      )}
      {hasStats ? (
        chosen && <StatLeaderDisplay key={Object.values(chosen).join('_')} {...chosen} {...scope} />
      ) : (
        <EmptyState displayPhrase={emptyMessage ?? undefined} style={styles.empty} />
      )}
    </>
  );
});

const styles = StyleSheet.create({ empty: { marginBottom: 128 } });
