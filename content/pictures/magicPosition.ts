/*
 * Lists two grounds, whose states are strings to keep the leading zero, and twelve frames of
 * `qlfhAward` counted from 0.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

const FRAMES = 12;

const pictures: readonly PictureWish[] = [
  ...["01", "02"].map((state) => ({ skin: `job_position/floor_fenghao_renwu${state}.png`, width: 664, height: 100 })),
  ...Array.from({ length: FRAMES }, (_, frame) => ({ skin: `qlfhAward/${frame}.png`, width: 254, height: 254 })),
];
export default pictures;
