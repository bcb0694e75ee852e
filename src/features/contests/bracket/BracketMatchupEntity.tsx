/*
 * Draws one slot of a matchup as a radio button, with its entity, seed and score, a mark for the
 * winner, and the user's own pick struck through where the record has one. The matchup and the
 * side together decide what is read, partly through the helpers in picks. The slot keeps no
 * selection itself: a press reports the matchup and side, and the parent answers through
 * isSelected.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BracketMatchupRecord, BracketRecord } from '@/api/records/contests';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { BracketEntityName } from './BracketEntityName';
import { OwnAvatar } from './OwnAvatar';
import { type Side, sideOf, slotOf } from './picks';

interface BracketMatchupEntityProps {
  bracket: BracketRecord;
  matchup: BracketMatchupRecord;
  side: Side;
  isSelected: boolean;
  /** While nobody is in the slot. */
  placeholder: string;
  onSelectionChange: (matchup: BracketMatchupRecord, side: Side) => void;
}

/** One of the two slots of a matchup. */
export function BracketMatchupEntity(props: BracketMatchupEntityProps) {
  const { bracket, matchup, side, isSelected, placeholder, onSelectionChange } = props;
  const { primaryBorder, primary99Background, primaryColor, textOnPrimary99Color } = useContext(ThemeContext);
  const { entity, seed } = slotOf(matchup, side);
  // The field name is built from the side, so away reads awayEntityScore and home reads
  // homeEntityScore.
  const score = matchup[`${side}EntityScore`];
  const userEntity = side === 'away' ? matchup.userAwayEntity : matchup.userHomeEntity;
  // The winner's id is turned into a side first, then compared with this one.
  const isWinner = sideOf(matchup, matchup.winnerEntityId) === side;
  // Left undefined when not selected, so that each text can choose its own fallback: the entity's
  // name and the score use the default, the seed and the struck pick use secondary.
  const color = isSelected ? 'onPrimary99' : undefined;

  // A slot that is already selected reports again when pressed. What that means is up to the
  // parent.
  const handlePress = () => {
    HapticFeedbackTools.LightImpact();
    onSelectionChange(matchup, side);
  };

  // An empty slot or a locked bracket cannot be pressed. The seed and score are shown only beside
  // an entity, so an empty slot holds its placeholder without stray figures, and a seed of 0 is
  // left out as well.
  return (
    <KivoTouchable
      role="radio"
      aria-checked={isSelected}
      hitSlop={null}
      isDisabled={!entity || bracket.isLocked}
      onPress={handlePress}
      style={[styles.slot, styles[side], primaryBorder, isSelected && primary99Background]}
    >
      {entity ? (
        <BracketEntityName bracket={bracket} entity={entity} color={color} playerName={entity.name} />
      ) : (
        <KivoText color="secondary">{placeholder}</KivoText>
      )}
      {entity && seed ? <KivoText color={color ?? 'secondary'}>({seed})</KivoText> : null}
      {userEntity && (
        <>
          <OwnAvatar />
          <KivoText bold color={color ?? 'secondary'} style={struck}>
            {userEntity.displayName}
          </KivoText>
        </>
      )}
      <View style={styles.result}>
        {isWinner && (
          <Icon name="checkmark" size={14} fill={isSelected ? textOnPrimary99Color : primaryColor} />
        )}
        {entity && (
          <KivoText bold={isWinner} color={color}>
            {score}
          </KivoText>
        )}
      </View>
    </KivoTouchable>
  );
}

/** For a pick that did not come true. */
export const struck = { flexShrink: 1, textDecorationLine: 'line-through' } as const;

const { Row, BorderRadius } = StyleConstants;

/**
 * Away is meant to stand directly above home. Home drops its top border and each slot rounds only
 * its outer corners, so the two read as one box with a single line between them. In the other
 * order the box would have rounded corners in the middle.
 */
const styles = StyleSheet.create({
  slot: { ...Row, height: 44, gap: 6, paddingHorizontal: 12, borderWidth: 1 },
  away: { borderTopLeftRadius: BorderRadius, borderTopRightRadius: BorderRadius },
  home: { borderTopWidth: 0, borderBottomLeftRadius: BorderRadius, borderBottomRightRadius: BorderRadius },
  result: { ...Row, gap: 8, marginLeft: 'auto' },
});
