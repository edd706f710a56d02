import type { PictureWish } from "../../tools/content/PictureWish";

const frames = (effect: string): PictureWish[] =>
  Array.from({ length: 12 }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width: 580, height: 390 }));

/** What slides along the bars of the party, and what shines when it is caught. */
const pictures: readonly PictureWish[] = [
  { skin: "jiazupaidui/icon_jzpd_yuan1.png", width: 54, height: 54 },
  { skin: "kunlun/icon_klyc_fz.png", width: 60, height: 60 },
  ...frames("quailityYouxiu"),
  ...frames("normal"),
];
export default pictures;
