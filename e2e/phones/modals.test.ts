/*
 * Runs the shared visit for the stops whose route is "Modal".
 */
import { visit } from './visit';

visit(({ route }) => route === 'Modal');
