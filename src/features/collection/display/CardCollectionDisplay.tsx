/*
 * Loads which seasons and kinds of collection a person has for each sport, and shows the content
 * for the chosen sport, season and kind. Changing the sport resets the other two to the first
 * entries of that sport's lists. The three together form the key of the content, so a change of
 * any one mounts it afresh. Cards and passes are drawn by different components, and both are
 * refreshed through one shared ref.
 */
import { action, actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { CollectingOverallInfo } from '@/api/records/cards';
import type { Id, Season } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import type { CollectionContentProps } from '@/features/collection/CollectionContent';
import { PassCollectionDisplay } from '@/features/collection/passes/PassCollectionDisplay';
import { choicesOf, idOfOption } from '@/shared/cards/viewer/filterMenu';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { Selector } from '@/ui/inputs/Selector';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { EntityCollectionDisplay } from './EntityCollectionDisplay';

interface CardCollectionDisplayProps
  extends Pick<CollectionContentProps, 'userId' | 'canManage' | 'onCardSelected'> {
  showStats?: boolean;
}

/** The next collection starts on the sport last chosen in any, for as long as the app runs. */
let lastSport: SportTypes | undefined;

const renderNotice = (text: string) => (
  <KivoText color="secondary" centered numberOfLines={null} style={styles.notice}>
    {text}
  </KivoText>
);

/** All that a person has collected: cards and passes, by sport and season. */
@FetchEnabled
@observer
export class CardCollectionDisplay extends ScreenComponent<CardCollectionDisplayProps> {
  @observableRef private accessor info: CollectingOverallInfo | null = null;
  /**
   * Read once when the display is created: the sport chosen last in any collection wins, and the
   * home sport counts only until a choice has been made.
   */
  @observable private accessor sport = lastSport ?? HomeStore.Sport;
  @observable private accessor season: Season | undefined;
  @observable private accessor entityType: Id | undefined;
  /**
   * Whichever content is mounted now, or null while a notice stands in its place.
   */
  private content: EntityCollectionDisplay | PassCollectionDisplay | null = null;

  Fetch = {
    Default: () => Api.Collecting.GetOverallInfo({ userId: this.props.userId }),
  };

  HandleFetch: FetchHandlers<CardCollectionDisplay> = {
    // Also runs on the answer to a refresh. A season and kind already chosen stay, because the
    // defaults fill only what is undefined.
    Default: ({ info }) => {
      this.info = info;
      this.chooseDefaults();
    },
  };

  /**
   * Reloads the lists of seasons and kinds as well as the content; with a notice on screen there
   * is no content, and only the lists are requested.
   */
  readonly onRefresh = () => {
    void this.Request();
    this.content?.onRefresh();
  };

  /**
   * Kept as one function for the life of the display. A new one on each render would make React
   * call the old with null and the new with the content every time.
   */
  private readonly handleContentRef = (content: typeof this.content) => {
    this.content = content;
  };

  /**
   * Empty both before the first answer and for a sport that the answer does not mention.
   */
  private get seasonOptions() {
    return this.info?.sportSeasonMap[this.sport] ?? [];
  }

  private get entityOptions() {
    return this.info?.sportEntityTypeMap[this.sport] ?? [];
  }

  /**
   * For a sport with empty lists both values stay undefined, which renderContent takes as not
   * supported.
   */
  @action private chooseDefaults() {
    this.season ??= idOfOption(this.seasonOptions[0]);
    this.entityType ??= idOfOption(this.entityOptions[0]);
  }

  /**
   * Season and kind must be cleared before the defaults are chosen, or ??= would keep those of the
   * former sport. Going from a sport at 2025 to one whose first season is 2024 thus ends on 2024.
   */
  @actionBound private setSport(sport: SportTypes) {
    lastSport = sport;
    this.sport = sport;
    this.season = undefined;
    this.entityType = undefined;
    this.chooseDefaults();
  }

  @actionBound private setSeason({ value }: { value: Season }) {
    this.season = value;
  }

  @actionBound private setEntityType(entityType: Id) {
    this.entityType = entityType;
  }

  /**
   * The season selector appears only from two seasons on; with one there is nothing to choose.
   */
  private renderKinds() {
    const { seasonOptions, entityOptions } = this;
    return (
      <View style={[StyleConstants.Row, ThemeStore.LightBottomBorderStyle]}>
        {seasonOptions.length > 1 && (
          <Selector<Season>
            {...choicesOf(seasonOptions, this.season)}
            onChange={this.setSeason}
            style={styles.season}
          />
        )}
        <PillToggle<Id>
          tabs={entityOptions}
          value={this.entityType}
          onChange={this.setEntityType}
          style={styles.kinds}
        />
      </View>
    );
  }

  private renderContent(passed: CardCollectionDisplayProps) {
    const { sport, season, entityType } = this;
    if (season === undefined || entityType === undefined) return renderNotice('Sport not supported yet.');
    // A new key discards the former content with its state, such as its open view and the cards
    // picked for sale.
    const key = [sport, season, entityType].join();
    const props = { ...passed, sport, season, ref: this.handleContentRef };
    switch (entityType) {
      case ActivityEntities.Play:
      case ActivityEntities.PlayerBoxScore:
        return (
          <EntityCollectionDisplay key={key} {...props} entityType={entityType} disableOverallViewChange />
        );
      case ActivityEntities.Player:
      case ActivityEntities.Team:
        return <PassCollectionDisplay key={key} {...props} entityType={entityType} />;
      // Kinds come from the server's list, so one that this switch does not know gets a notice and
      // not a wrong display.
      default:
        return renderNotice('Please update your app to view this content.');
    }
  }

  private renderCollection(props: CardCollectionDisplayProps) {
    return (
      <>
        <SportSwitcher selectedSport={this.sport} onChange={this.setSport} />
        {this.entityOptions.length > 0 && this.renderKinds()}
        {this.renderContent(props)}
      </>
    );
  }

  override render() {
    const { props } = this;
    return <Loaded load={this.Load()}>{() => this.renderCollection(props)}</Loaded>;
  }
}

const styles = StyleSheet.create({
  season: { paddingRight: 0, borderBottomWidth: 0 },
  kinds: { flex: 1, flexGrow: 1 },
  notice: { paddingVertical: 32, paddingHorizontal: StyleConstants.ScreenPadding },
});
