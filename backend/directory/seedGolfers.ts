// biome-ignore format: one block of names
/** The whole field of a tournament, half of it from each tour. */
export const golferNames = [
  'Callum Ashdown', 'Mikkel Brandvold', 'Joaquin Arrieta', 'Tyler Stroud', 'Haruto Minegishi', 'Declan Farrelly',
  'Pieter van Rensdal', 'Brooks Hallam', 'Sung-min Baek', 'Lorenzo Cavalieri', 'Wyatt Pembrook', 'Arjun Mallapur',
  'Fraser McAlister', 'Emilio Zubiria', 'Grant Tolliver', 'Oskar Hedlund', 'Cameron Voss', 'Thabo Maseribe',
  'Rhys Penhallow', 'Davis Kincaid', 'Antoine Lavergne', 'Hayden Marsh', 'Wei-lun Kao', 'Russell Ambrose',
  'Nicolas Zumaran', 'Trent Holloway', 'Jesper Thorup', 'Lachlan Pryde', 'Maximilian Oberhauser', 'Boone Satterfield',
  'Kiran Deshkar', 'Eamon Tierney', 'Spencer Langdale', 'Ryota Kurosawa', 'Gonzalo Priedes', 'Chase Winslow',
  'Alistair Cranmoor', 'Tommi Rautio', 'Preston Gaines', 'Ji-ho Yoon', 'Matthias Kolbe', 'Harris Bellamy',
  'Santiago Ocarriz', 'Owen Treadwell', 'Dewald Coetzer', 'Parker Lindley', 'Anan Srisuk', 'Conor Dunleary',
  'Beau Thibodeaux', 'Henrik Solbakken', 'Miles Okafor', 'Adrien Castaing', 'Tanner Rokeby', 'Zhen Liao',
  'Duncan Galbraith', 'Rui Figueira', 'Colt Hargrove', 'Stefan Wieczorek', 'Bryce Calloway', 'Tama Whitiora',
  'Elliot Fairbairn', 'Iker Goikoetxea', 'Mason Delacorte', 'Kaito Shimabara', 'Wouter Verhaegen', 'Reid Sutherland',
  'Luca Benedetto', 'Garrett Pike', 'Anton Lindhovd', 'Jude Ellery', 'Cristobal Vega', 'Sawyer Nash',
];

/** Golfers wear what they like. */
export const golferColors = [
  '#2f6b34',
  '#22577a',
  '#8f3a63',
  '#b3602c',
  '#0e7c7b',
  '#5b3fa0',
  '#a32a35',
  '#50607a',
];
