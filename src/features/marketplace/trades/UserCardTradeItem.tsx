/*
 * Shows one trade as a header, a strip of its tiles and, while it is open, a row of buttons. Which
 * buttons appear depends on whether the signed-in user proposed the trade. Presses hand the trade
 * to callbacks from the props, and nothing is sent or changed here. The host therefore has to run
 * the action, set isLoading meanwhile and pass in the updated trade.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CardTrade, CardTradeSide } from '@/api/records/cards';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { TradeStrip } from './TradeStrip';

type TradeAction = (trade: CardTrade) => unknown;

interface UserCardTradeItemProps {
  trade: CardTrade;
  /** The cards' menus offer to list, sell or make an offer. */
  canTransfer?: boolean;
  /**
   * Hides the buttons even on an open trade, for hosts that merely show it.
   */
  hideControls?: boolean;
  /**
   * Disables all the buttons together, so a second action can't be pressed while one is under way.
   */
  isLoading?: boolean;
  /** The proposer cancels, the other side accepts. */
  onAcceptOrCancel?: TradeAction;
  /**
   * Offered, like onCounter, to a viewer who is not the proposer.
   */
  onDecline?: TradeAction;
  onCounter?: TradeAction;
  /**
   * Offered to the proposer, and then only if the trade's canNudge is set.
   */
  onNudge?: TradeAction;
  style?: StyleProp<ViewStyle>;
}

/**
 * Burned cards are left out, so the badge can show fewer items than the strip has tiles.
 */
const countOf = ({ cards, boosters }: CardTradeSide) => cards.length + boosters.length;

/** An exchange of cards and boosters between two people. Acting on an open one is up to its host. */
export const UserCardTradeItem = observer(function UserCardTradeItem(props: UserCardTradeItemProps) {
  const { trade, canTransfer = false, hideControls, isLoading } = props;
  const { gray1Background } = useContext(ThemeContext);
  // The order is from, then to: three cards and a booster against two cards reads "4 for 2". The
  // same numbers decide the scroll hint, which a "1 for 1" trade goes without.
  const counts = [countOf(trade.from), countOf(trade.to)];

  // The action is optional: without one the button is still drawn, and pressing it does nothing.
  const renderControl = (text: string, action?: TradeAction) => (
    <TextButton
      text={text}
      size="lg"
      isDisabled={isLoading}
      onPress={() => action?.(trade)}
      style={styles.control}
    />
  );

  return (
    <View style={props.style}>
      <View style={styles.header}>
        <KivoText bold numberOfLines={null} style={styles.headline}>
          {trade.infoLabel}
        </KivoText>
        {trade.timestampLabel ? <KivoText color="secondary">{trade.timestampLabel}</KivoText> : null}
        <LabelBadge text={counts.join(' for ')} background={gray1Background} />
        {Math.max(...counts) > 1 && (
          <KivoText type="label" color="secondary">
            (Scroll)
          </KivoText>
        )}
      </View>
      <TradeStrip trade={trade} canTransfer={canTransfer} />
      {trade.isOpen && !hideControls && (
        <View style={styles.controls}>
          {isSameId(trade.from.user.id, AuthStore.UserId) ? (
            <>
              {renderControl('Cancel', props.onAcceptOrCancel)}
              {trade.canNudge && renderControl('Nudge', props.onNudge)}
            </>
          ) : (
            <>
              {renderControl('Accept', props.onAcceptOrCancel)}
              {renderControl('Decline', props.onDecline)}
              {renderControl('Counter', props.onCounter)}
            </>
          )}
        </View>
      )}
    </View>
  );
});

/**
 * A plain object outside the style sheet, so that header can spread it and add to it while
 * controls uses it as it is.
 */
const line = { ...StyleConstants.Row, paddingHorizontal: StyleConstants.ScreenPadding };

const styles = StyleSheet.create({
  header: { ...line, flexWrap: 'wrap', columnGap: 8, rowGap: 4, marginBottom: 8 },
  headline: { flexShrink: 1 },
  controls: line,
  control: { flex: 1 },
});
