/** What a tab's content leaves free for the bar that lies over its foot. */
export const clearOfBar = Object.freeze({ paddingBottom: 96 });
