import { standInService } from '@/core/standIns';

export const ClientContentService = {
  OpenPlayMenu: standInService<object>('PlayMenu'),
  OpenNewsMenu: standInService<object>('NewsMenu'),
  OpenPlayerBoxScoreMenu: standInService<object>('PlayerBoxScoreMenu'),
  OpenTeamBoxScoreMenu: standInService<object>('TeamBoxScoreMenu'),
};
