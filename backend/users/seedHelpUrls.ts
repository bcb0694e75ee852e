/** Clients keep these and ask again when the version changes. */
export const helpUrls = {
  version: 1,
  urls: {
    comments: 'https://help.kivo.example/comments',
    karmaUnlockables: 'https://help.kivo.example/karma',
    leaderboards: 'https://help.kivo.example/leaderboards',
    polls: 'https://help.kivo.example/polls',
    kivoRankings: 'https://help.kivo.example/rankings',
    virtualCurrency: 'https://help.kivo.example/currency',
    discord: 'https://chat.kivo.example',
  },
};
