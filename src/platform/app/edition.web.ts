import { type Edition, Editions } from '@/constants/Editions';
import { Environments } from '@/constants/SharedConstants';

const StorageKey = 'edition';

const toEdition = (name: string | null) => Editions.find((each) => each === name);

/** `?as=` in the address chooses, and the tab keeps the choice for addresses that name none. */
function chooseForTab(): Edition {
  const asked = toEdition(new URLSearchParams(globalThis.location?.search).get('as'));
  try {
    if (asked) sessionStorage.setItem(StorageKey, asked);
    return toEdition(sessionStorage.getItem(StorageKey)) ?? 'ios';
  } catch {
    // Storage is switched off: the choice lasts as long as the page.
    return asked ?? 'ios';
  }
}

// The bundler's configuration hands `KIVO_VAULT_ENVIRONMENT` on under this name.
const isWebBuild = process.env.EXPO_PUBLIC_VAULT_ENVIRONMENT === 'WEB';
const environment = process.env.EXPO_PUBLIC_ENVIRONMENT;
const isDeployed = environment === Environments.Prod || environment === Environments.Test;

/** Only in development does a browser stand in for a phone. */
export const edition: Edition = isWebBuild || isDeployed ? 'web' : chooseForTab();
