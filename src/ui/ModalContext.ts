import { createContext, useContext } from 'react';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** The key of the modal around, as `ModalStore` lists it; null outside of modals. */
export const ModalContext = createContext<number | null>(null);

/**
 * Tells whether the modal around has closed. A switch of accounts does so before the modal is off the screen: a press
 * or a key on it would act for the next account.
 */
export function useHasClosed() {
  const key = useContext(ModalContext);
  return () => key !== null && !ModalStore.IsOpen(key);
}
