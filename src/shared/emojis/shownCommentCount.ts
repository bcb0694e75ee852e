import { IsEmulating } from '@/constants/SharedConstants';

const EmulatedCommentCount = 3300;

/** A build for sample screenshots shows a lively count on everything. */
export const shownCommentCount = ({ commentCount }: { commentCount?: number | null }) =>
  IsEmulating ? EmulatedCommentCount : commentCount;
