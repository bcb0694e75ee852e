/*
 * Wraps the collection display as a picker: a press on a card or pass confirms the modal with it
 * at once. The button bar adds only closing without a choice and, if asked for, an answer that
 * means removal.
 */
import type { Id } from '@/api/records/common';
import type { CardPick } from '@/features/collection/CollectionContent';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { CardCollectionDisplay } from './CardCollectionDisplay';

/**
 * Each side declares the other's fields as undefined, so an opener may read isRemove, type or card
 * before knowing which answer it got.
 */
type Choice = (CardPick & { isRemove?: undefined }) | { isRemove: true; type?: undefined; card?: undefined };

interface UserCardCollectionModalProps extends ModalProps<Choice> {
  userId: Id;
  userName?: string;
  /** Offers to remove what the opener's place holds now. */
  showRemove?: boolean;
}

/** Picks one card or pass from a person's whole collection. */
export function UserCardCollectionModal(props: UserCardCollectionModalProps) {
  const { userId, userName, showRemove, onConfirm, onClose } = props;
  return (
    <>
      <TextButtonBar
        header="Cards"
        headerDetail={userName}
        leftIcon="trash"
        leftLabel="Remove"
        onLeftPress={showRemove ? () => onConfirm({ isRemove: true }) : undefined}
        onConfirm={onClose}
      />
      <CardCollectionDisplay userId={userId} onCardSelected={onConfirm} />
    </>
  );
}
