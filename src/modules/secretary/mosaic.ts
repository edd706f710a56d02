/** A portrait in 20 pieces that reach a little into each other. */
export const [COLUMNS, ROWS] = [5, 4] as const;
export const PIECE = { width: 100, height: 140, overlap: 24 } as const;
export const PORTRAIT = { width: COLUMNS * PIECE.width, height: ROWS * PIECE.height } as const;

export const pieceNumbers: readonly number[] = Array.from({ length: COLUMNS * ROWS }, (_, i) => i + 1);

/** Where a piece, counted from 1, begins without what reaches into others. */
export const cornerOf = (piece: number): { readonly x: number; readonly y: number } => ({
  x: ((piece - 1) % COLUMNS) * PIECE.width,
  y: Math.floor((piece - 1) / COLUMNS) * PIECE.height,
});

export const picturesOf = (id: number): string => `secretary${id}`;

export const pieceSkin = (id: number, piece: number, isUncovered: boolean): string =>
  `${picturesOf(id)}/img_mishu0${id}_${isUncovered ? "jiesuo" : "weijiesuo"}${`${piece}`.padStart(2, "0")}.png`;
