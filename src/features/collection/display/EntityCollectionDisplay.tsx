/*
 * Shows one collection in one of up to four views and keeps the mode for selling several cards at
 * once. The card grid is drawn on its own, while the other views share a scrolling page. Whichever
 * view is mounted registers itself through one ref, and a pull to refresh or a finished sale
 * reloads it through that. When the opener wants a card picked, the view toggle is left out and
 * the grid stays.
 */
import { pick } from 'es-toolkit';
import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import { EntityCollectionAchievements } from '@/features/collection/achievements/EntityCollectionAchievements';
import type { CollectionContentProps } from '@/features/collection/CollectionContent';
import { EntityCollectionMap } from '@/features/collection/map/EntityCollectionMap';
import { EntityCollectionStats } from '@/features/collection/stats/EntityCollectionStats';
import type { OverallView } from '@/shared/cards/viewer/CollectionFilter';
import {
  EntityCollectionCardViewer,
  type EntityCollectionCardViewerProps,
} from '@/shared/cards/viewer/EntityCollectionCardViewer';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { BulkQuickSell } from './BulkQuickSell';
import { BulkQuickSellControls } from './BulkQuickSellControls';

/**
 * These go to the card grid alone; the other views get just the four props that name the
 * collection.
 */
const ForCardsView = [
  'listingId',
  'offerId',
  'source',
  'defaultFilter',
  'disableFilterControls',
  'disableOverallViewChange',
] as const;

interface EntityCollectionDisplayProps
  extends CollectionContentProps,
    Pick<EntityCollectionCardViewerProps, (typeof ForCardsView)[number]> {
  /** Only the owner gets them. */
  showSettings?: boolean;
  /** Only plays have them. */
  showStats?: boolean;
  hideViewToggle?: boolean;
}

const AllViews = [
  { id: 'cards', label: 'Cards' },
  { id: 'map', label: 'Map' },
  { id: 'stats', label: 'Stats' },
  { id: 'achievements', label: 'Achievements' },
] as const;

type ViewId = (typeof AllViews)[number]['id'];

interface ShownView {
  onRefresh(): unknown;
}

/**
 * Kept outside render so that the viewer receives the same object every time.
 */
const ExtraControlOptions = { untouchable: true };

/** The next collection starts on the overall view last chosen in any, for as long as the app runs. */
let lastOverallView: OverallView | undefined;

function rememberOverallView(overallView: OverallView) {
  lastOverallView = overallView;
}

/**
 * Plays with showStats get all four views and plays without it lose the statistics; any other kind
 * has cards and map only.
 */
function viewsOf({ entityType, showStats }: EntityCollectionDisplayProps) {
  const isOfPlays = entityType === ActivityEntities.Play;
  const isOffered = { cards: true, map: true, stats: isOfPlays && showStats, achievements: isOfPlays };
  return AllViews.filter(({ id }) => isOffered[id]);
}

/** One person's minted cards of a sport's season, as a grid, a map, statistics or achievements. */
@observer
export class EntityCollectionDisplay extends Component<EntityCollectionDisplayProps> {
  @observable private accessor view: ViewId = 'cards';

  /**
   * Worked out once from the first props. A parent that changes the kind has to remount the
   * display with a new key, as CardCollectionDisplay does.
   */
  private readonly Views = viewsOf(this.props);
  /**
   * The arrow is needed because onRefresh is a later field and still undefined here; it is looked
   * up only when a sale is done. As the mode belongs to the display and not to a view, the picks
   * outlast a change of view.
   */
  private readonly bulk = new BulkQuickSell(() => this.onRefresh());
  private shown: ShownView | null = null;

  readonly onRefresh = () => void this.shown?.onRefresh();

  @actionBound private setView(view: ViewId) {
    this.view = view;
  }

  /**
   * When views change, React calls this with null for the old one before passing the new one, so
   * the field ends on the mounted view.
   */
  private readonly handleViewRef = (shown: ShownView | null) => {
    this.shown = shown;
  };

  private readonly handleCardPick = (card: EntityCard) =>
    this.props.onCardSelected?.({ type: ActivityEntities.Card, card });

  private get collection() {
    return pick(this.props, ['userId', 'sport', 'season', 'entityType']);
  }

  /**
   * What a press on a card does depends on the mode: it toggles the card during a bulk sale,
   * otherwise answers the opener if there is one, and else has no handler. The settings, which
   * lead into the bulk sale, need both showSettings and the signed-in user's own collection.
   */
  private renderCards() {
    const { userId, showSettings, onCardSelected } = this.props;
    // Toggle can be taken off its object because actionBound binds it, and OpenSettings because it
    // is an arrow function.
    const { isBulkQuickSell, selectedBulkQuickSellMap, Toggle, OpenSettings } = this.bulk;
    return (
      <EntityCollectionCardViewer
        ref={this.handleViewRef}
        {...this.collection}
        {...pick(this.props, ForCardsView)}
        isScrollContainer
        extraControlOptions={ExtraControlOptions}
        defaultOverallView={lastOverallView}
        onOverallViewChange={rememberOverallView}
        onCardPress={isBulkQuickSell ? Toggle : onCardSelected && this.handleCardPick}
        selectedCardMap={isBulkQuickSell ? selectedBulkQuickSellMap : null}
        onSettingsPress={showSettings && isSameId(userId, AuthStore.UserId) ? OpenSettings : null}
      />
    );
  }

  /**
   * Keyed by view, so that each view gets a new scroll page and does not take over the scroll
   * position of the last.
   */
  private renderPage() {
    const { view } = this;
    const props = { ...this.collection, ref: this.handleViewRef };
    return (
      <ScreenScrollView key={view} testID="collection-page" removeClippedSubviews onRefresh={this.onRefresh}>
        {view === 'map' && <EntityCollectionMap {...props} canManage={this.props.canManage} />}
        {view === 'stats' && <EntityCollectionStats {...props} />}
        {view === 'achievements' && <EntityCollectionAchievements {...props} />}
      </ScreenScrollView>
    );
  }

  override render() {
    const { onCardSelected, hideViewToggle } = this.props;
    return (
      <View style={styles.display}>
        {!onCardSelected && !hideViewToggle && (
          <PillToggle
            tabs={this.Views}
            value={this.view}
            onChange={this.setView}
            style={ThemeStore.LightBottomBorderStyle}
          />
        )}
        {this.view === 'cards' ? this.renderCards() : this.renderPage()}
        <BulkQuickSellControls bulk={this.bulk} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ display: { flex: 1 } });
