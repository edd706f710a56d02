/*
 * Assembles the pet tables: growth shared with partners, taught skills, and the pool from which
 * re-rolls draw. The pool list feeds two tables by index, pet_skill_pool with the fit for each
 * role and skill with the effect itself, and poolSkill gives both the same id. Quality decides
 * through CELLS how many random skills a pet holds and which scores count for it. As with
 * partners, tables filled by several builders are joined again after the common spread, since a
 * later key replaces the earlier one.
 */
import { ExteriorType } from "../../src/modules/config/exteriorTypes";
import { gaining } from "../attributes";
import { companionRows, inWorld, memberOf } from "../companionRows";
import { pets } from "../companions";
import { passiveSkills } from "../passiveSkills";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Attribute ids, used as the first number of a pair; the pool below refers to all eight of them.
 */
const [ATTACK, LIFE, DEFENCE, PIERCE, HIT, DODGE, CRIT, TOUGH] = [1, 2, 3, 4, 5, 6, 7, 8];
/**
 * LOCK has the same value as ROLL + 1, which is how the material list below writes that item's id.
 * Changing ROLL or LOCK alone would leave the locking cost pointing at an item that is not defined
 * here.
 */
const [FOOD, BREAKTHROUGH, ROLL, BETTER_ROLL, LOCK, WHISTLE] = [
  17130002, 17140002, 17030001, 17040001, 17030002, 14740004,
];

/** What re-rolls bring: how well each goes with attack, defence and support. */
const pool = [
  ["利爪", "hupo", ATTACK, 60, [2, 0, 1]],
  ["撕咬", "duanyu", PIERCE, 24, [2, 0, 0]],
  ["突袭", "chongzhuang", ATTACK, 90, [2, 1, 1]],
  ["连扑", "jiyu", CRIT, 26, [2, 0, 1]],
  ["嗜血", "jianqi", ATTACK, 120, [2, 0, 0]],
  ["厚皮", "jinyi", DEFENCE, 26, [0, 2, 1]],
  ["蜷伏", "cangfeng", LIFE, 700, [0, 2, 1]],
  ["反刺", "longlin", TOUGH, 26, [1, 2, 0]],
  ["护主", "hushen", LIFE, 1100, [1, 2, 1]],
  ["不屈", "baishou", DEFENCE, 44, [0, 2, 0]],
  ["夜眼", "lingshi", HIT, 26, [1, 0, 2]],
  ["灵嗅", "muli", HIT, 40, [1, 0, 2]],
  ["轻盈", "yufeng", DODGE, 26, [1, 1, 2]],
  ["舔舐", "hantan", LIFE, 900, [0, 1, 2]],
  ["灵光", "guanxing", CRIT, 36, [1, 0, 2]],
  ["通人意", "heti", LIFE, 1300, [1, 1, 2]],
] as const;
/**
 * Pool skills take the classes 2200 to 2215 by position; new ones belong at the end so that
 * existing ids stay put.
 */
const POOL_CLASS = 2200;
/**
 * Place 0 gives 22000001 and place 15 gives 22150001. The row id in pet_skill_pool is a different
 * number, simply the place plus one.
 */
const poolSkill = (place: number): number => (POOL_CLASS + place) * 10_000 + 1;
/**
 * Random skills by quality, with 4 as the fallback for a quality not listed. The scores grow with
 * it: quality 3 has thresholds 600, 1000, 1400 and 1700, quality 6 reaches 3400. A full score of
 * 500 a cell matches the pool, where a fit of 2 is worth 200 + 150 × 2 = 500, a fit of 1 is worth
 * 350 and none 200.
 */
const CELLS: Readonly<Record<number, number>> = { 3: 4, 4: 5, 5: 6, 6: 8 };

/**
 * Uses the same builder as the partners, so kind, classes, item ids and points must all differ
 * from theirs. Equipment items, for instance, start at 17230011, ten after the partners' first.
 */
