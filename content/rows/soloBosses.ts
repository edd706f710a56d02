/*
 * Defines the bosses of two solo maps, one personal and one from the story, with their monsters,
 * entry conditions and rewards. Both lists are merged into `rows`, which adds the map, a running
 * number and the monster id; `monsters` and `scene_copy_single_boss` are then built from those
 * same rows. A boss's `strength` does several jobs: it sets how strong the monster is, the level
 * needed to enter and the size of the rewards.
 */
import { STAMINA_PILL } from "../../src/modules/bossDungeon/bossItems";
import { SHOWN } from "../../src/modules/lilian/trials";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { PERSONAL_BOSSES, STORY_BOSSES } from "../../src/modules/single_boss/soloMaps";
import { copyMonster, copyMonsterId } from "../copyMonster";
import { CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What bosses leave that one meets alone, by the level of those whom they are a match for. */
const soloBossBrings = {
  // At level 15 this gives 1 gem, 2 + 3 = 5 stones, 30000 copper and 15 ingots. From level 50 on,
  // one stamina pill replaces the ingots.
  personal: (level: number): Item[] => [
    [CHOSEN_GEM, 1 + Math.floor(level / 30)],
    [STRENGTHENING_STONE, 2 + Math.floor(level / 4)],
    [COPPER, 2000 * level],
    level < 50 ? [BOUND_INGOT, level] : [STAMINA_PILL, 1],
  ],
  // Level 26 gives 5 scrolls, 2 refining stones and 65000 copper. Below level 10 the stone count
  // would be 0, and below 5 the scroll count too.
  story: (level: number): Item[] => [
    [SCROLL_OF_WISDOM, Math.floor(level / 5)],
    [REFINING_STONE, Math.floor(level / 10)],
    [COPPER, 2500 * level],
  ],
} as const;

interface Boss {
  readonly name: string;
  readonly model: number;
  /** The level of a player who is a match. */
  readonly strength: number;
  readonly line: string;
  /**
   * Left out, this and `needsMonthPass` become 0 in the exported row.
   */
  readonly era?: number;
  readonly needsMonthPass?: number;
}

const personal: readonly Boss[] = [
  { name: "守阶尸官", model: 5411, strength: 15, line: "来者，报上官阶！" },
  { name: "食金鼠王", model: 5409, strength: 21, line: "你的金子，归我了！" },
  { name: "红衣鬼嫁娘", model: 5412, strength: 28, line: "郎君，可是来迎亲的？" },
  { name: "赤鳞地蟒", model: 5402, strength: 36, needsMonthPass: 1, line: "嘶……热血的味道。" },
  { name: "镇海麒麟", model: 5406, strength: 46, line: "非礼勿取！" },
  { name: "幽冥大帅", model: 5407, strength: 58, era: 1, line: "三军听令，活捉此人！" },
];
/** Whoever has read the story knows them. */
const story: readonly Boss[] = [
  { name: "黑凶", model: 5413, strength: 26, line: "……饿……" },
  { name: "白凶", model: 5414, strength: 36, line: "符纸……揭开……" },
  { name: "紫僵", model: 5415, strength: 48, line: "百年一睡，被你惊醒。" },
  { name: "金甲旱魃", model: 5416, strength: 60, era: 1, line: "赤地千里，自我而始！" },
];
const FOLLOWER = 5302;

/**
 * Numbering runs on across both lists: personal bosses get 1 to 6 and story bosses 7 to 10. Adding
 * a personal boss therefore renumbers the story ones. The `true` passed for `occ` goes with
 * `isHard: true` in `monsters`; change number or difficulty in both places, or the row no longer
 * names its boss.
 */
const rows = [
  ...personal.map((boss) => ({ ...boss, mapId: PERSONAL_BOSSES, isStory: 0 })),
  ...story.map((boss) => ({ ...boss, mapId: STORY_BOSSES, isStory: 1 })),
].map((boss, i) => ({ ...boss, level: i + 1, occ: copyMonsterId(boss.mapId, i + 1, true) }));

/**
 * Story bosses stand alone and have half the toughness, 0.4 against 0.8. Each personal boss also
 * gets a follower of the same strength under the same number, but without `isBoss`.
 */
const monsters = rows.flatMap(({ mapId, level, name, model, strength, line, isStory }) => [
  copyMonster(mapId, level, model, {
    name,
    strength,
    isHard: true,
    isBoss: true,
    bossType: 3,
    lines: [line],
    toughness: isStory ? 0.4 : 0.8,
  }),
  ...(isStory
    ? []
    : [copyMonster(mapId, level, FOLLOWER, { name: "陪葬陶俑", strength, isHard: true, toughness: 0.5 })]),
]);

/**
 * The two maps differ only in id, name and `res`; type and music are fixed here for both.
 */
const scene = (id: number, name: string, res: number) => ({ id, name, res, type: 3, music: "scene_tomb" });

/** Bosses that everybody meets alone, a few times a day. */
export default {
  ...opens({ 61: {}, 1: {}, 901202: {} }),
  scene: [scene(PERSONAL_BOSSES, "个人首领", 1005), scene(STORY_BOSSES, "剧情粽子", 1002)],
  monster: monsters.flatMap(({ monster }) => monster),
  monster_res: monsters.flatMap((rows) => rows.monster_res),
  exterior: [5411, 5412, 5413, 5414, 5415, 5416].map((model) => ({ id: SHOWN + model, path: `still/${model}` })),
  scene_copy_single_boss: rows.map(({ mapId, occ, strength, era = 0, needsMonthPass = 0, isStory }) => ({
    mapId,
    occ,
    era,
    needsMonthPass,
    isStory,
    needLevel: strength,
    rewards: isStory ? soloBossBrings.story(strength) : soloBossBrings.personal(strength),
  })),
  erorr_code: [
    { code: 11051, text: "首领尚未复活" },
    { code: 11052, text: "开通月卡后可挑战" },
  ],
} satisfies Content;
