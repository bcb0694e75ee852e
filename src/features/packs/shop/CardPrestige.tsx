/*
 * Fetches and shows the prestige counts for one level of a season, and opens the modal in which
 * cards are raised. A picked level takes effect at once in the heading, and the request that
 * follows either confirms it or puts the former one back. The gap between the picked and the
 * loaded level drives the spinner and the handling of errors.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { CardPrestigeInfo } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ShopHeading } from './ShopHeading';
import type { ShopSeason } from './ShopSeason';

/** How many cards the user can raise to a level of prestige, and the way to do it. */
@FetchEnabled
@observer
export class CardPrestige extends ScreenComponent<ShopSeason> {
  @observableRef private accessor info: CardPrestigeInfo | null = null;
  /**
   * What the heading shows as chosen. It runs ahead of the info while a request for another level
   * is under way.
   */
  @observable private accessor level: Id = 1;
  /** The one that `info` tells of. */
  @observable private accessor loadedLevel: Id = 1;

  /**
   * The choice is read when the request is made, so a reload asks for the level picked by then.
   */
  Fetch = { Default: () => Api.Collecting.GetCardPrestigeInfo(this.choice) };

  HandleFetch: FetchHandlers<CardPrestige> = {
    Default: ({ info }) => {
      this.info = info;
      this.loadedLevel = this.level;
    },
  };

  /**
   * A failed change returns to the level that the info on screen belongs to: going from 1 to 3
   * without success shows a toast and 1 again. If the two levels agree, as in a reload after the
   * modal, no toast comes from here and the level stays.
   */
  HandleFetchError = {
    Default: (error: unknown) => {
      if (this.level !== this.loadedLevel) ToastStore.Error({ error });
      this.level = this.loadedLevel;
    },
  };

  private get choice() {
    return { sport: this.props.sport, season: this.props.season, level: Number(this.level) };
  }

  /**
   * The level must be set before the request, which reads it through the choice.
   */
  @actionBound private setLevel(level: Id) {
    this.level = level;
    void this.Request();
  }

  /**
   * The counts are fetched again once the modal's promise resolves, as cards may have been raised
   * by then.
   */
  private readonly open = async (): Promise<void> => {
    await ModalStore.Modals.CardPrestige({ ...this.choice, defaultView: this.info?.defaultView });
    void this.Request();
  };

  /**
   * The labels may be missing. The ternaries give null for an empty string too, which would
   * otherwise land in a View outside a text element.
   */
  private renderInfo({ label, levelOptions, subLabel, countLabel, secondaryCountLabel }: CardPrestigeInfo) {
    return (
      <>
        <ShopHeading
          title={label}
          options={levelOptions}
          value={this.level}
          onChange={this.setLevel}
          hasBorder
        >
          {this.level !== this.loadedLevel && <Spinner />}
        </ShopHeading>
        <View style={styles.body}>
          {subLabel ? (
            <KivoText type="label" color="secondary" numberOfLines={null}>
              {subLabel}
            </KivoText>
          ) : null}
          {countLabel ? (
            <KivoText bold centered numberOfLines={null}>
              {countLabel}
            </KivoText>
          ) : null}
          <PrimaryButton text="Prestige" icon="crown" size="lg" isTertiary onPress={() => void this.open()} />
          {secondaryCountLabel ? (
            <KivoText type="label" color="secondary" centered numberOfLines={null}>
              {secondaryCountLabel}
            </KivoText>
          ) : null}
        </View>
      </>
    );
  }

  override render() {
    return (
      <Loaded load={this.Load()} placeholder={<View style={styles.awaited} />} isInline style={styles.body}>
        {() => this.info && this.renderInfo(this.info)}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  // The feed below keeps its place.
  awaited: { height: 186 },
  body: { gap: 10, paddingHorizontal: StyleConstants.ScreenPadding },
});
