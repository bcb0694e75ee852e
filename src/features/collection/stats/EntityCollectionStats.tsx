/*
 * Fetches the statistics of one user's collection for a sport and season, and draws one block per
 * category in the order received. The request is built from the props, its handler stores the
 * categories in an observable field, and that change redraws the blocks. Presses on block headers
 * come back here, where they open a modal.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Api } from '@/api/Api';
import type { CollectionStatAction, CollectionStatCategory } from '@/api/records/cards';
import { FetchEnabled, type FetchHandlers, type FetchMembers } from '@/core/screens/FetchEnabled';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { EntityCollectionStatCategory } from './EntityCollectionStatCategory';

/**
 * Merges with the class below, so that TypeScript knows members such as Load and Request, which
 * the class body uses without declaring.
 */
export interface EntityCollectionStats extends FetchMembers {}

/** A collection in figures, as the server composes them. */
@FetchEnabled
@observer
export class EntityCollectionStats extends Component<Omit<CollectionKey, 'entityType'>> {
  @observableRef private accessor categories: readonly CollectionStatCategory[] = [];

  readonly Fetch = { Default: () => Api.Collecting.GetCollectionStatsInfo(this.props) };

  readonly HandleFetch: FetchHandlers<EntityCollectionStats> = {
    Default: ({ info }) => {
      // An answer without info or categories empties the list, so nothing of an earlier answer
      // stays.
      this.categories = info?.categories ?? [];
    },
  };

  readonly onRefresh = () => void this.Request();

  private readonly handleHeaderActionPress = ({ type, entityType }: CollectionStatAction, header: string) => {
    const { userId, sport, season } = this.props;
    // The modal is told which type of entity to list, so a viewMore action that lacks one does
    // nothing.
    if (type === 'viewMore' && entityType)
      ModalStore.Modals.EntityPassList({ header, sport, season, entityType, userId });
    if (type === 'packHistory') ModalStore.Modals.PackHistory({ sport, season });
  };

  override render() {
    const { userId, sport, season } = this.props;
    return (
      <Loaded load={this.Load()}>
        {() =>
          this.categories.map((category) => (
            <EntityCollectionStatCategory
              key={category.id}
              {...category}
              userId={userId}
              sport={sport}
              season={season}
              onHeaderActionPress={this.handleHeaderActionPress}
            />
          ))
        }
      </Loaded>
    );
  }
}
