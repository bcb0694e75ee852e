import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Around the cards of each page of trackers. */
export const pageStyle = { padding: StyleConstants.ScreenPadding, paddingBottom: 48, gap: 16 };
