import type { PictureWish } from "../../tools/content/PictureWish";

/** The first three places on top. */
const pictures: readonly PictureWish[] = [7, 8, 9].map((place) => ({
  skin: `common/zs_tongyong_${place}.png`,
  width: 92,
  height: 92,
}));
export default pictures;
