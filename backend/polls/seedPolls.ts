import type { PollRecord } from '../../src/api/records/polls';

export const polls: PollRecord[] = [
  {
    id: 1,
    options: [
      { id: 11, label: 'A dunk', count: 412 },
      { id: 12, label: 'A buzzer beater', count: 958 },
      { id: 13, label: 'A triple-double', count: 173 },
      { id: 14, label: 'Overtime', count: 301 },
    ],
  },
];
