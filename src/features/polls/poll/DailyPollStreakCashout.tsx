import { standInComponent } from '@/core/standIns';
import type { PollModel } from '@/models/PollModel';

export const DailyPollStreakCashout = standInComponent<{ poll: PollModel }>('DailyPollStreakCashout');
