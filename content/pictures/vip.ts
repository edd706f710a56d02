import type { PictureWish } from "../../tools/content/PictureWish";

/** What lies in the gifts of levels, the badges of a rise, and the ground below both. */
const pictures: readonly PictureWish[] = [
  ...["chest", "gems", "ingots"].map((name) => ({ skin: `resources/icon/vip/${name}.png`, width: 260, height: 260 })),
  { skin: "left_top/img_vip.png", width: 260, height: 96 },
];

export default pictures;
