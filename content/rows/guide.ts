import type { Content } from "../table";

/** Triggers and completions, see the tutorial's conditions. */
const [TASK_DONE, GATE_IS, TARGET_THERE, TASK_UNDER_WAY, TASK_NOW] = [3, 4, 5, 6, 7];
const [TAPPED, GATE_REACHED, NOW_UNDER_WAY] = [1, 6, 8];
const [BELOW, ABOVE] = [1, 2];

/** What the steps point at. */
const TASK_LINE = 900901;
const BAG = 900902;
const CHALLENGE = 1;
const GO_SMELTING = 998;
const SMELT = 37;

const FIRST_TASK = "m1000010";
const FIRST_GATE = "m1000020";
const AFTER_FIRST_GATE = "m1000030";

export default {
  guide: [
    {
      id: 900301,
      triggers: [
        [TASK_NOW, FIRST_TASK],
        [TASK_DONE, FIRST_TASK],
        [TARGET_THERE, 0],
      ],
      completions: [
        [TAPPED, TASK_LINE],
        [NOW_UNDER_WAY, FIRST_GATE],
      ],
      target: TASK_LINE,
      arrow: ABOVE,
      talks: "1",
      talk: "任务完成啦！点一下这里，把奖励收好。",
      // Beside the words of the task, and above the gate that comes next.
      effectOffset: [140, 0],
      girlOffset: [0, -70],
      saves: [900301],
    },
    {
      id: 900302,
      triggers: [
        [TASK_UNDER_WAY, FIRST_GATE],
        [TARGET_THERE, 0],
      ],
      completions: [
        [TAPPED, CHALLENGE],
        [GATE_REACHED, 2],
      ],
      target: CHALLENGE,
      arrow: ABOVE,
      talks: "1",
      girlOffset: [40, 0],
      talk: "墓门已经打开，点击挑战，闯过第一关！",
      effectOffset: [0, 0],
      // The task's reward and the function that it opens are seen first.
      delay: 4200,
      saves: [900302],
    },
    {
      id: 900303,
      triggers: [
        [TASK_NOW, AFTER_FIRST_GATE],
        [TARGET_THERE, 0],
      ],
      completions: [[TAPPED, BAG]],
      target: BAG,
      arrow: ABOVE,
      locks: 1,
      talks: "1",
      talk: "墓里得来的宝贝都在背包里，打开看看吧。",
      effectOffset: [0, 0],
      delay: 1500,
      saves: [900303],
    },
    // A full bag is a reminder for every day.
    {
      id: 102720,
      triggers: [[TARGET_THERE, 0]],
      completions: [[TAPPED, GO_SMELTING]],
      target: GO_SMELTING,
      arrow: BELOW,
      effectOffset: [0, 0],
      next: 102730,
      saves: [102720],
    },
    {
      id: 102730,
      // By then there is something to smelt.
      triggers: [
        [GATE_IS, 3],
        [TARGET_THERE, 0],
      ],
      completions: [[TAPPED, SMELT]],
      target: SMELT,
      // What the furnace gives stays in view: she stands between the tabs and the way back.
      arrow: BELOW,
      girlOffset: [140, -38],
      talks: "1",
      talk: "用不上的装备都可以回收，换成强化自己的力量。",
      effectOffset: [0, 0],
      saves: [102730],
    },
    {
      id: 130300,
      triggers: [[TARGET_THERE, 0]],
      completions: [[TAPPED, CHALLENGE]],
      target: CHALLENGE,
      arrow: ABOVE,
      effectOffset: [0, 0],
      saves: [130300],
    },
  ],
} satisfies Content;
