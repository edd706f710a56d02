/*
 * Generates everything the beasts need: gear with its recipes and yields when broken up,
 * materials, the beasts, their positions, and the strengthening and refining tables. The small
 * tables of parts, grades and stars are crossed to make the gear, and gearId gives the same id to
 * each table that mentions a piece. Costs used twice come from shared constants or functions, so
 * that what a material is said to be eaten by agrees with what a level takes. The materials are
 * built first and merged with the other rows in the export.
 */
import { getColorByQuality, getColorNameByQuality } from "../../src/modules/common/colours";
import { pownerNumToString } from "../../src/modules/common/numbers";
import { itemIcon } from "../pictures/items";
import { starBadge } from "../pictures/shenshou";
import { type Material, materials } from "../plan/materials";
import { opens } from "../plan/opens";
import { scoreOf } from "../score";
import type { Content } from "../table";

type Pair = readonly [attrId: number, value: number];
/**
 * Taken from itemIcon's own parameter, so a picture name it doesn't accept fails to compile.
 */
type Icon = Parameters<typeof itemIcon>[0];

const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];

/**
 * Scales each value and rounds it, keeping ids and order; the input pairs are left untouched.
 */
const grown = (attrs: readonly Pair[], strength: number): Pair[] =>
  attrs.map(([id, value]) => [id, Math.round(value * strength)]);
/**
 * One cost per step, with steps counted from 0.
 */
const repeated = (steps: number, cost: (step: number) => number): number[] =>
  Array.from({ length: steps }, (_, step) => cost(step));

const [ESSENCE, TOKEN, PEARL] = [17830001, 17840001, 17850001];

// ---- gear

/** The four parts, with what the plainest piece gives and what each level of strengthening adds. */
const parts: readonly (readonly [name: string, icon: Icon, gear: readonly Pair[], level: readonly Pair[]])[] = [
  ["天龙角", "dragonHorn", [[ATTACK, 26], [PIERCE, 10]], [[ATTACK, 6]]], // biome-ignore format: one part a line
  ["神凰羽", "phoenixFeather", [[CRIT, 12], [HIT, 12]], [[PIERCE, 3]]], // biome-ignore format: one part a line
  ["玄龟甲", "turtleShell", [[LIFE, 420], [DEFENCE, 14]], [[LIFE, 90]]], // biome-ignore format: one part a line
  ["火麟爪", "flameClaw", [[ATTACK, 20], [TOUGH, 10]], [[ATTACK, 5]]], // biome-ignore format: one part a line
];
/**
 * Ascending by quality without gaps, because the recipes take the entry before a grade as the
 * source of its starless pieces.
 */
const grades = [
  { quality: 3, name: "灵纹", strength: 1 },
  { quality: 4, name: "王纹", strength: 1.8 },
  { quality: 5, name: "圣纹", strength: 3.2 },
  { quality: 6, name: "神纹", strength: 5.5 },
] as const;
const STARS = [0, 1, 2];
/**
 * Indexed by the number of stars; a piece without stars adds no word.
 */
const STAR_WORDS = ["", "·一星", "·二星"];

/** 8, two digits of stage, quality, star, two digits of the part, variant */
const gearId = (quality: number, star: number, part: number): number =>
  80_100_001 + quality * 10_000 + star * 1000 + part * 10;

const gear = grades.flatMap(({ quality, name: grade, strength }) =>
  STARS.flatMap((star) =>
    parts.map(([name, icon, base], p) => {
      // Each star adds a fifth of the grade's strength: the horn of quality 4 with two stars has
      // 1.8 * 1.4 = 2.52, so its attack is 26 * 2.52, rounded to 66.
      const attrs = grown(base, strength * (1 + 0.2 * star));
      return {
        id: gearId(quality, star, p + 1),
        name: grade + name,
        icon: itemIcon(icon),
        quality,
        itemDisplay: star > 0 ? `${starBadge(star).id}|0` : "",
        attrs,
        fighting: scoreOf(attrs),
        inlayNumber: p + 1,
        getWays: [1, 5],
      };
    }),
  ),
);

