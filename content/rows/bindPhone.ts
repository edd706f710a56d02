/*
 * Opens entry 524 and gives its login reward, 100 bound ingots and 20,000 copper, under the same
 * id.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const COPPER = 90330001;

export default {
  ...opens({ 524: { place: -2, keepFolded: 1, uiName: "btn_bangding.png" } }),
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
