import type { PictureWish } from "../../tools/content/PictureWish";

/** Days that are still locked, and milestones that are reached. */
const pictures: readonly PictureWish[] = [
  { skin: "shangyehua/btn_syh_yeqianhong.png", width: 100, height: 84 },
  { skin: "shangyehua/img_syh_jindu1.png", width: 28, height: 28 },
];
export default pictures;
