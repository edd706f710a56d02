import { ATLASES, toPage } from "../companion/screens";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { PartnerCtrl } from "./PartnerCtrl";
import { AWAKEN_RED_POINT, CORE_RED_POINT } from "./PartnerModel";
import { partners } from "./partners";

const { battle, level, active, star } = partners.redPoints;

export default {
  controllers: [() => PartnerCtrl.instance],
  windows: [
    [501, PANEL, () => import("./PartnerUpLevel"), ATLASES, 1, 300],
    [901501, PANEL, () => import("./PartnerUpStar"), ATLASES, 1, 901501],
    [901505, PANEL, () => import("./ParnerJuexingView"), ATLASES, 1, 901505],
    [511, DIALOG, () => import("./PartnerAwake"), ATLASES, 0, 0],
    [516, DIALOG, () => import("./PartnerInfomationStory"), ATLASES, 0, 0],
    [901510, DIALOG, () => import("./PartnerInfomation"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: 300, label: "伙伴", icon: "btn_huoban", panels: [[501, battle, ...level, ...active]] },
    { enterFuncId: 300, label: "升星", icon: "btn_shengxing", panels: [[901501, ...star, AWAKEN_RED_POINT]], place: 1 },
    { enterFuncId: 300, label: "炼化", icon: "btn_lianhua", panels: [[901505, CORE_RED_POINT]], place: 5 },
  ],
  ways: { 300: toPage(501), 301: toPage(501), 901501: toPage(901501), 901505: toPage(901505) },
} satisfies Feature;
