import type { PictureWish } from "../../tools/content/PictureWish";

/** The tiers under the names that they have among the payments. */
const pictures: readonly PictureWish[] = ["xinrentq", "xinxiutq", "zhujuetq"].map((name) => ({
  skin: `zhujueguanghuan/img_cztq_${name}.png`,
  width: 206,
  height: 78,
}));

export default pictures;
