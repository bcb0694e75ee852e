/*
 * Fetches a ranking by the id in its node and draws a pressable box with its two lines of text.
 * The answer is stored in one observable field, which `render` reads. Pressing the box opens the
 * ranking's modal, and once that is done the data is requested again.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { ContentNode } from '@/api/records/documents';
import type { EntityRankOrder as RankOrder } from '@/api/records/passes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface EntityRankOrderProps {
  node: ContentNode<'EntityRankOrder'>;
  style?: StyleProp<ViewStyle>;
}

/** Invites the reader to put players or teams in order. An extra: it is not there until it has loaded. */
@FetchEnabled
@observer
export class EntityRankOrder extends ScreenComponent<EntityRankOrderProps> {
  /**
   * Only assigning a new object is tracked, so changes must replace the ranking rather than edit
   * it in place.
   */
  @observableRef accessor entityRankOrder: RankOrder | null = null;

  Fetch = { Default: () => Api.UserPass.GetEntityRankOrder({ rankOrderId: this.props.node.rankOrderId }) };

  /**
   * The handler has the same key, `Default`, as the fetch whose answer it takes.
   */
  HandleFetch: FetchHandlers<EntityRankOrder> = {
    Default: ({ entityRankOrder }) => {
      this.entityRankOrder = entityRankOrder;
    },
  };

  private async open({ id }: RankOrder) {
    // The request comes after the await, so it is not sent while the modal is still open. The id
    // is that of the ranking drawn when the box was pressed.
    await ModalStore.Modals.EntityRankOrder({ rankOrderId: id });
    this.Request();
  }

  override render() {
    const order = this.entityRankOrder;
    // Before the first answer nothing is drawn, not even a placeholder, so the box takes no room
    // until then.
    if (!order) return null;
    return (
      <KivoTouchable
        onPress={() => this.open(order)}
        style={[styles.box, ThemeStore.Borders.Primary, this.props.style]}
      >
        <View style={styles.texts}>
          <KivoText color="primary" bold>
            {order.display}
          </KivoText>
          <KivoText type="label" color="secondary">
            {order.subDisplay}
          </KivoText>
        </View>
        <Icon name="chevronRight" size={16} fill={ThemeStore.PrimaryColor} />
      </KivoTouchable>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    ...StyleConstants.Row,
    height: 52,
    marginVertical: StyleConstants.VerticalItemPadding,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: StyleConstants.BorderRadius,
  },
  texts: { flex: 1 },
});
