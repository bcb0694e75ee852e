import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { closesIn } from '@/core/tools/closesIn';
import type { PollModel } from '@/models/fans/PollModel';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { TimeContext } from '@/ui/TimeContext';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** Under a poll's options: how long it is open, or how the user's pick has done. */
export const PollContextLine = observer(function PollContextLine(props: {
  poll: PollModel;
  onViewResults: () => void;
}) {
  const { poll, onViewResults } = props;
  const { now } = useContext(TimeContext);
  const { secondaryTextColor } = useContext(ThemeContext);
  const { isLocked, response, lastSeconds } = poll;
  const timeLeft = lastSeconds ? `Closes in ${lastSeconds}s` : poll.locksAt && closesIn(poll.locksAt, now);
  const hasResult = Boolean(isLocked && response && (poll.isPush || poll.winningPollOptionIds?.length));
  const isWin = response && poll.isWinning(response.pollOptionId);
  return (
    <View style={styles.line}>
      {isLocked ? (
        <Icon name="lock" size={12} fill={secondaryTextColor} />
      ) : (
        <UserAvatar user={AuthStore.Info} size={16} />
      )}
      <KivoText type="label" color="secondary" style={styles.state}>
        {isLocked ? 'Closed' : timeLeft}
        {hasResult && ` ${StyleConstants.Bullet}`}
      </KivoText>
      {poll.isOnThisDayEligible && <Icon name="pass" size={14} fill={secondaryTextColor} />}
      {hasResult && (
        <KivoText type="label" bold color={isWin ? 'green' : 'red'}>
          {isWin ? 'Win' : 'Loss'}
        </KivoText>
      )}
      <View style={styles.end}>
        {!isLocked && poll.canWager && (
          <KivoText type="fine" color="secondary">
            Double-tap to wager
          </KivoText>
        )}
        {poll.canViewResults && (
          <TextButton text="View results" type="label" size="xs" onPress={onViewResults} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, height: 20, marginTop: 4, gap: 4 },
  state: { flexShrink: 1 },
  end: { ...StyleConstants.Row, marginLeft: 'auto', gap: 8 },
});
