/*
 * Shows a few expanded play cards for each of eight sports, picking the highest-valued play of
 * each type so that the cards differ. `SamplePlays` provides the plays of a game to a function
 * child, which filters, sorts and limits them before drawing.
 */
import { orderBy, uniqBy } from 'es-toolkit';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { SportTypes } from '@/constants/SharedConstants';
import { Samples, Section } from '@/gallery/Sample';
import { SamplePlays } from '@/gallery/SamplePlays';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Play } from '@/shared/plays/Play';
import { rowTypeOfPlay } from '@/ui/lists/feed/gameFeedItems';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** Games of the local backend, and how many plays of each to show. */
const games = [
  { sport: SportTypes.NBA, gameId: 5002, count: 3 },
  { sport: SportTypes.NFL, gameId: 5062, count: 3 },
  { sport: SportTypes.MLB, gameId: 5102, count: 2 },
  { sport: SportTypes.NCAABB, gameId: 5121, count: 1 },
  { sport: SportTypes.NHL, gameId: 5142, count: 3 },
  { sport: SportTypes.Soccer, gameId: 5162, count: 6 },
  { sport: SportTypes.UFC, gameId: 5182, count: 2 },
  { sport: SportTypes.Golf, gameId: 5201, count: 1 },
];

/**
 * Sorting must come before `uniqBy`, which keeps the first play it meets of each type. With values
 * 9 and 5 for one type and 7 for another, the result is 9 and 7, still in descending order. A play
 * without a value counts as 0 and sorts behind those with a positive one.
 */
function bestOfEachType(plays: PlayModel[]) {
  const cards = plays.filter((play) => rowTypeOfPlay(play) === 'Play');
  return uniqBy(orderBy(cards, [({ value }) => value ?? 0], ['desc']), ({ type }) => type);
}

export function PlaySamples() {
  const { gray0Border } = useContext(ThemeContext);
  // `count` is taken out of the entry, so only the sport and game id are spread into
  // `SamplePlays`. It is an upper limit: a game with fewer types of play shows fewer cards. The
  // sport is also the key, so each sport may be listed once.
  return (
    <Samples>
      {games.map(({ count, ...game }) => (
        <Section key={game.sport} title={game.sport}>
          <SamplePlays {...game}>
            {(plays) =>
              bestOfEachType(plays)
                .slice(0, count)
                .map((play) => (
                  <Play key={play.id} play={play} isExpanded style={[styles.card, gray0Border]} />
                ))
            }
          </SamplePlays>
        </Section>
      ))}
    </Samples>
  );
}

const styles = StyleSheet.create({ card: { borderBottomWidth: 1 } });
