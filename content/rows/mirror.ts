/*
 * Supplies the tables of a copy with ten waves, the weapons that are improved for it, its ranking
 * and two sets of opening entries. Monsters and weapon rows are generated first, and the export
 * then spreads them over the tables that need them. The weapon rows serve two editions, the second
 * with another jump target and doubled points. `mirrorBrings` is exported, so other modules can
 * pay out by the same formulas that fill the tables here.
 */
import { ACTIVITY_END, MIRROR_IRON, MIRROR_MAP, MIRROR_RANK, MIRROR_SCENE } from "../../src/modules/gutongjing/mirror";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What the bronze mirror gives to those who come out of it. */
export const mirrorBrings = {
  /** In all, for having come so far. */
  wave: (wave: number, iron: number): Item[] => [
    [iron, wave],
    [COPPER, 30_000 * wave],
    [REFINING_STONE, wave],
    ...(wave >= 5 ? ([[CHOSEN_GEM, Math.floor(wave / 5)]] as const) : []),
  ],
  /** Of a zone that the player has backed. */
  backed: [
    [BOUND_INGOT, 50],
    [COPPER, 50_000],
  ] as Item[],
  // Tier 1 brings 5 chests and 500 bound ingots, tier 5 brings 1 and 100. Only the chests have a
  // lower bound: a sixth tier would get 0 ingots and a seventh a negative count.
  rank: (tier: number): Item[] => [
    [BURIED_CHEST, Math.max(1, 6 - tier)],
    [BOUND_INGOT, 600 - 100 * tier],
  ],
  top: [
    [BURIED_CHEST, 1],
    [CHOSEN_GEM, 2],
    [BOUND_INGOT, 300],
  ] as const,
} as const;

/**
 * CLASS leaves room for the level in a skill id: weapon 2601 at level 3 becomes 26010003. The
 * effect rows use the bare product, 26010000, once for each weapon.
 */
const [WAVES, LEVELS, CLASS, ACTIVE] = [10, 5, 10_000, 3];
/**
 * Target for the iron and for the weapons of the first edition; the second edition's rows replace
 * it with 81100.
 */
const ENTRANCE = 81000;
/** The fire of a cast, as skills show it. */
const BLAST = 8;

/** Who steps out of the mirror, and with whom. */
const lords = [
  ["镜中影将", 5407, "你看见的，是谁？"],
  ["碎面鬼母", 5405, "把你的脸，留在镜里。"],
  ["青铜傀王", 5408, "镜门已开，回不去了。"],
  ["逆鳞镜蛇", 5402, "嘶……两个你，都归我。"],
  ["照骨麒麟", 5406, "照见真形者，死。"],
] as const;

/**
 * Passed to both monsters of each wave by its short name.
 */
const isHard = true;
const waves = Array.from({ length: WAVES }, (_, i) => i + 1);
/**
 * Each wave makes two monsters, a lord and a reflection, which share map and wave and differ by
 * the boss flag. The copy's rows look them up with the same three values through `copyMonsterId`,
 * so the flag must agree in both places. The reflection is listed twice there, which makes three
 * monsters in a wave.
 */
const monsters = waves.flatMap((wave) => {
  // Five lords serve ten waves, so wave 6 starts again with the first. The remainder always hits
  // an entry; the fallback is there for the type checker.
  const [name, model, line] = lords[(wave - 1) % lords.length] ?? lords[0];
  // Rises from 59 in the first wave to 86 in the tenth.
  const strength = 56 + 3 * wave;
  return [
    copyMonster(MIRROR_MAP, wave, model, { name, strength, isHard, isBoss: true, toughness: 0.6, lines: [line] }),
    copyMonster(MIRROR_MAP, wave, 5302, { name: "镜中倒影", strength, isHard, toughness: 0.5 }),
  ];
});

/** The weapons by groups: they strike by themselves in the copy. */
const weapons = [
  [1, 2601, "洛阳火雷", "leihuo", "掷出火雷，震碎身旁的倒影"],
  [1, 2602, "猛火油柜", "lianhuan", "火油泼洒，灼烧身旁的敌人"],
  [2, 2603, "飞虎爪", "chuanyun", "铁爪横扫，撕裂身旁的敌人"],
  [2, 2604, "机关连弩", "jianqi", "连弩齐发，箭雨覆盖四周"],
  [3, 2605, "辟邪古镜", "tiangang", "以镜破镜，反照一切邪影"],
  [3, 2606, "犀角灯", "xuanbing", "灯火照幽，令鬼影无处遁形"],
] as const;

/**
 * Shared by the weapon rows and the skills, so that each level that can be bought also has its
 * skill.
 */
