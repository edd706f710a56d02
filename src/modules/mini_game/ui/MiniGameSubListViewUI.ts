/*
 * Lays out the panel of levels, with the list between the heading and the line of tries. The list
 * makes its rows from MiniGameSubListItem; these are 196 high and 8 apart, so one begins every
 * 204, and the height of 840 shows four whole rows and 24 of a fifth.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { MiniGameSubListItem } from "../MiniGameSubListItem";

/**
 * Centred texts add the full width of 720, without which align would have no room to work in.
 */
const text = { type: "Text", mouseEnabled: false, stroke: 3, strokeColor: "#0a1416" } as const;

/** The festival's levels. */
export class MiniGameSubListViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "mini_game/bg_youxi.jpg" },
  { type: "Image", var: "imgTitle", x: 160, y: 36, width: 400, height: 90, mouseEnabled: false },
  { ...text, text: "请选择关卡", y: 134, width: 720, align: "center", fontSize: 26, color: "#ffd592" },
  {
    type: "Button",
    var: "targetBtn",
    skin: "mini_game/btn_mubiao.png",
    x: 612,
    y: 50,
    width: 84,
    height: 84,
    child: [{ ...redDot, var: "targetRp", x: 60, y: -4 }],
  },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 184,
    width: 660,
    height: 840,
    repeatX: 1,
    spaceY: 8,
    cell: MiniGameSubListItem,
  },
  {
    ...text,
    var: "timeTex",
    text: "每日挑战次数",
    y: 1056,
    width: 720,
    align: "center",
    fontSize: 26,
    color: "#ffffff",
  },
  { type: "Button", var: "addBtn", skin: "common/btn_common_jia.png", x: 494, y: 1048, width: 44, height: 44 },
]) {}
