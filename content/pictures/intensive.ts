/*
 * Lists two effects and three sets of small pictures, each set numbered by state or grade.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * The count is passed in because the effects differ in length: the first runs from 0.png to
 * 29.png, the second from 0.png to 11.png.
 */
const frames = (effect: string, count: number, width: number, height: number): PictureWish[] =>
  Array.from({ length: count }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** The effects of the pages that grow parts of the body. */
const pictures: readonly PictureWish[] = [
  ...frames("StrengtheningSuccessBoom", 30, 200, 200),
  ...frames("strengthenmaster", 12, 328, 92),
  ...[0, 1].map((state) => ({ skin: `xiLian/btn_suo_${state}.png`, width: 44, height: 44 })),
  ...[0, 1].map((state) => ({ skin: `stone/frame_dz_baoshi${state}.png`, width: 84, height: 84 })),
  ...[2, 3, 4, 5, 6, 7].map((grade) => ({ skin: `xiLian/icon_pinzhi_${grade}.png`, width: 14, height: 14 })),
];
export default pictures;
