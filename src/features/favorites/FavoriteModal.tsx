/*
 * Shows suggested players, teams and tags for one sport and lets each be followed by a press on
 * its row. The chosen sport is the state that drives it: the request reads it, and the reply
 * passes through `exampleRows` into `rows`, which the feed draws. Switching sport sets the field
 * first and then asks again from scratch.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { emptyRow } from '@/ui/lists/feed/rowGroups';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { exampleRows } from './exampleRows';

interface FavoriteModalProps extends ModalProps {
  /** The one to begin with; without it, that of Home. */
  sport?: SportTypes | null;
  /** Follows for this skin, not for the user. */
  skinId?: Id | null;
  header?: string;
  confirmText?: string;
  showInstructions?: boolean;
}

/** Suggests what to follow in a sport, each with one press. */
@FetchEnabled
@observer
export class FavoriteModal extends ScreenComponent<FavoriteModalProps> {
  /**
   * Null and undefined both fall back to the sport of Home, so null does not mean all sports here.
   * The prop is read once, when the modal is built; after that the switcher decides.
   */
  @observable private accessor sport = this.props.sport ?? HomeStore.Sport;
  @observableRef private accessor rows: readonly FeedItem[] = [];

  Fetch = { Default: () => Api.User.GetExampleFollowEntities({ sport: this.sport }) };

  HandleFetch: FetchHandlers<FavoriteModal> = {
    Default: (examples) => {
      const rows = exampleRows(examples, this.sport, this.props.skinId);
      // A reply without suggestions becomes a single placeholder row, so `rows` is empty only
      // until the first reply has been handled.
      this.rows = rows.length > 0 ? rows : [emptyRow()];
    },
  };

  @actionBound private changeSport(sport: SportTypes) {
    // This has to come before the request: `Fetch.Default` reads `this.sport` when it is called,
    // and would otherwise ask for the sport just left.
    this.sport = sport;
    void this.Request('Default', { isReset: true });
  }

  override render() {
    // A caller that passes no `showInstructions` gets the instructions; they have to be turned off
    // with an explicit false.
    const { header = 'Getting started', confirmText, showInstructions = true, skinId, onClose } = this.props;
    return (
      <>
        <TextButtonBar header={header} confirmText={confirmText} onConfirm={() => onClose()} />
        {showInstructions && (
          <View style={[styles.instructions, ThemeStore.ItemBorderedStyle]}>
            <KivoText centered numberOfLines={3}>
              Follow your favorite players, teams, and tags so you can stay in the know!
            </KivoText>
          </View>
        )}
        <SportSwitcher selectedSport={this.sport} onChange={this.changeSport} />
        <Loaded load={this.Load()}>
          {() => (
            <Feed
              items={this.rows}
              extra={{ skinId, toggleFollowOnPress: true }}
              itemBorder={null}
              contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}
            />
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({ instructions: { padding: StyleConstants.ScreenPadding } });
