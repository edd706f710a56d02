import type { PictureWish } from "../../tools/content/PictureWish";

/** The pictures of the places where things can be got, by name. */
export const wayIcons = {
  gates: "btn_tianguan",
  events: "btn_fuli",
  role: "btn_juese",
  bag: "btn_beibao",
  strengthening: "btn_qianghua",
  forging: "btn_dazao",
  composing: "btn_hecheng",
  runeTower: "btn_lingbaota",
  shop: "btn_shangcheng",
  paying: "btn_libao",
  hunts: "btn_xunbao",
} as const;

const pictures: readonly PictureWish[] = Object.values(wayIcons).map((name) => ({
  skin: `resources/icon/tab/${name}.png`,
  width: 128,
  height: 128,
}));
export default pictures;
