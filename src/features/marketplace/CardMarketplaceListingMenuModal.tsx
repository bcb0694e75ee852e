/*
 * Offers notification switches, sharing and withdrawal for one listing. The fetched options decide
 * which sections appear besides sharing. A switch changes on screen at once and is saved
 * afterwards, so the class keeps the shown settings apart from the saved ones and counts the saves
 * still running. Withdrawal asks first, then hides its own section and tells the caller.
 */
import { action, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { RefObject } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { ListingNotificationOption, ListingNotificationSettings } from '@/api/records/marketplace';
import { RoutingTypes } from '@/constants/LinkIds';
import { ClipboardService } from '@/core/ClipboardService';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { DeviceScreenshotService } from '@/shared/sharing/DeviceScreenshotService';
import { ShareService } from '@/shared/sharing/ShareService';
import { Menu } from '@/ui/menus/Menu';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { NotificationMenu } from './NotificationMenu';

interface CardMarketplaceListingMenuModalProps extends ModalProps {
  listingId: Id;
  /** Called just before the picture is taken. */
  getScreenshotRef?: () => RefObject<ViewInstance | null> | null | undefined;
  /** The listing was withdrawn. It comes also if the drawer has been dismissed meanwhile. */
  onCancelled?: () => unknown;
}

/**
 * The literal types kept here let the share handler accept exactly these two values.
 */
const ShareMenuOptions = [
  { label: 'Copy link', value: 'copylink', icon: 'link' },
  { label: 'Share', value: 'share', icon: 'share' },
] as const;
const ManageOptions = [{ label: 'Cancel', value: 'cancel', icon: 'trash' }] as const;

/** What can be done with a listing besides bidding. It stays open after each choice. */
@FetchEnabled
@observer
export class CardMarketplaceListingMenuModal extends ScreenComponent<CardMarketplaceListingMenuModalProps> {
  /**
   * While this is empty, the notification section is not drawn.
   */
  @observableRef private accessor notificationOptions: readonly ListingNotificationOption[] = [];
  @observableRef private accessor userNotificationSettings: ListingNotificationSettings = {};
  @observable private accessor canCancel = false;
  /** What the server has, and the rows go back to once nothing is on its way. */
  private savedSettings: ListingNotificationSettings = {};
  /**
   * Goes up before each save and down after its answer; two quick toggles make it 2.
   */
  private savesUnderWay = 0;

  Fetch = { Default: () => Api.Collecting.GetCardMarketplaceListingMenuOptions(this.props) };

  /**
   * Missing fields become an empty list, empty settings and false. Shown and saved settings start
   * as the same object, which works because a toggle makes a copy and never changes it in place.
   */
  HandleFetch: FetchHandlers<CardMarketplaceListingMenuModal> = {
    Default: ({ notificationOptions, userNotificationSettings, canCancel }) => {
      this.notificationOptions = notificationOptions ?? [];
      this.savedSettings = userNotificationSettings ?? {};
      this.userNotificationSettings = this.savedSettings;
      this.canCancel = Boolean(canCancel);
    },
  };

  @action private showSettings(settings: ListingNotificationSettings) {
    this.userNotificationSettings = settings;
  }

  /**
   * Sends the full settings, not just the changed entry, and an id without an entry counts as off.
   * From {a: false}, toggling a and then b shows {a: true, b: true} with two saves running. If the
   * first succeeds, {a: true} is saved and the rows stay. If the second then fails, the count
   * reaches 0 and the rows go back to {a: true}.
   */
  private readonly toggle = async (id: string) => {
    const { listingId } = this.props;
    const settings = { ...this.userNotificationSettings, [id]: !this.userNotificationSettings[id] };
    this.showSettings(settings);
    this.savesUnderWay += 1;
    if (await send(Api.Collecting.UpdateCardMarketplaceListingNotificationSettings({ listingId, settings })))
      this.savedSettings = settings;
    this.savesUnderWay -= 1;
    // Going back while another save is running would undo a newer choice on screen, so this waits
    // for the last one.
    if (this.savesUnderWay === 0) this.showSettings(this.savedSettings);
  };

  /**
   * Copying builds the link from the listing id and needs no picture, so it returns before the
   * view is asked for.
   */
  private readonly share = async (choice: 'copylink' | 'share') => {
    const { listingId, getScreenshotRef } = this.props;
    if (choice === 'copylink') {
      const text = Navigation.GetUrl({ type: RoutingTypes.CardMarketplaceListing, params: { listingId } });
      return ClipboardService.Copy({ text });
    }
    // The view is asked for at the press, so the caller can give the one mounted at that moment.
    // With no getter or no view, sharing ends here.
    const view = getScreenshotRef?.();
    if (!view) return;
    const screenshotInfo = await DeviceScreenshotService.CaptureRefScreenshot(view);
    ShareService.ShareCardMarketplaceListing({ listingId, screenshotInfo });
  };

  /**
   * Declining gives false, so no request is sent. Without a truthy answer the menu stays as it was
   * and the caller hears nothing.
   */
  private readonly cancelListing = async () => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Cancel listing',
      text: 'Are you sure you want to cancel this listing? You will lose the listing fee. This is final.',
    });
    const answer = confirmed && (await send(Api.Collecting.CancelCardMarketplaceListing(this.props)));
    if (answer) this.takeCancellation(answer.message);
  };

  /**
   * Clearing the flag removes the Manage section, so the menu, which stays open, does not offer
   * the withdrawal again. The caller is told last, when this state is already settled.
   */
  @action private takeCancellation(message?: string) {
    ToastStore.Success({ message });
    this.canCancel = false;
    this.props.onCancelled?.();
  }

  /**
   * Sharing does not depend on the fetch and is drawn from the start. The other two sections
   * appear once the answer has filled their state.
   */
  override render() {
    return (
      <DrawerScrollView>
        {this.notificationOptions.length > 0 && (
          <>
            <KivoTextHeader style={styles.header}>Notifications</KivoTextHeader>
            <NotificationMenu
              options={this.notificationOptions}
              settings={this.userNotificationSettings}
              onToggle={this.toggle}
            />
          </>
        )}
        <KivoTextHeader style={styles.header}>Share</KivoTextHeader>
        <Menu options={ShareMenuOptions} rowSize="sm" onConfirm={this.share} />
        {this.canCancel && (
          <>
            <KivoTextHeader style={styles.header}>Manage</KivoTextHeader>
            <Menu options={ManageOptions} rowSize="sm" onConfirm={this.cancelListing} />
          </>
        )}
      </DrawerScrollView>
    );
  }
}

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  header: { marginTop: ScreenPadding, marginLeft: ScreenPadding, marginBottom: 8 },
});