/** Two pieces make one with a star more, three without stars one of the next quality; any parts will do. */
const recipes = grades.flatMap(({ quality, name: grade }, q) =>
  STARS.flatMap((star) => {
    // Undefined for the lowest grade.
    const before = grades[q - 1];
    // Starless pieces of the lowest grade have nothing to be made from, so they get no recipe;
    // their starred versions still do.
    if (star === 0 && !before) return [];
    // The source is named by the id of part 1, whichever part is made. Quality 4 with two stars
    // takes two of quality 4 with one star; quality 4 without stars takes three of quality 3. The
    // fallbacks for a missing grade only satisfy the types, since that case has returned above.
    const [puts, source, count] =
      star > 0
        ? [grade + (STAR_WORDS[star - 1] ?? ""), gearId(quality, star - 1, 1), 2]
        : [before?.name ?? "", gearId(before?.quality ?? 0, 0, 1), 3];
    const makes = grade + (STAR_WORDS[star] ?? "");
    // Quality, star and part are the last three digits of the recipe id: quality 4, two stars,
    // part 1 is 150421. It also takes 5 * 3 * 3 = 45 essence.
    return parts.map(([name], p) => ({
      id: 150_000 + quality * 100 + star * 10 + p + 1,
      itemId: gearId(quality, star, p + 1),
      name: grade + name + (STAR_WORDS[star] ?? ""),
      topClass: star > 0 ? ["51", "神兽装升星"] : ["50", "神兽装升品"],
      subClass: [`${star > 0 ? quality * 10 + star : quality}`, makes],
      materials: [[source, count] as const],
      extras: [[ESSENCE, 5 * 3 ** (quality - 3) * (star + 1)] as const],
      puts: `${puts}神兽装备`,
      makes: `${makes}神兽装备`,
    }));
  }),
);

// ---- materials

const CHOSEN_GEAR = 31840001;
/**
 * The order gives each its type in beast_refine, from 1 on, and the same attributes are used
 * there.
 */
const refining: readonly (readonly [id: number, name: string, icon: Icon, desc: string, attrs: readonly Pair[]])[] = [
  [17940001, "青龙角", "dragonHorn", "东方青龙脱下的旧角，置于阵眼之东。", [[ATTACK, 8], [PIERCE, 4]]], // biome-ignore format: one a line
  [17940002, "朱雀羽", "phoenixFeather", "南方朱雀落下的长羽，置于阵眼之南。", [[CRIT, 4], [HIT, 4]]], // biome-ignore format: one a line
  [17940003, "白虎牙", "fang", "西方白虎换下的利齿，置于阵眼之西。", [[ATTACK, 6], [DODGE, 4]]], // biome-ignore format: one a line
  [17940004, "玄武甲", "turtleShell", "北方玄武蜕下的甲片，置于阵眼之北。", [[LIFE, 110], [DEFENCE, 5]]], // biome-ignore format: one a line
];
/**
 * Serves both as the number of steps for which the materials are eaten and as the blessing of the
 * refine rows.
 */
const REFINE_LEVELS = 30;
const REFINE_COST = 2;

/**
 * The strength table has one row more than this for each part: level 0 gives no attributes, and
 * level 40 has no cost as nothing follows it. Gains grow faster than the level, by level * (1 +
 * level / 40): the horn's 6 attack becomes 180 at level 20 and 480 at level 40.
 */
const STRENGTH_LEVELS = 40;
/**
 * Cost of leaving this level for one part; it rises by 2 every second level: 4, 4, 6, 6, up to 42
 * at level 39.
 */
const strengthCost = (level: number): number => 4 + 2 * Math.floor(level / 2);

/**
 * The keys of eatenBy are the same ids that the export opens, and each list holds the amount
 * needed step by step.
 */
