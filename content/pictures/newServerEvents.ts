/*
 * Lists dice, banners and one small icon; the dice start at 2 because the list leaves out the
 * first.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * Adds the extension itself, so callers pass folder and name only, as in
 * `store/banner_hefuhuodong_1`.
 */
const banner = (name: string): PictureWish => ({ skin: `${name}.png`, width: 660, height: 160 });

const pictures: readonly PictureWish[] = [
  // A layout names the first one.
  ...[2, 3, 4, 5, 6].map((eyes) => ({ skin: `kuanghuan/dice_${eyes}.png`, width: 120, height: 120 })),
  banner("merge_server/banner_tiaozhan"),
  ...[1, 3, 4].map((place) => banner(`store/banner_hefuhuodong_${place}`)),
  { skin: "longmaixunbao/icon_lmxb_jindu2.png", width: 30, height: 30 },
];
export default pictures;
