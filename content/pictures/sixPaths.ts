/*
 * Lists the pictures of one feature. Those under liudaolunhui/ go through a helper that gives
 * several names one size; the rest write out their own folders.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const sized = (width: number, height: number, names: readonly string[]): PictureWish[] =>
  names.map((name) => ({ skin: `liudaolunhui/${name}.png`, width, height }));
/**
 * Adds no padding, so a leading zero belongs to the name: "img_ldlh_ditu0" with 5 gives
 * img_ldlh_ditu05, but with 10 it would give img_ldlh_ditu010.
 */
const each = (name: string, numbers: readonly number[]): string[] => numbers.map((number) => `${name}${number}`);

const AREAS = [1, 2, 3, 4, 5, 6];

/**
 * The map numbers differ by picture: bg_ldlh_tiao starts at 6002, img_ldlh_side has 6004 and 6005,
 * and path_ covers 6000 to 6005.
 */
const pictures: readonly PictureWish[] = [
  ...sized(720, 1280, ["bj_ldlh_bg2", "bg_ldlh_bg"]),
  { skin: "shanggushenmu/bg_sgsm_dibg.png", width: 720, height: 1280 },
  ...sized(194, 194, each("bg_ldlh_ka", AREAS)),
  ...sized(196, 126, each("bg_ldlh_tiao", [6002, 6003, 6004, 6005])),
  ...sized(600, 600, each("img_ldlh_ditu0", [1, 2, 3, 4, 5])),
  ...sized(580, 90, each("img_ldlh_side", [6004, 6005])),
  ...[6000, 6001, 6002, 6003, 6004, 6005].map((map) => ({
    skin: `resources/batch_image/path_${map}.jpg`,
    width: 720,
    height: 720,
  })),
  ...["tianluopai", "suiyangpai", "zhuripai", "diwangpai", "jieyinpai", "qiuyuepai"].map((sect) => ({
    skin: `liuzhuanyangcheng/bg_circle_lzyc_${sect}.png`,
    width: 116,
    height: 116,
  })),
  { skin: "resources/icon/monster/6010.png", width: 180, height: 180 },
];
export default pictures;
