/*
 * Describes the guild league: its map, the places fought over, its timetable, skills, guessing
 * rules and texts. The list of places is the source for the scene's npcs, the npc rows and the
 * battle rows, which find each other through ids made of a fixed base plus the area id. hasBoxes
 * decides for both npc and battle rows whether a place has a chest, so a battle row names a chest
 * only if its npc exists. Settings reach the module as blend rows under ids taken from its params.
 */
import {
  AREAS,
  BOX_AREAS,
  LARGE_AREA,
  LEAGUE,
  LEAGUE_MAP,
  LEAGUE_SCENE,
  P,
  STRONGHOLD,
  TREASURE,
} from "../../src/modules/jiazuGame/params";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { leagueBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * Area 2 gets base npc 5702 and, where it has a chest, npc 5722. The two ranges start 20 apart, so
 * area ids have to stay below 20 or bases would take the ids of chests.
 */
const [DRAWN, FIRST_NPC, FIRST_BOX] = [1030, 5700, 5720];
/**
 * Every level repeats all nine places, which makes 54 battle rows; they differ in level alone.
 */
const MATCHES = [1, 2, 3, 4, 5, 6];
const [BASE_MODEL, BOX_MODEL] = [4020, 4021];
/** Strongholds, and between them posts without a button: they are taken in passing. The bases are at both ends. */
const places: readonly (readonly [areaId: number, name: string, column: number, row: number])[] = [
  [2, "东北据点", 66, 14],
  [3, "东南据点", 66, 50],
  [LARGE_AREA, "大据点", 48, 32],
  [5, "西北据点", 30, 14],
  [6, "西南据点", 30, 50],
  [9, "南据点", 48, 54],
  [10, "北据点", 48, 10],
  [8, "西哨所", 30, 32],
  [11, "东哨所", 66, 32],
];
/**
 * True for the listed box areas and for places outside AREAS, the posts without a button. The cast
 * is there because includes on a narrowly typed array accepts only its own members, not any
 * number.
 */
const hasBoxes = (areaId: number): boolean =>
  BOX_AREAS.includes(areaId) || !(AREAS as readonly number[]).includes(areaId);
const BOMB = 59020001;
/**
 * The order pairs these with P.buffs by index; an id there without a partner here would get 0. It
 * also numbers the broadcasts 550 to 552, and 553 is already used for a captured place, so a
 * fourth buff needs that numbering changed.
 */
const buffs = [
  [270101, "神助·破军", "攻击提升30%", "pojun"],
  [270102, "神助·铁壁", "所受伤害降低30%", "tiebi"],
  [270103, "神助·回春", "持续恢复生命", "huichun"],
] as const;
/**
 * Shared by the three buff effects; their texts do not mention the duration.
 */
const SKILL_MS = 30_000;
const MINUTE = 60_000;

/**
 * Joined to the first stage text only.
 */
const guessing = "每场比赛开始前可为看好的帮会助威，猜中即得奖励；同一场对阵只能支持一方。";
/**
 * Each text takes the id P.stages plus its index, so the ids after P.stages have to be free. The
 * days agree with scene_limittime: two windows on days 2 and 4 for four points matches, two on day
 * 6 for the knockout rounds, one on day 7 for the final.
 */
const stages = [
  `每周一零点，天下战力最强的十二个帮会获得本周联赛资格。<br/>${guessing}`,
  "周二、周四举行四场积分赛，十二个帮会捉对厮杀，按积分排定座次。",
  "积分前八的帮会晋级，周六晚进行八进四、四进二的淘汰赛。",
  "周日晚，最后两个帮会争夺最强帮会之名。",
];

/** The strongest guilds of all servers fight for strongholds, week after week. */
export default {
  ...opens({ 85050: { uiName: "btn_caishe.png" } }),
  scene: [
    {
      id: LEAGUE_MAP,
      name: "帮会联赛",
      res: DRAWN,
      type: LEAGUE_SCENE,
      music: "scene_highland",
      reviveMs: 8000,
      npcs: places.map(([area, , column, row]) => [FIRST_NPC + area, [column, row], 0] as const),
    },
  ],
  npc: places.flatMap(([area, name]) => {
    // What the base and the chest of a place have in common; names, models and functions differ.
    const common = { scale: 1, distance: 150, icon: 0 };
    const base = { ...common, id: FIRST_NPC + area, model: BASE_MODEL, name, funcId: STRONGHOLD };
    const box = { ...common, id: FIRST_BOX + area, model: BOX_MODEL, name: "积分宝箱", funcId: TREASURE };
    // One or two rows for a place, flattened by flatMap. Taking the large area needs 8 seconds,
    // another place 5, opening a chest 3. The chests are not in the scene's npc list; their
    // position is given in the battle rows, 4 columns and 2 rows off the base, such as [70, 16]
    // for the base at [66, 14].
    return [
      { ...base, gatherMs: area === LARGE_AREA ? 8000 : 5000 },
      ...(hasBoxes(area) ? [{ ...box, gatherMs: 3000 }] : []),
    ];
  }),
  scene_family_battle: MATCHES.flatMap((level) =>
    places.map(([areaId, , column, row]) => ({
      mapId: LEAGUE_MAP,
      level,
      areaId,
      npcBase: FIRST_NPC + areaId,
      npcBasePos: [column, row],
      npcBox: hasBoxes(areaId) ? FIRST_BOX + areaId : 0,
      npcBoxPos: hasBoxes(areaId) ? [column + 4, row + 2] : [],
    })),
  ),
  activity_all: [
    {
      id: LEAGUE,
      name: "帮会联赛",
      time: "周二、周四、周六、周日21:00",
      sceneType: LEAGUE_SCENE,
      awards: leagueBrings.match,
      action: 1,
      funcId: LEAGUE,
      order: 10,
      picture: "liansai",
    },
  ],
  scene_limittime: [
    { id: 21, mapId: LEAGUE_MAP, weekdays: [2, 4, 6, 7], opens: [21, 0], closes: [21, 13] },
    { id: 22, mapId: LEAGUE_MAP, weekdays: [2, 4, 6], opens: [21, 15], closes: [21, 28] },
  ],
  family_battle_rank: [1, 2, 4, 8].map((rank) => ({ rank, reward: leagueBrings.place(rank) })),
  effect: buffs.map(([id, tips, desc, icon]) => ({ id, tips, desc, icon, effectType: 1, time: SKILL_MS })),
  skill: [
    {
      id: BOMB,
      name: "灵力爆发",
      icon: "leihuo",
      kind: 3,
      skillType: 1,
      cd: 20_000,
      damage: 100,
      spread: 300,
      warnType: 1,
      warnRange: 300,
      des: "引爆积蓄的灵力，片刻后重创身旁所有敌人。",
    },
  ],
  blend: [
    ...P.buffs.map((id, i) => ({ id, note: `联赛神助技能${i + 1}`, numbers: [buffs[i]?.[0] ?? 0] })),
    { id: P.rage, note: "神助技能消耗怒气", numbers: [30] },
    { id: P.bomb, note: "灵力爆发技能", numbers: [BOMB] },
    { id: P.spirit, note: "灵力爆发所需灵力", numbers: [3] },
    { id: P.preparation, note: "联赛备战毫秒数", numbers: [3 * MINUTE] },
    { id: P.guessCost, note: "竞猜一次：货币与数量", numbers: [BOUND_INGOT, 20] },
    { id: P.guesses, note: "每场竞猜次数", numbers: [3] },
    { id: P.guessReward, note: "猜中一次：货币与数量", numbers: [BOUND_INGOT, 50] },
    { id: P.guessLead, note: "竞猜提前开放毫秒数", numbers: [10 * MINUTE] },
    { id: P.scoreRewards, note: "积分赛奖励：物品与数量", numbers: leagueBrings.match.flat() },
    ...stages.map((stage, i) => ({ id: P.stages + i, note: `联赛赛程说明${i + 1}`, texts: [stage] })),
    { id: P.terrain, note: "联赛地形：备战、七号与一号营地不可进入", numbers: [1, 2, 3] },
  ],
  rule_help: [
    {
      id: 20922,
      title: "帮会联赛",
      text: "1. 每周由天下战力最强的12个帮会参赛，四场积分赛后前八晋级决赛圈。<br/>2. 每场备战3分钟，随后争夺据点与哨所，占领据点、开启宝箱、击败对手均可得分。<br/>3. 时间到时积分高者获胜，参战成员均有奖励。",
    },
    {
      id: 901811,
      title: "联赛战场",
      text: "1. 走近据点即可占领，占领后持续为帮会得分，大据点得分三倍。<br/>2. 东北、西南据点与东西哨所会出现积分宝箱。<br/>3. 每次复活为帮会增加1点怒气，30点怒气可施展一次神助技能。<br/>4. 战败3次可施展一次灵力爆发。",
    },
  ],
  broadcast: [
    ...buffs.map(([, tips, desc], i) => ({
      broadcastId: 550 + i,
      content: `我方施展${tips}，${desc}！`,
      chat: "",
      channel: [],
    })),
    { broadcastId: 553, chat: "#0#被#1#的#2#占领", channel: [4] },
    { broadcastId: 554, chat: "#0#的#1#在#2#开启了积分宝箱", channel: [4] },
  ],
  erorr_code: [
    { code: 50182, text: "帮会联赛尚未开始" },
    { code: 50184, text: "备战阶段，请在营地等候" },
    { code: 43290, text: "当前不在竞猜时间内" },
    { code: 43291, text: "竞猜次数不足" },
    { code: 43292, text: "不能同时支持双方" },
    { code: 43293, text: "该据点已由我方占领" },
    { code: 43294, text: "帮会怒气值不足" },
  ],
} satisfies Content;
