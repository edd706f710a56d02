import type { PictureWish } from "../../tools/content/PictureWish";

const STARS = [1, 2];

/** The badge of gear with stars. */
export const starBadge = (star: number) => ({ id: 80 + star, skin: `item/img_sszb_xing_${star}.png` });

/** The light around a beast that fights. */
const FRAMES = 12;

const pictures: readonly PictureWish[] = [
  ...STARS.map((star) => ({ skin: starBadge(star).skin, width: 22 * star, height: 22 })),
  ...Array.from({ length: FRAMES }, (_, i) => ({ skin: `TherionBattle/${i}.png`, width: 490, height: 470 })),
];
export default pictures;
