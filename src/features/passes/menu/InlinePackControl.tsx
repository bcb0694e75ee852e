/*
 * Loads the packs on sale for the given sport, season and entity, and shows them as a small
 * carousel. The answer of Fetch goes through HandleFetch into packs, and that change redraws the
 * component. A press on a pack opens the purchase sheet, and what the sheet resolves with goes on
 * to onUpdate.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { BoostSummaryEntry, CardPack } from '@/api/records/cards';
import type { Id, Season } from '@/api/records/common';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PackCarousel } from '@/shared/cards/packs/PackCarousel';

interface InlinePackControlProps {
  sport: SportTypes;
  season: Season;
  entityType: ActivityEntities;
  entityId: Id;
  source?: string;
  /** After each purchase sheet, with the passes that an opened pack has moved. */
  onUpdate?: (update: { boostInfo?: BoostSummaryEntry[] | null }) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The packs of one player or team, if there are any. */
@FetchEnabled
@observer
export class InlinePackControl extends ScreenComponent<InlinePackControlProps> {
  /**
   * Only the reference is observed, so new packs must come as a new array; a push into this one
   * would redraw nothing.
   */
  @observableRef private accessor packs: readonly CardPack[] = [];

  Fetch = { Default: () => Api.Collecting.GetCollectionShopInfo(this.props) };

  HandleFetch: FetchHandlers<InlinePackControl> = {
    Default: ({ packs }) => {
      this.packs = packs ?? [];
    },
  };

  private readonly open = async ({ packIdentifer, sport, season, entityId }: CardPack): Promise<void> => {
    // The result may carry no boostInfo, and onUpdate is called all the same, so its receiver has
    // to accept null and undefined.
    const { boostInfo } = await ModalStore.Modals.PackPurchase({ packIdentifer, sport, season, entityId });
    this.props.onUpdate?.({ boostInfo });
  };

  override render() {
    // Without packs not even the View is drawn, so the caller's style, such as a border, leaves no
    // bare strip.
    if (this.packs.length === 0) return null;
    return (
      <View style={this.props.style}>
        <PackCarousel packs={this.packs} scaleFactor={0.65} onPress={this.open} />
      </View>
    );
  }
}
