/*
 * Lists a checkbox with `stateNum` 2 and three place icons, whose numbers 1 to 3 fill the path.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  { skin: "common/checkbox_common.png", width: 40, height: 40, stateNum: 2 },
  ...[1, 2, 3].map((place) => ({ skin: `common/icon_paihang_No${place}.png`, width: 76, height: 76 })),
];
export default pictures;
