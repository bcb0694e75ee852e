import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** The frame of what stands in for a card until its reveal. */
export const cardBox = {
  width: CardWidth,
  height: CardHeight,
  borderRadius: StyleConstants.LargeBorderRadius,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
} as const;
