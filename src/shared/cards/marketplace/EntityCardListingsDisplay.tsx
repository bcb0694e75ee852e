import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id, OptionRecord } from '@/api/records/common';
import type { ActivityEntities, CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { Selector } from '@/ui/inputs/Selector';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CardMarketplace } from './CardMarketplace';

interface EntityCardListingsDisplayProps {
  listingType: CardMarketplaceListingTypes;
  entityType: ActivityEntities;
  entityId: Id;
}

type Option = { value: Id; label: string };

/** The server names an option by its value or by its id. */
const optionsOf = (options: readonly OptionRecord[] = []): Option[] =>
  options.map(({ id, value, label }) => ({ value: value ?? id ?? label, label }));

/** What the marketplace has of one play or performance, in the views and orders that the server offers. */
@FetchEnabled
@observer
export class EntityCardListingsDisplay extends ScreenComponent<EntityCardListingsDisplayProps> {
  @observableRef private accessor viewOptions: readonly Option[] = [];
  @observableRef private accessor sortOptions: readonly Option[] = [];
  @observable private accessor view: Id | undefined;
  @observable private accessor sort: Id | undefined;

  Fetch = { Default: () => Api.Collecting.GetEntityListingDisplayOptions(this.props) };

  HandleFetch: FetchHandlers<EntityCardListingsDisplay> = {
    Default: ({ info }) => {
      this.viewOptions = optionsOf(info.viewOptions);
      this.sortOptions = optionsOf(info.sortOptions);
      this.view = this.viewOptions[0]?.value;
      this.sort = this.sortOptions[0]?.value;
    },
  };

  @actionBound private setView(view: Id) {
    this.view = view;
  }

  @actionBound private setSort({ value }: { value: Id }) {
    this.sort = value;
  }

  override render() {
    const { listingType, entityType, entityId } = this.props;
    const { view, sort } = this;
    return (
      <Loaded load={this.Load()}>
        {() => (
          <>
            <View style={[styles.choices, ThemeStore.ItemBorderedStyle]}>
              <PillToggle options={this.viewOptions} value={view} onChange={this.setView} />
              {this.sortOptions.length > 0 && (
                <Selector options={this.sortOptions} selectedValue={sort} onChange={this.setSort} asButton />
              )}
            </View>
            <CardMarketplace
              key={`${sort}-${view}`}
              listingType={listingType}
              entityType={entityType}
              entityId={entityId}
              sort={sort}
              view={view}
            />
          </>
        )}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  choices: {
    ...StyleConstants.Row,
    justifyContent: 'space-between',
    paddingRight: StyleConstants.ScreenPadding,
  },
});
