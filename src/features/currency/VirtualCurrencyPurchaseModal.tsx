import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { WindowStore } from '@/core/stores/WindowStore';
import { watchBalance } from '@/shared/currency/watchBalance';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { QuickBrowserModal } from '@/ui/modals/QuickBrowserModal';

interface VirtualCurrencyPurchaseModalProps extends ModalProps {
  url: string;
  isFullScreen?: boolean;
}

/** The web checkout. The page tells the app nothing: that it is paid shows in the balance going up. */
export const VirtualCurrencyPurchaseModal = observer(function VirtualCurrencyPurchaseModal({
  url,
  isFullScreen = true,
  onClose,
}: VirtualCurrencyPurchaseModalProps) {
  useEffect(
    () =>
      watchBalance((balance, before) => {
        if (balance > before) onClose();
      }, onClose),
    [onClose],
  );
  return (
    <QuickBrowserModal
      url={url}
      isFullScreen={isFullScreen}
      enableApplePay
      onClose={onClose}
      style={WindowStore.TopInsetPaddingWithBuffer}
    />
  );
});
