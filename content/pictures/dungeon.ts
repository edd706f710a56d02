import type { PictureWish } from "../../tools/content/PictureWish";

/** How well a copy goes, from the best grade down. */
const pictures: readonly PictureWish[] = ["s", "a", "b", "c"].map((grade) => ({
  skin: `common/icon_shengli_${grade}.png`,
  width: 100,
  height: 100,
}));
export default pictures;
