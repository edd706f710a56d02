/*
 * Registers the controller, the panel's window and its tab, which carries the red point that the
 * controller sets.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { forMembers } from "../jiazu/forMembers";
import { ActivityFamilyNameCtr } from "./ActivityFamilyNameCtr";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

/**
 * 902275 has to agree in the window, its rule and the tab, or they no longer belong together.
 */
export default {
  controllers: [() => ActivityFamilyNameCtr.instance],
  windows: [[902275, PANEL, () => import("./ActivityFamilyNamePanel"), ATLASES, 1, 902275]],
  windowRules: { 902275: forMembers(902275) },
  tabs: [
    { enterFuncId: 85030, label: "扬名", icon: "btn_jiazu_yangming", panels: [[902275, "familyNameRP"]], place: 2 },
  ],
} satisfies Feature;
