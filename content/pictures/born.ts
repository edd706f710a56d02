/*
 * Lists two figures by sex, two buttons and four effects, with paths put together from short
 * names.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * The count is fixed at 12, so each effect runs from 0.png to 11.png; an effect of another length
 * would need a count passed in.
 */
const frames = (effect: string, width: number, height: number): PictureWish[] =>
  Array.from({ length: 12 }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** Who is reborn, the two buttons that lead there, and the light around them. */
const pictures: readonly PictureWish[] = [
  ...[1, 2].map((sex) => ({ skin: `job_transition/img_juese_juese0${sex}.png`, width: 320, height: 400 })),
  ...["zhuanzhi", "jinsheng"].map((way) => ({
    skin: `job_transition/btn_zhuanzhi_${way}.png`,
    width: 280,
    height: 110,
  })),
  ...frames("qlzzBackground", 420, 420),
  ...frames("qlzzShengjie", 320, 146),
  ...frames("qlzzStar", 120, 120),
  ...frames("changejob", 600, 600),
];
export default pictures;
