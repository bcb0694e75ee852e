import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { FeedBufferButton } from '@/ui/lists/feed/FeedBufferButton';

interface NewCommentsButtonProps {
  list: { numNewComments: number };
  onPress: () => void;
}

/** Reads the count itself: in a busy game that changes many times a second, and nothing else is to be drawn for it. */
export const NewCommentsButton = observer(function NewCommentsButton({
  list,
  onPress,
}: NewCommentsButtonProps) {
  if (list.numNewComments === 0) return null;
  return (
    <FeedBufferButton
      count={list.numNewComments}
      label="new comment"
      onPress={onPress}
      style={styles.button}
    />
  );
});

const styles = StyleSheet.create({
  // Over the comments, under the suggestions for a mention.
  button: { top: 88, zIndex: 0 },
});
