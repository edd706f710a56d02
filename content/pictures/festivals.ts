/*
 * Collects the pictures of festival pages, partly from the plan of activities and partly from
 * fixed names. The plan is searched two levels down for entries with tabs of their own, and each
 * such list becomes a bar whose length sets the width of its pictures.
 */
import type { PictureWish } from "../../tools/content/PictureWish";
import { activities } from "../plan/activities";

/**
 * Only the part of an activity that is read here; the type refers to itself because tabs nest.
 */
interface Line {
  readonly id: number;
  readonly tabs?: readonly Line[];
}
/** Functions of the third level have a bar of their own. */
const bars = (activities as readonly Line[]).flatMap(({ tabs = [] }) =>
  tabs.flatMap(({ tabs: own }) => (own ? [own] : [])),
);
/** As wide as the bar shows them. */
const widthIn = (bar: readonly Line[]): number => Math.min(150, Math.floor(700 / bar.length) - 10);

/**
 * Effects differ in length here, so the count is passed in: `fruit1` with 8 runs from fruit1/0.png
 * to fruit1/7.png.
 */
const frames = (effect: string, count: number, width: number, height: number): PictureWish[] =>
  Array.from({ length: count }, (_, frame) => ({ skin: `${effect}/${frame}.png`, width, height }));

/**
 * A bar of four gets min(150, 175 - 10) = 150 for each tab, a bar of five 140 - 10 = 130, and a
 * bar of six 116 - 10 = 106.
 */
const pictures: readonly PictureWish[] = [
  ...bars.flatMap((bar) => bar.map(({ id }) => ({ skin: `tab2/${id}.png`, width: widthIn(bar), height: 60 }))),
  ...["jianbao", "xuyuan", "qifu"]
    .flatMap((name) => [name, `${name}_lanterns`])
    .map((name) => ({
      skin: `cizhou/bg_${name}.jpg`,
      width: 672,
      height: 1024,
      alone: true,
    })),
  ...[1, 2, 3].flatMap((kind) => [
    { skin: `cizhoujianbao/icon_jianbao_0${kind}.png`, width: 220, height: 220 },
    { skin: `cizhouwufu/icon_xuyuan_fudai0${kind}.png`, width: 120, height: 120 },
  ]),
  ...[0, 1, 2, 3, 4, 5].map((bite) => ({ skin: `chongwuqingdian/show${bite}.png`, width: 200, height: 200 })),
  { skin: "cizhou/img_tiandeng.png", width: 80, height: 104 },
  { skin: "cizhou/img_xiangzi_0.png", width: 100, height: 100 },
  { skin: "cizhou/img_xiangzi_1.png", width: 100, height: 100 },
  ...frames("topaward1", 12, 400, 400),
  ...frames("topaward2", 12, 400, 400),
  // Each food as it is eaten up.
  ...[1, 2, 3].flatMap((food) => frames(`fruit${food}`, 8, 200, 200)),
];
export default pictures;
