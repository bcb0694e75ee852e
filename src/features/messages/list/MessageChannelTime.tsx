import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { TimeStore } from '@/core/stores/TimeStore';
import type { MessageModel } from '@/features/messages/MessageModel';
import { KivoText } from '@/ui/text/KivoText';

function timeOf({ createdAtTime, timeDisplay }: MessageModel) {
  if (createdAtTime.isSame(TimeStore.Now, 'day')) return timeDisplay;
  if (createdAtTime.isSame(TimeStore.Yesterday, 'day')) return `Yesterday, ${timeDisplay}`;
  return createdAtTime.format('MMM D, YYYY [at] h:mm A');
}

/** Stands above the first message after a pause. No observer: the clock would draw hundreds of them on each tick. */
export const MessageChannelTime = memo(function MessageChannelTime({ message }: { message: MessageModel }) {
  return (
    <KivoText type="label" color="secondary" centered style={styles.time}>
      {timeOf(message)}
    </KivoText>
  );
});

const styles = StyleSheet.create({ time: { paddingTop: 16, paddingBottom: 8 } });
