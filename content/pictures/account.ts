import type { PictureWish } from "../../tools/content/PictureWish";

/** Switches, and ticks for what is chosen or right. */
const pictures: readonly PictureWish[] = [
  { skin: "rename/btn_kaiguan_1.png", width: 80, height: 40 },
  { skin: "common/icon_dl_gou.png", width: 48, height: 48 },
  { skin: "common/icon_dl_gou01.png", width: 48, height: 48 },
  { skin: "prevent_fool/icon_fangpian_cuo.png", width: 48, height: 48 },
];
export default pictures;
