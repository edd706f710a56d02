/*
 * Builds the rows for forging materials, openable packages and gems, and exports them as one set
 * of content tables. Forging goods and packages both go through materials(), the packages after
 * being stripped to their item part, and the two lists are then joined. The package list feeds
 * three tables under the same id, so an item, its contents and its reward preview stay in step.
 * Gems are computed from a short table, one row for each pair of gem kind and level.
 */
import { itemIcon } from "../pictures/items";
import { shopAsks } from "../plan/economy";
import { type Material, materials } from "../plan/materials";
import type { Content } from "../table";

type Icon = Parameters<typeof itemIcon>[0];
/**
 * The package maps take this tuple apart by position, so a change of order here has to be followed
 * there.
 */
type Item = readonly [id: number, name: string, icon: Icon, desc: string];

const BOUND_INGOT = 90240001;
const COPPER = 90330001;
const EXPERIENCE = 90430001;

const FROM_EVENTS = 500;

/** Each step is a round over all parts of the body. */
const refining = Array.from({ length: 40 }, (_, step) => 5 + Math.floor(step / 4));

/**
 * The refining curve passed under key 192 has 40 entries: 5 for the first four steps, one more
 * after every fourth, 14 for the last four.
 */
const forging: readonly Material[] = [
  { id: 10120001, name: "强化石", icon: "ore", desc: "墓中矿脉所出，强化装备的必需之物。", leadsTo: 17 },
  {
    id: 10240001,
    name: "洗炼石",
    icon: "amethyst",
    desc: "洗去铅华，重铸装备的附加属性。",
    eatenBy: { 192: refining },
  },
  { id: 10250001, name: "极品洗炼石", icon: "topaz", desc: "洗炼时使用，必得一条红色及以上属性。", leadsTo: 192 },
  { id: 10260001, name: "完美洗炼石", icon: "ruby", desc: "洗炼时使用，必得一条金色属性。", leadsTo: 192 },
  {
    id: 13240001,
    name: "转生丹",
    icon: "pill",
    desc: "以九味奇药炼成，助人脱胎换骨。",
    leadsTo: 901000,
    ware: shopAsks.rebirthPill,
  },
];

/** What can be opened, with what lies inside. */
const packages: readonly (readonly [item: Item, rewards: readonly (readonly [itemId: number, count: number])[]])[] = [
  [[20120001, "小袋铜钱", "bag", "打开可获得铜钱5000。"], [[COPPER, 5000]]],
  [[20130001, "大袋铜钱", "bag", "打开可获得铜钱50000。"], [[COPPER, 50_000]]],
  [[20230001, "阅历残卷", "scroll", "前人的倒斗手记，读后可获得经验2000。"], [[EXPERIENCE, 2000]]],
  [[20240001, "阅历全卷", "book", "前人的倒斗手记，读后可获得经验20000。"], [[EXPERIENCE, 20_000]]],
  [[20340001, "绑元红包", "redPacket", "打开可获得绑定元宝50。"], [[BOUND_INGOT, 50]]],
  [
    [31850001, "自选宝石匣", "gift", "匣中宝石任选其一，开启时自行挑选。"],
    [
      [40130001, 1],
      [40230001, 1],
      [40330001, 1],
      [40430001, 1],
    ],
  ],
  [
    [31940001, "新手行囊", "gift", "初入江湖的行头：铜钱、强化石与绑定元宝。"],
    [
      [COPPER, 10_000],
      [10120001, 20],
      [BOUND_INGOT, 50],
    ],
  ],
  [
    [31950001, "王侯陪葬箱", "chest", "沉甸甸的陪葬箱，内有洗炼石与大量铜钱。"],
    [
      [COPPER, 100_000],
      [10240001, 10],
    ],
  ],
];

/**
 * Marks a preview row whose dropId is the id of a package; here that equals the item's own id.
 */
const CONTENT_OF_PACKAGE = 2;

const GEM_LEVELS = ["一", "二", "三", "四", "五"];
/**
 * The position of a gem sets the kind digits of its ids, so new gems belong at the end. The
 * package 31850001 names 40130001 to 40430001 outright, which are the first four gems at quality
 * 3.
 */
const gems: readonly (readonly [name: string, icon: Icon, attrId: number, value: number, attribute: string])[] = [
  ["赤玛瑙", "ruby", 1, 12, "攻击"],
  ["碧玺", "emerald", 2, 160, "生命"],
  ["青金石", "sapphire", 3, 6, "防御"],
  ["血珀", "bloodstone", 7, 8, "暴击"],
  // Goes into the exclusive pit.
  ["天髓玉", "topaz", 4, 14, "破防"],
];

const sold = materials(forging);
/**
 * The rewards are dropped here and come back in the package table below.
 */
const packed = materials(packages.map(([[id, name, icon, desc]]) => ({ id, name, icon, desc, ware: null })));

/**
 * item_material has to follow the spread of sold, because a later key replaces the whole table
 * instead of adding to it.
 */
export default {
  ...sold,
  item_material: [...sold.item_material, ...packed.item_material.map((row) => ({ ...row, packages: [row.id] }))],
  package: packages.map(([[id], rewards]) => ({ id, rewards })),
  item_reward_show: packages.map(([[id]]) => ({ id, type: CONTENT_OF_PACKAGE, dropId: id })),

  item_stone: gems.flatMap(([name, icon, attrId, value, attribute], kind) =>
    GEM_LEVELS.map((level, i) => {
      // Doubles with each level: a base of 12 gives 12, 24, 48, 96 and 192.
      const gain = value * 2 ** i;
      // Fills a single digit of the id, so more than nine levels would run into the next kind.
      const quality = i + 1;
      // 4, two digits of kind, quality, serial
      const id = 40_000_001 + (kind + 1) * 100_000 + quality * 10_000;
      // For the first gem at level three, kind is 0, quality 3 and gain 48, which gives id
      // 40130001 and power [3, 240]. Only level one carries its own id as mallId; higher levels
      // have 0.
      return {
        id,
        name: `${level}级${name}`,
        stack: 999,
        desc: `镶嵌于装备，${attribute}+${gain}。`,
        icon: itemIcon(icon),
        power: [quality, gain * 5],
        attrs: [[attrId, gain] as const],
        quality,
        getWays: [FROM_EVENTS],
        mallId: i === 0 ? id : 0,
      };
    }),
  ),
} satisfies Content;
