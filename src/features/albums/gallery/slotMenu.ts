import { ModalStore } from '@/navigation/modals/ModalStore';
import { type GalleryLayout, roomFor } from './galleryLayout';

/** Asks what to do with a card of a gallery that is being edited. */
export async function openSlotMenu(layout: GalleryLayout) {
  // The last row and the last column are left to the buttons beside the grid.
  const [fitsRow, fitsColumn] = [roomFor(layout, 'row') > 1, roomFor(layout, 'col') > 1];
  const options = [
    { value: 'change', label: 'Change card', icon: 'cards', isShown: true },
    { value: 'remove', label: 'Remove card', icon: 'trash', isShown: true },
    { value: 'swap', label: 'Swap card', icon: 'refresh', isShown: true },
    { value: 'addrowabove', label: 'Add row above', icon: 'arrowUp', isShown: fitsRow },
    { value: 'addrowbelow', label: 'Add row below', icon: 'arrowDown', isShown: fitsRow },
    { value: 'addcolleft', label: 'Add column left', icon: 'arrowLeft', isShown: fitsColumn },
    { value: 'addcolright', label: 'Add column right', icon: 'arrowRight', isShown: fitsColumn },
    { value: 'removerow', label: 'Remove row', icon: 'trash', isShown: layout.numRows > 1 },
    { value: 'removecol', label: 'Remove column', icon: 'trash', isShown: layout.numColumns > 1 },
  ] as const;
  return (await ModalStore.Modals.Menu({ options: options.filter(({ isShown }) => isShown) })).value;
}
