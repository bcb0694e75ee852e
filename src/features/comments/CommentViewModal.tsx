/*
 * Presents the given options as a menu under a fixed header.
 */
import { MenuModal } from '@/ui/modals/MenuModal';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface CommentViewModalProps extends ModalProps<{ value: string }> {
  options: readonly { value: string; label: string }[];
  selectedValue?: string;
}

/** Lets the user choose the order of comments. */
export function CommentViewModal(props: CommentViewModalProps) {
  // onConfirm stands after the spread and so replaces the one in props; it passes on the value
  // alone.
  return (
    <MenuModal<string>
      {...props}
      header="Comment options"
      onConfirm={({ value }) => props.onConfirm({ value })}
    />
  );
}
