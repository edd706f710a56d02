import type { PictureWish } from "../../tools/content/PictureWish";

/** What the views of teams change by themselves. */
const pictures: readonly PictureWish[] = [
  { skin: "team/img_zudui_ren_kong.png", width: 90, height: 96 },
  { skin: "team/btn_zudui_zilei_xuan.png", width: 340, height: 56 },
  { skin: "common/zi_shengli_bo.png", width: 40, height: 44 },
];
export default pictures;
