/*
 * Fills the tables for a guild quiz answered by walking to one side: questions, scene, calendar
 * entry, rewards by place and rules text. Shared constants hold the tables together: QUIZ is both
 * activity and function, SCENE_TYPE joins scene and activity, and RULES joins the activity to its
 * help.
 */
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Stored in the column right, which means correct and not the side: 1 picks the first choice, a,
 * and 2 the second, b.
 */
const [LEFT, RIGHT] = [1, 2];
const [QUIZ, SCENE_TYPE, RANK_TYPE, RULES] = [472, 60, 3, 20921];

/**
 * The last field names the side of the correct choice, so swapping two choices means turning LEFT
 * into RIGHT, or back, as well.
 */
const questions = [
  ["四书中不包括哪一部？", "《大学》", "《诗经》", RIGHT],
  ["“围魏救赵”出自哪位军师？", "孙膑", "张良", LEFT],
  ["青铜是铜与哪种金属的合金？", "铁", "锡", RIGHT],
  ["罗盘中央的指针叫什么？", "天池磁针", "二十四山", LEFT],
  ["秦始皇陵在今天的哪座城市？", "西安", "洛阳", LEFT],
  ["“司南”最早的用途是？", "计时", "辨方向", RIGHT],
  ["五行之中，水克什么？", "火", "土", LEFT],
  ["古人所说的“三更”大约是几点？", "晚九点", "晚十一点至一点", RIGHT],
  ["马王堆汉墓出土的素纱单衣重约多少？", "不到一两", "三斤", LEFT],
  ["十二地支的第一位是？", "子", "寅", LEFT],
  ["“四灵”中守护北方的是？", "青龙", "玄武", RIGHT],
  ["越王勾践剑出土时的状态是？", "锋利如新", "锈蚀断裂", LEFT],
  ["“明器”指的是什么？", "宫灯", "陪葬器物", RIGHT],
  ["甲骨文多刻在什么上面？", "龟甲与兽骨", "竹简", LEFT],
  ["洛阳铲的铲头是什么形状？", "圆盘形", "半筒形", RIGHT],
  ["兵马俑最初是什么样子？", "彩绘的", "纯灰色的", LEFT],
  ["“封土”是指墓葬的哪一部分？", "墓上的土堆", "墓底的夯土", LEFT],
  ["八卦中代表天的是？", "坤", "乾", RIGHT],
  ["三星堆遗址位于哪里？", "四川", "甘肃", LEFT],
  ["“曾侯乙编钟”属于什么？", "礼乐器", "兵器", LEFT],
  ["楼兰古城靠近哪个湖泊？", "青海湖", "罗布泊", RIGHT],
  ["“金缕玉衣”用什么把玉片连起来？", "金丝", "丝线", LEFT],
  ["古代的“一炷香”大约多久？", "半个时辰", "两个时辰", LEFT],
  ["“黄肠题凑”用的主要是？", "柏木", "松木", LEFT],
  ["二十四节气中最先到来的是？", "立春", "冬至", LEFT],
  ["“长明灯”常见的燃料是？", "桐油", "油脂", RIGHT],
  ["《山海经》中的“烛龙”掌管什么？", "昼夜", "风雨", LEFT],
  ["敦煌莫高窟又叫什么？", "千佛洞", "万象窟", LEFT],
  ["“汗血宝马”来自哪里？", "大宛", "高丽", LEFT],
  ["古人以哪颗星辨认北方？", "启明星", "北极星", RIGHT],
] as const;

/** By place: the best guild, then those behind it. */
const places = [
  [[1, 1], 5],
  [[2, 2], 4],
  [[3, 3], 3],
  [[4, 10], 2],
] as const;

/**
 * Rewards follow from a place's worth: 5 for the first gives 200 bound ingots, 25 stones and 4
 * gems, 2 for places 4 to 10 gives 80, 10 and 1. A worth of 1 would list zero gems. The times and
 * points in the rules text are plain words that no constant here feeds.
 */
export default {
  ...opens({ [QUIZ]: { uiName: "btn_dati.png" } }),
  family_question: questions.map(([text, a, b, right]) => ({ text, a, b, right })),
  scene: [{ id: 3101, name: "问心堂", res: 1070, music: "scene_highland", type: SCENE_TYPE, isProtected: 1 }],
  activity_all: [
    {
      id: QUIZ,
      name: "帮会答题",
      time: "每日19:15-19:45",
      sceneType: SCENE_TYPE,
      picture: "dati",
      awards: [
        [BURIED_CHEST, 1],
        [CHOSEN_GEM, 2],
        [BOUND_INGOT, 100],
        [COPPER, 100_000],
      ] as const,
      action: 1,
      funcId: QUIZ,
      reminds: 1,
      remindsOf: QUIZ,
      ruleId: RULES,
      order: 10,
    },
  ],
  rank_email: places.map(([rankRange, worth]) => ({
    rankType: RANK_TYPE,
    rankRange,
    rewards: [
      [BOUND_INGOT, 40 * worth],
      [REFINING_STONE, 5 * worth],
      [CHOSEN_GEM, worth - 1],
    ] as const,
  })),
  rule_help: [
    {
      id: RULES,
      title: "帮会答题",
      text: "每题20秒，走到左侧或右侧作答。<br/>题目结束时站对一边，为帮会得10分，站错得2分。<br/>留在场中，每满一分钟可得挂机奖励，最多十分钟。<br/>结束时按帮会总分排名，奖励由邮件发放。",
    },
  ],
} satisfies Content;
