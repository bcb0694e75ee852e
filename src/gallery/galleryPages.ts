/** The gallery's pages by their address, `/_gallery/<name>`: one file and one line each, in the order of the alphabet. */
export const galleryPages = {
  // An entry is a function, so building this table imports no page; the import starts when the
  // gallery calls it. A dynamic import resolves to the whole module, hence the named export is
  // picked out before the component is handed on.
  badges: async () => (await import('./pages/BadgeSamples')).BadgeSamples,
  buttons: async () => (await import('./pages/ButtonSamples')).ButtonSamples,
  charts: async () => (await import('./pages/ChartSamples')).ChartSamples,
  choosers: async () => (await import('./pages/ChooserSamples')).ChooserSamples,
  comments: async () => (await import('./pages/CommentSamples')).CommentSamples,
  documents: async () => (await import('./pages/DocumentSamples')).DocumentSamples,
  embeds: async () => (await import('./pages/EmbedSamples')).EmbedSamples,
  emojis: async () => (await import('./pages/EmojiSamples')).EmojiSamples,
  feed: async () => (await import('./pages/FeedSamples')).FeedSamples,
  games: async () => (await import('./pages/GameSamples')).GameSamples,
  icons: async () => (await import('./pages/IconSamples')).IconSamples,
  images: async () => (await import('./pages/ImageSamples')).ImageSamples,
  inputs: async () => (await import('./pages/InputSamples')).InputSamples,
  lists: async () => (await import('./pages/ListSamples')).ListSamples,
  live: async () => (await import('./pages/LiveSamples')).LiveSamples,
  menus: async () => (await import('./pages/MenuSamples')).MenuSamples,
  modals: async () => (await import('./pages/ModalSamples')).ModalSamples,
  news: async () => (await import('./pages/NewsSamples')).NewsSamples,
  paged: async () => (await import('./pages/PagedSamples')).PagedSamples,
  pagers: async () => (await import('./pages/PagerSamples')).PagerSamples,
  people: async () => (await import('./pages/PeopleSamples')).PeopleSamples,
  playRows: async () => (await import('./pages/PlayRowSamples')).PlayRowSamples,
  plays: async () => (await import('./pages/PlaySamples')).PlaySamples,
  rankings: async () => (await import('./pages/RankingSamples')).RankingSamples,
  // The key, not the component's name, makes the address, and it is compared exactly:
  // `/_gallery/scrollframes` finds ScrollFrameSamples, while `/_gallery/scrollFrames` finds
  // nothing.
  scrollframes: async () => (await import('./pages/ScrollFrameSamples')).ScrollFrameSamples,
  scrolling: async () => (await import('./pages/ScrollSamples')).ScrollSamples,
  search: async () => (await import('./pages/SearchSamples')).SearchSamples,
  sharing: async () => (await import('./pages/SharingSamples')).SharingSamples,
  states: async () => (await import('./pages/StateSamples')).StateSamples,
  tabs: async () => (await import('./pages/TabSamples')).TabSamples,
  texts: async () => (await import('./pages/TextSamples')).TextSamples,
  values: async () => (await import('./pages/ValueSamples')).ValueSamples,
};

/**
 * Derived from the table, so a new line there widens the type by itself, and a misspelt name fails
 * to compile.
 */
export type GalleryPage = keyof typeof galleryPages;

/**
 * `Object.keys` returns plain strings, hence the cast. The names keep the order of the lines
 * above, which is the order of the index. The gallery looks up the address in this list: an
 * unknown name gives undefined, and so the index.
 */
export const galleryPageNames = Object.keys(galleryPages) as GalleryPage[];
