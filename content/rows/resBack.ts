/*
 * Lists the activities of the day before whose rewards can be bought back, with the price, the
 * deed that is counted, how many times, and what comes back. The rule text is written by hand: its
 * half price from SVIP4 and its midnight turn stand in no other row here, so a change to them must
 * be made in the text too.
 */
import { REFINING_STONE, SCROLL_OF_WISDOM, STRENGTHENING_STONE } from "../plan/economy";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const COPPER = 90330001;
/**
 * Ids start again at 1 within each kind, so a row is known only by kind and id together.
 */
const [ACTIVITIES, EXERCISES] = [1, 2];

export default {
  ...opens({ 243: {} }),
  rule_help: [
    {
      id: 23117,
      title: "资源找回",
      text: "1. 前一日未完成的活动，可用元宝找回奖励。<br/>2. SVIP4及以上半价找回。<br/>3. 每日零点更新，逾期不可再找回。",
    },
  ],
  retrieve: [
    {
      kind: ACTIVITIES,
      id: 1,
      name: "副本试炼",
      price: 30,
      deed: "copy",
      times: 4,
      funcId: 341,
      rewards: [
        [COPPER, 20_000],
        [REFINING_STONE, 2],
      ],
    },
    {
      kind: ACTIVITIES,
      id: 2,
      name: "首领讨伐",
      price: 40,
      deed: "boss",
      times: 3,
      funcId: 61,
      rewards: [
        [STRENGTHENING_STONE, 8],
        [REFINING_STONE, 3],
      ],
    },
    {
      kind: ACTIVITIES,
      id: 3,
      name: "家园劳作",
      price: 20,
      deed: "estateHarvest",
      times: 3,
      funcId: 116,
      rewards: [[COPPER, 30_000]],
    },
    {
      kind: EXERCISES,
      id: 1,
      name: "闯关历练",
      price: 15,
      deed: "gate",
      times: 5,
      funcId: 46,
      rewards: [[SCROLL_OF_WISDOM, 2]],
    },
    {
      kind: EXERCISES,
      id: 2,
      name: "强化历练",
      price: 10,
      deed: "strengthen",
      times: 5,
      funcId: 17,
      rewards: [[STRENGTHENING_STONE, 4]],
    },
  ],
} satisfies Content;
