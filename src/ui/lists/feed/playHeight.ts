import { SportTypes } from '@/constants/SharedConstants';
import type { PlayModel } from '@/models/sports/PlayModel';

/** The height that the card of a play will have, told without drawing it. */
export function playHeight({ play }: { play?: PlayModel | null }) {
  const { homeTeamShootoutResults, awayTeamShootoutResults, buildUp } = play?.additionalInfo ?? {};
  const shootout = play?.sport === SportTypes.NHL ? 60 : 84;
  return (
    (play?.secondaryPlayer ? 144 : 124) +
    (play?.topComment ? 33 : 0) +
    (play?.display?.extra?.length ?? 0) * 26 +
    (homeTeamShootoutResults && awayTeamShootoutResults ? shootout : 0) +
    (buildUp ? 203 : 0)
  );
}
