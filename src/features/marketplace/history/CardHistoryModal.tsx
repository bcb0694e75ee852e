/*
 * Modal that switches between the auction history and the trade history of one card. The toggle's
 * value lives in local state and decides which of the two displays is mounted; each display loads
 * its own pages.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import type { Id } from '@/api/records/common';
import { PillToggle } from '@/ui/inputs/PillToggle';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CardAuctionHistoryDisplay } from './CardAuctionHistoryDisplay';
import { CardTradeHistoryDisplay } from './CardTradeHistoryDisplay';

const Options = [
  { id: 'auctions', label: 'Auctions' },
  { id: 'trades', label: 'Trades' },
];

/** Through whose hands one card has gone. */
export const CardHistoryModal = observer(function CardHistoryModal(props: ModalProps & { cardId: Id }) {
  const [selectedView, setSelectedView] = useState('auctions');
  // The two are different component types, so a switch unmounts one and mounts the other: its
  // pager is dropped, and coming back loads from the first page again.
  const Display = selectedView === 'auctions' ? CardAuctionHistoryDisplay : CardTradeHistoryDisplay;
  return (
    <>
      <TextButtonBar header="Card history" confirmText="Done" onConfirm={props.onClose} />
      <PillToggle
        options={Options}
        value={selectedView}
        onChange={setSelectedView}
        style={ThemeStore.ItemBorderedStyle}
      />
      <Display cardId={props.cardId} />
    </>
  );
});
