import { observer } from 'mobx-react';
import { AppConfig } from '@/core/AppConfig';
import type { PollChoice } from '@/features/polls/poll/choosePollOption';
import type { PollModel } from '@/models/fans/PollModel';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { PollOptions } from './PollOptions';

interface PollOptionModalProps extends ModalProps<PollChoice> {
  poll: PollModel;
}

/** All options of a poll, to pick one. Outside production a locked poll's can still be tried. */
export const PollOptionModal = observer(function PollOptionModal(props: PollOptionModalProps) {
  const { poll, onConfirm, onClose } = props;
  return (
    <>
      <TextButtonBar header="Options" onConfirm={onClose} />
      <ScreenScrollView>
        <PollOptions poll={poll} isList isLocked={AppConfig.IsProd && poll.isLocked} onChoose={onConfirm} />
      </ScreenScrollView>
    </>
  );
});
