import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from './ProductStore';

/** Opens a help page at a member's first visit, once on each device. */
export async function showIntroOnce(flag: string, helpKey = flag) {
  if (!AuthStore.UserId || ProductStore.IntroFlags[flag]) return;
  await ProductStore.GoToHelpUrl(helpKey, true);
  ProductStore.SetIntroFlag(flag);
}
