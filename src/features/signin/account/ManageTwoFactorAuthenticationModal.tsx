/*
 * Starts a change of the second factor as soon as it is opened, then asks for the code that
 * confirms it. The fetch makes the server send the code, and its answer is kept in `info`. If that
 * succeeded, the code form is shown and `verify` completes the change; otherwise the server's
 * reason takes its place. Both requests send the same `tfaType`, taken from the props once on
 * creation.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { CredentialAnswer } from '@/api/records/users';
import type { TwoFactorTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { DefaultErrorMessage } from '@/core/stores/ToastStore';
import { AuthForm } from '@/features/signin/fields/AuthForm';
import { FormError } from '@/features/signin/fields/FormError';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { CodesForm } from './CodesForm';

interface ManageTwoFactorAuthenticationModalProps extends ModalProps {
  /** None switches the second factor off. */
  tfaType?: TwoFactorTypes | null;
}

/** Changes the second factor. Opening it sends the code that proves the change. */
@FetchEnabled
@observer
export class ManageTwoFactorAuthenticationModal extends ScreenComponent<ManageTwoFactorAuthenticationModalProps> {
  /** The server is told of "off" by null, not by a missing field. */
  private readonly tfaType = this.props.tfaType ?? null;
  /**
   * Null until the fetch has been answered, which is why `render` reads it with `?.`.
   */
  @observableRef private accessor info: CredentialAnswer | null = null;

  Fetch = { Default: () => Api.User.ManageTwoFactorAuthentication({ tfaType: this.tfaType }) };

  HandleFetch: FetchHandlers<ManageTwoFactorAuthenticationModal> = {
    // A refusal arrives here as well, as an `info` without `success`; `render` tells the two
    // apart.
    Default: ({ info }) => {
      this.info = info;
    },
  };

  /**
   * Just one destination is given to `CodesForm`, so the list holds a single code. Being an arrow
   * field, it keeps `this` when passed as a prop.
   */
  private readonly verify = ([tfaAuthCode]: string[]) =>
    Api.User.UpdateTwoFactorAuthentication({ tfaAuthCode, tfaType: this.tfaType });

  /**
   * The content is a function, so `info` is read when `Loaded` calls it and not before. `||` also
   * replaces an empty message, so a refusal without a reason still shows some text.
   */
  override render() {
    const { onClose } = this.props;
    return (
      <>
        <TextButtonBar header="Two-factor Authentication" confirmText="Close" onConfirm={() => onClose()} />
        <Loaded load={this.Load()} needsPress>
          {() =>
            this.info?.success ? (
              <CodesForm sentTo={[this.info.confirmCredential]} verify={this.verify} onVerified={onClose} />
            ) : (
              <AuthForm>
                <FormError message={this.info?.message || DefaultErrorMessage} centered />
              </AuthForm>
            )
          }
        </Loaded>
      </>
    );
  }
}
