import * as AccountTexts from './AccountTexts';
import * as Emojis from './Emojis';
import * as EntityDisplay from './EntityDisplay';
import * as FeedItemTypes from './FeedItemTypes';
import * as LayoutSizes from './LayoutSizes';
import * as ProfileDisplay from './ProfileDisplay';
import * as SportDisplay from './sports/SportDisplay';

/** How things are named, pictured and sized wherever they are shown. */
export const DisplayConstants = Object.freeze({
  ...FeedItemTypes,
  ...LayoutSizes,
  ...SportDisplay,
  ...EntityDisplay,
  ...ProfileDisplay,
  ...Emojis,
  ...AccountTexts,
});
