import type { ReactNativeOptions } from '@sentry/react-native';

/** From the "?" of a whole or relative address to its end, wherever in a text it stands. */
const Query = /(\/[^\s"?/]*)\?[^\s"]+/g;

/** Where a query stands by itself, and what was given to the console: its text is in the message. */
const DroppedKeys = ['http.query', 'query_string', 'arguments'];

function clean<Value>(value: Value): Value {
  const text = JSON.stringify(value, (key, each) => {
    if (DroppedKeys.includes(key)) return undefined;
    return typeof each === 'string' ? each.replace(Query, '$1') : each;
  });
  return text && JSON.parse(text);
}

/**
 * The options that keep queries out of crash reports: those of requests and links hold one-time codes, the live
 * channel's holds the account's token.
 */
export const withoutQueries = {
  beforeBreadcrumb: (breadcrumb) => clean(breadcrumb),
  beforeSend: (event) => {
    const { message, exception, request, breadcrumbs, extra } = event;
    return { ...event, ...clean({ message, exception, request, breadcrumbs, extra }) };
  },
} satisfies ReactNativeOptions;
