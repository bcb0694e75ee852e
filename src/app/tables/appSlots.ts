import type { Slots } from '@/core/slots';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { ClientContentService } from '@/shared/sharing/ClientContentService';
import { ShareService } from '@/shared/sharing/ShareService';

/** What the lower floors have declared that they need from above. */
export const appSlots: Slots = {
  ClientContentService,
  EmblemDisplay,
  ShareService,
};
