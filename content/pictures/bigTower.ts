import type { PictureWish } from "../../tools/content/PictureWish";

const frames = (effect: string, count: number, width: number, height: number): PictureWish[] =>
  Array.from({ length: count }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/** What the towers put together: their grounds and steps, the light of a reward, and the tower that rushes past. */
const pictures: readonly PictureWish[] = [
  ...["tower", "rune", "partner", "skyeye", "demons"].map((name) => ({
    skin: `big_tower/bg_${name}.jpg`,
    width: 720,
    height: 1280,
    alone: true,
  })),
  ...["done", "next", "above"].map((place) => ({ skin: `big_tower/img_step_${place}.png`, width: 330, height: 68 })),
  { skin: "big_tower/msz_tianguan_2.png", width: 60, height: 60 },
  ...frames("availability", 12, 180, 180),
  // Shown twice as large.
  ...frames("ta", 16, 160, 492),
];
export default pictures;
