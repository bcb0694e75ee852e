// What the app's tables load, as one.
export { NewsEmbed } from './NewsEmbed';
export { NewsItem } from './NewsItem';
