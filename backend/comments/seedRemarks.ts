/** What the people of the seed say under games and plays. */
export const remarks = [
  'What a play!',
  'I was there for the last one like this. Louder today.',
  'Refs had a long night, it seems.',
  'Give the whole line a raise.',
  'Nobody saw that coming. Nobody.',
  'Called it yesterday, @mara owes me a coffee.',
  'Slow start, but look at them now.',
  'That is how you answer.',
  'Rewatching this one tonight.',
  'Bench is deeper than people think.',
  'Defense wins these.\nSo does luck.',
  'Third time this month!',
];
