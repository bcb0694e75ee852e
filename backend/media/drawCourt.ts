import { stroke, svg } from './svg';

/** Half a basketball court in tenths of a foot, the basket at the bottom. Its wood lets every theme through. */
export function drawCourt(): string {
  const lines = [
    'M1 1H499V470H1Z',
    'M170 471V281H330V471',
    'M190 281a60 60 0 0 1 120 0a60 60 0 0 1 -120 0',
    'M30 471V329A237.5 237.5 0 0 1 470 329V471',
    'M210 418a40 40 0 0 1 80 0M220 431H280',
    'M242.5 418.5a7.5 7.5 0 0 1 15 0a7.5 7.5 0 0 1 -15 0',
    'M190 1a60 60 0 0 0 120 0',
  ];
  const wood = '<path d="M0 0H500V471H0Z" fill="#d9a566" opacity="0.2"/>';
  const paint = '<path d="M170 471V281H330V471Z" fill="#d9a566" opacity="0.2"/>';
  return svg(wood + paint + stroke(lines.join(''), '#a08a6c', 3), 500, 471);
}
