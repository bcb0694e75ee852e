import { Api } from '@/api/Api';
import type { SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** Tells where a sport's data comes from, and lasts until that is closed. */
export async function showDataDetail(sport: SportTypes) {
  try {
    const { text } = await Api.Home.GetDataDetail({ sport });
    await ModalStore.Modals.GeneralTextDisplay({ body: text });
  } catch {
    // Small print: not worth a toast, and the next press asks again.
  }
}
