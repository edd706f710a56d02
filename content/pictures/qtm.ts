import type { PictureWish } from "../../tools/content/PictureWish";

/** The grounds of the numbers behind the bronze gate, and what its people say. */
const pictures: readonly PictureWish[] = [
  ...["lan", "lv", "hong"].map((colour) => ({ skin: `qingtongmen/img_qtm_${colour}di.png`, width: 95, height: 40 })),
  { skin: "qingtongmen/talk_qtm_qipao.png", width: 150, height: 84 },
];
export default pictures;
