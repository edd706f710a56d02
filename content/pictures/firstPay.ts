/*
 * Lists tabs in two states each, then grounds, gifts and day titles at fixed sizes. The tabs come
 * in two widths, 152 and 200, each with its own list of names.
 */
import type { PictureWish } from "../../tools/content/PictureWish";

/**
 * The state is put straight after the name, so `yeqian` gives yeqian0 and yeqian1, while `yeqian0`
 * gives yeqian00 and yeqian01.
 */
const both = (name: string, width: number): PictureWish[] =>
  [0, 1].map((state) => ({ skin: `shangyehua/btn_syh_${name}${state}.png`, width, height: 60 }));

/** The tabs of the first and of the daily payments, and what they show. */
const pictures: readonly PictureWish[] = [
  ...["yeqian", "shouchong", "30yuan", "98yuan", "198yuan"].flatMap((name) => both(name, 152)),
  ...["yeqian0", "liu", "sanshi", "jiushiba"].flatMap((name) => both(name, 200)),
  { skin: "shangyehua/btn_syh_yeqian02.png", width: 200, height: 60 },
  ...["bg", "30bg", "98bg", "198bg"].map((name) => ({
    skin: `shangyehua/bg_syh_${name}.png`,
    width: 660,
    height: 420,
    alone: true,
  })),
  ...["bag", "chest", "pill"].map((name) => ({
    skin: `resources/icon/zhishenglibao/${name}.png`,
    width: 230,
    height: 230,
  })),
  ...[1, 2, 3].map((tier) => ({
    skin: `resources/icon/zhishenglibao/title_day${tier}.png`,
    width: 360,
    height: 64,
  })),
];

export default pictures;
