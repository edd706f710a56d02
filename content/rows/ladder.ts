/*
 * Lays out the ladder: 21 grades with their scores, season and participation awards, the extra
 * ticket with its shop entry, and the mails and rules. Amounts come from ladderBrings, which is
 * exported so that other code can pay the same sums. Its functions count from 1, and the tables
 * pass them the list index plus one.
 */
import { LADDER, LADDER_MAP, LADDER_SCENE, P } from "../../src/modules/ladder/places";
import { BOUND_INGOT, COPPER, LADDER_HONOUR } from "../../src/modules/player/currencies";
import { BURIED_CHEST, CHOSEN_GEM, STRENGTHENING_STONE } from "../plan/economy";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

type Item = readonly [itemId: number, count: number];

/** What the ladder pays: for fights, by grade, for taking part, and by places at the end of a season. */
export const ladderBrings = {
  // A lost fight still pays, with 12 honour and 25,000 copper. The activity entry shows the
  // winner's amounts.
  fight: (hasWon: boolean): Item[] => [
    [LADDER_HONOUR, hasWon ? 30 : 12],
    [COPPER, hasWon ? 60_000 : 25_000],
  ],
  day: (grade: number): Item[] => [[LADDER_HONOUR, 40 + 10 * grade]],
  // The chest comes with the first step of a new emblem, at grades 4, 7, 10 and so on: one at
  // grade 4, two at 7 and 10, four at 19. Grade 1 would match as well, but the grade table gives
  // it an empty list, since nobody is promoted into it.
  promotion: (grade: number): Item[] => [
    [BOUND_INGOT, 20 + 10 * grade],
    [LADDER_HONOUR, 50 + 20 * grade],
    ...(grade % 3 === 1 ? [[BURIED_CHEST, Math.ceil(grade / 6)] as const] : []),
  ],
  joins: (step: number): Item[] => [
    [BOUND_INGOT, 10 * step],
    [STRENGTHENING_STONE, 5 * step],
  ],
  // From 1020 ingots and 1700 honour at tier 1 down to 120 and 200 at tier 6. Only chests and gems
  // have a lower bound; a seventh tier would make the other two negative.
  rank: (tier: number): Item[] => [
    [BOUND_INGOT, 1200 - 180 * tier],
    [LADDER_HONOUR, 2000 - 300 * tier],
    [BURIED_CHEST, Math.max(1, 7 - tier)],
    [CHOSEN_GEM, Math.max(1, 9 - tier)],
  ],
} as const;

const TICKET = 20732001;
/**
 * The shop number is also the leading part of the mall id, 20 * 1000 + 50 = 20050, and DAILY goes
 * with the limit of 3 tickets.
 */
const [HONOUR_SHOP, DAILY] = [20, 1];
const FUNCTION = 1;
const RULES = 902001;

const emblems = ["青铜", "白银", "黄金", "白金", "钻石", "宗师", "王者"];
/**
 * Lowest grade first, three steps to an emblem. The index gives the icon, so grades 4 to 6 share
 * icon 2, and the score grows faster than the grade: 48 for grade 1, 104 for grade 2, 2688 for
 * grade 21.
 */
const grades = emblems.flatMap((emblem) => ["三阶", "二阶", "一阶"].map((step) => `${emblem}${step}`));

/** Places at the end of a season. */
const tiers = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 20],
  [21, 50],
] as const;
/**
 * These rows share tianti_award with the season tiers, whose ids are 1 to 6. Starting at 11 leaves
 * room for ten tiers.
 */
const joins = [2, 4, 6, 8, 10];
const FIRST_JOIN_AWARD = 11;

const ticket = materials([
  {
    id: TICKET,
    name: "天梯令",
    icon: "token",
    desc: "免费次数用完后，持此令可再登一次天梯。",
    leadsTo: LADDER,
    ware: null,
    getWays: [500],
  },
]);

/** Fights against players of all servers, in seasons. */
export default {
  ...opens({ [LADDER]: { uiName: "btn_tianti.png" } }),
  ...ticket,
  tianti: grades.map((name, i) => ({
    id: i + 1,
    name,
    score: 44 * (i + 1) + 4 * (i + 1) ** 2,
    icon: `ladder/icon_QL_icon_${Math.floor(i / 3) + 1}.png`,
    daily: ladderBrings.day(i + 1),
    promotion: i === 0 ? [] : ladderBrings.promotion(i + 1),
  })),
  tianti_award: [
    ...tiers.map((range, i) => ({ id: i + 1, range, rankRewards: ladderBrings.rank(i + 1) })),
    ...joins.map((count, i) => ({ id: FIRST_JOIN_AWARD + i, joins: count, joinRewards: ladderBrings.joins(i + 1) })),
  ],
  scene: [{ id: LADDER_MAP, name: "天梯", res: 1008, type: LADDER_SCENE, music: "scene_tomb" }],
  activity_all: [
    {
      id: LADDER,
      name: "天梯",
      time: "每到整点与半点，各25分钟",
      sceneType: LADDER_SCENE,
      picture: "tianti",
      awards: ladderBrings.fight(true),
      order: 10,
      action: FUNCTION,
      funcId: LADDER,
    },
  ],
  daily_mode: [{ id: 20, icon: "tianti", isCounted: 1, go: 1, target: LADDER, funcId: LADDER, name: "天梯" }],
  mall: [
    {
      id: HONOUR_SHOP * 1000 + 50,
      itemId: TICKET,
      count: 1,
      type: HONOUR_SHOP,
      child: 1,
      price: [LADDER_HONOUR, 60],
      limit: [DAILY, 3],
    },
  ],
  blend: [
    { id: P.ticket, note: "天梯：门票", numbers: [TICKET] },
    { id: P.places, note: "天梯：上榜人数", numbers: [50] },
  ],
  email: [
    {
      id: 2002,
      title: "天梯赛季奖励",
      content: `本赛季已经落幕，你的最终排名为第<span style="color:#ffd592">#0#</span>名，奖励已随信附上。<br/><br/>新赛季已经开启，再攀高峰。`,
    },
    {
      id: 2003,
      title: "天梯晋级奖励",
      content: `恭喜晋升<span style="color:#ffd592">#0#</span>，奖励已随信附上。`,
    },
    {
      id: 2006,
      title: "天梯每日奖励",
      content: `你在天梯的段位为<span style="color:#ffd592">#0#</span>，今日的荣誉已随信附上。`,
    },
  ],
  rule_help: [
    {
      id: RULES,
      title: "天梯",
      text: "1. 每到整点与半点开放，各25分钟，匹配各服战力相近的对手。<br/>2. 每日5次免费，用完后可消耗天梯令。<br/>3. 胜得30积分，负得5积分，积分达到上限即晋升段位，晋级奖励由邮件发送。<br/>4. 每日参与满次可领奖励；每赛季14天，赛季结束按排名发奖，积分重置。",
    },
  ],
} satisfies Content;
