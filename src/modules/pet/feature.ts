/*
 * Registers the pets with the rest of the client: controller, windows, tabs, and the ways that
 * lead to them by function id. Each way is wrapped so that the egg is asked about at the moment of
 * the call; if `showEgg` answers true, the result is 0 and the page isn't opened. Window code is
 * imported when first needed.
 */
import { ATLASES, toMember, toPage } from "../companion/screens";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import type { Way } from "../core/windowRules";
import { PetCtrl } from "./PetCtrl";
import { EGG_RED_POINT, SKILL_RED_POINTS } from "./PetModel";
import { pets } from "./pets";

/**
 * All but `battle` are lists and are spread into the panels below.
 */
const { battle, level, active, star, equip, talent } = pets.redPoints;

/** Before the egg has hatched all ways to the pets lead to it. */
const byTheEgg =
  (way: Way): Way =>
  (funcId, param) =>
    PetCtrl.instance.showEgg() ? 0 : way(funcId, param);

/**
 * The same window numbers recur in `windows`, `tabs` and `ways` and have to agree: 901509 loads
 * PetSkill, is the tab with the skill red points and is reached by 295. PetSkill opens 526 and
 * PetUpStar names 528, so those numbers are tied to other modules as well.
 */
export default {
  controllers: [() => PetCtrl.instance],
  windows: [
    [521, PANEL, () => import("./PetUpLevel"), ATLASES, 1, 310],
    [901506, PANEL, () => import("./PetUpStar"), ATLASES, 1, 298],
    [901507, PANEL, () => import("./PetGodEquip"), ATLASES, 1, 297],
    [901508, PANEL, () => import("./PetTalent"), [...ATLASES, "res/atlas/partner_talent.atlas"], 1, 296],
    [901509, PANEL, () => import("./PetSkill"), ATLASES, 1, 295],
    [526, DIALOG, () => import("./PetSkillCompare"), ATLASES, 0, 0],
    [528, DIALOG, () => import("./PetAwake"), ATLASES, 0, 0],
    [529, DIALOG, () => import("./PetHatch"), ["res/atlas/common.atlas", "res/atlas/fuhua.atlas"], 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 310,
      label: "宠物",
      icon: "btn_chongwu",
      panels: [[521, battle, ...level, ...active, EGG_RED_POINT]],
    },
    { enterFuncId: 310, label: "升星", icon: "btn_shengxing", panels: [[901506, ...star]], place: 1 },
    { enterFuncId: 310, label: "神装", icon: "btn_shenzhuang", panels: [[901507, ...equip]], place: 2 },
    { enterFuncId: 310, label: "天赋", icon: "btn_tianfu", panels: [[901508, ...talent]], place: 3 },
    { enterFuncId: 310, label: "洗练", icon: "btn_chongwuxilian", panels: [[901509, ...SKILL_RED_POINTS]], place: 9 },
  ],
  ways: {
    295: byTheEgg(toPage(901509)),
    296: byTheEgg(toPage(901508)),
    297: byTheEgg(toPage(901507)),
    298: byTheEgg(toPage(901506)),
    299: byTheEgg(toPage(521)),
    310: byTheEgg(toMember(521, 901506, pets.functions.stars)),
  },
  entries: {
    310: {
      bar: { icon: "zhujiemian/icon_zjm_chongwu.png", sprints: [501, 521] },
      flyFuncs: [2, 3, 4, 12, 13, 14, 122, 126, 103],
    },
  },
} satisfies Feature;
