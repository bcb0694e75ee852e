import { pick } from 'es-toolkit';
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { AutoFillInfo, CollectionMapCategory } from '@/api/records/cards';
import { AppConfig } from '@/core/AppConfig';
import { FetchEnabled, type FetchHandlers, type FetchMembers } from '@/core/screens/FetchEnabled';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { Loaded } from '@/ui/feedback/Loaded';
import { PageEnd } from '@/ui/lists/PageEnd';
import { EntityCollectionCategory } from './EntityCollectionCategory';

interface EntityCollectionMapProps extends CollectionKey {
  canManage?: boolean;
}

const CappedCount = 2;

export interface EntityCollectionMap extends FetchMembers {}

/** A collection as its categories, each a grid of slots that cards fill by their traits. */
@FetchEnabled
@observer
export class EntityCollectionMap extends Component<EntityCollectionMapProps> {
  @observableRef private accessor categories: readonly CollectionMapCategory[] = [];
  @observableRef private accessor autoFillInfo: AutoFillInfo | null | undefined;
  /** Until the end of the first categories comes near. */
  @observable private accessor isCapped = !AppConfig.IsWeb;

  private readonly collection = pick(this.props, ['userId', 'sport', 'season', 'entityType']);

  readonly Fetch = { Default: () => Api.Collecting.GetCollectionMapInfo(this.collection) };

  readonly HandleFetch: FetchHandlers<EntityCollectionMap> = {
    Default: ({ info, autoFillInfo }) => {
      this.categories = info?.categories ?? [];
      this.autoFillInfo = autoFillInfo;
    },
  };

  readonly onRefresh = () => void this.Request();

  @actionBound private liftCap() {
    this.isCapped = false;
  }

  override render() {
    const { canManage } = this.props;
    const { isCapped } = this;
    return (
      <Loaded load={this.Load()}>
        {() => (
          <View style={styles.map}>
            {this.categories.slice(0, isCapped ? CappedCount : undefined).map((category) => (
              <EntityCollectionCategory
                key={category.collectingCategoryId}
                {...this.collection}
                category={category}
                canManage={canManage}
                autoFillInfo={this.autoFillInfo}
                onRefresh={this.onRefresh}
              />
            ))}
            {isCapped && <PageEnd onReached={this.liftCap} />}
          </View>
        )}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({ map: { paddingBottom: 32 } });
