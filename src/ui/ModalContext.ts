import { createContext } from 'react';

/** The key of the modal around, as `ModalStore` lists it; null outside of modals. */
export const ModalContext = createContext<number | null>(null);
