/*
 * Shows a sheet with a heading bar and, below it, a scrolling list of trending activities with an
 * optional line of text on top. The default fetch asks the home API, its handler puts the answer
 * into two observed fields, and `renderList`, handed to `Loaded` as a function, turns those fields
 * into rows.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { TrendingActivity } from '@/api/records/home';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { TrendingItem } from './TrendingItem';
import { trendingKeyOf, withoutSpoilers } from './TrendingMarquee';

/** All that is trending, as it stands when the sheet opens. */
@FetchEnabled
@observer
export class TrendingModal extends ScreenComponent<ModalProps> {
  /**
   * Observed by reference: a new array redraws the list, while a change inside the old one would
   * go unnoticed.
   */
  @observableRef private accessor trendingActivities: readonly TrendingActivity[] = [];
  @observableRef private accessor infoText: string | undefined;

  Fetch = { Default: () => Api.Home.GetTrendingActivities() };

  HandleFetch: FetchHandlers<TrendingModal> = {
    Default: ({ trendingActivities, infoText }) => {
      // An answer without activities becomes an empty list, so `renderList` has an array to map
      // over.
      this.trendingActivities = withoutSpoilers(trendingActivities ?? []);
      this.infoText = infoText;
    },
  };

  /**
   * As an arrow in a field it keeps its `this` when passed on as a bare function. An empty info
   * text draws no line.
   */
  private readonly renderList = () => (
    <>
      {this.infoText ? (
        <KivoText color="secondary" centered numberOfLines={null} style={StyleConstants.ItemPadding}>
          {this.infoText}
        </KivoText>
      ) : null}
      {this.trendingActivities.map((item) => (
        <TrendingItem key={trendingKeyOf(item)} item={item} />
      ))}
    </>
  );

  override render() {
    return (
      <View style={styles.sheet}>
        <TextButtonBar header="Trending" confirmText="Close" onConfirm={this.props.onClose} />
        <ScreenScrollView>
          <Loaded load={this.Load()}>{this.renderList}</Loaded>
        </ScreenScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({ sheet: { flex: 1 } });
