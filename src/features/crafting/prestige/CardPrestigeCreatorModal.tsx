/*
 * Loads what is needed to combine one kind of card, keeps it in a PrestigeDraft and shows a picker
 * for it. While the draft is loading, an overlay covers the picker with the crown and then the
 * created card. Its Continue either goes on with the draft or closes the sheet, by what the draft
 * answers. Closed by its own buttons, the sheet confirms with the number created, from which the
 * opener works out the copies left.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Animated, StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CardPrestigeSuccess } from './CardPrestigeSuccess';
import { PrestigeDraft } from './PrestigeDraft';
import { PrestigePicker } from './PrestigePicker';

interface CardPrestigeCreatorModalProps extends ModalProps<{ numCreated: number }> {
  /** Any card of the kind. */
  cardId: Id;
  level: number;
}

/** Combines copies of one card into prestige cards, for as long as there are enough. */
@FetchEnabled
@observer
export class CardPrestigeCreatorModal extends ScreenComponent<CardPrestigeCreatorModalProps> {
  @observableRef private accessor draft: PrestigeDraft | null = null;

  Fetch = {
    Default: () => Api.Collecting.GetCardPrestigeCreationInfo(this.props),
  };

  HandleFetch: FetchHandlers<CardPrestigeCreatorModal> = {
    Default: ({ info }) => {
      this.draft = new PrestigeDraft(info, this.props.level);
    },
  };

  override componentWillUnmount() {
    // Tells the draft, which can still be at work, that its sheet has gone.
    if (this.draft) this.draft.isLeft = true;
  }

  /**
   * Confirms even with nothing made: 0 says that the count is unchanged, whereas an unconfirmed
   * result makes the opener reset its list.
   */
  private readonly close = () => this.props.onConfirm({ numCreated: this.draft?.numCreated ?? 0 });

  private readonly handleContinue = async () => {
    // Without a draft the chain gives undefined, which closes the sheet as well.
    if (!(await this.draft?.Continue())) this.close();
  };

  override render() {
    const { draft } = this;
    return (
      <>
        <TextButtonBar
          header="Create"
          confirmText="Close"
          onConfirm={this.close}
          isDisabled={draft?.isLoading}
        />
        <Loaded load={this.Load()}>{() => draft && <PrestigePicker draft={draft} />}</Loaded>
        {draft?.isLoading && (
          <Animated.View
            style={[styles.overlay, ThemeStore.Backgrounds.Background, { opacity: draft.overlayOpacity }]}
          >
            <CardPrestigeSuccess
              prestigedCard={draft.created?.card}
              prestigeSuccessInfo={draft.created?.successInfo}
              onClose={this.handleContinue}
            />
          </Animated.View>
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({ overlay: { ...StyleSheet.absoluteFill, zIndex: 20 } });
