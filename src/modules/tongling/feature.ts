import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { Way } from "../core/windowRules";
import { ENTRY, PAGES, RANK, SKINS, TASKS } from "./functions";
import { PsychicCtrl } from "./PsychicCtrl";
import { PsychicModel } from "./PsychicModel";

const atlases = (...names: readonly string[]): readonly string[] => names.map((name) => `res/atlas/${name}.atlas`);
const ATLASES = atlases("common", "item", "ride", "immortal", "partner_star", "right_top", "tongling");

/** All functions of the companion lead to their pages, or while it hasn't come to what brings it. */
const lead: Way = (funcId, param) => {
  const target = PsychicModel.instance.getOpenFuncId(funcId);
  BottomTabCtrl.instance.openTabByPanel(GlobalData.getPanelIDByFuncID(target), param);
  return 0;
};

export default {
  controllers: [() => PsychicCtrl.instance],
  windows: [
    [901600, PANEL, () => import("./PsychicTaskPanel"), ATLASES, 1, TASKS],
    [901601, PANEL, () => import("./PsychicRefinePanel"), ATLASES, 1, SKINS],
    [901602, PANEL, () => import("./PsychicRankPanel"), ATLASES, 1, RANK],
    [1020, DIALOG, () => import("./PsychicAwakePanel"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: TASKS, label: "通灵", icon: "btn_tongling", panels: [[901600, "psychicTaskRP"]] },
    {
      enterFuncId: ENTRY,
      label: "升星",
      icon: "btn_tongling",
      panels: [[901601, "psychicRefine_skinGroup1RP", "psychicRefine_skinGroup2RP"]],
    },
    { enterFuncId: ENTRY, label: "进阶", icon: "btn_tonglingjinjie", panels: [[901602, "psychicRankRP1"]], place: 1 },
  ],
  ways: Object.fromEntries([ENTRY, ...PAGES].map((funcId) => [funcId, lead])),
} satisfies Feature;
