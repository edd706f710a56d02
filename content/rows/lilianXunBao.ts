/*
 * Opens the trial hunt and lists it among the daily modes, uncounted, with itself as target.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

const TRIAL_HUNT = 20420;

export default {
  ...opens({ [TRIAL_HUNT]: {} }),
  daily_mode: [
    { id: 40, icon: "xunbao", isCounted: 0, go: 1, target: TRIAL_HUNT, funcId: TRIAL_HUNT, name: "试炼寻宝" },
  ],
} satisfies Content;
