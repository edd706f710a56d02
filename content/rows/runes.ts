/*
 * Builds the rows of the runes: the items, their thirty levels, forging, the box that holds forged
 * ones, and the floors that open their places. Found and forged runes go through the same levels,
 * and only the forged ones get a recipe. Quality is not stored with a rune but read from its id,
 * and costs, yields and recipes rest on it.
 */
import { itemIcon } from "../pictures/items";
import { wayIcons } from "../pictures/ways";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import { forgedRunes, runes as found, RUNE_ESSENCE, RUNE_SHARD } from "../plan/runes";
import type { Content } from "../table";

/**
 * Each rune takes the thirty ids after its own for its levels, so the ids of two runes must lie
 * more than thirty apart.
 */
const runes = [...found, ...forgedRunes];
const LEVELS = 30;
/** Where runes are won: a source of items and its function. */
const RUNE_TOWER = 21;
const STONE = 14640001;
const STAGES = 10;
/**
 * Reads the fifth digit from the right: 71030001 gives 3 and 72040001 gives 4. The level in the
 * last digits does not disturb it.
 */
const qualityOf = (id: number): number => Math.floor(id / 10_000) % 10;
/**
 * The yields in rune_refine sum this in closed form, which holds only while the cost is a plain
 * multiple of the level. At level 4 that is 30 * 4 / 2 = 60, the same as 10 + 20 + 30.
 */
const costOf = (level: number): number => 10 * level;

/** The floor of the rune tower that opens each of the eleven places. */
const places = [0, 0, 0, 5, 10, 15, 20, 25, 30, 40, 50];

/**
 * A recipe makes the rune at level 1, hence id + 1. Its stones are 5 for quality 4 and 10 for
 * quality 5; quality 3 would come to 0. The last level has an empty cost, and the box has eleven
 * rows because stage 0 counts.
 */
export default {
  ...opens({
    901322: {},
    901311: {},
    163: {
      gift: [
        [71030001, 1],
        [72040001, 1],
        [RUNE_ESSENCE, 100],
      ],
    },
  }),
  ...materials([
    {
      id: STONE,
      name: "灵犀石",
      icon: "amethyst",
      desc: "两道符文相融所需的媒介，可打造灵宝。",
      leadsTo: 901322,
      getWays: [500],
    },
  ]),
  rune_compose: forgedRunes.map(({ id, of, mClass }) => ({
    id: id + 1,
    needRunes: of.map((rune) => [rune]),
    needItems: [STONE, 5 * qualityOf(id) - 15],
    mClass,
    sClass: qualityOf(id),
  })),
  rune_box: Array.from({ length: STAGES + 1 }, (_, stage) => ({
    stage,
    attrs: [
      [1, 60 * stage],
      [2, 900 * stage],
      [3, 50 * stage],
    ],
  })),
  rule_help: [
    {
      id: 20087,
      title: "灵宝打造",
      text: "1. 两枚指定灵宝与灵犀石可合成更强的灵宝，任意等级均可。<br/>2. 所用灵宝高于要求的等级，其符文精华会返还。",
    },
    {
      id: 20088,
      title: "灵宝拆解",
      text: "1. 打造而成的灵宝可拆回两枚原料灵宝与灵犀石。<br/>2. 升级所用的符文精华全部返还。",
    },
    {
      id: 20089,
      title: "灵宝宝匣",
      text: "1. 宝匣可存放五枚打造而成的灵宝，放入后仍可取出。<br/>2. 五枚放满后可升阶：灵宝融入宝匣，永久提升属性。",
    },
  ],
  item_rune: [
    ...runes.map(({ id, name, icon, layer }) => ({ id, name, stack: 1, icon: itemIcon(icon), layer })),
    { id: RUNE_SHARD, name: "符文残片", stack: 9999, icon: itemIcon("seal"), layer: -1 },
  ],
  get_way: [{ id: RUNE_TOWER, icon: wayIcons.runeTower, text: "灵宝塔", target: [RUNE_TOWER] }],
  rune_refine: [
    ...runes.flatMap(({ id, attrs }) =>
      Array.from({ length: LEVELS }, (_, before) => ({
        id: id + before + 1,
        cost: before + 1 < LEVELS ? [RUNE_ESSENCE, costOf(before + 1)] : [],
        // All that went into it comes back, and what the rune itself is worth.
        yields: [[RUNE_ESSENCE, 10 * qualityOf(id) + (costOf(before) * (before + 1)) / 2] as const],
        attrs: attrs.map(([attrId, value]) => [attrId, value * (before + 1)] as const),
        quality: qualityOf(id),
        getWays: [RUNE_TOWER],
      })),
    ),
    { id: RUNE_SHARD, yields: [[RUNE_ESSENCE, 5] as const], quality: qualityOf(RUNE_SHARD) },
  ],
  blend: [
    {
      id: 901301,
      note: "灵宝槽位在灵宝塔哪一层开启",
      texts: places.map((layer, i) => `[${i + 1}#${layer}]`),
    },
    { id: 23003, note: "灵宝分解的间隔（毫秒）", numbers: [3000] },
  ],
} satisfies Content;
