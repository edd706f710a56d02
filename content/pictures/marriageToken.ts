/*
 * Lists a single ground of 720 by 1280 with `alone` set.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  { skin: "marriageToken/bg_jinling.jpg", width: 720, height: 1280, alone: true },
];
export default pictures;
