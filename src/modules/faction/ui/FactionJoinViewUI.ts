/*
 * Lays out the full-screen list of clans to join, with a close button, a hint for an empty list,
 * and below it a button to create a clan with its cost and a red line for an unmet need.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { FactionJoinItem } from "../FactionJoinItem";
import { body, emptyHint, ground } from "./parts";

/**
 * The list is inset by 12 on each side of its ground. Rows take 164 + 6 = 170, so 826 shows four
 * whole rows and 146 pixels of a fifth. The cost sits under the create button in a box of its own,
 * so icon and amount can be hidden or moved together; needTxt follows at 1116, right after the box
 * ends at 1114.
 */
export class FactionJoinViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Text", var: "titleTxt", text: "帮会", bold: true },
  {
    type: "Image",
    var: "returnBtn",
    skin: "common/btn_tongyong_guanbi.png",
    x: 652,
    y: 42,
    width: 56,
    height: 56,
    mouseEnabled: true,
  },
  { ...ground, x: 20, y: 128, width: 680, height: 850 },
  {
    type: "List",
    var: "list",
    x: 32,
    y: 140,
    width: 656,
    height: 826,
    repeatX: 1,
    spaceY: 6,
    vScrollBarSkin: "",
    cell: FactionJoinItem,
  },
  { ...emptyHint("暂无家族"), x: 160, y: 440 },
  {
    type: "Box",
    var: "costBox",
    x: 260,
    y: 1078,
    width: 200,
    height: 36,
    child: [
      { type: "Image", var: "costImg", x: 40, width: 36, height: 36 },
      { ...body, var: "costTxt", x: 84, y: 2, width: 110, color: "#ffffff" },
    ],
  },
  { ...goldButton, var: "createBtn", label: "创建家族", x: 260, y: 996 },
  { ...body, var: "needTxt", x: 160, y: 1116, width: 400, align: "center", color: "#ef432c" },
]) {}
