import type { Id } from '@/api/records/common';
import type { PollModel } from '@/models/fans/PollModel';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import {
  SingleRangeInput,
  type SingleRangeInputProps,
  type SingleRangeValues,
} from '@/ui/pickers/SingleRangeInput';
import { WagerCards } from './WagerCards';

interface PollWagerModalProps
  extends ModalProps<SingleRangeValues>,
    Omit<SingleRangeInputProps, 'onConfirm'> {
  poll: PollModel;
  pollOptionId: Id;
}

/** Asks for the karma to bet on an option. Cards that are put on it here go to the server at once. */
export function PollWagerModal({ poll, pollOptionId, ...range }: PollWagerModalProps) {
  const slider = <SingleRangeInput {...range} />;
  if (!poll.isOnThisDayEligible) return slider;
  return (
    <DrawerScrollView>
      <WagerCards poll={poll} pollOptionId={pollOptionId} multiplier={range.multiplier} />
      {slider}
    </DrawerScrollView>
  );
}
