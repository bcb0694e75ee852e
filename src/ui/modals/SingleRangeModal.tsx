/*
 * Shows `SingleRangeInput` as a modal by passing its props straight through, with the modal's own
 * `onConfirm` in place of the input's.
 */
import {
  SingleRangeInput,
  type SingleRangeInputProps,
  type SingleRangeValues,
} from '@/ui/pickers/SingleRangeInput';
import type { ModalProps } from './ModalProps';

interface SingleRangeModalProps
  extends ModalProps<SingleRangeValues>,
    Omit<SingleRangeInputProps, 'onConfirm'> {}

export function SingleRangeModal(props: SingleRangeModalProps) {
  return <SingleRangeInput {...props} />;
}
