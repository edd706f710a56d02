/*
 * Builds a copy of thirty waves with its monsters, rewards, rank mail and texts, along with the
 * targets that teams can choose. Monster rows are made by copyMonster, while scene_copy_team
 * refers to them through copyMonsterId, so both must be given the same copy and wave. Waves count
 * from 1 throughout, which the rewards and the choice of lords rely on.
 */
import { MIRROR_MAP } from "../../src/modules/gutongjing/mirror";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { TEAM_TOMB } from "../../src/modules/teamacient/teamTomb";
import { WAVE_COPY, WAVE_RANK, WAVE_TICKET } from "../../src/modules/teamBattle/targets";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { BURIED_CHEST, REFINING_STONE, STRENGTHENING_STONE } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What a team wins in the copy of waves: with each wave, and by its place among all. */
const teamWavesBring = {
  // Wave 20 brings 21000 copper, 1 + 5 = 6 strengthening stones and 4 refining stones. The last
  // come only with every fifth wave, which also keeps wave / 5 a whole number.
  wave: (wave: number): Item[] => [
    [COPPER, 3000 + 900 * wave],
    [STRENGTHENING_STONE, 1 + Math.floor(wave / 4)],
    ...(wave % 5 === 0 ? ([[REFINING_STONE, wave / 5]] as const) : []),
  ],
  // Tiers count from 1 for the best: the first gets 4 chests and 250 ingots, the fourth 1 and 100.
  // Chests never drop below 1, but ingots have no such floor and reach 0 at tier 6, so more rank
  // ranges would need another formula.
  rank: (tier: number): Item[] => [
    [BURIED_CHEST, Math.max(1, 5 - tier)],
    [BOUND_INGOT, 300 - 50 * tier],
  ],
  shown: [
    [REFINING_STONE, 1],
    [STRENGTHENING_STONE, 1],
    [COPPER, 5000],
  ] as Item[],
} as const;

const SKY_EYE = 2372;
/**
 * GUARDS is how often the common monster's id is repeated in a wave, ahead of its one lord; the
 * monster itself is defined just once per wave.
 */
const [WAVES, GUARDS] = [30, 3];
const LORD = 5404;

/** Who leads the dead along the old road, wave after wave. */
const lords = [
  ["引尸道人", 5403, "都跟上，别掉队！"],
  ["断戟尸将", LORD, "此路……不通！"],
  ["提灯尸母", 5405, "灯往哪儿照，它们就往哪儿走。"],
  ["镇道石犼", 5401, "踏过此界者，留命。"],
] as const;

const waves = Array.from({ length: WAVES }, (_, i) => i + 1);
/**
 * Each wave yields two results, the common monster and then the lord. Both hold monster and
 * monster_res rows, which the export collects into separate tables.
 */
const monsters = waves.flatMap((wave) => {
  // The lords take turns: waves 1, 5 and 9 have the first, wave 30 the second. The index stays
  // between 0 and 3, so the fallback is not reached.
  const [name, model, line] = lords[(wave - 1) % lords.length] ?? lords[0];
  // Runs from 28 at wave 1 to 86 at wave 30, and the common monster shares it with the lord.
  const strength = 26 + 2 * wave;
  return [
    copyMonster(WAVE_COPY, wave, 3004, { name: "古道行尸", strength, toughness: 0.4 }),
    copyMonster(WAVE_COPY, wave, model, { name, strength, isBoss: true, isHard: true, toughness: 0.45, lines: [line] }),
  ];
});

/**
 * The place of a title sets its level and its rebirth: levels 1 to 4 get 0, 101, 201 and 301.
 */
const titles = ["初窥", "洞微", "通幽", "天启"];

/** Teams, and the copy that only they can enter. */
export default {
  ...opens({ 43: {} }),
  ...materials([{ id: WAVE_TICKET, name: "尸潮令", desc: "使用后，今日尸潮古道次数+1。", icon: "scroll", ware: null }]),
  scene: [{ id: WAVE_COPY, name: "尸潮古道", res: 1016, type: 9, music: "scene_tomb" }],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  scene_copy_team: waves.map((wave) => ({
    wave,
    shown: teamWavesBring.shown,
    rewards: teamWavesBring.wave(wave),
    monsters: [...Array<number>(GUARDS).fill(copyMonsterId(WAVE_COPY, wave)), copyMonsterId(WAVE_COPY, wave, true)],
    skipMs: 12_000,
  })),
  team_target: [
    { sceneID: WAVE_COPY, level: 1, name: "尸潮古道", sceneTypeEx: 9 },
    { sceneID: TEAM_TOMB, level: 1, name: "组队古墓", sceneTypeEx: 33 },
    ...titles.map((title, i) => ({
      sceneID: SKY_EYE,
      level: i + 1,
      name: "天眼试炼",
      title,
      sceneTypeEx: 64,
      rebirth: 100 * i + (i > 0 ? 1 : 0),
    })),
    { sceneID: MIRROR_MAP, level: 1, name: "古铜镜" },
  ],
  rank_type: [{ id: WAVE_RANK, name: "尸潮古道" }],
  rank_email: [
    [1, 1],
    [2, 3],
    [4, 10],
    [11, 50],
  ].map((rankRange, i) => ({
    rankType: WAVE_RANK,
    rankRange,
    rankCondition: 1,
    rewards: teamWavesBring.rank(i + 1),
  })),
  blend: [
    { id: 10705, note: "队伍集齐后几秒进入副本", numbers: [5] },
    { id: 10712, note: "组队邀请保留多久（毫秒）", numbers: [60_000] },
    { id: 10714, note: "尸潮古道结算时至少显示的波数", numbers: [1] },
    { id: 64001, note: "尸潮古道入口展示的怪物", numbers: [copyMonsterId(WAVE_COPY, 2, true)] },
    { id: 88012, note: "情缘光环：属性与数值", numbers: [16, 0.05, 19, 0.05] },
  ],
  erorr_code: [
    { code: 25509, text: "您已不在队伍中" },
    { code: 50200, text: "三名队员同属一个家族时，通关成绩计入家族排行" },
    { code: 50221, text: "队伍或玩家已离开" },
    { code: 50222, text: "队伍已满员" },
    { code: 50223, text: "只有队长可以操作" },
    { code: 50224, text: "有队员正在战斗中，请稍后再试" },
    { code: 50225, text: "已在队伍中" },
  ],
  rule_help: [
    {
      id: 20024,
      title: "尸潮古道",
      text: "1. 每日可挑战2次，每天凌晨5点重置。<br/>2. 三人一队，3分钟内击退的尸潮越多，奖励越丰厚。<br/>3. 在规定时间内击败首领，可直接跳过2波。<br/>4. 队中有伴侣或同家族队友时，全队获得光环加成。<br/>5. 每周一凌晨5点按最高波数发放排行奖励。",
    },
  ],
} satisfies Content;
