/** Small talk that fits after anything. */
export const answers = [
  'Ha, exactly',
  'No way',
  'I was just about to say that',
  'Tell me that again after the fourth quarter',
  'Fair. I still think the bench decides it',
  'You said that last season too',
  'Deal',
  'Can’t argue with that',
  'I’m on the train, keep me posted',
];

/** Exchanges of two, a line each in turn; lines of one person are joined by " / ". */
export const exchanges = [
  ['Are you watching this?', 'Just got home / What did I miss', 'Only the best quarter of the year'],
  ['That call was a disgrace', 'It was a foul', 'It was NOT a foul / Look at the replay', 'I did. Foul.'],
  ['Tickets for Saturday?', 'Upper bowl or nothing, I’m broke', 'Upper bowl it is'],
  ['Who are you starting tonight?', 'Haven’t decided / Probably the rookie', 'Bold', 'Desperate'],
  [
    'Hear me out. If they move him to the bench and go small for the last six minutes, they have shooting at every spot and nobody left to hide on defense. It worked twice in March and then they never tried it again.',
    'And who gets the rebounds?',
    'Details',
  ],
  ['Overtime!!', 'My heart can’t take this / I have work at seven', 'Sleep is for the off-season'],
  ['Pulled a rare today', 'Trade?', 'Not for anything you own'],
  ['Hockey tonight, you in?', 'Explain icing to me one more time', 'No'],
  ['Down twenty. I’m going to bed', 'Coward / They’ve cut it to nine', 'I’m up'],
  ['Same place as last time?', 'The one with the big screen, yes', 'I’ll get the table'],
  ['How is he still on the floor with five fouls', 'Have you seen the backup?'],
  ['Called it', 'You called the opposite / I have it in writing'],
];
