/*
 * Lists three icons and five pictures per ranked line, one named by the line itself and four by
 * its index in rankedLines.
 */
import { rankedLines } from "../../src/modules/sprint_rank/types";
import type { PictureWish } from "../../tools/content/PictureWish";

const adviceIcons: readonly PictureWish[] = ["shangcheng", "libao", "chongzhi"].map((way) => ({
  skin: `resources/icon/getexp/${way}.png`,
  width: 86,
  height: 86,
}));

/**
 * The index becomes the number in the file names, so filtering out the gaps first would renumber
 * the lines behind them. A gap yields an empty list, which flatMap drops.
 */
const pictures: readonly PictureWish[] = rankedLines.flatMap((line, type) =>
  line
    ? [
        { skin: `right_top/${line.picture}.png`, width: 140, height: 34 },
        { skin: `hexuanpaihang/banner_hxph_banner0${type}.png`, width: 660, height: 180 },
        { skin: `hexuanpaihang/img_hxph_banner0${type}.png`, width: 250, height: 56 },
        { skin: `hexuanpaihang/img_hxth_guanggaoci0${type}.png`, width: 340, height: 76 },
        { skin: `kaifuchongbang/img_shangyehua_guanggaoci0${type}.png`, width: 250, height: 56 },
      ]
    : [],
);
export default [...adviceIcons, ...pictures];
