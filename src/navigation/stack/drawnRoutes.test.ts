/*
 * Replays router states, written as strings of keys such as 'a b', and compares the drawn routes
 * in a short notation. `follow` passes a state through `followRouter`, and `show` writes the
 * outcome with its marks. Every case in the table is then settled by finishing its openings and
 * closings, after which it must equal the router's last list.
 */
import { afterClosing, afterOpening, type DrawnRoutes, followRouter, type StackRoute } from './drawnRoutes';

const routes = (keys: string) => keys.split(' ').map((key) => ({ key, name: 'Game' }) as StackRoute);

function follow(drawn: DrawnRoutes | undefined, keys: string) {
  const held = routes(keys);
  const descriptors = Object.fromEntries(held.map(({ key }) => [key, { options: {}, render: () => null }]));
  return followRouter(drawn, { routes: held, index: held.length - 1 }, descriptors as never);
}

/** The drawn routes, bottom first: opening "+", closing "-", replaced "~". */
function show({ routes, openingRouteKeys, closingRouteKeys, replacingRouteKeys }: DrawnRoutes) {
  // The marks are looked up independently, so a key wrongly held in two lists would show as 'b+-'
  // and fail the comparison.
  const mark = (key: string) =>
    [openingRouteKeys.includes(key) && '+', closingRouteKeys.includes(key) && '-'].filter(Boolean).join('') +
    (replacingRouteKeys.includes(key) ? '~' : '');
  return routes.map(({ key }) => key + mark(key)).join(' ');
}

// Take 'a b' followed by 'a c': c is new and opens, b is gone from the router's list but is laid
// back under the top, which gives 'a b~ c+'.
test.each([
  ['the first routes are in place', ['a b'], 'a b'],
  ['a pushed one opens', ['a', 'a b'], 'a b+'],
  ['of several pushed ones the top one opens', ['a', 'a b c'], 'a b c+'],
  ['a popped one stays on top while it closes', ['a b', 'a'], 'a b-'],
  ['and also when it was still opening', ['a', 'a b', 'a'], 'a b-'],
  ['of several popped ones the top one closes', ['a b c d', 'a'], 'a d-'],
  ['a push ends what was closing', ['a b', 'a', 'a c'], 'a c+'],
  ['a replaced one stays under its successor', ['a b', 'a c'], 'a b~ c+'],
  ['and also when that is replaced before it has opened', ['a b', 'a c', 'a d'], 'a c~ d+'],
  ['one that goes from under the top just goes', ['a b c', 'a c'], 'a c'],
])('%s', (_, states, expected) => {
  const drawn = states.reduce<DrawnRoutes | undefined>(follow, undefined) as DrawnRoutes;
  expect(show(drawn)).toBe(expected);
  expect(Object.keys(drawn.descriptors)).toEqual(drawn.routes.map(({ key }) => key));

  // Whatever was going on, in the end the stack draws what the router holds.
  const { openingRouteKeys, closingRouteKeys } = drawn;
  // Openings finish first, which also drops the replaced routes; then the closing ones go.
  const settled = closingRouteKeys.reduce(afterClosing, openingRouteKeys.reduce(afterOpening, drawn));
  expect(show(settled)).toBe(states[states.length - 1]);
});

// The keys are unchanged, so marks and order must survive while the route objects are exchanged.
// The empty descriptors also exercise falling back on those already held.
test('new params reach a drawn route, and move nothing', () => {
  const opening = follow(follow(undefined, 'a'), 'a b');
  const changed = routes('a b').map((route) => ({ ...route, params: { season: 2023 } }));
  const drawn = followRouter(opening, { routes: changed, index: 1 }, {});
  expect(drawn.routes).toEqual(changed);
  expect(show(drawn)).toBe('a b+');
});
