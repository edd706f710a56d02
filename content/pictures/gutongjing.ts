import type { PictureWish } from "../../tools/content/PictureWish";

/** The zones by the names that a parameter lists, and the grounds of the first places. */
const pictures: readonly PictureWish[] = [
  ...["zq_qinglong", "zq_baihu", "zq_zhuque", "zq_xuanwu"].flatMap((name) => [
    { skin: `gutongjing/${name}.png`, width: 160, height: 56 },
    { skin: `gutongjing/${name}_k.png`, width: 250, height: 280 },
    { skin: `gutongjing/${name}_l.png`, width: 250, height: 280 },
  ]),
  ...["diyiming", "dierming", "disanming", "mingci"].map((place) => ({
    skin: `qilingpaihang/floor_ph_${place}.png`,
    width: 558,
    height: 102,
  })),
  { skin: "gutongjing/pro_gutongjing_xuetiaohong.png", width: 119, height: 16 },
];
export default pictures;