const eaten: readonly Material[] = [
  {
    id: ESSENCE,
    name: "兽元晶",
    icon: "crystal",
    desc: "神兽吐纳所凝的晶石，可强化神兽装备。",
    // Each step is a round over all parts.
    eatenBy: { 91000: repeated(STRENGTH_LEVELS, (level) => parts.length * strengthCost(level)) },
  },
  {
    id: TOKEN,
    name: "御兽令",
    icon: "token",
    desc: "持此令者可多唤一只神兽上阵。",
    eatenBy: { 91000: repeated(30, () => 1) },
  },
  {
    id: PEARL,
    name: "四象灵珠",
    icon: "pearl",
    desc: "四象之灵汇聚而成，可唤醒神兽沉睡的血脉。",
    eatenBy: { 91030: repeated(30, () => 5) },
  },
  ...refining.map(([id, name, icon, desc]) => ({
    id,
    name,
    icon,
    desc,
    eatenBy: { 901513: repeated(REFINE_LEVELS, () => REFINE_COST) },
  })),
];

/**
 * Built apart from the other materials because only its item row gets a packages field, which
 * points to the package of the same id.
 */
const chosen = materials([
  {
    id: CHOSEN_GEAR,
    name: "神兽装自选匣",
    icon: "chest",
    desc: "匣中神兽装备任选其一，开启时自行挑选。",
    eatenBy: { 91000: repeated(60, () => 2) },
    ware: { price: [90240001, 60], daily: 10 },
  },
]);

const sold = materials(eaten);

// ---- beasts

const base: readonly Pair[] = [
  [ATTACK, 120],
  [LIFE, 1800],
  [DEFENCE, 60],
  [PIERCE, 40],
];

/**
 * Position in the list sets the beast's id, quality, rise stage and rise cost. The pieces in needs
 * add up to four, one for each part.
 */
interface Beast {
  readonly name: string;
  readonly img: string;
  /**
   * Multiplies the base attributes: 3.6 turns 120 attack into 432.
   */
  readonly strength: number;
  /** The gear that it asks for. */
  readonly needs: readonly (readonly [pieces: number, quality: number, star: number])[];
  readonly story: string;
}

const beasts: readonly Beast[] = [
  {
    name: "啸月白虎",
    img: "baihu",
    strength: 1,
    needs: [[4, 3, 0]],
    story: "西陲古关无人戍守，它便在城头卧了一千年。月圆之夜一声长啸，盗陵的马贼连夜退出三十里。",
  },
  {
    name: "镇海玄武",
    img: "xuanwu",
    strength: 2,
    needs: [[4, 4, 0]],
    story: "背上的山是它年轻时驮来的，说好只放一晚。灵蛇催它上路，它说：再等等，山上有人点灯了。",
  },
  {
    name: "惊雷青龙",
    img: "qinglong",
    strength: 3.6,
    needs: [[2, 4, 2], [2, 5, 0]], // biome-ignore format: as a table
    story: "锁龙井的铁链断过一次。它没有走，只是把雷声放轻了些，怕惊醒井边睡着的守陵人。",
  },
  {
    name: "焚天朱雀",
    img: "zhuque",
    strength: 6,
    needs: [[4, 5, 1]],
    story: "每五百年它焚身一次，灰烬里总留下一根不肯燃尽的羽毛。据说，那是它记得某个人的方式。",
  },
  {
    name: "镇岳麒麟",
    img: "qilin",
    strength: 10,
    needs: [[2, 6, 0], [2, 6, 1]], // biome-ignore format: as a table
    story: "它走过的地方不折一根草。帝陵封土那日万人恸哭，只有它低头衔走了陪葬的孩童。",
  },
];

/**
 * Words one entry of needs, coloured by its quality; the star is mentioned only when there is one.
 */
const wordOf = ([count, quality, star]: Beast["needs"][number]): string =>
  `<span style='color:${getColorByQuality(quality)}'>${count}件${getColorNameByQuality(quality)}色${star > 0 ? `${star}星` : ""}</span>`;

/**
 * Pearls by position in beasts; a beast added without an entry here would cost 0.
 */
const RISE_COSTS = [5, 10, 20, 40, 70];