const common = companionRows({
  members: pets,
  kind: 61,
  title: "宠物",
  type: ExteriorType.Pet,
  firstClass: 2110,
  drill: { names: ["阵法", "阵眼"], firstClass: 2140 },
  tables: { stars: "pet_star", levels: "pet_position_level", equips: "pet_equip", talents: "pet_talent" },
  food: [
    { id: FOOD, name: "灵兽饼", icon: "pill", desc: "喷香的小饼，宠物们抢着吃。用于提升宠物阵位。" },
    { id: BREAKTHROUGH, name: "驯灵铃", icon: "token", desc: "摇一摇，宠物便懂你的心意。阵位每逢十级须以此突破。" },
  ],
  equipment: [
    ["灵项圈", "项圈银扣", "ring"],
    ["软鞍甲", "鞍甲皮料", "armour"],
    ["引路铃", "铃舌铜片", "token"],
    ["兽魂珠", "兽魂碎片", "pearl"],
  ],
  firstEquipItem: 17230011,
  firstPoint: 94850001,
  functions: { levels: 310, stars: 298, equips: 297 },
});
/**
 * Function 299 and the whistle are repeated in the materials below, where the three amounts stand
 * beside these three skills.
 */
const taught = passiveSkills(
  299,
  2155,
  [WHISTLE, 5],
  [
    ["召之即来", "jiyu", [[ATTACK, 90, "攻击"]]],
    ["形影不离", "hushen", [[LIFE, 1600, "生命"]]],
    [
      "万灵来朝",
      "baishou",
      [
        [ATTACK, 160, "攻击"],
        [LIFE, 2000, "生命"],
      ],
    ],
  ],
);
/**
 * The common roll is eaten one at a time over sixty steps of function 295. The lock and the better
 * roll have no such steps and just lead to 295; what a re-roll takes of each is set in blend.
 */
const stuff = materials([
  {
    id: WHISTLE,
    name: "骨哨",
    icon: "fang" as const,
    desc: "吹响它，便能领悟与宠物同行的心得。",
    eatenBy: { 299: [5, 10, 15] },
  },
  {
    id: ROLL,
    name: "洗灵露",
    icon: "elixir" as const,
    desc: "洗去宠物旧有的灵性，重新领悟技能。",
    eatenBy: { 295: Array.from({ length: 60 }, () => 1) },
  },
  { id: ROLL + 1, name: "定灵锁", icon: "seal", desc: "洗练时锁住一个技能，使它不被更改。", leadsTo: 295 },
  { id: BETTER_ROLL, name: "天灵露", icon: "potion", desc: "更纯的洗灵露，更容易领悟出好技能。", leadsTo: 295 },
]);

/** The pets: what they are and how they grow. */
export default {
  ...common,
  ...opens({
    310: { more: 2, uiName: "icon_zjm_chongwu.png" },
    299: {},
    330: {},
    311: {},
    312: {},
    313: {},
    298: {},
    297: {},
    296: {},
    295: {},
  }),
  pet: pets.map((member) => ({
    ...memberOf(member),
    res: `${inWorld(member)}`,
    randSkillCount: CELLS[member.quality] ?? 4,
    talk: member.says[0] ?? "",
  })),
  pet_skill_pool: pool.map(([, , , , grades], i) => ({
    id: i + 1,
    skill: [poolSkill(i), 1],
    fightingInfo: grades.map((grade) => [200 + 150 * grade, grade] as const),
  })),
  pet_score: [3, 4, 5, 6].map((quality) => ({
    quality,
    score: [0.3, 0.5, 0.7, 0.85].map((share) => Math.round(500 * (CELLS[quality] ?? 4) * share)),
  })),
  skill: [
    ...common.skill,
    ...taught.skill,
    ...pool.map(([name, icon, attrId, value], i) => ({
      id: poolSkill(i),
      name,
      icon,
      kind: 1,
      skillType: 1,
      ...gaining([[attrId, value]]),
    })),
  ],
  skill_active: taught.skill_active,
  item_material: [...common.item_material, ...stuff.item_material],
  mall: [...common.mall, ...stuff.mall],
  gate_supply: [...common.gate_supply, ...stuff.gate_supply],
  blend: [
    { id: 62001, note: "宠物普通洗练的花费", numbers: [ROLL, 1] },
    { id: 62002, note: "宠物高级洗练的花费", numbers: [BETTER_ROLL, 1] },
    { id: 62003, note: "洗练时锁定一个技能的花费", numbers: [LOCK, 1] },
    { id: 71002, note: "开服后多少秒可孵化宠物蛋", numbers: [0] },
    { id: 71003, note: "可立即孵化宠物蛋的VIP等级", numbers: [3] },
  ],
} satisfies Content;
