// Calls that the compiler must refuse: `npm run types` fails as soon as it lets one through.
// Nothing imports this file, so it is neither run nor bundled.
import { ModalStore } from '@/navigation/modals/ModalStore';

export async function modals() {
  // @ts-expect-error: no such modal
  ModalStore.Modals.Confirm({ header: 'Log out' });
}
