/*
 * Lays out the action buttons in a fixed order and leaves out each one whose handler is missing.
 * Sizes derive from one base size, and the comment count is the only one here that can roll, as
 * `isDynamic` goes to no other button.
 */
import { StyleSheet, View } from 'react-native';
import { InteractionSize } from '@/constants/LayoutSizes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { InteractionButton } from './InteractionButton';
import { InteractionCommentIcon } from './InteractionCommentIcon';
import type { InteractionRowProps } from './InteractionRowProps';

/** The right of the interaction row. */
export function InteractionRowButtons(props: InteractionRowProps) {
  const { onZib, onCards, onVault, onWatch, onAddComment, onShare, isCompact } = props;
  const size = props.interactionSize ?? InteractionSize;
  // Spread before a button's own props, so those win: with an `interactionSize` of 20 the cards
  // icon is drawn at 24. Watch and Share do not use it; Watch has its own margin and Share, at the
  // end, has none.
  const look = { size, isCompact, style: styles.spaced };
  return (
    <View style={StyleConstants.Row}>
      {onZib && (
        <InteractionButton
          {...look}
          icon="virtualCurrency"
          label="Zib"
          count={props.zibAmount}
          onPress={onZib}
        />
      )}
      {onCards && (
        <InteractionButton
          {...look}
          icon="cards"
          label="Cards"
          size={size + 4}
          count={props.cardCount}
          onPress={onCards}
        />
      )}
      {onVault && <InteractionButton {...look} icon="bookmark" label="Add to album" onPress={onVault} />}
      {onWatch && (
        <InteractionButton
          icon="video"
          label="Watch"
          size={size + 2}
          isPrimary
          style={styles.watch}
          onPress={onWatch}
        />
      )}
      {onAddComment && (
        <InteractionCommentIcon
          {...look}
          commentCount={props.commentCount}
          isDynamic={props.isDynamic}
          onAddComment={onAddComment}
        />
      )}
      {onShare && <InteractionButton icon="share" label="Share" size={size} onPress={onShare} />}
    </View>
  );
}

/**
 * The space is on the right of each button, so a button that is left out leaves no gap.
 */
const styles = StyleSheet.create({ spaced: { marginRight: 8 }, watch: { marginRight: 10 } });
