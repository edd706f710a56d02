import type { PictureWish } from "../../tools/content/PictureWish";

/** The contest of the governors names these in its code. */
const pictures: readonly PictureWish[] = [
  { skin: "jiumentidu/bg_jmtd_bg2.jpg", width: 720, height: 1280 },
  { skin: "resources/icon/skill/110006.png", width: 96, height: 96 },
];
export default pictures;
