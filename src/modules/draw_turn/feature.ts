/*
 * Registers two wheel pages, two dialogs and the tabs leading to the pages. Both pages use the
 * same panel class, which tells them apart by window id.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { DrawTurnCtrl } from "./DrawTurnCtrl";

const ATLASES = ["common", "item", "ride", "payReward", "draw_turn"].map((name) => `res/atlas/${name}.atlas`);
const WHEELS = 902517;
/**
 * The import sits inside a function, so the panel's module is loaded when that is called, not with
 * this table.
 */
const panel = (id: number): WindowRow => [id, PANEL, () => import("./DrawTurnPanel"), ATLASES, 1, id];

export default {
  controllers: [() => DrawTurnCtrl.instance],
  windows: [
    panel(WHEELS),
    panel(902518),
    [902519, DIALOG, () => import("./DrawTurnWishAlert"), ATLASES, 0, 0],
    [902520, DIALOG, () => import("./DrawTurnLogAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: WHEELS, label: "夺宝", icon: "btn_duobao", panels: [[WHEELS, "drawTurnRP"]] },
    {
      enterFuncId: WHEELS,
      label: "灵宠",
      icon: "btn_lingchongzhuanpan",
      panels: [[902518, "petDrawTrunRP"]],
      place: 1,
    },
  ],
} satisfies Feature;
