/*
 * Declares the companion's windows, tabs and ways for the rest of the game. Each window names a
 * dynamic import, so the code of a page is loaded on demand, together with the atlases listed
 * beside it. The entry and all page functions share one way, lead, which asks PsychicModel for the
 * function to open before it turns to the bottom tabs.
 */
import { GlobalData } from "../../base/GlobalData";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { Way } from "../core/windowRules";
import { ARTEFACTS, ENTRY, GOD_SOULS, PAGES, RANK, SKINS, TALENTS, TASKS } from "./functions";
import { PsychicCtrl } from "./PsychicCtrl";
import { PsychicModel } from "./PsychicModel";

/**
 * Turns bare names into paths, so that "ride" becomes "res/atlas/ride.atlas".
 */
const atlases = (...names: readonly string[]): readonly string[] => names.map((name) => `res/atlas/${name}.atlas`);
const ATLASES = atlases("common", "item", "ride", "immortal", "partner_star", "right_top", "tongling");
const TALENT_ATLASES = atlases("common", "partner_talent");
const ARTEFACT_ATLASES = [...ATLASES, ...atlases("cizhoutianshen")];
const SOUL_ATLASES = [...ATLASES, ...atlases("partner_fortune")];

/** All functions of the companion lead to their pages, or while it hasn't come to what brings it. */
const lead: Way = (funcId, param) => {
  // The model may answer with another function than the one asked for. The panel follows that
  // answer, while the parameter is passed on unchanged.
  const target = PsychicModel.instance.getOpenFuncId(funcId);
  BottomTabCtrl.instance.openTabByPanel(GlobalData.getPanelIDByFuncID(target), param);
  return 0;
};

/**
 * The window ids are repeated elsewhere as plain numbers, such as 1020 in PsychicRefinePanel,
 * 901607 and 901608 in SpiritGifts and 901602 in companion, so a change here has to be made there
 * too. The red point names are keys that must match letter by letter, as psychicWeaopnRP does with
 * its declaration in events.ts. A new page gets its way only if its function is added to PAGES.
 */
export default {
  controllers: [() => PsychicCtrl.instance],
  windows: [
    [901600, PANEL, () => import("./PsychicTaskPanel"), ATLASES, 1, TASKS],
    [901601, PANEL, () => import("./PsychicRefinePanel"), ATLASES, 1, SKINS],
    [901602, PANEL, () => import("./PsychicRankPanel"), ATLASES, 1, RANK],
    [901603, PANEL, () => import("./talent/PsychicTalentPanel"), TALENT_ATLASES, 1, TALENTS],
    [901604, PANEL, () => import("./soul/PsychicGodSoulPanel"), SOUL_ATLASES, 1, GOD_SOULS],
    [901606, DIALOG, () => import("./weapon/PsychicWeaponAttrDialog"), ARTEFACT_ATLASES, 0, 0],
    [901607, DIALOG, () => import("./weapon/PsychicWeaponUpDialog"), ARTEFACT_ATLASES, 0, ARTEFACTS],
    // The last window of a function is the one that it leads to.
    [901605, PANEL, () => import("./weapon/PsychicWeaponPanel"), ATLASES, 1, ARTEFACTS],
    [901608, DIALOG, () => import("./weapon/PsychicWeaponEffectDialog"), ATLASES, 0, 0],
    [2713, DIALOG, () => import("./weapon/PsychicWeaponShowDialog"), ARTEFACT_ATLASES, 0, 0],
    [2715, DIALOG, () => import("./weapon/PsychicWeaponUpAllDialog"), ATLASES, 0, 0],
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
    { enterFuncId: ENTRY, label: "天赋", icon: "btn_tongling_tianfu", panels: [[901603, "psychicTalnetRP"]], place: 2 },
    {
      enterFuncId: ENTRY,
      label: "灵魄",
      icon: "btn_tongling_lingpo",
      panels: [[901604, "psychicGodSoulRP"]],
      place: 3,
    },
    { enterFuncId: ENTRY, label: "神器", icon: "btn_tongling_shenqi", panels: [[901605, "psychicWeaopnRP"]], place: 4 },
  ],
  ways: Object.fromEntries([ENTRY, ...PAGES].map((funcId) => [funcId, lead])),
} satisfies Feature;
