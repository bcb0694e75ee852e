/*
 * Draws one round of a bracket from `picks` and keeps no state of its own. The round is read from
 * `picks.rounds`, where winners already stand in their later slots, and not from `bracket`. Both
 * sides of a matchup are drawn from the same record, and a choice travels up through
 * `onSelectionChange`, to come back as new `picks`. Under the matchups of the last round stands
 * the champion, once there is one.
 */
import { StyleSheet, View } from 'react-native';
import type { BracketMatchupRecord, BracketRecord } from '@/api/records/contests';
import { ActivityEntities } from '@/constants/SharedConstants';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { BracketMatchupEntity, struck } from './BracketMatchupEntity';
import { OwnAvatar } from './OwnAvatar';
import { championOf, type Picks, pickedSideOf, placeholderOf, type Side, sides } from './picks';

interface BracketRoundProps {
  /**
   * Handed on to the matchup sides, and read here only for its entity type, which decides between
   * a team's and a player's image.
   */
  bracket: BracketRecord;
  picks: Picks;
  /**
   * An index into `picks.rounds`, counted from 0, and not the number a round carries in `round`.
   */
  tabIndex: number;
  onSelectionChange: (matchup: BracketMatchupRecord, side: Side) => void;
}

/**
 * Result and selected entity are independent: either may come without the other, and the avatar
 * stands before whichever is there.
 */
function ResultLine({ matchup: { userResultInfo, selectedEntity } }: { matchup: BracketMatchupRecord }) {
  // With neither, the whole line goes, so that no lone avatar hangs under a matchup that has
  // nothing to tell.
  if (!userResultInfo && !selectedEntity) return null;
  return (
    <View style={styles.result}>
      <OwnAvatar />
      {userResultInfo && (
        <KivoText bold color={userResultInfo.isWin ? 'green' : 'red'}>
          {userResultInfo.isWin ? 'Win' : 'Loss'}
        </KivoText>
      )}
      {selectedEntity && (
        <KivoText color="secondary" style={struck}>
          {selectedEntity.displayName}
        </KivoText>
      )}
    </View>
  );
}

/** The page of one round. */
export function BracketRound({ bracket, picks, tabIndex, onSelectionChange }: BracketRoundProps) {
  // An index outside the rounds would throw here. `BracketTabs` makes its pages from the same
  // array, which keeps the two in step.
  const { description, matchups } = picks.rounds[tabIndex];
  // False on an earlier round and null while picks are missing; both draw nothing below. Of three
  // rounds only index 2 gets as far as `championOf`.
  const champion = tabIndex === picks.rounds.length - 1 && championOf(picks);
  return (
    <ScreenScrollView contentContainerStyle={styles.page}>
      {description ? (
        <KivoText color="secondary" centered numberOfLines={null}>
          {description}
        </KivoText>
      ) : null}
      {matchups.map((matchup) => (
        <View key={matchup.id} testID={`matchup-${matchup.id}`}>
          {matchup.preLabel ? (
            <KivoText bold color="secondary" style={styles.label}>
              {matchup.preLabel}
            </KivoText>
          ) : null}
          {sides.map((side) => (
            <BracketMatchupEntity
              key={side}
              bracket={bracket}
              matchup={matchup}
              side={side}
              onSelectionChange={onSelectionChange}
              isSelected={pickedSideOf(matchup, picks.selections) === side}
              placeholder={placeholderOf(picks, tabIndex, matchup, side)}
            />
          ))}
          <ResultLine matchup={matchup} />
        </View>
      ))}
      {champion && (
        <View style={styles.champion}>
          <KivoText type="heading3" bold role="heading">
            Your Champion
          </KivoText>
          {bracket.entityType === ActivityEntities.Team ? (
            <TeamImage team={champion} size={120} />
          ) : (
            <PlayerImage player={champion} size={120} />
          )}
        </View>
      )}
    </ScreenScrollView>
  );
}

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  page: { padding: ScreenPadding, gap: ScreenPadding },
  label: { marginBottom: 6 },
  result: { ...Row, justifyContent: 'flex-end', gap: 6, marginTop: 6 },
  champion: { alignItems: 'center', gap: 12, marginTop: ScreenPadding },
});
