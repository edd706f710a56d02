import type { PictureWish } from "../../tools/content/PictureWish";

/** What each discount is called, by tenths of the price. */
const DISCOUNTS = [9, 8, 7, 6, 5];

const pictures: readonly PictureWish[] = [
  ...DISCOUNTS.map((discount) => ({ skin: `assets/icon/ui/mall/${discount}.png`, width: 76, height: 76 })),
  { skin: "resources/icon/ad/ad_jinjiehaoli.png", width: 108, height: 108 },
];

export default pictures;
