import { StyleSheet, View } from 'react-native';
import { PollOptionHeight } from '@/constants/LayoutSizes';
import { Spinner } from '@/ui/feedback/Spinner';

/** Keeps a poll's place while its code loads. No higher than the poll: a post never shrinks. */
export function LoadingPoll() {
  return (
    <View style={styles.room}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { height: PollOptionHeight + 24, alignItems: 'center', justifyContent: 'center' },
});
