import type { PollOptionRecord } from '@/api/records/polls';
import { MediaTools } from '@/core/tools/MediaTools';

export const optionImageOf = ({
  imageCategory: category,
  imageKey: key,
  additionalInfo,
}: PollOptionRecord) =>
  category && key ? MediaTools.GetImagePath({ category, dimension: 24, key }) : additionalInfo?.imagePath;
