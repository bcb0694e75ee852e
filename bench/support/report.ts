import { median } from 'es-toolkit';

/** What one round of one way has measured, by the name of the figure: `{ ms: 12, 'slow frames': 3 }`. */
export type Figures = Record<string, number>;

/** Prints the median of each figure over the rounds, and its ratio to that of the first way. */
export function report(title: string, rounds: Record<string, Figures[]>) {
  const [floor] = Object.values(rounds);
  const middle = (all: Figures[], name: string) => median(all.map((figures) => figures[name]));
  const lines = Object.entries(rounds).map(([way, all]) => {
    const cells = Object.keys(floor[0]).map((name) => {
      const value = middle(all, name);
      const ratio = middle(floor, name) > 0 ? (value / middle(floor, name)).toFixed(2) : '';
      return `${value.toFixed(value < 10 ? 1 : 0).padStart(8)} ${name}${ratio.padStart(8)}`;
    });
    return way.padEnd(40) + cells.join('  ');
  });
  process.stdout.write(`\n${title}\n${lines.join('\n')}\n\n`);
}
