import type { PictureWish } from "../../tools/content/PictureWish";

/** The place of the god who is chosen. */
const pictures: readonly PictureWish[] = [{ skin: "skill_type/img_jmcc_jnxz.png", width: 124, height: 124 }];
export default pictures;
