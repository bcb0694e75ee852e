/*
 * Draws a found team as a row whose press has one of two meanings. With `showFollowButton` it
 * works the favourite button inside the row through a ref; otherwise it reports the team as
 * chosen, and a checkbox can show the selection.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TeamFavoriteButton } from '@/shared/favorites/TeamFavoriteButton';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TeamImage } from '@/ui/images/TeamImage';
import { Checkbox } from '@/ui/inputs/Checkbox';
import type { SuggestionProps } from '@/ui/inputs/searches';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { EntitySearchProps } from './entitySearch';

interface TeamSuggestionProps
  extends SuggestionProps<'team'>,
    Pick<EntitySearchProps, 'showFollowButton' | 'skinId'> {
  style?: StyleProp<ViewStyle>;
}

/** A team's row in a search. */
export function TeamSuggestion(props: TeamSuggestionProps) {
  // `isCheckbox` has no default here, unlike in the tag row, so no box appears unless the caller
  // asks for one.
  const { suggestion, showFollowButton, skinId, isSelected, isCheckbox, onChoose, style } = props;
  const { id, name = '', avatar, sport, abbr } = suggestion;
  const favorite = useRef<TeamFavoriteButton>(null);
  const handlePress = () => {
    if (showFollowButton) favorite.current?.onToggleFollow();
    else onChoose(`@${name}`, suggestion);
  };
  // `abbr` comes after the spread so that it takes the place of any `key` in the suggestion, for
  // the image alone.
  return (
    <KivoTouchable role="button" hitSlop={null} onPress={handlePress} style={[styles.row, style]}>
      <TeamImage team={{ ...suggestion, key: abbr }} size={32} />
      <KivoText bold style={styles.name}>
        {name}
      </KivoText>
      {showFollowButton ? (
        <TeamFavoriteButton
          ref={favorite}
          type="quick"
          entityId={id}
          avatar={avatar}
          sport={sport}
          skinId={skinId}
        />
      ) : (
        isCheckbox && <Checkbox isSelected={isSelected} />
      )}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 44, gap: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  name: { flex: 1 },
});
