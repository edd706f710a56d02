/*
 * Lays out the portrait as 4 rows of 5 images, each larger than its cell so that neighbours
 * overlap. The images are named by row and column, and SecretaryMosaic finds them by these names.
 * The picture with the lines between the pieces comes last and so lies on top.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { COLUMNS, cornerOf, PIECE, PORTRAIT } from "../mosaic";

/**
 * Written out as literals so that names such as img00 are known to the type checker; they must
 * agree with ROWS and COLUMNS.
 */
const rows = [0, 1, 2, 3] as const;
const columns = [0, 1, 2, 3, 4] as const;

/**
 * Row 1, column 2 is piece 8, whose cell begins at 200, 140. With an overlap of 24 the image
 * begins at 176, 116 and is 148 by 188.
 */
const piece = <R extends number, C extends number>(row: R, column: C) => {
  const { x, y } = cornerOf(row * COLUMNS + column + 1);
  return {
    type: "Image",
    var: `img${row}${column}`,
    x: x - PIECE.overlap,
    y: y - PIECE.overlap,
    width: PIECE.width + 2 * PIECE.overlap,
    height: PIECE.height + 2 * PIECE.overlap,
    child: [{ type: "Box", name: "box", width: PIECE.width, height: PIECE.height }],
  } as const;
};

export class Secretary1UI extends layout(BaseView, { ...PORTRAIT, mouseEnabled: false }, [
  ...rows.flatMap((row) => columns.map((column) => piece(row, column))),
  { type: "Image", skin: "secretary/img_mishu_pintuxian.png", ...PORTRAIT },
]) {}
