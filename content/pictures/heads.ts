import type { PictureWish } from "../../tools/content/PictureWish";

/** The faces of players who have chosen none: a man and a woman. */
const pictures: readonly PictureWish[] = [1, 2].map((occ) => ({
  skin: `resources/icon/head/${occ}.png`,
  width: 120,
  height: 120,
}));
export default pictures;
