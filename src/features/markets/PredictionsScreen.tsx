import { StyleSheet } from 'react-native';
import { PredictionsTabs } from './PredictionsTabs';

/** The user's portfolio, and the markets to add to it. */
export function PredictionsScreen() {
  return <PredictionsTabs style={styles.screen} />;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
