/*
 * Registers the partner pages: the controller, the windows, the tabs with the red points they
 * show, and the ways from a function id to a page. Window ids tie the lists together, so a tab's
 * panel has to carry the id under which its window is listed. Each view is imported only when its
 * function is called.
 */
import { ATLASES, toMember, toPage } from "../companion/screens";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { PartnerCtrl } from "./PartnerCtrl";
import { AWAKEN_RED_POINT, CORE_RED_POINT, FORTUNE_RED_POINTS } from "./PartnerModel";
import { partners } from "./partners";

/**
 * battle is a single name and the others are lists, which is why only those are spread into the
 * tabs.
 */
const { battle, level, active, star, equip, talent } = partners.redPoints;
/**
 * The fortune and talent pages each need one atlas on top of the shared ones.
 */
const FORTUNE_ATLASES = [...ATLASES, "res/atlas/partner_fortune.atlas"];
const TALENT_ATLASES = [...ATLASES, "res/atlas/partner_talent.atlas"];

/**
 * Function 301 leads to panel 501, and the five later pages are reached by their own ids, so
 * 901503 becomes a way to page 901503.
 */
export default {
  controllers: [() => PartnerCtrl.instance],
  windows: [
    [501, PANEL, () => import("./PartnerUpLevel"), ATLASES, 1, 300],
    [901501, PANEL, () => import("./PartnerUpStar"), ATLASES, 1, 901501],
    [901502, PANEL, () => import("./PartnerGodEquip"), ATLASES, 1, 901502],
    [901503, PANEL, () => import("./PartnerFortune"), FORTUNE_ATLASES, 1, 901503],
    [901504, PANEL, () => import("./PartnerTalent"), TALENT_ATLASES, 1, 901504],
    [901505, PANEL, () => import("./ParnerJuexingView"), ATLASES, 1, 901505],
    [511, DIALOG, () => import("./PartnerAwake"), ATLASES, 0, 0],
    [516, DIALOG, () => import("./PartnerInfomationStory"), ATLASES, 0, 0],
    [901510, DIALOG, () => import("./PartnerInfomation"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: 300, label: "伙伴", icon: "btn_huoban", panels: [[501, battle, ...level, ...active]] },
    { enterFuncId: 300, label: "升星", icon: "btn_shengxing", panels: [[901501, ...star, AWAKEN_RED_POINT]], place: 1 },
    { enterFuncId: 300, label: "神装", icon: "btn_shenzhuang", panels: [[901502, ...equip]], place: 2 },
    { enterFuncId: 300, label: "星纹", icon: "btn_xingwen", panels: [[901503, ...FORTUNE_RED_POINTS]], place: 3 },
    { enterFuncId: 300, label: "天赋", icon: "btn_tianfu", panels: [[901504, ...talent]], place: 4 },
    { enterFuncId: 300, label: "炼化", icon: "btn_lianhua", panels: [[901505, CORE_RED_POINT]], place: 5 },
  ],
  ways: {
    300: toMember(501, 901501, partners.functions.stars),
    301: toPage(501),
    ...Object.fromEntries([901501, 901502, 901503, 901504, 901505].map((page) => [page, toPage(page)])),
  },
} satisfies Feature;
