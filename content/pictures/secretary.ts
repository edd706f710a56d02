/*
 * Lists the mosaic pieces of the secretaries, covered and uncovered, and two effects of twelve
 * frames. Paths, piece numbers and measures come from the game's mosaic module, so a change there
 * carries over to the pictures.
 */
import { PIECE, PORTRAIT, pieceNumbers, pieceSkin } from "../../src/modules/secretary/mosaic";
import type { PictureWish } from "../../tools/content/PictureWish";

/** How the secretaries look, in the words that figures are known by. */
export const secretaryLooks: Readonly<Record<number, string>> = {
  1: "woman-scholar-young-q4",
  2: "woman-dancer-young-q5",
  3: "woman-noble-young-q6",
};

const frames = (effect: string, width: number, height: number): PictureWish[] =>
  Array.from({ length: 12 }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/**
 * Object.keys gives strings, hence Number(id) for pieceSkin. The overlap is added twice to a
 * piece's width and height, once for either side.
 */
const pictures: readonly PictureWish[] = [
  ...Object.keys(secretaryLooks).flatMap((id) =>
    pieceNumbers.flatMap((piece) =>
      [true, false].map((isUncovered) => ({
        skin: pieceSkin(Number(id), piece, isUncovered),
        width: PIECE.width + 2 * PIECE.overlap,
        height: PIECE.height + 2 * PIECE.overlap,
      })),
    ),
  ),
  ...frames("puzzle1", PIECE.width, PIECE.height),
  ...frames("puzzle2", PORTRAIT.width * 0.86, PORTRAIT.height + 40),
];
export default pictures;
