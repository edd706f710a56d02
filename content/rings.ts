/** What the ring of a couple can look like. How they look is drawn in `tools/look`, under the same words. */
export interface RingLook {
  readonly id: number;
  readonly look: string;
  readonly name: string;
  /** Its tab, from 3 on. */
  readonly quality: 3 | 4 | 5 | 6 | 7;
}

const ring = (id: number, look: string, name: string, quality: RingLook["quality"]): RingLook => ({
  id,
  look,
  name,
  quality,
});

export const rings: readonly RingLook[] = [
  ring(44201, "vine", "青藤之约", 3),
  ring(44202, "moon", "银月清辉", 3),
  ring(44203, "peach", "桃花结", 4),
  ring(44204, "carps", "双鲤传书", 4),
  ring(44205, "wings", "比翼", 5),
  ring(44206, "lotus", "并蒂莲心", 5),
  ring(44207, "dragonPhoenix", "龙凤呈祥", 6),
  ring(44208, "stars", "三生星河", 7),
];

/** The item that wakes a look and raises it. */
export const ringToken = ({ id, quality }: RingLook): number => 18_100_000 + quality * 10_000 + (id % 100);

/** The ring itself takes another look with each of its stages. */
export const ringStages = ["素银指环", "碧玉指环", "流金指环", "紫晶指环", "赤焰指环", "九天仙环"] as const;
export const FIRST_STAGE = 44_101;
