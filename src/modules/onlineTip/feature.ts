/*
 * Registers the three online tips as windows, each with a loader of its own. The ids come from
 * onlineTips, so registration doesn't pull in the views.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { GUILD_TIP, ONLINE_TIP, SPOUSE_TIP } from "./onlineTips";

const ATLASES = ["common", "top", "left_top"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [
    [ONLINE_TIP, PANEL, () => import("./CompOnlineTip"), ATLASES, 0, 0],
    [GUILD_TIP, PANEL, () => import("./CompOnlineTipJiazu"), ATLASES, 0, 0],
    [SPOUSE_TIP, PANEL, () => import("./CompQingyuanTip"), ATLASES, 0, 0],
  ],
} satisfies Feature;
