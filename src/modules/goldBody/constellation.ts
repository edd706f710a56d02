/** Where the nine stars stand: eight in a ring, the ninth in their middle. */
const [X, Y, RADIUS] = [340, 370, 200];
const RING = 8;

interface Point {
  readonly x: number;
  readonly y: number;
}

export const starPlaces: readonly Point[] = Array.from({ length: RING + 1 }, (_, i) => {
  if (i === RING) return { x: X, y: Y };
  const angle = ((i - 2) * 2 * Math.PI) / RING;
  return { x: Math.round(X + RADIUS * Math.cos(angle)), y: Math.round(Y + RADIUS * Math.sin(angle)) };
});

/** The stars that each line joins. */
export const joined = [
  "12",
  "23",
  "34",
  "45",
  "56",
  "67",
  "78",
  "18",
  "19",
  "29",
  "39",
  "49",
  "59",
  "69",
  "79",
  "89",
].map((pair) => [Number(pair[0]), Number(pair[1])] as const);

/** A line as a bar that is turned around its beginning. */
export const barOf = ([from, to]: (typeof joined)[number]) => {
  const [a, b] = [starPlaces[from - 1] ?? { x: X, y: Y }, starPlaces[to - 1] ?? { x: X, y: Y }];
  const [dx, dy] = [b.x - a.x, b.y - a.y];
  return { ...a, width: Math.round(Math.hypot(dx, dy)), rotation: (Math.atan2(dy, dx) * 180) / Math.PI };
};
