/*
 * Draws a wrapping row of chips for a comment, or nothing where the list of attributions is
 * missing or empty. The attributions that came with the comment are shown one by one, and a last
 * "+N" stands for the rest and opens the author's card collection.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CommentModel } from '@/models/fans/CommentModel';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CommentAttribution } from './CommentAttribution';

interface CommentAttributionsProps {
  comment: CommentModel;
  style?: StyleProp<ViewStyle>;
}

/** What the author holds, as chips under a comment. */
export const CommentAttributions = observer(function CommentAttributions({
  comment,
  style,
}: CommentAttributionsProps) {
  const { attributionInfo, userId, user } = comment;
  const attributions = attributionInfo?.attributions;
  if (!attributions?.length) return null;
  // The count may cover more than the list: with a count of 5 and 3 listed, the row ends in "+2".
  // A missing count gives a negative number, which the check below hides.
  const numMore = (attributionInfo?.count ?? 0) - attributions.length;
  return (
    <View style={[styles.chips, style]}>
      {attributions.map((attribution) => (
        <CommentAttribution key={attribution.id} attribution={attribution} />
      ))}
      {numMore > 0 && (
        <KivoTouchable
          aria-label={`${numMore} more cards`}
          onPress={() => Navigation.UserCardCollection.Push({ userId, userName: user.userName })}
        >
          <KivoText type="fine" color="secondary">{`+${numMore}`}</KivoText>
        </KivoTouchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  chips: { ...StyleConstants.Row, flexWrap: 'wrap', columnGap: 8, rowGap: 4, marginTop: 4 },
});