/**
 * The three merged lists replace the ones spread from sold, so each must repeat sold's rows or
 * they would be lost.
 */
export default {
  ...sold,
  ...opens({
    91000: { gift: parts.map((_, p) => [gearId(3, 0, p + 1), 1] as const) },
    91030: {},
    901513: {},
  }),
  item_material: [...sold.item_material, ...chosen.item_material.map((row) => ({ ...row, packages: [row.id] }))],
  mall: [...sold.mall, ...chosen.mall],
  gate_supply: [...sold.gate_supply, ...chosen.gate_supply],
  package: [{ id: CHOSEN_GEAR, rewards: parts.map((_, p) => [gearId(3, 0, p + 1), 1] as const) }],
  item_reward_show: [{ id: CHOSEN_GEAR, type: 2, dropId: CHOSEN_GEAR }],
  item_beast: gear,
  item_display: STARS.slice(1).map((star) => ({ ...starBadge(star), type: 1, pos: 2 })),
  compose: recipes,
  resolve: gear.map(({ id, quality }) => {
    // Reads the star back from the fourth digit from the right of the gear id, so it depends on
    // gearId's layout. Essence triples with quality and doubles with each star, which matches the
    // recipes: a piece of quality 4 with two stars gives 9 * 4 = 36, as much as the two one-star
    // pieces it takes.
    const star = Math.floor(id / 1000) % 10;
    return {
      id,
      topClass: ["3", "神兽装备"],
      subClass: [`${quality}`, `${getColorNameByQuality(quality)}色神兽装`],
      rewards: [[ESSENCE, 3 ** (quality - 2) * 2 ** star] as const],
    };
  }),
  beast_group: beasts.map(({ name, img, strength, needs, story }, i) => {
    // The bonus for rising is half of these rounded values, not of the base. In needQuality each
    // piece has its own entry and stars are written one higher: two of quality 5 without stars
    // become [5, 1] twice.
    const attr = grown(base, strength);
    return {
      beastId: i + 1,
      name,
      quality: i + 3,
      img,
      fight: pownerNumToString(scoreOf(attr)),
      describe: `穿戴${needs.map(wordOf).join("、")}神兽装备可出战`,
      story,
      needQuality: needs.flatMap(([count, quality, star]) =>
        Array.from({ length: count }, () => [quality, star + 1] as const),
      ),
      attr,
      attr_rise: grown(attr, 0.5),
      riseStage: i + 1,
      riseCost: [[PEARL, RISE_COSTS[i] ?? 0] as const],
    };
  }),
  beast_position: [0, 3, 8, 18, 0].map((tokens, i) => ({
    id: i + 1,
    itemCost: tokens > 0 ? [[TOKEN, tokens] as const] : [],
    eraLimit: i === 4 ? 3 : 0,
    attr: grown(base, 0.25),
  })),
  beast_strength: parts.flatMap(([, , , attrs], p) =>
    Array.from({ length: STRENGTH_LEVELS + 1 }, (_, level) => ({
      part: p + 1,
      level,
      cost: level < STRENGTH_LEVELS ? [[ESSENCE, strengthCost(level)] as const] : [],
      attr: level > 0 ? grown(attrs, level * (1 + level / STRENGTH_LEVELS)) : [],
    })),
  ),
  beast_refine: refining.map(([id, , , , attrs], i) => ({
    type: i + 1,
    items: [[id, REFINE_COST] as const],
    blessing: REFINE_LEVELS,
    attrs,
  })),
  rule_help: [
    {
      id: 20911,
      title: "神兽",
      text: "1. 每个上阵位可穿戴四件神兽装备，装备品质达到要求即可召唤神兽出战。<br/>2. 消耗兽元晶可强化装备部位，更换装备后强化等级保留。<br/>3. 消耗四象灵珠可依次觉醒神兽，获得额外属性。<br/>4. 消耗御兽令可增加上阵位，多只神兽的属性可叠加。",
    },
  ],
} satisfies Content;
