/*
 * Times how each rival list brings up its first rows, with ten rows in no list as the floor.
 * Stamps in the trace enclose the opening, and drawing null afterwards clears the list away
 * outside them.
 */
import { mapValues } from 'es-toolkit';
import { type List, noList, open, rivalLists, rows } from './rivalLists';
import { compare, type Draw } from './support/compare';

const showFirstRows = (list: List) => async (draw: Draw) => {
  console.timeStamp('start');
  await open(list, draw);
  console.timeStamp('shown');
  await draw(null);
  return {};
};

compare({
  title: `The first rows of ${rows.length}`,
  rounds: 300,
  isTraced: true,
  sharesPage: true,
  ways: mapValues({ 'ten rows in no list': noList, ...rivalLists }, showFirstRows),
});
