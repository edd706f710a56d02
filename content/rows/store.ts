/*
 * Fills the mall with gems and with elixirs that are paid for in herbs, and adds an opening, one
 * settings row and the hints on where things can be got. The elixir offers are worked out once
 * from grade and kind, then joined to the gems in a single list.
 */
import { HERBS } from "../../src/modules/xianfu/buildings";
import { wayIcons } from "../pictures/ways";
import { FIRST_ELIXIR, shopAsks } from "../plan/economy";
import { sold } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const GEMS = [40110001, 40210001, 40310001, 40410001, 40510001];
const DAILY = 1;

/** What the estate's herbs are worth: elixirs of three grades, a few of each kind a day. */
const ESTATE_SHOP = 27;
const elixirs = [
  { grade: 1, price: 150, fullPrice: 200, daily: 4 },
  { grade: 2, price: 400, fullPrice: 0, daily: 2 },
  { grade: 3, price: 1000, fullPrice: 0, daily: 1 },
] as const;
/**
 * Grade and kind form one offset shared by both ids: grade 2 of kind 3 is offer 27203 and item
 * FIRST_ELIXIR + 203. Kinds must stay below 100, or they would run into the next grade.
 */
const forHerbs = elixirs.flatMap(({ grade, price, fullPrice, daily }) =>
  [0, 1, 2, 3, 4, 5].map((kind) => ({
    id: ESTATE_SHOP * 1000 + grade * 100 + kind,
    itemId: FIRST_ELIXIR + grade * 100 + kind,
    count: 1,
    type: ESTATE_SHOP,
    child: 1,
    price: [HERBS, price],
    fullPrice,
    limit: [DAILY, daily],
  })),
);

export default {
  ...opens({ 902528: {} }),
  mall: [...GEMS.map((id) => sold(id, shopAsks.gem)), ...forHerbs],
  blend: [{ id: 310002, note: "节日小游戏：每日可购次数、每次的元宝", numbers: [5, 50] }],
  get_way: [
    { id: 1, icon: wayIcons.gates, text: "闯关", target: [46] },
    { id: 2, icon: wayIcons.role, text: "更换装备", target: [101] },
    { id: 3, icon: wayIcons.bag, text: "整理背包", target: [105] },
    { id: 4, icon: wayIcons.strengthening, text: "强化装备", target: [17] },
    { id: 500, icon: wayIcons.events, text: "游戏活动" },
  ],
} satisfies Content;
