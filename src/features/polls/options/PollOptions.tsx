import { sortBy } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { PollChoice } from '@/features/polls/poll/choosePollOption';
import type { PollModel } from '@/models/fans/PollModel';
import { PollOption } from './PollOption';

interface PollOptionsProps {
  poll: PollModel;
  isLocked: boolean;
  /** One under the other, in place of side by side. */
  isList?: boolean;
  onChoose: (choice: PollChoice) => void;
}

/** A button for each of a poll's options. */
export const PollOptions = observer(function PollOptions(props: PollOptionsProps) {
  const options = sortBy(props.poll.options, [({ priority }) => priority ?? 0]);
  return (
    <View style={!props.isList && styles.row}>
      {options.map((option, index) => (
        <PollOption
          key={option.id}
          {...props}
          option={option}
          isFirst={index === 0}
          isLast={index === options.length - 1}
          isCompact={!props.isList && options.length > 2}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
