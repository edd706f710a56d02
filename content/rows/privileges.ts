import { INGOT } from "../../src/modules/player/currencies";
import { lookItem, lookModel } from "../lookItem";
import { dayOfVip, payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/** What must have been paid, in yuan, for each next level. */
const NEEDS = [6, 30, 100, 200, 500, 1000, 2000, 3500, 5000, 8000, 12_000, 18_000, 28_000, 40_000, 60_000];
const HIGHEST = NEEDS.length;

/** What can be bought again once the day's attempts are used up, by the privilege that allows it. */
const attempts = {
  61: "聚宝试炼",
  62: "凝元试炼",
  63: "宠物副本",
  64: "座驾副本",
  65: "组队副本",
  67: "跨服首领",
  68: "一键扫荡",
  69: "天梯",
  70: "云梦秘境",
  73: "竞技场",
  74: "神武副本",
  75: "背饰副本",
  76: "时装副本",
  77: "天眼副本",
  78: "纹身副本",
  96: "血魄试炼",
  97: "天眼试炼、组队古墓与通灵副本",
} as const;
/** Nothing below the second level, the most from the twelfth on. */
const rising = (level: number): number => (level < 2 ? 0 : Math.min(6, Math.floor(level / 2)));
const PRICES = [50, 100, 150].map((price) => [INGOT, price] as const);

/** What a level gives without a price. The places in the equipment bag stand first. */
const gifts: readonly (readonly [privilege: number, count: (level: number) => number])[] = [
  [2, (level) => level * 10],
  // Places in the bag for everything else.
  [3, (level) => level * 10],
  // Coffins of the bosses at home and summons: so many more a day.
  [8, rising],
  [112, rising],
  // Discounted bundles of a series, and red packets of a day.
  [72, (level) => 5 + 5 * rising(level)],
  [111, (level) => 3 + rising(level)],
  // Investments.
  [10, (level) => (level >= 1 ? 1 : 0)],
  [11, (level) => (level >= 2 ? 1 : 0)],
  [12, (level) => (level >= 4 ? 1 : 0)],
  // Boosts of the six paths.
  [124, (level) => 1 + rising(level)],
];
/** The last place for a gem in each piece of equipment. */
const GEM_PIT = [9, 1] as const;
const PIT_LEVEL = 4;

const bought = Object.keys(attempts).map(Number);

const PICTURE = 2;
/** What the gift of a level shows: a look that it brings, or the picture of what lies in it. */
const shownAt = (level: number, looks: readonly number[]) => {
  const look = looks[Math.floor((level - 1) / 2)];
  if (level % 2 === 0 || look === undefined) {
    return { shown: ["chest", "gems", "ingots"][level % 3] ?? "chest", shownKind: PICTURE, bobs: 1, look: [] };
  }
  return { shown: `${lookModel(look)}`, shownKind: 0, bobs: 0, look: [[lookItem(look), 1] as const] };
};
const SVIP_LOOKS = [33003, 31002, 33004, 31003, 33005, 33006, 31004, 33005];
const VIP_LOOKS = [33002, 302, 33003, 31001, 33004, 31002];

/** The gift of a level is worth what the level costs. */
const giftOf = (series: "svip" | "vip", level: number, yuan: number, looks: readonly number[]) => {
  const { look, ...shown } = shownAt(level, looks);
  return {
    ...shown,
    titlePicture: `title_${series}`,
    shines: level % 3 === 0 ? 1 : 0,
    rewards: [...look, ...payBrings(yuan, level)],
  };
};

/** Only what the level really allows. */
const powersOf = (level: number): string[] => [
  `装备背包与道具背包各增加${level * 10}格`,
  ...(level >= PIT_LEVEL ? ["开启装备的最后一个宝石孔"] : []),
  `每日领取SVIP${level}奖励`,
  ...(rising(level) > 0
    ? [
        `首领之家每日可多开启宝匣${rising(level)}次`,
        ...Object.values(attempts).map((name) => `${name}每日可购买${rising(level)}次`),
      ]
    : []),
];

/** What must have been paid for each free level, in yuan, and the tomb that brings it without money. */
const FREE_NEEDS = [6, 12, 18, 30, 45, 68, 98, 128, 198, 328, 648, 1000];
const TOMBS = [2, 4, 6, 8, 9, 10, 20, 30, 40, 50, 60, 70];
const FREE_SERIES = 50;
const SVIP_FROM = 10;

const freePowersOf = (level: number): string[] => [
  `领取VIP${level}专属礼包`,
  `头像旁展示VIP${level}标识`,
  ...(level >= SVIP_FROM ? ["开启SVIP，查看全部SVIP特权"] : [`达到VIP${SVIP_FROM}后开启SVIP`]),
];

export default {
  ...opens({ 230: {}, 47: {} }),
  privilege: [
    ...Array.from({ length: HIGHEST + 1 }, (_, level) => ({
      level,
      need: NEEDS[level] ?? 0,
      ...(level > 0
        ? {
            ...giftOf("svip", level, NEEDS[level - 1] ?? 0, SVIP_LOOKS),
            powers: powersOf(level),
            rises: [`背包增加${level * 20}格`],
            dayRewards: dayOfVip(level),
          }
        : {}),
      nodes: [
        ...gifts.map(([id, count]) => [id, count(level)]),
        ...bought.map((id) => [id, rising(level)]),
        ...(level < PIT_LEVEL ? [] : [GEM_PIT]),
      ],
      costs: bought.map((id) => [id, PRICES] as const),
    })),
    ...[0, ...TOMBS].map((tomb, level) => ({
      level: FREE_SERIES + level,
      need: FREE_NEEDS[level] ?? 0,
      tomb,
      ...(level > 0
        ? { ...giftOf("vip", level, (FREE_NEEDS[level - 1] ?? 0) / 4, VIP_LOOKS), powers: freePowersOf(level) }
        : {}),
    })),
  ],
  blend: [{ id: 50001, note: "SVIP每日可额外服用的丹药：等级与数量", numbers: [1, 1, 5, 2, 10, 3] }],
} satisfies Content;
