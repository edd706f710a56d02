import type { PictureWish } from "../../tools/content/PictureWish";

/** Shares of the pool on the board of draws. */
const pictures: readonly PictureWish[] = [10, 20, 50].map((share) => ({
  skin: `activitycommon/img_jiangchi${share}.png`,
  width: 99,
  height: 99,
}));

export default pictures;
