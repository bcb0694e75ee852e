/** The icon and the colour of each way that a card can go. */
export const swipeMarks = {
  left: { name: 'close', fill: '#FF4458' },
  right: { name: 'heart', fill: '#4CD964' },
} as const;
