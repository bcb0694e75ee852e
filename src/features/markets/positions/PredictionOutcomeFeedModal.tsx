/*
 * Puts the content of one position under a sheet's bar with Close and Share. The content, not the
 * sheet, loads the position and calls renderBar with its share function.
 */
import { useContext } from 'react';
import type { Id } from '@/api/records/common';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { PredictionPositionContent } from './PredictionPositionContent';

/** A position and its transactions, in a sheet. */
export function PredictionOutcomeFeedModal({
  sharedPositionId,
  onClose,
}: ModalProps & { sharedPositionId: Id }) {
  const { textColor } = useContext(ThemeContext);
  // Until the position has loaded, share is undefined and the Share button has no handler.
  const renderBar = (share?: () => unknown) => (
    <TextButtonBar
      header="Prediction"
      cancelText="Close"
      onCancel={onClose}
      confirmText={null}
      rightIcon="share"
      rightIconFill={textColor}
      rightLabel="Share"
      onRightPress={share}
    />
  );
  return <PredictionPositionContent ledgerId={sharedPositionId} showBranding renderBar={renderBar} />;
}
