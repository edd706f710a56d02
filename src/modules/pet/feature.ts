import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { Way } from "../core/windowRules";
import { PetCtrl } from "./PetCtrl";
import { SKILL_RED_POINTS } from "./PetModel";

const SKILL_ATLASES = ["common", "item", "pet"].map((name) => `res/atlas/${name}.atlas`);

/** Before the egg has hatched all ways to the pets lead to it. */
const byTheEgg =
  (leadsTo = 0): Way =>
  (funcId) =>
    PetCtrl.instance.showEgg() ? 0 : leadsTo || funcId;

export default {
  controllers: [() => PetCtrl.instance],
  windows: [
    [901509, PANEL, () => import("./PetSkill"), SKILL_ATLASES, 1, 295],
    [526, DIALOG, () => import("./PetSkillCompare"), SKILL_ATLASES, 0, 0],
    [529, DIALOG, () => import("./PetHatch"), ["res/atlas/common.atlas", "res/atlas/fuhua.atlas"], 0, 0],
  ],
  tabs: [
    { enterFuncId: 310, label: "洗练", icon: "btn_chongwuxilian", panels: [[901509, ...SKILL_RED_POINTS]], place: 9 },
  ],
  ways: {
    295: byTheEgg(),
    296: byTheEgg(),
    297: byTheEgg(),
    298: byTheEgg(),
    299: byTheEgg(310),
    310: byTheEgg(),
  },
  entries: {
    310: {
      bar: { icon: "zhujiemian/icon_zjm_chongwu.png", sprints: [501, 521] },
      flyFuncs: [2, 3, 4, 12, 13, 14, 122, 126, 103],
    },
  },
} satisfies Feature;