const levels = Array.from({ length: LEVELS }, (_, i) => i + 1);
/**
 * Six weapons with five levels give 30 rows. Level 3 is worth 600 points and costs 6 iron; in the
 * second edition it is worth 1200 at the same cost.
 */
const weaponRows = weapons.flatMap(([type, pureId]) =>
  levels.map((level) => ({
    skillId: pureId * CLASS + level,
    type,
    jump: ENTRANCE,
    point: 200 * level,
    cost: [[MIRROR_IRON, 2 * level]] as const,
  })),
);

/** The second edition opens and closes by the server's calendar; 81010 ends the first one. */
const byCalendar = [
  [81010, "古铜镜结束"],
  [81100, "古铜镜盛会", "btn_gutongjing.png"],
  [81101, "盛会武器"],
  [81102, "盛会排行"],
  [81110, "古铜镜盛会结束"],
  [ACTIVITY_END, "古铜镜盛会时间"],
] as const;

/**
 * First and last place of each tier, adjoining so that no place falls between two. The position
 * plus one is the tier given to `mirrorBrings.rank`.
 */
const FIRST_TIERS = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 9999],
] as const;

/** A mirror in which the strongest of all servers see themselves. */
const opened = opens({
  81000: { uiName: "btn_gutongjing.png" },
  82000: { uiName: "btn_gutongjing.png" },
  81001: {},
  81002: {},
  81003: {},
  81004: {},
});

/**
 * The later `action_open` key replaces the one that comes with `opened`, so its rows are spread
 * into the new list again; without that the first edition's entries would be lost.
 */
export default {
  ...opened,
  ...materials([
    {
      id: MIRROR_IRON,
      name: "镜铁",
      icon: "ore",
      leadsTo: ENTRANCE,
      ware: null,
      desc: "从古铜镜中剥落的铁片，可用来打磨武器。",
    },
  ]),
  action_open: [
    ...opened.action_open,
    ...byCalendar.map(([id, name, uiName = ""]) => ({
      id,
      name,
      uiName,
      isActivity: 1,
      group: id === 81100 ? [81100, 81100, 81101, 81102] : [],
    })),
  ],
  scene: [{ id: MIRROR_MAP, name: "古铜镜", res: 1008, type: MIRROR_SCENE, music: "scene_tomb" }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  scene_copy_gutongjing: waves.map((ware) => ({
    ware,
    awardTips: mirrorBrings.wave(ware, MIRROR_IRON),
    monsters: [copyMonsterId(MIRROR_MAP, ware, true), ...Array<number>(2).fill(copyMonsterId(MIRROR_MAP, ware))],
  })),
  gutongjing_skill: weaponRows,
  gutongjing_skill_activity: weaponRows.map((row) => ({ ...row, jump: 81100, point: 2 * row.point })),
  skill: weapons.flatMap(([, pureId, name, icon, what]) =>
    levels.map((level) => ({
      id: pureId * CLASS + level,
      name,
      icon,
      kind: ACTIVE,
      skillType: 1,
      cd: 15_000,
      damage: 100 + 60 * level,
      des: `${what}，造成${100 + 60 * level}%攻击的伤害。`,
    })),
  ),
  skill_effect: weapons.map(([, pureId]) => ({ id: pureId * CLASS, effects: [BLAST], lifeKind: 1 })),
  rank_type: [{ id: MIRROR_RANK, name: "古铜镜" }],
  rank_email: FIRST_TIERS.map((rankRange, i) => ({
    rankType: MIRROR_RANK,
    rankRange,
    rankCondition: 1,
    rewards: mirrorBrings.rank(i + 1),
  })),
  blend: [
    { id: 97005, note: "古铜镜登顶奖励：物品与数量", numbers: mirrorBrings.top.flat() },
    { id: 99007, note: "战区重分：星期、时、分", numbers: [1, 5, 0] },
    { id: 99008, note: "战区名称", texts: ["青龙", "白虎", "朱雀", "玄武"] },
    { id: 99009, note: "战区图片", texts: ["zq_qinglong", "zq_baihu", "zq_zhuque", "zq_xuanwu"] },
    { id: 120002, note: "古铜镜常规赛结束于开服第几日", numbers: [10] },
  ],
  erorr_code: [{ code: 50203, text: "只能查看本战区玩家" }],
  rule_help: [
    {
      id: 901230,
      title: "古铜镜",
      text: "1. 每日可入镜2次，逐波击败镜中之主，倒下或超时即结束。<br/>2. 最高通关波数与武器积分之和计入全服排行，每周一凌晨5点重置波数。<br/>3. 用镜铁打磨武器，武器会在镜中自行出手。<br/>4. 每日可为一个战区助威，次日领取奖励。",
    },
  ],
} satisfies Content;
