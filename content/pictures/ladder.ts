import type { PictureWish } from "../../tools/content/PictureWish";

/** The emblems of the grades, small and large. */
const pictures: readonly PictureWish[] = [1, 2, 3, 4, 5, 6, 7].flatMap((grade) => [
  { skin: `ladder/icon_QL_icon_${grade}.png`, width: 100, height: 100 },
  { skin: `ladder/QL_icon_${grade}.png`, width: 200, height: 200 },
]);
export default pictures;
