/** The products made of this code: the phone app in its two forms, and the smaller web app. */
export const Editions = ['ios', 'android', 'web'] as const;

export type Edition = (typeof Editions)[number];
