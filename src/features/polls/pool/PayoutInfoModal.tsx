/*
 * Shows the prizes and payout texts of a pool or a contest in a scrolling drawer. `Fetch` chooses
 * the request from the props, `HandleFetch` stores the answer in the observable `info`, and
 * `render` draws it once `Loaded` runs its child function.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PayoutInfo } from '@/api/records/contests';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { GamePrizeDisplay } from '@/shared/currency/GamePrizeDisplay';
import { Loaded } from '@/ui/feedback/Loaded';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PayoutInfoModalProps extends ModalProps {
  /**
   * Takes precedence if a `contestId` is given too.
   */
  pool?: { id: Id };
  /** In place of a pool. */
  contestId?: Id;
  isKarma?: boolean;
}

/** What a karma pool or a player-rating contest pays. */
@FetchEnabled
@observer
export class PayoutInfoModal extends ScreenComponent<PayoutInfoModalProps> {
  /**
   * Null before the first answer and also when there is nothing to show; the drawer then has no
   * content inside `Loaded`.
   */
  @observableRef private accessor info: PayoutInfo | null = null;

  Fetch = {
    Default: async () => {
      const { pool, contestId } = this.props;
      if (pool) return Api.Pool.GetPayoutInfo({ poolId: pool.id });
      // With neither id no request is made. The result has the same shape as an answer, so
      // `HandleFetch` needs no case of its own.
      return contestId ? Api.Game.GetPlayerRatingPayoutInfo({ contestId }) : { info: null };
    },
  };

  HandleFetch: FetchHandlers<PayoutInfoModal> = {
    Default: ({ info }) => {
      this.info = info;
    },
  };

  override render() {
    // Read here and not in the function below, which `Loaded` calls: MobX tracks what this
    // component reads during its own render, and so draws it again when `info` changes.
    const { info } = this;
    const { isKarma } = this.props;
    return (
      <DrawerScrollView contentContainerStyle={styles.content}>
        <Loaded load={this.Load()}>
          {() =>
            info && (
              <>
                <GamePrizeDisplay
                  zibPrizes={info.payoutInfoItems}
                  zibDetail={info.descriptionText}
                  isKarma={isKarma}
                />
                {info.entryPayoutText ? (
                  <KivoText centered numberOfLines={null}>
                    {info.entryPayoutText}
                  </KivoText>
                ) : null}
              </>
            )
          }
        </Loaded>
      </DrawerScrollView>
    );
  }
}

const styles = StyleSheet.create({
  content: { minHeight: 140, padding: StyleConstants.ScreenPadding, gap: StyleConstants.VerticalItemPadding },
});
