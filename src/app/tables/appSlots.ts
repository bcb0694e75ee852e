import type { Slots } from '@/core/slots';
import { GamePrizeDisplay } from '@/shared/currency/GamePrizeDisplay';
import { VirtualCurrencyEntryFeeDisplay } from '@/shared/currency/VirtualCurrencyEntryFeeDisplay';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { ClientContentService } from '@/shared/sharing/ClientContentService';
import { ShareService } from '@/shared/sharing/ShareService';
import { SignedOut } from '@/shared/signup/SignedOut';
import { FeedRows } from './FeedRows';
import { features } from './features';
import { lazily } from './lazily';
import { RichContentComponents } from './RichContentComponents';

/** What the lower floors have declared that they need from above. */
export const appSlots: Slots = {
  ClientContentService,
  EmbeddedGame: lazily(features.game, 'GameScreen'),
  EmblemDisplay,
  FeedRows,
  GamePrizeDisplay,
  RichContentComponents,
  ShareService,
  SignedOut,
  VirtualCurrencyEntryFeeDisplay,
};
