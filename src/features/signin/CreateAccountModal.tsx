/*
 * Puts the shared sign-up form into a scrolling modal, passes the header, icon and first-launch
 * settings on to it, and closes the modal when the form is skipped.
 */
import { observer } from 'mobx-react';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { CreateAccount } from '@/shared/signup/CreateAccount';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface CreateAccountModalProps extends ModalProps {
  header?: string;
  showIcon?: boolean;
  isFirstLaunch?: boolean;
}

/** Asks a guest to sign up or log in. It never confirms: a sign-in closes it. */
export const CreateAccountModal = observer(function CreateAccountModal(props: CreateAccountModalProps) {
  const { header, showIcon, isFirstLaunch, isSheet, onClose } = props;
  // `always` lets a tap reach a button while the keyboard is open, where it would otherwise just
  // close the keyboard; the form focuses itself, so that is the usual state.
  return (
    <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="always">
      <CreateAccount
        header={header}
        showIcon={showIcon}
        isFirstLaunch={isFirstLaunch}
        onSkip={() => onClose()}
        autoFocus
        style={isSheet && { minHeight: WindowStore.BoundedHeight }}
      />
    </ScrollView>
  );
});
