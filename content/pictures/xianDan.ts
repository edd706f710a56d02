/*
 * Lists three pictures of one size, numbered from 1 to 3.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  ...[1, 2, 3].map((kind) => ({ skin: `medicine/icon_danyao_${kind}.png`, width: 100, height: 100 })),
];
export default pictures;
