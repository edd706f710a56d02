import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = ["chuangguan", "yangcheng", "qianghua", "fumo"].map((way) => ({
  skin: `resources/icon/getexp/${way}.png`,
  width: 86,
  height: 86,
}));
export default pictures;
