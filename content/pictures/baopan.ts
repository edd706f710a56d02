import type { PictureWish } from "../../tools/content/PictureWish";

/** What falls over the plates. */
const pictures: readonly PictureWish[] = [{ skin: "yvpanzhenxiu/img_yqzx_baozhu.png", width: 36, height: 36 }];
export default pictures;
