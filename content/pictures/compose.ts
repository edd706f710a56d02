/*
 * Lists two pictures by fixed paths, both 400 wide, with nothing computed.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [
  { skin: "resources/icon/title/font_dazaochenggong.png", width: 400, height: 100 },
  { skin: "compose/line_dz_xian.png", width: 400, height: 320 },
];
export default pictures;
