/*
 * Fetches the server's terms for one card or pass, lets the user fill in a ListingDraft built from
 * them, and sends it as a listing or an offer. The draft and the modal share one FormFailure: the
 * modal reports errors to it and tells it when the modal enters and leaves, and the draft turns
 * its message into the text above the button. A success goes to the caller through onConfirm.
 */
import { pick } from 'es-toolkit';
import { actionBound, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { FormFailure } from './FormFailure';
import { type Created, type DraftSubject, ListingDraft } from './ListingDraft';
import { ListingForm } from './ListingForm';

/** Puts the user's card or pass up for auction, or makes an offer for somebody else's. */
@FetchEnabled
@observer
export class CreateCardMarketplaceListingModal extends ScreenComponent<ModalProps<Created> & DraftSubject> {
  /**
   * Null until the terms arrive; the form and the footer wait for it.
   */
  @observableRef private accessor draft: ListingDraft | null = null;
  /** After a success it holds until the sheet has gone. */
  @observable private accessor isSubmitting = false;
  /**
   * Just these three props describe what is traded. The same object asks for the terms and later
   * becomes part of what the draft sends.
   */
  private readonly subject = pick(this.props, ['listingType', 'cardId', 'type']);
  private readonly failure = new FormFailure();

  Fetch = { Default: () => Api.Collecting.GetCardMarketplaceListingInfo(this.subject) };

  HandleFetch: FetchHandlers<CreateCardMarketplaceListingModal> = {
    Default: (terms) => {
      // Another answer would start a new draft from the new terms, without the choices made so
      // far.
      this.draft = new ListingDraft(this.subject, terms, this.failure);
    },
  };

  /**
   * From here until unmounting, a failure shows inside the modal; outside that span it comes as a
   * toast.
   */
  override componentDidMount() {
    this.failure.Enter();
  }

  override componentWillUnmount() {
    this.failure.Leave();
  }

  @actionBound private async submit() {
    const { draft, failure } = this;
    // A second press while the first request is running ends here, so one draft is not sent twice.
    if (!draft || this.isSubmitting) return;
    this.isSubmitting = true;
    failure.Clear();
    try {
      const created = await draft.Send();
      ToastStore.Success({ message: draft.isOffer ? 'Offer sent' : 'Card listed' });
      // The user may have closed the modal while the request ran. The toast still reports the
      // success, but the caller is not told to confirm a modal that has gone.
      if (failure.IsOnScreen) this.props.onConfirm(created);
    } catch (error) {
      // After an await the code no longer runs inside the MobX action, so these changes need one
      // of their own. Releasing the button here, and not after a success, lets the user try again.
      runInAction(() => {
        failure.Show({ error });
        this.isSubmitting = false;
      });
    }
  }

  /**
   * The message alone does not disable the button; a missing duration does. A price warning or an
   * earlier failure thus still leaves the user free to send.
   */
  private renderFooter({ disabledMessage, info, isOffer, durationInHours }: ListingDraft) {
    return (
      <View style={[styles.footer, ThemeStore.Borders.Gray0]}>
        {disabledMessage && (
          <KivoText role="alert" color="red" centered numberOfLines={null}>
            {disabledMessage}
          </KivoText>
        )}
        {info.disclaimer ? (
          <KivoText type="label" color="secondary" centered numberOfLines={null}>
            {info.disclaimer}
          </KivoText>
        ) : null}
        <PrimaryButton
          text={isOffer ? 'Offer' : 'List Card'}
          isDisabled={!durationInHours}
          isLoading={this.isSubmitting}
          onPress={this.submit}
        />
      </View>
    );
  }

  override render() {
    // The header goes by the type prop because it is drawn before there is a draft to ask.
    const { type, onCancel } = this.props;
    const { draft } = this;
    // One load result serves both the body and the footer, so the button does not appear before
    // the form has loaded.
    const load = this.Load();
    return (
      <View style={[styles.sheet, WindowStore.BottomInsetPaddingWithBuffer]}>
        <TextButtonBar
          header={type === 'offer' ? 'Offer' : 'Auction'}
          confirmText="Cancel"
          onConfirm={onCancel}
        />
        <ScreenScrollView contentContainerStyle={styles.content}>
          <Loaded load={load}>{() => draft && <ListingForm draft={draft} />}</Loaded>
        </ScreenScrollView>
        {load.HasLoaded && draft && this.renderFooter(draft)}
      </View>
    );
  }
}

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  content: { paddingBottom: ScreenPadding },
  footer: { paddingHorizontal: ScreenPadding, paddingTop: 12, gap: 8, borderTopWidth: 1 },
});
