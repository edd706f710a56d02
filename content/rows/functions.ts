import type { Content } from "../table";

const LEVEL = 1;
const fromLevel = (level: number) => [[[LEVEL, level]]];

/** What a new player meets from the start or soon after. Every feature adds its own function beside its rows. */
export default {
  action_open: [
    { id: 101, name: "角色", group: [101, 101] },
    { id: 105, name: "背包", group: [105, 105], guideId: 900902 },
    { id: 900800, name: "回收" },
    { id: 517, name: "外观展示" },
    { id: 46, name: "闯关", openCond: fromLevel(2) },
    { id: 18999, name: "自动倒斗", openCond: fromLevel(6) },
  ],
} satisfies Content;
