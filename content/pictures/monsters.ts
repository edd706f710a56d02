import type { PictureWish } from "../../tools/content/PictureWish";

/** What stands for monsters without a portrait, and the layers of life of the strongest. */
const pictures: readonly PictureWish[] = [
  { skin: "resources/icon/monster/310001.png", width: 72, height: 72 },
  ...[1, 2, 3, 4, 5].map((n) => ({ skin: `zhujiemian/pro_zhandou_xuetiao${n}.png`, width: 425, height: 22 })),
  ...[6, 7, 8, 9, 10].map((n) => ({ skin: `health_point/dt_guaiwu_${n}.png`, width: 425, height: 22 })),
];
export default pictures;
