export const polls = [
  {
    id: 1,
    options: [
      { id: 11, label: 'A dunk' },
      { id: 12, label: 'A buzzer beater' },
      { id: 13, label: 'A triple-double' },
      { id: 14, label: 'Overtime' },
    ],
  },
];
