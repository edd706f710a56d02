/*
 * Describes the realm to the core as plain data: its controller, its windows with the atlases they
 * need, the tabs that lead to them, and what happens in its scene. Tabs and the scene name windows
 * by id, so an id used there must also stand in the window list. The views are given as import
 * functions, which load a view's code only when called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { FivewalkCtrl } from "./FivewalkCtrl";
import { CULTIVATION_FUNC, REALM_FUNC, REALM_SCENE } from "./realm";
import { IN_RUN } from "./realmWindows";

const names = ["common", "item", "ride", "lilian", "top", "wuxinghuanjing", "wuxingyangcheng"];
const ATLASES = names.map((name) => `res/atlas/${name}.atlas`);
/**
 * The run view holds HealthCom, whose life bar takes its images from zhujiemian.
 */
const IN_FIGHT = [...ATLASES, "res/atlas/zhujiemian.atlas"];
/**
 * The beast view takes the skins of its show button from guixi.
 */
const WITH_BEASTS = [...ATLASES, "res/atlas/guixi.atlas"];
/**
 * The function id by which both tabs are entered, not the list of elements that realm.ts exports
 * under the same name.
 */
const ELEMENTS = 92000;

/**
 * The numbers written out here repeat those in realmWindows.ts, by which other code opens the
 * windows, so both places must change together.
 */
export default {
  controllers: [() => FivewalkCtrl.instance],
  windows: [
    [901930, PANEL, () => import("./FivewalkCopyView"), ATLASES, 1, REALM_FUNC],
    [2763, PANEL, () => import("./FivewalkSealView"), ATLASES, 1, CULTIVATION_FUNC],
    [2764, PANEL, () => import("./FivewalkGroupView"), ATLASES, 1, CULTIVATION_FUNC],
    [2765, PANEL, () => import("./FivewalkSkinView"), WITH_BEASTS, 1, CULTIVATION_FUNC],
    [IN_RUN, PANEL, () => import("./FivewalkCopyAtkView"), IN_FIGHT, 0, 0],
    [2757, DIALOG, () => import("./FivewalkCopyAttrDialog"), ATLASES, 0, 0],
    [2759, DIALOG, () => import("./FivewalkCopyRankDialog"), ATLASES, 0, 0],
    [2760, DIALOG, () => import("./FivewalkCopyTargetDialog"), ATLASES, 0, 0],
    [2766, DIALOG, () => import("./FivewalkElementDialog"), ATLASES, 0, 0],
    [2767, DIALOG, () => import("./FivewalkPlaceDialog"), ATLASES, 0, 0],
    [2768, DIALOG, () => import("./FivewalkGroupDialog"), ATLASES, 0, 0],
    [2769, DIALOG, () => import("./FivewalkSkillDialog"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: ELEMENTS,
      label: "灵境",
      icon: "btn_wuxinghuanjing",
      panels: [[901930, "fivewalkRp", "fivewalkTargetRp"]],
    },
    {
      enterFuncId: ELEMENTS,
      label: "灵印",
      icon: "btn_wuxingyangcheng",
      panels: [
        [2763, "fivewalkSealRp"],
        [2764, "fivewalkGroupRp"],
        [2765, "fivewalkSkinRp"],
      ],
    },
  ],
  // The realm tells the end of its floors itself, and its lord is always there.
  scenes: { [REALM_SCENE]: { windows: [IN_RUN], settle: () => {}, bossComes: () => {} } },
} satisfies Feature;
