import { Api } from '@/api/Api';
import type { UserAuthTypes } from '@/constants/SharedConstants';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { CodesForm } from './CodesForm';

interface AuthConfirmationModalProps extends ModalProps {
  type: UserAuthTypes;
  confirmCredential?: string;
  validateCredential?: string;
}

/** Confirms a new address or number with two codes: one sent to it, one to where the account is known. */
export function AuthConfirmationModal(props: AuthConfirmationModalProps) {
  const { type, confirmCredential, validateCredential, onClose } = props;
  return (
    <>
      <TextButtonBar header="Confirmation" confirmText="Close" onConfirm={() => onClose()} />
      <CodesForm
        sentTo={[confirmCredential, validateCredential]}
        verify={([code, manageAuthCode]) => Api.User.VerifyCredential({ code, manageAuthCode, type })}
        onVerified={onClose}
      />
    </>
  );
}
