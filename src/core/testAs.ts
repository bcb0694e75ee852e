import type { Edition } from '@/constants/Editions';
import { AppConfig } from './AppConfig';
import { PlatformInfo } from './PlatformInfo';

function become(edition: string) {
  Object.assign(AppConfig, { IsWeb: edition === 'web' });
  Object.defineProperty(PlatformInfo, 'Type', { value: edition, configurable: true });
}

/**
 * Unit tests run as the iOS app. At the top of a file or a `describe`, this chooses another edition for it. What a
 * module reads while it loads stays as it was at its first use.
 */
export function testAs(edition: Edition) {
  let former: string;
  beforeAll(() => {
    former = PlatformInfo.Type;
    become(edition);
  });
  afterAll(() => become(former));
}
