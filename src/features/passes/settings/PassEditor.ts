/*
 * Holds one pass with its info and carries out the owner's changes to it, asking through modals or
 * the image picker where needed. Switches show their new value before the server answers; the
 * other changes are written in after it, through set or setEverywhere. After doubtful answers and
 * after listings, renew replaces both pass and info with what the server has. The pass lives in
 * one SavedValue, so all the changes build on the same current record.
 */
import { noop } from 'es-toolkit';
import { observableRef, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import { MediaServiceApi } from '@/api/MediaServiceApi';
import { isRefusal, RequestError } from '@/api/RequestError';
import type { PassInfo, UserPassRecord } from '@/api/records/passes';
import { ActivityEntities, CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ErrorService } from '@/core/ErrorService';
import { askUntilAnswered } from '@/core/returns';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { SavedValue } from '@/core/screens/SavedValue';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { visibleText } from '@/core/tools/visibleText';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { AvatarSize, pickImage } from '@/shared/images/pickImage';

type Switch = 'isPrivate' | 'commentAvatarEnabled';

const ResellPhrase = 'resell';

/** The owner's changes to one pass. Each goes to the server at once. */
export class PassEditor {
  private readonly saved: SavedValue<UserPassRecord>;
  @observableRef accessor info: PassInfo;
  /**
   * These two initialisers run before the constructor's body, so avatar may not read the pass or
   * info while it builds the function, only when that function is called.
   */
  readonly entityAvatar = this.avatar('entity');
  readonly commentAvatar = this.avatar('comment');

  constructor({ pass, info }: { pass: UserPassRecord; info: PassInfo }) {
    this.saved = new SavedValue(`pass ${pass.id}`, pass);
    this.info = info;
  }

  get pass() {
    return this.saved.Value;
  }

  /** The pass may be about to change, or to go. */
  get isBusy() {
    // Covers the two pictures and the resale. Switches, the nickname and listings do not make the
    // editor busy.
    return this.entityAvatar.IsBusy || this.commentAvatar.IsBusy || this.resell.IsBusy;
  }

  readonly changeNickname = async () => {
    const { id: userPassId, nickname, entityType } = this.pass;
    const answer = await ModalStore.Modals.Content({
      dal: 'UserPass',
      call: 'UpdatePassNickname',
      params: { userPassId },
      hideAddEmoji: true,
      disableAutoCorrect: true,
      defaultText: nickname,
      allowEmpty: true,
      placeholder: entityType === ActivityEntities.Player ? 'My GOAT' : 'Champs',
    });
    // The modal is given the Api call to make, so here the answer only has to be copied in. A
    // nickname with no visible text is stored as null.
    if (answer.confirmed) this.setEverywhere({ nickname: visibleText(answer.nickname) || null });
  };

  readonly changeBackground = async () => {
    const message = this.info.customizeDisabledMessage;
    // The message is also the test: while there is one, it is shown and the sheet does not open.
    if (message) return ToastStore.Info({ message });
    const { backgroundSource } = await ModalStore.Modals.UserPassCustomization({ userPassId: this.pass.id });
    // Closing the sheet without a choice brings no source, and the pass stays as it is.
    if (backgroundSource) this.set({ backgroundSource });
  };

  /** Flips at once. */
  toggle(field: Switch) {
    // Taken from the value on show, so a second quick tap builds on the first: off, then on, then
    // off again. It is read once, so the display and the request agree even if the pass changes in
    // between.
    const wasOn = this.pass[field];
    // The flip is a function of whatever pass it is given, which keeps changes made to other
    // fields in the meantime.
    return this.saved.Save(
      (pass) => ({ ...pass, [field]: !wasOn }),
      () => this.requestSwitch(field, !wasOn),
      this.renew,
      field,
    );
  }

  readonly toggleUntouchable = async () => {
    const { id: userPassId, untouchable: wasOn } = this.pass;
    const request = Api.UserPass.ToggleUntouchable({ userPassId }).catch(async (error) => {
      // A refusal is a definite no and goes straight on as the error. Any other failure leaves
      // open whether the change was made, so the server is asked.
      if (isRefusal(error)) throw error;
      // It may be made all the same, and another press would take it back.
      await askUntilAnswered(this.renew);
      const { untouchable } = this.pass;
      // The pass is read again because renew has replaced it. Negating both sides makes undefined
      // equal to false: from undefined to false is no change and the error stands, while from
      // undefined to true means the request went through.
      if (!untouchable === !wasOn) throw error;
      return { success: true, untouchable, message: null };
    });
    const answer = await send(request);
    if (!answer) return;
    // Takes the server's value and not the opposite of the old one, as the two can differ.
    this.set({ untouchable: answer.untouchable });
    if (answer.message) ToastStore.Success({ message: answer.message });
  };

  readonly list = async (listingType: CardMarketplaceListingTypes) => {
    const { id, untouchable } = this.pass;
    // Only the full listing is held back by untouchable; a serial listing goes on to the modal.
    if (listingType === CardMarketplaceListingTypes.UserPassFull && untouchable)
      return ToastStore.Error({ message: 'Remove untouchable before listing' });
    // Once this is confirmed, a failed renewal is ignored: the listing is made, and only the shown
    // values stay old until the next fetch.
    const { confirmed } = await ModalStore.Modals.CreateCardMarketplaceListing({ listingType, cardId: id });
    // On auction, most of this is not offered.
    if (confirmed) await this.renew().catch(noop);
  };

  /**
   * The wrapper supplies the IsBusy that isBusy reads. The caller's callback runs only when the
   * pass is known to be gone.
   */
  readonly resell = oneAtATime(async (onResold: () => void) => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Resell pass',
      text: `Are you *for sure* that you want to resell this pass for ${this.info.resellInfo?.amountLabel}? This *CANNOT* be reversed. This card will be gone permanently. Type "${ResellPhrase}" to confirm.`,
      confirmationPhrase: ResellPhrase,
    });
    if (!confirmed) return;
    try {
      // An answer without success shows its message as information, or a general error if it has
      // none.
      const { success, message } = await Api.UserPass.ProcessResell({ userPassId: this.pass.id });
      if (success) onResold();
      else if (message) ToastStore.Info({ message });
      else ToastStore.Error({});
    } catch (error) {
      // If only the answer was lost, the pass is gone all the same.
      if (await this.isGone()) onResold();
      else ToastStore.Error({ error });
    }
  });

  private isGone() {
    // Resolves to true only for a 404. A pass that is found and a failure such as being offline
    // both give false, so doubt counts as not sold. It does not reject, which lets the catch block
    // await it without a further try.
    return Api.UserPass.GetUserPassById({ userPassId: this.pass.id }).then(
      () => false,
      (error) => error instanceof RequestError && error.statusCode === 404,
    );
  }

  private requestSwitch(field: Switch, isOn: boolean) {
    const userPassId = this.pass.id;
    // Anything but isPrivate goes to the comment avatar call, so a third member of Switch would
    // need its own branch here.
    return field === 'isPrivate'
      ? Api.UserPass.UpdatePassPrivate({ userPassId, isPrivate: isOn })
      : Api.UserPass.UpdateCommentAvatarEnabled({ userPassId, commentAvatarEnabled: isOn });
  }

  /** Picks or clears one of the two pictures. */
  private avatar(type: 'entity' | 'comment') {
    const isEntity = type === 'entity';
    // The entity's picture is also shown outside this pass, so it takes the wider route. The
    // comment picture changes only the pass.
    const show = (key: string | null) =>
      isEntity ? this.setEverywhere({ entityAvatar: key }) : this.set({ userAvatar: key });
    // Each picture gets its own wrapper, so one can upload while the other is being cleared.
    return oneAtATime(async (wish: 'pick' | 'clear') => {
      const userPassId = this.pass.id;
      if (wish === 'clear') {
        const clear = isEntity ? Api.UserPass.ClearEntityAvatar : Api.UserPass.ClearCommentAvatar;
        // The picture goes only once the server has agreed; after a refusal the old one is still
        // there.
        if (await send(clear({ userPassId }))) show(null);
        return;
      }
      try {
        const avatar = await pickImage({ ...AvatarSize, isCircle: true });
        // Reached only with a picked image, and shown only under the key the upload returns. A
        // throw from either step leaves the present picture in place.
        show((await MediaServiceApi.User.UploadUserPassEntityAvatar({ userPassId, avatar, type })).avatar);
      } catch (error) {
        void ErrorService.HandleImagePickerError(error);
      }
    });
  }

  /** What the user calls a player or a team, and their picture of them, shows all over the app. */
  private setEverywhere(fields: Pick<UserPassRecord, 'nickname' | 'entityAvatar'>) {
    const { id, userId, entityType, entityId, sport } = this.pass;
    // AuthStore is told only when the pass belongs to the signed-in user. The fields hold just
    // what has changed, so a new nickname is passed on without touching the picture.
    if (userId === AuthStore.UserId) {
      AuthStore.UpdatePass({ userPassId: id, passInfo: { id, entityType, entityId, sport, ...fields } });
    }
    this.set(fields);
  }

  private readonly renew = async () => {
    // A failed fetch rejects before anything is written, and the caller decides what that means.
    const { pass, info } = await Api.UserPass.GetUserPassById({ userPassId: this.pass.id });
    // Code after an await is outside any MobX action, so the writes need one of their own. Sharing
    // it also means that observers do not see the new pass with the old info.
    runInAction(() => {
      this.saved.Set(pass);
      this.info = info;
    });
  };

  private set(fields: Partial<UserPassRecord>) {
    // Patches the pass as it is now, not as it was when the request began, so changes that landed
    // during the wait survive.
    this.saved.Change((pass) => ({ ...pass, ...fields }));
  }
}
