import type { PictureWish } from "../../tools/content/PictureWish";

/** A pit without a gem. */
const pictures: readonly PictureWish[] = [{ skin: "common/dt_tips_01.png", width: 50, height: 50 }];
export default pictures;
