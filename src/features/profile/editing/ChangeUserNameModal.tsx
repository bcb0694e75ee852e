/*
 * Asks the server what a user name change involves, then shows a form for it. The fetched info
 * supplies the emojis for the form and the extra text for the confirmation. A submitted name is
 * confirmed, sent, written into the kept profile and only then followed by closing the modal; a
 * declined or failed change leaves the form open.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { UserNameChangeInfo } from '@/api/records/users';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { WindowStore } from '@/core/stores/WindowStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { UserNameSignup } from '@/shared/signup/UserNameSignup';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { profileKeeper } from './profileKeeper';
import { UserNameEmojis } from './UserNameEmojis';

/** Picks a new user name, with the emojis that the server offers for it. */
@FetchEnabled
@observer
export class ChangeUserNameModal extends ScreenComponent<ModalProps> {
  /**
   * Starts as an empty object, so its optional fields can be read without a check before the fetch
   * is done.
   */
  @observableRef private accessor info: UserNameChangeInfo = {};
  @observable private accessor isLoading = false;

  Fetch = { Default: () => Api.User.GetUserNameChangeInfo() };

  HandleFetch: FetchHandlers<ChangeUserNameModal> = {
    Default: ({ info }) => {
      this.info = info;
    },
  };

  /**
   * The submit handler changes this flag after awaits, where it is outside any action, so it goes
   * through this method.
   */
  @actionBound private setIsLoading(isLoading: boolean) {
    this.isLoading = isLoading;
  }

  private readonly handleChange = oneAtATime(async (userName: string) => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Change username',
      text: `Are you sure you want to change? ${this.info.description ?? ''}`.trim(),
    });
    if (!confirmed) return;
    const keep = profileKeeper();
    this.setIsLoading(true);
    const answer = await send(Api.User.ChangeUserName({ userName }), { refusalToast: 'Info' });
    // Only a failure turns loading off, which lets the user try again. After a success it stays on
    // until the modal closes, so the form does not become usable in between.
    if (!answer) return this.setIsLoading(false);
    // Records the name that was submitted; nothing is read from the answer.
    keep({ user: { userName } });
    this.props.onClose();
  });

  /**
   * An arrow property, because `Loaded` receives the function itself and calls it without this
   * instance.
   */
  private readonly renderForm = () => (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={WindowStore.BottomInsetPadding}
    >
      <UserNameSignup
        isChangingUserName
        submitText="Change"
        isLoadingExternal={this.isLoading}
        onChangeUserName={this.handleChange}
        style={[styles.form, ThemeStore.ItemBorderedStyle]}
      >
        <UserNameEmojis emojis={this.info.emojis} header={this.info.emojiHeader} />
      </UserNameSignup>
      <TextButton
        text="Request inactive username"
        size="lg"
        onPress={() => void ModalStore.Modals.RequestInactiveUsername()}
        style={styles.inactive}
      />
    </ScrollView>
  );

  /**
   * The bar's confirm button serves as "Cancel" here, as the form has its own submit button. It is
   * disabled while a change is being sent.
   */
  override render() {
    return (
      <View style={styles.sheet}>
        <TextButtonBar
          header="Username"
          confirmText="Cancel"
          isDisabled={this.isLoading}
          onConfirm={this.props.onClose}
        />
        <Loaded load={this.Load()}>{this.renderForm}</Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  form: { paddingVertical: 24, paddingHorizontal: StyleConstants.ScreenPadding },
  inactive: { alignSelf: 'center', marginVertical: 12 },
});
