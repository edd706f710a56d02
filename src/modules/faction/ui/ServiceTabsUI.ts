/*
 * Lays out a strip of three tab buttons, a frame that marks one of them, and red dots on the first
 * two.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Leaves 18 between tabs and makes the strip 2 * 222 + 204 = 648 wide.
 */
const [WIDTH, STEP] = [204, 222];
/**
 * The frame chosenImg is larger than a tab and covers it, so its mouseEnabled is false to let
 * clicks reach the tab.
 */
const tab = { type: "Button", stateNum: 2, width: WIDTH, height: 84 } as const;

/** What the clan's services share at their foot: skills, the wheel, the shop. */
export class ServiceTabsUI extends layout(BaseView, { width: 2 * STEP + WIDTH, height: 84 }, [
  { ...tab, var: "btnGroup_0", skin: "jiumen/btn_jm_jineng.png" },
  { ...tab, var: "btnGroup_1", skin: "jiumen/btn_jm_zhuanpan.png", x: STEP },
  { ...tab, var: "btnGroup_2", skin: "jiumen/btn_jm_shangcheng.png", x: 2 * STEP },
  {
    type: "Image",
    var: "chosenImg",
    skin: "jiumen/img_jm_chosen.png",
    sizeGrid: "20,20,20,20",
    y: -6,
    width: WIDTH + 12,
    height: 96,
    mouseEnabled: false,
  },
  { ...redDot, var: "skillRPImg", x: WIDTH - 20, y: -8 },
  { ...redDot, var: "wealRPImg", x: STEP + WIDTH - 20, y: -8 },
]) {}
