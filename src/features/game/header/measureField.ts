interface Situation {
  yardsToEndzone: number;
  distanceToGo: number;
}

/** Where things lie on a field of that width, in points from the end that the team with the ball defends. */
export function measureField(width: number, { yardsToEndzone, distanceToGo }: Situation) {
  // Each of the eleven markers has a column, so the goal lines lie half a column inside the edges.
  const hashWidth = Math.floor(width / 11);
  const fieldWidth = Math.floor(width - hashWidth);
  const lengthOf = (yards: number) => Math.floor((Math.max(yards, 0) * fieldWidth) / 100);
  const goalLine = hashWidth / 2;
  const ball = goalLine + lengthOf(100 - yardsToEndzone);
  return { hashWidth, goalLine, ball, lineToGain: ball + lengthOf(distanceToGo) };
}
