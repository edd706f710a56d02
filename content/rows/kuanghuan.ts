/*
 * Fills an event in which tasks earn dice, and a board of twelve fields holds the rewards. Daily
 * and limited tasks are kept in separate tables, each numbered from 1 by list position, and that
 * position also sets the ingots paid.
 */
import { itemIcon } from "../pictures/items";
import { activityRows } from "../plan/activities";
import { BURIED_CHEST, CHOSEN_GEM, REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import type { Content } from "../table";

/**
 * DICE is both the id of the item defined below and the reward in the two task tables.
 */
const [BOUND_INGOT, COPPER, DICE] = [90240001, 90330001, 18242402];

/** [deed, text, how often, dice] */
const daily = [
  ["login", "今日登录游戏", 1, 1],
  ["kill", "今日击败怪物50只", 50, 1],
  ["gate", "今日闯过3关", 3, 2],
  ["boss", "今日击败首领1次", 1, 2],
] as const;
/** [deed, text, how often, hours; 0 for as long as the revelry lasts] */
const limited = [
  ["strengthen", "强化装备30次", 30, 48],
  ["copy", "通关副本5次", 5, 72],
  ["gate", "闯过20关", 20, 0],
  ["kill", "击败怪物1000只", 1000, 0],
  ["boss", "击败首领10次", 10, 0],
] as const;
/**
 * The order is the order of the field ids, 1 to 12, so moving an entry moves its reward on the
 * board.
 */
const fields = [
  [COPPER, 20_000],
  [STRENGTHENING_STONE, 10],
  [BOUND_INGOT, 50],
  [SCROLL_OF_WISDOM, 5],
  [COPPER, 50_000],
  [REFINING_STONE, 5],
  [CHOSEN_GEM, 1],
  [STRENGTHENING_STONE, 20],
  [BOUND_INGOT, 100],
  [COPPER, 80_000],
  [REFINING_STONE, 8],
  [BURIED_CHEST, 1],
] as const;

/**
 * The daily tasks pay 10, 20, 30 and 40 ingots and six dice in all. The limited ones pay 60 to 140
 * ingots, with a gem and two dice each.
 */
export default {
  ...activityRows({ 272: { place: 52, uiName: "btn_kuanghuan.png" }, 27260: {}, 27250: {}, 27270: {} }),
  item_material: [
    {
      id: DICE,
      name: "骰子",
      desc: "全民狂欢期间掷骰寻宝所用。",
      stack: 9999,
      icon: itemIcon("pearl"),
      quality: 4,
      getWays: [500],
    },
  ],
  revelry_task: daily.map(([deed, text, need, dice], i) => ({
    taskID: i + 1,
    text,
    deed,
    need,
    rewards: [[DICE, dice] as const, [BOUND_INGOT, 10 * (i + 1)] as const],
  })),
  limit_task: limited.map(([deed, text, need, hours], i) => ({
    taskID: i + 1,
    text,
    deed,
    need,
    hours,
    rewards: [[BOUND_INGOT, 60 + 20 * i] as const, [CHOSEN_GEM, 1] as const, [DICE, 2] as const],
  })),
  revelry_field: fields.map((reward, i) => ({ id: i + 1, rewards: [reward] })),
  blend: [
    {
      id: 272001,
      note: "全民狂欢每日豪礼：道具与数量",
      numbers: [BOUND_INGOT, 88, COPPER, 50_000, STRENGTHENING_STONE, 10],
    },
  ],
} satisfies Content;
