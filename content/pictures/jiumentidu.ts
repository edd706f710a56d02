/*
 * Lists six pictures by fixed paths in four folders. Both .jpg and .png occur, so the extension is
 * part of the path and must match the name used by the code.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/** The contest of the governors names these in its code. */
const pictures: readonly PictureWish[] = [
  { skin: "jiumentidu/bg_jmtd_bg2.jpg", width: 720, height: 1280 },
  { skin: "jiumentidu/img_jmtd_guanmian.png", width: 560, height: 260 },
  { skin: "xiangmodahui/bg_xmdh.jpg", width: 720, height: 1280 },
  { skin: "xiangmodahui/img_xmdh_vs.jpg", width: 720, height: 620 },
  { skin: "common/mask_zjm_cdzezhao.png", width: 100, height: 100 },
  { skin: "resources/icon/skill/110006.png", width: 96, height: 96 },
];
export default pictures;
