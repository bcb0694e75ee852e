/*
 * Reads sport, season and team from the route, with all sports as the default, and mounts a fresh
 * display whenever one of the three changes.
 */
import { SportTypes } from '@/constants/SharedConstants';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { ScoresDisplay } from './ScoresDisplay';

export function ScoresScreen({ route, navigation }: ScreenProps<'Scores'>) {
  const { sport = SportTypes.All, season, teamId } = route.params ?? {};
  return (
    <ScoresDisplay
      key={`${sport}_${season}_${teamId}`}
      navigation={navigation}
      sport={sport}
      season={season}
      teamId={teamId}
    />
  );
}
