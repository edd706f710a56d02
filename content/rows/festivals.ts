/*
 * Builds the item rows of the festivals and the pages that tell a player where to get them. Item
 * ids come from festivalItems, and each item names its sources by keys of the table of ways, so a
 * source without a page doesn't compile. Names, pictures and qualities of stones, foods and pills
 * go by position.
 */
import { festivalItems } from "../festivals";
import type { Content } from "../table";

const { stones, wish, incense, rose, laurel, foods, refiner, pills, card } = festivalItems;

/** Where the things of the festivals come from: the pages that the player is led to, with their tabs' pictures. */
const ways = {
  86240: ["btn_shengdiandenglu", "登录有礼"],
  86120: ["btn_shengdianlibao", "盛典礼包"],
  902228: ["btn_shengdianduihuan", "盛典兑换"],
  902244: ["btn_shengdianwanfa", "天神历练"],
  86180: ["btn_shengdianchongzhi", "每日充值"],
  88040: ["btn_meiguishangdian", "玫瑰商店"],
  902260: ["btn_lingchongqingdian", "灵宠庆典"],
} as const;

/**
 * Added to the small picture numbers below: 33 becomes "96033".
 */
const ICONS = 96_000;

interface Thing {
  readonly name: string;
  /** Pictures of festival things have numbers of their own. */
  readonly icon: number;
  readonly desc: string;
  readonly quality?: number;
  /** The function that uses it. */
  readonly funcId: number;
  readonly from: readonly (keyof typeof ways)[];
}

/**
 * Quality is 4 unless the thing names another. Icon, from and quality are taken out first, so the
 * spread at the end can't put their raw values back.
 */
const item = (id: number, { icon, from, quality = 4, ...thing }: Thing) => ({
  id,
  stack: 9999,
  quality,
  icon: `${ICONS + icon}`,
  getWays: from,
  ...thing,
});

/**
 * Paired by position and not in rising order: EGG is 86003, WISH 86002.
 */
const [FLIP, EGG, WISH, GOD, FLOWERS, MOON, FEEDING, REFINING] = [
  86001, 86003, 86002, 86004, 88010, 88292, 902260, 902265,
];
const stoneNames = ["青皮原石", "紫皮原石", "血皮原石"];
const foodNames = ["蜜桃", "烤鱼", "肥鸡"];
const pillNames = ["紫灵丹", "橙灵丹", "金灵丹", "红灵丹"];
/**
 * The third pill ranks above the fourth, so quality can't be counted up from the index as it is
 * for stones.
 */
const pillQualities = [3, 4, 6, 5];

/**
 * Object.entries gives keys as strings and whole-number keys in rising order, so ids are turned
 * back into numbers and 86120 comes first, whatever the order above.
 */
export default {
  get_way: Object.entries(ways).map(([id, [icon, text]]) => ({ id: Number(id), icon, text, target: [Number(id)] })),
  item_material: [
    ...stones.map((id, i) =>
      item(id, {
        name: stoneNames[i] ?? "",
        icon: 1 + i,
        quality: 3 + i,
        funcId: EGG,
        desc: "盛典鉴宝所用的原石，剖开方知内里乾坤。",
        from: [86240, 86120, 902228],
      }),
    ),
    item(wish, {
      name: "许愿笺",
      icon: 33,
      funcId: WISH,
      from: [86240, 86120, 86180],
      desc: "写下心愿，投入福袋，便有回响。",
    }),
    item(incense, {
      name: "供香",
      icon: 34,
      funcId: GOD,
      from: [902244, 86120],
      desc: "供奉天神所用，香火愈盛，福泽愈厚。",
    }),
    item(card, {
      name: "翻牌符",
      icon: 36,
      funcId: FLIP,
      from: [86240, 86120],
      desc: "盛典翻牌寻宝所用的符纸，一符一牌，牌下必有所得。",
    }),
    item(rose, {
      name: "玫瑰",
      icon: 31,
      funcId: FLOWERS,
      from: [88040],
      desc: "赠人玫瑰，手有余香。可在鲜花传情中赠予他人。",
    }),
    item(laurel, {
      name: "月桂",
      icon: 32,
      funcId: MOON,
      from: [902260],
      desc: "佳节信物，可在月桂商店兑换珍宝。",
    }),
    ...foods.map((id, i) =>
      item(id, {
        name: foodNames[i] ?? "",
        icon: 11 + i,
        quality: 3 + i,
        funcId: FEEDING,
        from: [86120],
        desc: "庆典灵宠爱吃的食物，投喂后可增加成长值。",
      }),
    ),
    item(refiner, {
      name: "炼化晶",
      icon: 35,
      quality: 5,
      funcId: REFINING,
      from: [902260, 86120],
      desc: "用于宠物炼化，提升宠物的炼化等级。",
    }),
    ...pills.map((id, i) =>
      item(id, {
        name: pillNames[i] ?? "",
        icon: 21 + i,
        quality: pillQualities[i] ?? 3,
        funcId: REFINING,
        desc: "宠物吞噬后积蓄灵力，灵力足够即可领悟灵丹技能。",
        from: [902260, 902228],
      }),
    ),
  ],
} satisfies Content;
