import { observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { PollStreakInfo } from '@/api/records/contests';
import { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import type { PollModel } from '@/models/fans/PollModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Under a daily poll: the user's streak, which they may trade for Zib while the poll is open. */
@FetchEnabled
@observer
export class DailyPollStreakCashout extends ScreenComponent<{ poll: PollModel }> {
  @observableRef private accessor streakInfo: PollStreakInfo | null = null;

  Fetch = { Default: () => Api.Poll.GetDailyPollStreakInfo(this.pollKey) };

  HandleFetch: FetchHandlers<DailyPollStreakCashout> = {
    Default: ({ streakInfo }) => {
      this.streakInfo = streakInfo;
    },
  };

  private get pollKey() {
    const { id, sport = SportTypes.General } = this.props.poll;
    return { sport, pollId: id };
  }

  private async Cashout({ cashoutAmount }: PollStreakInfo) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Confirm',
      text: `Are you sure you want to cashout${cashoutAmount ? ` for ${cashoutAmount} Zib` : ''}? This will reset your streak to 0.`,
    });
    if (!confirmed) return;
    const answer = await send(Api.Poll.CashoutDailyPollStreak(this.pollKey));
    // It may be only the answer that was lost.
    if (!answer) return this.Request();
    runInAction(() => {
      this.streakInfo = answer.streakInfo;
    });
  }

  override render() {
    const { streakInfo } = this;
    const { isLocked } = this.props.poll;
    return (
      <Loaded load={this.Load()} placeholder={<Spinner style={styles.loading} />} isInline>
        {() => streakInfo && this.renderStreak(streakInfo, isLocked)}
      </Loaded>
    );
  }

  private renderStreak(info: PollStreakInfo, isLocked: boolean) {
    const { streakDisplay, streakDetails, cashoutButtonText, isCashedOut } = info;
    return (
      <View style={styles.streak}>
        {streakDisplay ? <RotatingText text={streakDisplay} type="heading4" bold centered /> : null}
        {streakDetails ? (
          <KivoText type="comment" centered numberOfLines={null}>
            {streakDetails}
          </KivoText>
        ) : null}
        {isLocked || !cashoutButtonText ? null : isCashedOut ? (
          <KivoText color="secondary" bold>
            {cashoutButtonText}
          </KivoText>
        ) : (
          <TextButton text={cashoutButtonText} onPress={() => this.Cashout(info)} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  loading: { minHeight: 71 },
  streak: { alignItems: 'center', gap: 6, marginTop: StyleConstants.VerticalItemPadding, marginBottom: 8 },
});
