/*
 * Shows the position whose ledgerId the route carries; without params the content finds none.
 */
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PredictionPositionContent } from './PredictionPositionContent';

export function PredictionPositionScreen({ route }: ScreenProps<'PredictionPosition'>) {
  return <PredictionPositionContent ledgerId={route.params?.ledgerId} />;
}
