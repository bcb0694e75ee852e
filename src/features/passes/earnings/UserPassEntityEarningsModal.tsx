/*
 * Sets a performance's earnings beside the season's total, above a list of days with what each
 * earned. The first figure comes from the props and is there at once, while the total and the days
 * come from the fetch. The band of figures stands outside Loaded, so it does not wait for the
 * list. Rows are matched to the performance by box score id, and a match is highlighted.
 */
import { compact, pick } from 'es-toolkit';
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id, Season } from '@/api/records/common';
import type { PassDayEarnings } from '@/api/records/passes';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { isSameId } from '@/core/tools/isSameId';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { Feed } from '@/ui/lists/feed/Feed';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface UserPassEntityEarningsModalProps extends ModalProps {
  sport: SportTypes;
  season?: Season | null;
  entityType: ActivityEntities;
  entityId: Id;
  entityLabel?: string | null;
  playerBoxScoreId: Id;
  /** Of that performance. */
  zibEarnings?: number;
  /**
   * Anything but true, also when it is left out, adds "(Estimated)" under the figure.
   */
  earningsConfirmed?: boolean;
}

/**
 * Captions may be false or undefined, so callers can write a condition in place: once the earnings
 * are confirmed, only "This performance" is left. Each caption is its own key, so the captions of
 * one figure have to differ.
 */
const renderFigure = (amount: Id, ...captions: (string | false | undefined)[]) => (
  <View style={styles.figure}>
    <VirtualCurrencyAmountDisplay amountDisplay={amount} type="heading1" size={22} />
    {compact(captions).map((caption) => (
      <KivoText key={caption} type="label" color="secondary">
        {caption}
      </KivoText>
    ))}
  </View>
);

/** What a performance earns its player's passes, beside the other days of the season. */
@FetchEnabled
@observer
export class UserPassEntityEarningsModal extends ScreenComponent<UserPassEntityEarningsModalProps> {
  @observableRef private accessor earnings: readonly PassDayEarnings[] = [];
  /**
   * Undefined until an answer brings it; the season's figure shows a dash until then.
   */
  @observableRef private accessor info: { total?: Id; seasonLabel?: string } | undefined;

  /**
   * Only these five props are sent. The label, the figure and the modal's callbacks stay on the
   * device.
   */
  Fetch = {
    Default: () =>
      Api.UserPass.GetEntityEarnings(
        pick(this.props, ['sport', 'season', 'entityType', 'entityId', 'playerBoxScoreId']),
      ),
  };

  HandleFetch: FetchHandlers<UserPassEntityEarningsModal> = {
    Default: ({ earnings, info }) => {
      this.earnings = earnings ?? [];
      // Assigns only while info is still null or undefined, so a later fetch replaces the days but
      // keeps the first total and season label.
      this.info ??= info;
    },
  };

  override render() {
    const { sport, playerBoxScoreId, entityLabel, zibEarnings = 0, earningsConfirmed, onClose } = this.props;
    // One matching id is enough, since a day may hold several performances: a day with ids 11 and
    // 12 is highlighted for performance 12. A day without ids is not highlighted. The day serves
    // as the row's id, so it has to be unique in the list.
    const items = this.earnings.map((entry) => ({
      ...pick(entry, ['dayDisplay', 'earnings', 'playerBoxScoreIds']),
      type: FeedItemTypes.UserPassEarningsItem,
      id: entry.day,
      sport,
      isHighlighted: entry.playerBoxScoreIds?.some((id) => isSameId(id, playerBoxScoreId)),
    }));
    // The total falls back with ||, so 0 and an empty text show as a dash too. The performance's
    // figure defaults to 0 only when it is undefined, and shows that 0.
    return (
      <>
        <TextButtonBar header="Card Earnings" headerDetail={entityLabel} onConfirm={onClose} />
        <View style={[styles.band, ThemeStore.LightBottomBorderStyle]}>
          {renderFigure(zibEarnings, 'This performance', !earningsConfirmed && '(Estimated)')}
          {renderFigure(this.info?.total || '-', this.info?.seasonLabel)}
        </View>
        <Loaded load={this.Load()}>
          {() => (items.length > 0 ? <Feed items={items} /> : <EmptyState />)}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', paddingVertical: 16 },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
});
