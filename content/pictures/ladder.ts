import type { PictureWish } from "../../tools/content/PictureWish";

/** The emblems of the grades. */
const pictures: readonly PictureWish[] = [1, 2, 3, 4, 5, 6, 7].map((grade) => ({
  skin: `ladder/icon_QL_icon_${grade}.png`,
  width: 100,
  height: 100,
}));
export default pictures;
