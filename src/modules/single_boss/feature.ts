/*
 * Registers the controller, two windows with the atlases they use and what happens on a win under
 * scene key 3. The panels are imported inside functions, so their code loads only when one is
 * called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { SingleBossCtrl } from "./SingleBossCtrl";

const ATLASES = ["common", "item", "singleboss"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => SingleBossCtrl.instance],
  windows: [
    [901201, PANEL, () => import("./SingleBossPanel"), ATLASES, 1, 1],
    [901202, PANEL, () => import("../zongzi/JuQingBossPanel"), ATLASES, 1, 901202],
  ],
  scenes: { 3: { won: CommonResultUtil.getResultJuqingZongzi } },
} satisfies Feature;
