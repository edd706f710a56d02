/*
 * Makes one daily payment offer for each riding system, numbered by its order in systems. Each
 * system starts one step further in what payBrings gives, and the top tier puts the system's own
 * advancer first.
 */
import { systems } from "../../src/modules/ride/systems";
import { payBrings } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

/**
 * The same three sums are written again in the payBrings calls below, so change them together.
 */
const AMOUNTS = [6, 30, 98];

export default {
  ...opens({ 111: {} }),
  blend: [
    {
      id: 39001,
      note: "座驾进阶提示的每日充值：阶段、开服天数、档位与道具",
      numbers: [1, 1, 3, systems.ride.advancer, 2, 2, 3, systems.ride.advancer],
    },
  ],
  day_pay: Object.values(systems).map(({ name, advancer }, i) => ({
    id: i + 1,
    amounts: AMOUNTS,
    rewards1: payBrings(6, i),
    rewards2: payBrings(30, i + 1),
    rewards3: [[advancer, 1] as const, ...payBrings(98, i + 2).slice(0, 3)],
    entry: [`${name}直升`, "ffea9f"],
    tip1: ["", "超值"],
    tip2: ["", "材料多多"],
    tip3: ["", `${name}直升1星`],
    shown1: ["bag", 1, 1],
    shown2: ["chest", 1, 1],
    shown3: ["pill", 1, 1],
    title1: "title_day1",
    title2: "title_day2",
    title3: "title_day3",
  })),
} satisfies Content;
