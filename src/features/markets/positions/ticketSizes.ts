/**
 * Holds the measures and text types of a ticket for each size, read by its header, figures and
 * footer. Here dashes is a count, while notch, avatar and currency are sizes.
 */
export const TicketSizes = {
  default: {
    outcome: 'heading4',
    market: 'default',
    subline: 'timestamp',
    figure: 'heading3',
    figureLabel: 'flair',
    footer: 'label',
    avatar: 18,
    currency: 14,
    notch: 12,
    dashes: 20,
    padding: { paddingHorizontal: 14, paddingVertical: 10 },
  },
  sm: {
    outcome: 'default',
    market: 'flair',
    subline: 'fine',
    figure: 'heading5',
    figureLabel: 'timestamp',
    footer: 'fine',
    avatar: 14,
    currency: 11,
    notch: 8,
    dashes: 15,
    padding: { paddingHorizontal: 10, paddingVertical: 7 },
  },
} as const;

/**
 * A union of both looks, so a field should be added to both.
 */
export type TicketLook = (typeof TicketSizes)[keyof typeof TicketSizes];
