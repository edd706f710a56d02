import type { PictureWish } from "../../tools/content/PictureWish";

const pictures: readonly PictureWish[] = [{ skin: "common/checkbox_common.png", width: 40, height: 40, stateNum: 2 }];
export default pictures;
