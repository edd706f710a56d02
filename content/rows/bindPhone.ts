import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const COPPER = 90330001;
const LEVEL = 1;

export default {
  action_open: [
    { id: 524, name: "绑定手机", place: -2, keepFolded: 1, uiName: "btn_bangding.png", openCond: [[[LEVEL, 9]]] },
  ],
  action_login_reward: [
    {
      actionId: 524,
      isCommunity: 1,
      tipsAward: [
        [BOUND_INGOT, 100],
        [COPPER, 20000],
      ],
    },
  ],
} satisfies Content;
