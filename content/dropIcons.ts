type Cell = readonly [x: number, y: number, width: number, height: number];

/** The pictures of what lies on the ground. */
export type DropIcons = readonly [picture: string, size: readonly [number, number], cells: readonly Cell[]];

const cell = (column: number, row: number): Cell => [column * 65, row * 65, 64, 64];

/** One for each kind of thing: first all that have none of their own, then equipment by its part, then treasures. */
export const dropIcons: DropIcons = [
  "resources/batch_image/package.png",
  [259, 259],
  [
    cell(0, 0),
    cell(0, 1),
    cell(3, 0),
    cell(1, 1),
    cell(1, 2),
    cell(1, 3),
    cell(2, 1),
    cell(3, 1),
    cell(2, 2),
    cell(2, 3),
    cell(0, 2),
    cell(0, 3),
    cell(1, 0),
    cell(2, 0),
  ],
];
