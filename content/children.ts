/** The lucky children that a couple can bring home. How they look is drawn in `tools/look`, under the same words. */
export interface LuckyChild {
  /** Of the child and of its look. */
  readonly id: number;
  readonly look: string;
  readonly name: string;
  /** Its tab, from 3 on; 7 comes only with the couple's pass. */
  readonly quality: 3 | 4 | 5 | 6 | 7;
  readonly skill: readonly [name: string, icon: string];
  readonly story: string;
}

export const children: readonly LuckyChild[] = [
  {
    id: 44001,
    look: "lotus",
    name: "莲生",
    quality: 3,
    skill: ["并蒂", "lingshi"],
    story: "从并蒂莲里坐起来的娃娃，一笑便满池花开。",
  },
  {
    id: 44002,
    look: "carp",
    name: "鲤宝",
    quality: 3,
    skill: ["年年有余", "yufeng"],
    story: "抱着锦鲤不肯撒手，说它明年就要跃龙门。",
  },
  {
    id: 44003,
    look: "tiger",
    name: "虎头",
    quality: 4,
    skill: ["虎啸", "jianqi"],
    story: "戴着外婆缝的虎头帽，谁欺负爹娘就吼谁。",
  },
  {
    id: 44004,
    look: "peach",
    name: "桃夭",
    quality: 4,
    skill: ["灼灼", "huxin"],
    story: "生在王母忘了收的那颗桃里，三千年才掉下来。",
  },
  {
    id: 44005,
    look: "moon",
    name: "玉兔儿",
    quality: 5,
    skill: ["捣月", "jiyu"],
    story: "中秋夜偷溜下凡，月宫里至今少了一只兔子。",
  },
  {
    id: 44006,
    look: "flame",
    name: "赤霄",
    quality: 5,
    skill: ["风火", "longlin"],
    story: "脚下生火，手里生风，闯了祸先往娘身后躲。",
  },
  {
    id: 44007,
    look: "crane",
    name: "云鹤童子",
    quality: 6,
    skill: ["引仙", "lingxiao"],
    story: "驾鹤送信的小仙童，送到你家就不想走了。",
  },
  {
    id: 44008,
    look: "dragon",
    name: "小龙君",
    quality: 7,
    skill: ["龙吟", "heti"],
    story: "东海幼主离家出走，认定你们才是他的爹娘。",
  },
];

/** The item that brings a child home and gives it stars. */
export const childToken = ({ id, quality }: LuckyChild): number => 17_900_100 + quality * 10_000 + (id % 100);
